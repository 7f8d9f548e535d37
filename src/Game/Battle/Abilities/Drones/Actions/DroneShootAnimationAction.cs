/*
 * Splits a shot in two: when _counter is 0 the animation is triggered, and once the shoot state
 * has run far enough the gun fires. _isTriggered joins both halves and keeps the trigger from
 * being set again in between.
 */
namespace Drellix.Game.Battle.Abilities;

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
        if (!_isTriggered || state.Name != ShootState || state.Progress < _triggedShoot) return;
        Shoot(target);
        // Counts from the shot, not from the trigger, so the animation's lead-in comes on top of
        // the interval.
        _counter = AttackInterval;
        _isTriggered = false;
    }

    protected override void CountDown(float deltaTime) => _counter = MathF.Max(0, _counter - deltaTime);
}
