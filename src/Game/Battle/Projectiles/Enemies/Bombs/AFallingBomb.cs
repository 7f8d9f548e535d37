namespace Drellix.Game.Battle.Projectiles;

/// <summary>Falls aslant from where it appears to the ground below, which it marks. An heir says what happens there and whom its blast hurts.</summary>
public abstract class AFallingBomb : DrellixBullet
{
    const string Sound = "grenade_explode";

    [Setting("What falls.", Required = true)] protected Transform _bullet;
    [Setting("The mark where it will land.", Required = true)] Transform _targetPad;
    [Setting] Calls _onExplodeEvent = new();
    [Setting("World units on the map from where it appears to where it lands.")] float _inclineDistance = 15;
    [Setting] Calls _onTouchGroundEvent = new();
    [Inject] protected readonly DrellixPlayer _player;

    Vector3 _goal;
    float _wait;
    bool _isFalling;

    /// <summary>Where it comes from, seen from where it lands; 1 for the whole distance.</summary>
    protected virtual Vector2 Side => Vector2.UnitY;

    /// <summary>Seconds for which it hangs in the air first.</summary>
    protected virtual float WaitToFall => 0;

    public void Explode()
    {
        if (Reaches(_player.Transform.Position)) _player.Get<PlayerCombat>()?.TakeDamage(_bulletDamage);
        World.Shakes.Short3D(0.12f, 15, 3);
        AudioManager.Play3DSfxAtPosition(Sound, _bullet.Position);
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, _bullet.Position, GameServices.RotIdentity, _scaleFactor);
        _onExplodeEvent.Run();
        PoolServices.DeSpawnBullet(this);
    }

    protected abstract bool Reaches(Vector3 squad);

    protected abstract void OnLanded();

    protected virtual void OnFalling()
    {
    }

    protected override void OnEnabled()
    {
        _goal = Transform.Position.WithZ(0);
        _targetPad.Position = _goal;
        var start = Transform.Position + (Side * _inclineDistance).At(0);
        _bullet.Place(start, Rotations.Look(_goal - start));
        _wait = WaitToFall;
        _isFalling = true;
        if (_wait <= 0) OnFalling();
    }

    protected override void OnStep()
    {
        if (!_isFalling) return;
        if (_wait > 0)
        {
            _wait -= GameTime.StepLength;
            if (_wait <= 0) OnFalling();
            return;
        }
        _bullet.Position = Vectors.Toward(_bullet.Position, _goal, _speed);
        if (_bullet.Position.Z < 0) return;
        _isFalling = false;
        _onTouchGroundEvent.Run();
        OnLanded();
    }
}
