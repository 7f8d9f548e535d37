namespace Drellix.Game.Battle.Projectiles;

/// <summary>Falls aslant from where it appears to the ground below, which it marks, and bursts there.</summary>
public class ExplodeBombWithTargetPad : DrellixBullet, IDanger
{
    [Setting("What falls.", Required = true)] protected Transform _bullet;
    [Setting("The mark where it will land.", Required = true)] protected Transform _targetPad;
    [Setting] Calls _onExplodeEvent = new();
    [Setting("World units.")] protected float _explodeRange = 2;
    [Setting("World units on the map from where it appears to where it lands.")] protected float _inclineDistance = 15;
    [Setting] Calls _onTouchGroundEvent = new();
    [Inject] readonly DrellixPlayer _player;

    Vector3 _goal;
    bool _isFalling;

    public DangerArea? Danger => DangerArea.At(_targetPad.Position.Flat(), _explodeRange);

    /// <summary>Where it comes from, seen from where it lands; 1 for the whole distance.</summary>
    protected virtual Vector2 Side => Vector2.UnitY;

    public void Explode()
    {
        if (GameServices.IsInRangeWithPlayerSize(_bullet.Position, _player.Transform.Position, _explodeRange))
            _player.Get<PlayerCombat>()?.TakeDamage(_bulletDamage);
        World.Shakes.Short3D(0.12f, 15, 3);
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, _bullet.Position, GameServices.RotIdentity, _scaleFactor);
        _onExplodeEvent.Run();
        PoolServices.DeSpawnBullet(this);
    }

    protected override void OnEnabled()
    {
        _goal = Transform.Position.WithZ(0);
        _targetPad.Position = _goal;
        var start = Transform.Position + (Side * _inclineDistance).At(0);
        _bullet.Place(start, Rotations.Look(_goal - start));
        _isFalling = true;
    }

    protected override void OnStep()
    {
        if (!_isFalling) return;
        _bullet.Position = Vectors.Toward(_bullet.Position, _goal, _speed);
        if (_bullet.Position.Z < 0) return;
        _isFalling = false;
        _onTouchGroundEvent.Run();
        OnLanded();
    }

    protected virtual void OnLanded() => Explode();
}

/// <summary>Lies where it has landed until whoever dropped it sets it off.</summary>
public sealed class RemoteExplodeBomb : ExplodeBombWithTargetPad
{
    protected override Vector2 Side => World.Random.InDisc();

    protected override void OnLanded()
    {
    }
}
