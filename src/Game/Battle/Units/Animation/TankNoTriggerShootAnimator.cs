namespace Drellix.Game.Battle.Units;

public sealed class TankNoTriggerShootAnimator : EnemyAnimatorAlwayShoot
{
    public override void SetKnock(bool knock)
    {
    }
}
