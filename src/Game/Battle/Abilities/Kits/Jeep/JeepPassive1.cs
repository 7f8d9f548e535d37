/*
 * Writes the mine count into the shared JeepRocketPreset, from which a rocket reads it when its
 * flight ends.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Rockets leave hopping mines.</summary>
public sealed class JeepPassive1() : APassiveAbility(VehicleConstants.JEEP, 1)
{
    protected override void OnCreated()
    {
        if (IsUnlockPassive) _kitValues.Of<JeepRocketPreset>().NumberMineSpawn = (int)GetStat(SkillConstants.JEEP_PS1_SEPARATE_BULLET);
    }
}
