/*
 * Answers each order by doing nothing and reports that it is not shooting, so a brain without a
 * weapon needs no special case.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>For brains that only move their unit.</summary>
public sealed class EmptyShootStrategy : AEnemyShootStrategy
{
    public override bool IsShooting => false;

    public override void Init(Transform barrel, Transform? target)
    {
    }

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
    }

    public override void StopShoot()
    {
    }
}
