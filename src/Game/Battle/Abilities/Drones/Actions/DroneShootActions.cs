/*
 * Gives four firing patterns to the shared shoot action: plain shots, shots timed to an animation,
 * shots after a charge, and rows with a rest. The base calls RotateAndShoot only while there is a
 * target, then CountDown in the same step, so the timers also run down without one. A timer at 0
 * means ready, and it is set again right after a shot.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>A shot whenever the gun is ready.</summary>
public class DroneShootAction : ADroneShootAction
{
    float _counter;

    protected override void RotateAndShoot(Transform target)
    {
        if (_counter > 0) return;
        Shoot(target);
        // CountDown takes off the first step at once: an interval of 0.5 with steps of 0.02 gives
        // a shot about every 25 steps.
        _counter = AttackInterval;
    }

    protected override void CountDown(float deltaTime) => _counter = MathF.Max(0, _counter - deltaTime);
}

/// <summary>A shot leaves in the middle of the shoot animation.</summary>
public sealed class DroneShootAnimationAction : ADroneShootAction
{
    const string ShootState = "shoot";

    static readonly int _shootHash = Animator.IdOf("TriggerShot");

    [Setting] Animator _animator;
    [Setting("Share of the animation, 0 to 1.")] float _triggedShoot = 0.3f;

    float _counter;
    bool _isTriggered;

    public override void Execute()
    {
        base.Execute();
        // A trigger whose shot never left before the last stop must not count for this run.
        _isTriggered = false;
    }

    protected override void RotateAndShoot(Transform target)
    {
        if (!_isTriggered && _counter <= 0)
        {
            _animator.SetTrigger(_shootHash);
            _isTriggered = true;
        }
        var state = _animator.State(1);
        // Passed over step by step until the animation has come far enough; at 0.3 the shot leaves
        // after 30 percent of it.
        if (!_isTriggered || state.Name != ShootState || state.Progress < _triggedShoot) return;
        Shoot(target);
        _counter = AttackInterval;
        _isTriggered = false;
    }

    protected override void CountDown(float deltaTime) => _counter = MathF.Max(0, _counter - deltaTime);
}

/// <summary>Charges before each shot.</summary>
public sealed class DroneChargingShootAction : ADroneShootAction
{
    [Setting] Particles _chargingEffect;
    [Setting("Seconds.")] float _chargingTime = 0.4f;

    float _chargeTimer, _shootTimer;

    protected override void RotateAndShoot(Transform target)
    {
        if (_shootTimer > 0) return;
        if (!_chargingEffect.IsPlaying)
        {
            _chargingEffect.Play();
            // This step only starts the charge; the time runs from the next one.
            _chargeTimer = _chargingTime;
            return;
        }
        _chargeTimer -= GameTime.StepLength;
        if (_chargeTimer > 0) return;
        Shoot(target);
        _chargingEffect.StopAndClear();
        _shootTimer = AttackInterval;
    }

    protected override void CountDown(float deltaTime) => _shootTimer = MathF.Max(0, _shootTimer - deltaTime);

    protected override void Rest()
    {
        // A broken charge is lost: the next target finds the effect off and waits the full time.
        if (_chargingEffect.IsPlaying) _chargingEffect.StopAndClear();
    }

    protected override void OnStopped()
    {
        base.OnStopped();
        _chargingEffect.StopAndClear();
    }
}

/// <summary>Some shots in a row, then a rest.</summary>
public sealed class DroneShootWithRestTimeAction : ADroneShootAction
{
    [Setting("Shots in a row.")] int _shotTimes = 4;
    [Setting("Seconds between two of them.")] float _delayBetween = 0.1f;

    float _counter;
    int _shootTimesCount;

    protected override void RotateAndShoot(Transform target)
    {
        if (_counter > 0) return;
        Shoot(target);
        _shootTimesCount = (_shootTimesCount + 1) % _shotTimes;
        // With 4 shots the count goes 1, 2, 3, 0: three short delays, then the long interval.
        _counter = _shootTimesCount == 0 ? AttackInterval : _delayBetween;
    }

    protected override void CountDown(float deltaTime) => _counter = MathF.Max(0, _counter - deltaTime);

    protected override void OnStopped()
    {
        base.OnStopped();
        // The next run starts with a whole row. Losing the target does not reset the count, so a
        // row then goes on where it broke off.
        _shootTimesCount = 0;
    }
}
