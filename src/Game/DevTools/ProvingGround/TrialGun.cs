/*
 * Looks for a target at intervals, turns towards it and counts down to the next volley in fixed
 * steps. A row of volleys shares one counter, with a short wait inside the row and a longer one
 * after it. Fire spreads the shots of one volley and takes them from the bullet pool; it can also
 * be called from outside, apart from that rhythm.
 */
namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>
/// Fires volleys in a pattern: a fan, a ring, a spiral or an aimed row, depending on its numbers. It turns its object to its
/// target: the squad's guns choose the nearest unit in sight, all others the vehicle.
/// </summary>
public sealed class TrialGun : Component, IChecked
{
    /// <summary>Shots fly above low things, in world units.</summary>
    const float Height = 0.7f;

    /// <summary>Seconds between two looks for a target.</summary>
    const float LookEvery = 0.12f;

    static readonly int _kick = Animator.IdOf("TriggerShot");

    [Setting(Required = true)] SceneObject _shot = null!;
    [Setting("Where shots leave; the gun's own object unless another one is given.")] Transform? _muzzle;
    [Setting("Shots side by side.")] int _ways = 1;
    [Setting("Degrees between the outer two; 360 makes a ring.")] float _spread;
    [Setting("Degrees by which each volley is turned further, for spirals.")] float _twist;
    [Setting("Volleys in a row.")] int _row = 1;
    [Setting("Seconds between the volleys of a row.")] float _between = 0.1f;
    [Setting("Seconds after a row.")] float _rest = 1.5f;
    [Setting("World units a second.")] float _speed = 7;
    [Setting("Fires at what is so near and in sight, in world units; 0 fires all the time.")] float _range;
    [Setting("Degrees a second in which it follows its target.")] float _turnSpeed;
    [Setting("Belongs to the squad.")] bool _own;
    [Setting] SceneObject? _flash;
    [Setting(Names = "Sound")] string _sound = "";

    Animator? _animator;
    Visual? _look;
    ITrialTarget? _target;
    float _wait, _waitForLook, _turned;
    int _fired;

    public static Pool Shots(World world) => world.Pools[PoolServices.BULLET_POOL];

    public IEnumerable<string> Check()
    {
        if (_ways < 1) yield return $"ways is {_ways}; a volley has at least one shot.";
        if (_row > 1 && _between <= 0) yield return $"between is {_between}; the volleys of a row need time between them.";
    }

    /// <summary>One volley at once.</summary>
    public void Fire()
    {
        var from = (_muzzle ?? Transform).Position.WithZ(-Height);
        // A gun with a range aims straight at its target, even while its object is still turning.
        // Without a range or a target it fires where the object faces.
        var aim = _range > 0 && _target is { } target ? target.Position - from.Flat() : Transform.Forward.Flat();
        // Starts half the spread to one side, so that the fan lies evenly around the aim, turned
        // by the twist gathered so far.
        var first = aim.Normal().Turned(_turned - _spread / 2);
        // In a full ring the last shot would fall on the first, so the circle is divided by the
        // number of shots: 8 shots stand 45 degrees apart. A fan of 3 over 60 degrees has steps of
        // 30, from -30 to 30.
        float step = _ways < 2 ? 0 : _spread / (_spread >= 360 ? _ways : _ways - 1);
        for (int i = 0; i < _ways; i++)
        {
            // A single shot goes straight along the aim; spread and twist don't affect it.
            var way = _ways == 1 ? aim.Normal() : first.Turned(i * step);
            Shots(World).Take(_shot, from, Rotations.Look(way.At(0), -Vector3.UnitZ)).Get<TrialShot>()!.Fly(way * _speed);
        }
        _turned = Angles.To360(_turned + _twist);
        _animator?.SetTrigger(_kick);
        // Flash and sound are left out for a gun that is not in view; its shots have already been
        // sent.
        if (_look is not { IsInView: true }) return;
        if (_flash is not null) PoolServices.SpawnEffect(_flash, from, Rotations.Look(aim.At(0), -Vector3.UnitZ));
        if (_sound.Length > 0) World.Audio.PlayAt(_sound, from);
    }

    protected override void OnCreated()
    {
        _animator = Object.GetAbove<Animator>(withInactive: true) ?? Object.GetBelow<Animator>(withInactive: true);
        _look = Object.GetBelow<Visual>(withInactive: true);
    }

    // Guns that appear together do not fire together.
    protected override void OnEnabled() => (_target, _fired, _wait) = (null, 0, Object.Id * 0.37f % (_rest + 0.5f));

    protected override void OnStep()
    {
        const float Step = GameTime.StepLength;
        // Looking for a target can cast rays against walls, so it is not done in each step.
        if ((_waitForLook -= Step) <= 0)
        {
            _waitForLook = LookEvery;
            _target = _own ? TrialCrowd.Instance.NearestInSight(Transform.Position.Flat(), _range) : Seen(TrialVehicle.Instance);
        }
        // Checked in each step, because a target can fall between two looks.
        if (_target is { IsDown: true }) _target = null;
        if (_turnSpeed > 0 && _target is { } target)
            Transform.Rotation = Rotations.Toward(Transform.Rotation,
                Rotations.Look((target.Position - Transform.Position.Flat()).At(0), -Vector3.UnitZ), _turnSpeed * Step);
        // The wait runs on without a target. A row that has begun is finished even if the target
        // is lost.
        if ((_wait -= Step) > 0 || (_range > 0 && _target is null && _fired == 0)) return;
        Fire();
        bool isOver = ++_fired >= _row;
        // Added instead of set, so that the fraction of a step by which the wait ran over is not
        // lost. What remains below zero after a long time without a target is dropped, or the gun
        // would fire in each step to catch up.
        _wait += isOver ? _rest : _between;
        if (_wait < 0) _wait = 0;
        if (isOver) _fired = 0;
    }

    TrialVehicle? Seen(TrialVehicle vehicle)
    {
        // With a range of 0 neither distance nor walls matter.
        if (_range == 0) return vehicle;
        var way = vehicle.Position - Transform.Position.Flat();
        return way.LengthSquared() <= _range * _range && TrialCrowd.IsFree(World, Transform.Position.Flat(), way) ? vehicle : null;
    }
}
