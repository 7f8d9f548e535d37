namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet that flies as its pattern says, in frames, along its upward axis. Its own class knows its speed and its time.</summary>
public class VlyBullet : Component
{
    /// <summary>Waves are counted in frames of this many a second, whatever the display shows.</summary>
    public const float FramesASecond = 60;

    protected VlyFlight _flight;

    /// <summary>World units a second.</summary>
    protected float _speed;

    /// <summary>Seconds since the shot.</summary>
    protected float _selfTimeCount;

    /// <summary>Ends the flight after <see cref="AutoReleaseTime"/>.</summary>
    protected bool _useAutoRelease;

    protected bool _shooting;

    VlyTentacleBullet? _tentacleBullet;

    /// <summary>Null for bullets that no pattern fired.</summary>
    public VlyBaseShot? ParentShot { get; private set; }

    /// <summary>Seconds of flight; 0 for no end.</summary>
    public float AutoReleaseTime { get; protected set; }

    /// <summary>The heading that it was given, in degrees from up, counter-clockwise.</summary>
    public float MAngle { get => _flight.angle; set => _flight.angle = value; }

    public virtual bool IsActive => Object.IsActive;

    protected bool IsTimeOver => _useAutoRelease && AutoReleaseTime > 0 && _selfTimeCount >= AutoReleaseTime;

    protected bool IsPausing => _flight.pauseAndResume && _selfTimeCount >= _flight.pauseTime && _selfTimeCount < _flight.resumeTime;

    public virtual void SetActive(bool isActive) => Object.SetActive(isActive);

    /// <summary>Begins a flight. One that flies already goes on as it is.</summary>
    public virtual void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        if (_shooting) return;
        _shooting = true;
        ParentShot = parentBaseShot;
        _flight = flight;
        _selfTimeCount = 0;
        Transform.Rotation = Heading.OfShot(flight.angle);
    }

    /// <summary>One step of the flight. Only the bullets' manager calls it, and classes that move in physics steps.</summary>
    public virtual void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        if (ResolveRelease() || IsPausing) return;
        var way = Transform.Up;
        Steer(deltaTime);
        Transform.Position += way * (_speed * deltaTime);
        _tentacleBullet?.UpdateRotate(deltaTime);
    }

    /// <summary>Ends the flight. Called as it goes back to its pool.</summary>
    public virtual void OnFinishedShot()
    {
        _shooting = false;
        ParentShot = null;
        _flight.homingTarget = null;
    }

    /// <summary>True when its time was over and it went back to its pool.</summary>
    protected virtual bool ResolveRelease()
    {
        if (!IsTimeOver) return false;
        PoolServices.DeSpawnBullet(this);
        return true;
    }

    /// <summary>Turns it and changes its speed, as its pattern says.</summary>
    protected void Steer(float deltaTime)
    {
        Turn(deltaTime);
        _speed += _flight.accelSpeed * deltaTime;
        if (_flight.useMaxSpeed) _speed = MathF.Min(_speed, _flight.maxSpeed);
        if (_flight.useMinSpeed) _speed = MathF.Max(_speed, _flight.minSpeed);
    }

    /// <summary>Where a target is for a bullet that turns after it.</summary>
    protected virtual Vector3 PlaceOf(Transform target) => target.Position;

    protected override void OnCreated() => _tentacleBullet = Get<VlyTentacleBullet>();

    /// <summary>One that somebody hides in flight, or with the bullet that it rides on, would not come back by itself.</summary>
    protected override void OnDisabled()
    {
        if (_shooting || IsActive) PoolServices.DeSpawnBullet(this);
    }

    void Turn(float deltaTime)
    {
        float heading = Angles.FromUp(Transform.Up.Flat());
        if (_flight.homing)
        {
            if (!_flight.homingTarget.IsAlive()) return;
            float wanted = Angles.FromUp((PlaceOf(_flight.homingTarget) - Transform.Position).Flat());
            Transform.Rotation = Heading.OfShot(Angles.Toward(heading, wanted, _flight.homingAngleSpeed * deltaTime));
        }
        else if (_flight.wave) Sway(deltaTime);
        else if (_flight.accelTurn != 0) Transform.Rotation = Heading.OfShot(heading + _flight.accelTurn * deltaTime);
    }

    void Sway(float deltaTime)
    {
        _flight.angle += _flight.accelTurn * deltaTime;
        if (_flight.waveSpeed <= 0) return;
        float frames = (_selfTimeCount - deltaTime) * FramesASecond;
        Transform.Rotation = Heading.OfShot(_flight.angle + _flight.waveRangeSize / 2 * MathF.Sin(frames * _flight.waveSpeed / 100));
    }
}
