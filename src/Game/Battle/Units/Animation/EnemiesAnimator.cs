/*
 * Passes each command on to all bodies as a number parameter, with flags written as 1 or 0, so
 * that they stay in step. Only the first body is read back, to tell when the shot may leave.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Several bodies that move as one. The first one times the shots.</summary>
public sealed class EnemiesAnimator : AEnemyAnimator
{
    static readonly int _shootHash = Animator.IdOf("TriggerShot"), _moveHash = Animator.IdOf("Move");
    static readonly int _deadHash = Animator.IdOf("IsDead"), _aimHash = Animator.IdOf("IsAim");

    [Setting] Animator[] animators = [];

    /// <summary>
    /// With _triggerShotAnim at 0.4, "shoot" at progress 0.3 still holds the shot back and 0.4 lets
    /// it go. Without bodies there is nothing to wait for.
    /// </summary>
    public override bool TriggeredShot => animators.Length == 0 || HasReached(animators[0].State(), "shoot");

    /// <summary>
    /// Has to name the same state and body as TriggeredShot, which would stay false if the motions
    /// lacked that state.
    /// </summary>
    public override string? Mistake => animators.Length == 0 ? null : MissingState(animators[0], "shoot", 0);

    public override void TriggerShoot() => SetAll(_shootHash, 1);

    public override void SetMovement(int speed) => SetAll(_moveHash, speed);

    public override void SetAiming(bool isAiming) => SetAll(_aimHash, isAiming ? 1 : 0);

    public override void SetKnock(bool knock)
    {
    }

    public override void SetDead(bool dead) => SetAll(_deadHash, dead ? 1 : 0);

    public override void Active(bool active)
    {
        foreach (var animator in animators) animator.Enabled = active;
    }

    void SetAll(int parameter, float value)
    {
        foreach (var animator in animators) animator.SetNumber(parameter, value);
    }
}
