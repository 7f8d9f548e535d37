namespace Drellix.Game.Battle.Units;

/// <summary>For vehicles, whose bodies neither take aim nor stagger. Their shots wait for no animation.</summary>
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
