namespace Drellix.Game.Battle.Units;

/// <summary>For bodies that never stagger, and whose shots wait for no animation.</summary>
public sealed class TankNoTriggerShootAnimator : EnemyAnimatorAlwayShoot
{
    public override void SetKnock(bool knock)
    {
    }
}
