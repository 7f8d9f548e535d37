/*
 * An enemy animator that ignores being knocked, as SetKnock does nothing.
 */
namespace Drellix.Game.Battle.Actions;

public sealed class TankAnimator : EnemyAnimator
{
    public override void SetKnock(bool knock)
    {
    }
}
