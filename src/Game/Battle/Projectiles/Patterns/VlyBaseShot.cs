namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// An emitter: fires bullets in one pattern. Whoever drives it sets barrel, bullet and target first. A pattern says in
/// <see cref="Volley"/> which bullets it fires and how long it waits between them.
/// </summary>
[Partner]
public abstract class VlyBaseShot : Component, IChecked
{
    [Setting("Bullets of a volley.")] protected int _bulletNum = 10;
    [Setting("World units a second, for bullets that heed it.")] protected float _bulletSpeed = 2;
    [Setting("The middle of the pattern, in degrees from up, counter-clockwise. Those that lock on set it themselves.")] protected float _angle = 180;
    [Setting("Fires where this part looks, not at the target.")] protected Transform? _rigRotate;
    [Setting("Aims anew in each frame of a volley.")] protected bool _aiming;
    [Setting("Change of speed in a second.")] float _accelerationSpeed;
    [Setting("Degrees a second.")] float _accelerationTurn;
    [Setting("World units a second; 0 for no limit.")] float _maxSpeed;
    [Setting("World units a second; 0 for no limit.")] float _minSpeed;
    [Setting("Seconds since the shot at which bullets stop.")] float _pauseTime;
    [Setting("Seconds since the shot at which they go on; 0 for never stopping.")] float _resumeTime;
    [Setting("Seen at the muzzle with each shot.", PlaysOnce = true)] SceneObject? _muzzleFlash;
    [Inject(Optional = true)] readonly PlayerTransform? _player;

    Transform? _target;
    Routine? _run;
    IEnumerable<Wait>? _volley;

    /// <summary>A volley was fired, or a line of it.</summary>
    [Setting] public Calls ShotFired { get; set; } = new();

    [Setting] public Calls ShotFinished { get; set; } = new();

    [Setting("The muzzle.")] public Transform? Barrel { get; set; }

    [Setting("Template of the bullets.")] public SceneObject? BulletPrefab { get; set; }

    /// <summary>The squad, where none is set.</summary>
    public Transform? TargetTransform { get => _target.Alive() ?? _player?.Value; set => _target = value; }

    /// <summary>In the middle of a volley.</summary>
    public bool IsShooting { get; private set; }

    /// <summary>It aims at its target.</summary>
    public virtual bool LockOnShot => false;

    /// <summary>Its bullets fly straight from the muzzle, and one of them is to hit who stands still.</summary>
    protected virtual bool IsExact => LockOnShot;

    /// <summary>Degrees between the two ways in the middle of an even fan.</summary>
    protected virtual float Gap => 0;

    protected Vector3 Muzzle => (Barrel ?? Transform).Position;

    /// <summary>What is wrong with the numbers of the pattern, which then shoots nothing.</summary>
    protected virtual string? Mistake => OneAtLeast("bulletNum", _bulletNum) ?? AboveZero("bulletSpeed", _bulletSpeed);

    public IEnumerable<string> Check()
    {
        if (Mistake is { } mistake) yield return mistake;
    }

    /// <summary>Why it would miss whoever stands still where it aims, as those that drive it tell the check of the content.</summary>
    /// <param name="rig">The part that turns to the target.</param>
    public string? FindMiss(Transform rig, Transform muzzle) =>
        !IsExact ? null : _rigRotate is { } gun ? AimLine.FindOffset(gun, gun, muzzle) : AimLine.FindOffset(Transform, rig, muzzle) ?? AimLine.FindGap(Gap);

    /// <summary>A whole volley; nothing during another one.</summary>
    public void Shot()
    {
        if (!Begin()) return;
        _run ??= PrepareRoutine(Run());
        _run.Start();
    }

    /// <summary>One bullet, or one formation, at once: for those that pace a volley themselves.</summary>
    public void ShotSingle()
    {
        if (!Begin()) return;
        FiredShot();
        FireSingle();
        FinishedShot();
    }

    /// <summary>Ends a volley in its middle.</summary>
    public void StopShot()
    {
        StopRoutines();
        IsShooting = false;
    }

    /// <summary>Fires the bullets, and gives the waits between them.</summary>
    protected abstract IEnumerable<Wait> Volley();

    protected virtual void FireSingle() => Fire(SingleAngle());

    protected virtual float SingleAngle() => _angle;

    protected virtual void AimTarget()
    {
        if (_rigRotate is not null) _angle = Angles.FromUp(_rigRotate.Forward.Flat());
        else if (LockOnShot && TargetTransform is { } target) _angle = AngleTo(target);
    }

    protected float AngleTo(Transform target) => VlyUtil.GetAngleFromTwoPosition(Transform.Position, target.Position);

    /// <summary>False when there is no bullet to be had: the volley is over then.</summary>
    protected bool Fire(float angle) => Fire(Muzzle, angle, _bulletSpeed);

    protected bool Fire(float angle, float speed) => Fire(Muzzle, angle, speed);

    protected bool Fire(Vector3 place, float angle, float speed)
    {
        if (SpawnBulletAt(place) is not { } bullet) return false;
        ShotBullet(bullet, new VlyFlight { speed = speed, angle = angle });
        return true;
    }

    /// <summary>Null when no bullet is set, which the log tells.</summary>
    protected VlyBullet? SpawnBulletAt(Vector3 position)
    {
        if (BulletPrefab is not null) return PoolServices.SpawnBullet(BulletPrefab, position);
        Log.Warning($"\"{Object.Path}\" has no bullet to shoot.");
        return null;
    }

    /// <summary>Adds what all bullets of this emitter have in common.</summary>
    protected virtual void ShotBullet(VlyBullet bullet, VlyFlight flight)
    {
        flight.accelSpeed = _accelerationSpeed;
        flight.accelTurn = _accelerationTurn;
        flight.useMaxSpeed = _maxSpeed > 0;
        flight.maxSpeed = _maxSpeed;
        flight.useMinSpeed = _minSpeed > 0;
        flight.minSpeed = _minSpeed;
        flight.pauseAndResume = _resumeTime > _pauseTime;
        flight.pauseTime = _pauseTime;
        flight.resumeTime = _resumeTime;
        bullet.Shot(this, flight);
    }

    protected void FiredShot()
    {
        if (_muzzleFlash is not null) PoolServices.SpawnEffect(_muzzleFlash, Muzzle, (Barrel ?? Transform).Rotation);
        ShotFired.Run();
    }

    protected void FinishedShot()
    {
        IsShooting = false;
        ShotFinished.Run();
    }

    protected override void OnFrame()
    {
        if (_aiming && IsShooting) AimTarget();
    }

    protected override void OnDisabled() => IsShooting = false;

    protected string? RigMissing => _rigRotate is null ? "rigRotate is empty; this pattern fires where it looks." : null;

    protected static string? OneAtLeast(string name, int value) => value > 0 ? null : $"{name} is {value}; a volley has at least one.";

    protected static string? AboveZero(string name, float value) => value > 0 ? null : $"{name} is {value}; it is above 0.";

    bool Begin()
    {
        if (IsShooting) return false;
        if (Mistake is { } mistake)
        {
            Log.Warning($"\"{Object.Path}\" cannot shoot: {mistake}");
            return false;
        }
        AimTarget();
        IsShooting = true;
        return true;
    }

    IEnumerable<Wait> Run()
    {
        _volley ??= Volley();
        foreach (var wait in _volley)
        {
            FiredShot();
            yield return wait;
        }
        FiredShot();
        FinishedShot();
    }
}
