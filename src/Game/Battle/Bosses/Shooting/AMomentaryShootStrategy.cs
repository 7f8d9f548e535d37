/*
 * Serves strategies that do all their work within Shoot: it keeps the barrel from Init, ignores
 * targets and has nothing to stop.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Fires all at once, where its gun says.</summary>
public abstract class AMomentaryShootStrategy : AEnemyShootStrategy
{
    protected Transform Barrel { get; private set; }

    public override bool IsShooting => false;

    public override void Init(Transform barrel, Transform? target) => Barrel = barrel;

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void StopShoot()
    {
    }
}
