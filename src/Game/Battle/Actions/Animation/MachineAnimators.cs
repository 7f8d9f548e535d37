namespace Drellix.Game.Battle.Actions;

// Machines are pushed by nothing, and most of them fire without waiting for an animation.

public sealed class TankAnimator : EnemyAnimator
{
    public override void SetKnock(bool knock)
    {
    }
}

public sealed class TankNoTriggerShootAnimator : EnemyAnimatorAlwayShoot
{
    public override void SetKnock(bool knock)
    {
    }
}

public class EnemyJeepAnimator : EnemyAnimatorAlwayShoot
{
    public sealed override void SetAiming(bool isAiming)
    {
    }

    public sealed override void SetKnock(bool knock)
    {
    }
}

public sealed class HelicopterAnimator : EnemyJeepAnimator
{
    public override void SetMovement(int speed)
    {
    }
}

/// <summary>A soldier behind a shield has gaits of his own.</summary>
public sealed class ShieldTroopAnimator : EnemyJeepAnimator
{
    public const int MOVE_VALUE_WALK_BACK = 6, MOVE_VALUE_WALK_PROTECT = 7, MOVE_VALUE_IDLE_PROTECT = 8;
}

/// <summary>For those that only chase. They never shoot.</summary>
public sealed class SucideDogAnimator : EnemyJeepAnimator
{
    static readonly int _dead = Animator.IdOf("Dead");

    public override bool TriggeredShot => false;

    public override void SetDead(bool dead) => animator?.SetSwitch(_dead, dead);
}

/// <summary>The second weapon of a body that has another animator for the rest.</summary>
public sealed class SpecialTroopShootAnimator : EmptyAnimator
{
    static readonly int _aim = Animator.IdOf("IsAim");

    [Setting] Animator animator;
    [Setting("Layer of the shooting animation.")] int _shootLayer;
    [Setting("State in which the shot leaves.")] string _stateName = "shot_gun";
    [Setting("Trigger of that state.")] string _paramName = "TriggerShotGun";

    public override bool TriggeredShot => HasReached(animator.State(_shootLayer), _stateName);

    public override void TriggerShoot() => animator.Trigger(_paramName);

    public override void SetAiming(bool isAiming) => animator.SetSwitch(_aim, isAiming);

    public override void Active(bool active) => animator.Enabled = active;
}
