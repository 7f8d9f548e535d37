/*
 * An EnemyAnimatorAlwayShoot that ignores being knocked, as SetKnock does nothing.
 */
namespace Drellix.Game.Battle.Actions;

public sealed class TankNoTriggerShootAnimator : EnemyAnimatorAlwayShoot
{
    public override void SetKnock(bool knock)
    {
    }
}
