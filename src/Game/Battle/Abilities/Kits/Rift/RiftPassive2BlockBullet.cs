/*
 * Writes the number of bullets each gate stops into the shared gate values, at creation and only
 * if unlocked.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Gates stop enemy bullets.</summary>
public sealed class RiftPassive2BlockBullet() : APassiveAbility(VehicleConstants.RIFT, 2)
{
    protected override void OnCreated()
    {
        if (IsUnlockPassive) _kitValues.Of<RiftGateValues>().BlockBulletTimes = (int)GetStat(SkillConstants.RIFT_GATE_BLOCK_BULLET);
    }
}
