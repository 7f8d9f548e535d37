namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// Flies a curve to a marked place and bursts there. Its object stays at the muzzle; what flies and the mark are moved by themselves. It comes
/// from a pool, so a shot sets anew all that a flight changes.
/// </summary>
public abstract class ACurveMissile : DrellixBullet, IBezierBullet, IDanger
{
    const string Sound = "grenade_explode";
    const int MostPoints = 4;

    [Setting("What flies.", Required = true)] protected Transform _bullet;
    [Setting("The mark where it will land.", Required = true)] Transform _targetPad;
    [Setting("Reach of the blast in world units, squared.")] protected float _sqrtRange = 1;
    [Setting("Seconds of the flight at full speed.")] protected float _flyTime = 1.2f;
    [Setting("Share of the way by which it gets faster in each physics step; 0 for full speed at once.")] protected float _acceleration = 0.001f;
    [Setting("Degrees in a physics step by which it tumbles; 0 to look along its way.")] protected Vector3 _rotateSpeed;
    [Setting("As it bursts.")] Calls _onExplodeEvent = new();
    [Inject] protected readonly DrellixPlayer _player;

    readonly Vector3[] _points = new Vector3[MostPoints];
    int _pointCount;
    /// <summary>Shares of the way: behind it, and in a physics step.</summary>
    float _flown, _pace;
    bool _isFlying;

    public DangerArea? Danger => _isFlying ? DangerArea.At(_targetPad.Position.Flat(), MathF.Sqrt(_sqrtRange)) : null;

    /// <summary>Of what flies.</summary>
    public Vector3 Place => _bullet.Position;

    /// <summary>Whom the blast hurts: each missile measures its reach in its own way.</summary>
    protected abstract void Hurt();

    /// <param name="deltaTime">Its own time counts, whatever the way.</param>
    public virtual void Shoot(float deltaTime, Vector3[] points)
    {
        _pointCount = Math.Min(points.Length, MostPoints);
        points.AsSpan(0, _pointCount).CopyTo(_points);
        Mark(points[_pointCount - 1]);
        _flown = 0;
        _pace = _acceleration > 0 ? 0 : FullPace;
        _isFlying = true;
        Fly();
    }

    /// <param name="range">World units on the map, to the squad's middle.</param>
    protected void HurtSquadWithin(float range)
    {
        if (Vector2.Distance(_player.Transform.Position.Flat(), _bullet.Position.Flat()) < range) _player.Get<PlayerCombat>()?.TakeDamage(_bulletDamage);
    }

    protected override void OnStep()
    {
        if (_isFlying) Fly();
    }

    protected override void OnDisabled() => _isFlying = false;

    float FullPace => GameTime.StepLength / _flyTime;

    void Fly()
    {
        var way = _points.AsSpan(0, _pointCount);
        float share = MathF.Min(1, _flown);
        if (_pace < FullPace) _pace += _acceleration;
        _flown += _pace;
        var place = Vectors.Bezier(way, share);
        if (_rotateSpeed != default) _bullet.Place(place, _bullet.Rotation * Rotations.FromEuler(_rotateSpeed));
        else _bullet.Place(place, Rotations.Look(Vectors.Bezier(way, share + FullPace) - place, -Vector3.UnitZ));
        if (share < 1) return;
        _isFlying = false;
        OnLanded();
    }

    /// <summary>At the end of its way.</summary>
    protected virtual void OnLanded() => Burst();

    protected void Mark(Vector3 goal) => _targetPad.Position = goal;

    /// <summary>Before its end, once: it may touch several things at the same time.</summary>
    protected void BurstInFlight()
    {
        if (!_isFlying) return;
        _isFlying = false;
        Burst();
    }

    protected void Burst()
    {
        Hurt();
        _onExplodeEvent.Run();
        Resound();
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, _bullet.Position, GameServices.RotIdentity, _scaleFactor);
        PoolServices.DeSpawnBullet(this);
    }

    /// <summary>What is heard and felt of it.</summary>
    protected virtual void Resound()
    {
        World.Shakes.Short3D(0.22f, 15, 1);
        AudioManager.Play3DSfxAtPosition(Sound, _bullet.Position);
    }
}
