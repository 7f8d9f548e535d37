namespace Drellix.Game.Battle.Units;

public sealed class TankAnimator : EnemyAnimator
{
    public override void SetKnock(bool knock)
    {
    }
}
