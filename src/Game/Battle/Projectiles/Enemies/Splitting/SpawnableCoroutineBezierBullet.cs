namespace Drellix.Game.Battle.Projectiles;

/// <summary>Is thrown along a curve, bursts where it lands, and splits from there. On its way it touches nothing.</summary>
public class SpawnableCoroutineBezierBullet : EnemySpawnableBullet, IBezierBullet
{
    [Setting("The mark where it lands.")] Transform _targetPad;
    [Setting("Spins in flight; else it looks along its way.")] bool _spinOnFly = true;
    [Setting("Degrees of the spin in a physics step.")] Vector3 _rotateSpeed = new(5, 9, 5);
    [Setting("Takes its own time, not that of its gun.")] bool _usingOwnFlyTime;
    [Setting("Seconds of its own time.")] float _flyTime = 1.2f;
    [Setting("World units.")] float _explodeRange = 1;
    [Setting("As it bursts.")] Calls _onExplodeEvent = new();

    readonly Vector3[] _points = new Vector3[3];
    float _flown, _pace;
    bool _isFlying;

    protected override Vector3 SeenPlace => Body.Position;

    Transform Body => _bullet?.Transform ?? Transform;

    public void Shoot(float deltaTime, Vector3[] points)
    {
        IBezierBullet.Keep(points, _points);
        _pace = _usingOwnFlyTime || deltaTime <= 0 ? GameTime.StepLength / _flyTime : deltaTime;
        _flown = 0;
        _selfTimeCount = 0;
        _isFlying = true;
        Body.Position = _points[0];
        _targetPad.Position = _points[^1];
        BeginSplitting();
    }

    /// <summary>Only a gun that throws can shoot it.</summary>
    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
    }

    public override void UpdateMove(float deltaTime)
    {
    }

    protected override void OnStep()
    {
        if (!_isFlying) return;
        _selfTimeCount += GameTime.StepLength;
        _flown = MathF.Min(1, _flown + _pace);
        var place = Vectors.Bezier(_points, _flown);
        if (_spinOnFly) Body.LocalRotation *= Rotations.FromEuler(_rotateSpeed);
        else Body.Rotation = Rotations.Look(place - Body.Position, -Vector3.UnitZ);
        Body.Position = place;
        _targetPad.Position = _points[^1];
        SplitOverTime();
        SplitAtShare(_flown);
        if (_flown >= 1) Burst();
    }

    protected override void OnTriggerEnter(Contact contact)
    {
    }

    void Burst()
    {
        _isFlying = false;
        BulletServices.DealExplodeDamage(Body.Position, _explodeRange, _bulletDamage);
        _onExplodeEvent.Run();
        EndFlight();
    }
}
