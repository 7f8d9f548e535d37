namespace Drellix.Game.Battle.Units;

/// <summary>For bodies that never stagger.</summary>
public sealed class TankAnimator : EnemyAnimator
{
    public override void SetKnock(bool knock)
    {
    }
}
