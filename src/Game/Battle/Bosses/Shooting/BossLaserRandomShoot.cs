/*
 * Fires fans of tracking lines, with a shot along each. Step counts down _counter and, when no
 * line is tracking and the limit of fans is not reached, leads _gun from Lowered through Raised to
 * Due: the trigger starts the animation, the animation lets the shot go, and facing the target
 * sets off FireFan. FireFan starts each laser with its callback from _fire, which leads to Fire
 * and the strategy of the same index. _shotTimes and _linesLeft together tell when the run is
 * over.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A fan of lines, each of them anywhere in its own part of it. A shot follows along each when it has stood still.</summary>
public sealed class BossLaserRandomShoot : AConditionalAction, IChecked
{
    enum Gun
    {
        Lowered,

        /// <summary>The animation of the shot has begun.</summary>
        Raised,

        /// <summary>The animation has let the shot go. It leaves as soon as the boss looks at its target.</summary>
        Due,
    }

    /// <summary>World units.</summary>
    const float Reach = 80;

    /// <summary>Degrees within which a gun looks at its target.</summary>
    const float Accuracy = 6;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 150;

    [Setting("The lines.")] TrackingLaser[] _trackingLasers = [];
    [Setting("What follows, one for each line.")] AEnemyShootStrategy[] _shootStrategy = [];
    [Setting("Turned along each line, where there are some.")] Transform[] _effectTransform = [];
    [Setting("The muzzle.")] Transform _barrel;
    [Setting] AEnemyAnimator aEnemyAnimator;
    [Setting("Degrees to either side of the target.")] float _halfRandomAngle = 25;
    [Setting("Turns to the target before a fan.")] Transform? _rotationRig;
    [Setting("In place of the squad.")] Transform? _trackingTarget;
    [Setting("Shown from a fan to its shots.")] SceneObject? _chargingEffect;
    [Setting("Seconds from one fan to the next, at least.")] float _delayBetween = 1.3f;
    [Setting("Fans of a run, after which it ends; below 1 for no limit.")] int _shootTimes;
    [Inject] readonly PlayerTransform playerTransform;

    Action[] _fire = [];
    Gun _gun;

    /// <summary>Seconds until the next fan may come.</summary>
    float _counter;

    /// <summary>Fans of this run, and lines of the last one that no shot has followed yet.</summary>
    int _shotTimes, _linesLeft;

    public IEnumerable<string> Check()
    {
        if (_trackingLasers.Length == 0) yield return "trackingLasers is empty.";
        int lines = _trackingLasers.Length, strategies = _shootStrategy.Length;
        // Fire uses one index for both arrays. _effectTransform may be shorter, as FireFan tests
        // its length.
        if (strategies != lines) yield return $"{lines} lines have {strategies} strategies; each has one.";
    }

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _fire = new Action[_trackingLasers.Length];
        for (int i = 0; i < _fire.Length; i++)
        {
            // Each callback needs a copy of its own. Had they captured i, they would all see its
            // value after the loop and call Fire with the length of the array.
            int line = i;
            _fire[i] = () => Fire(line);
        }
        OnPlayerTransChange();
    }

    protected override void OnPlayerTransChange()
    {
        foreach (var strategy in _shootStrategy) strategy.Init(_barrel, Target);
    }

    protected override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        // The pause runs from the start of a fan, not from its last shot. With 1.3 seconds and
        // lines that track for 2, it is the test for tracking lines that holds up the next fan.
        _counter -= GameTime.StepLength;
        if (_counter > 0 || IsSpent) return;
        // A new fan would start these lasers again and reset _linesLeft while shots of the last
        // one are still to come.
        if (Array.Exists(_trackingLasers, static laser => laser.IsTracking)) return;
        // The tests follow the order of the states, so one step can pass through several. Once the
        // gun is raised, letting go of the trigger does not take the shot back.
        if (_gun == Gun.Lowered && IsTriggered)
        {
            aEnemyAnimator.TriggerShoot();
            _gun = Gun.Raised;
        }
        if (_gun == Gun.Raised && aEnemyAnimator.TriggeredShot) _gun = Gun.Due;
        if (_gun == Gun.Due && LooksAtTarget()) FireFan();
    }

    protected override void OnStopped()
    {
        // The next run starts afresh: its first fan has no pause to wait for, and a shot that was
        // raised or due is forgotten.
        _counter = 0;
        _shotTimes = 0;
        _gun = Gun.Lowered;
        _chargingEffect?.Hide();
        foreach (var laser in _trackingLasers) laser.StopTracking();
        foreach (var strategy in _shootStrategy) strategy.StopShoot();
    }

    Transform? Target => _trackingTarget ?? playerTransform.Value;

    Vector3 Way => (Target?.Position ?? playerTransform.GetPosition) - _barrel.Position;

    bool IsSpent => _shootTimes > 0 && _shotTimes >= _shootTimes;

    bool LooksAtTarget()
    {
        // Turns as well as tests. Step calls it only while the gun is Due, so this class turns the
        // rig only then; without a rig the fan leaves at once.
        if (_rotationRig is null) return true;
        Heading.TurnTo(_rotationRig, _rotationRig.Position + Way, TurnSpeed);
        return Vectors.AngleBetween(_rotationRig.Forward.Flat(), Way.Flat()) < Accuracy;
    }

    void FireFan()
    {
        _gun = Gun.Lowered;
        _shotTimes++;
        _linesLeft = _trackingLasers.Length;
        _counter = _delayBetween;
        _chargingEffect?.Show();
        // Each line has an equal part of the fan, so they cannot all fall together. With 25
        // degrees and 5 lines a part is 10: the first line lies between -25 and -15, the last
        // between 15 and 25.
        float part = 2 * _halfRandomAngle / _trackingLasers.Length;
        for (int i = 0; i < _trackingLasers.Length; i++)
        {
            float angle = World.Random.Range(part * i, part * (i + 1)) - _halfRandomAngle;
            var way = Way.Flat().Normal().Turned(angle).At(0);
            _trackingLasers[i].StartTracking(_barrel, _barrel.Position + way * Reach, _fire[i]);
            if (i < _effectTransform.Length) _effectTransform[i].Rotation = Heading.OfUnit(way);
        }
    }

    void Fire(int line)
    {
        _chargingEffect?.Hide();
        // The shot goes to the end of the line that was shown, not to where the squad is by now.
        _shootStrategy[line].SetTarget(_trackingLasers[line].Goal);
        _shootStrategy[line].Shoot();
        _linesLeft--;
        // Both are needed: the last fan has begun, and each of its lines has had its shot. With 2
        // fans of 3 lines, the sixth shot ends the run.
        if (_linesLeft == 0 && IsSpent) End();
    }
}
