namespace Drellix.Game.Battle.Abilities;

/// <summary>A rocket may leave a burning ring.</summary>
public sealed class JeepPassive3() : APassiveAbility(VehicleConstants.JEEP, 3)
{
    protected override void OnCreated()
    {
        if (IsUnlockPassive) _kitValues.Of<JeepRocketPreset>().ChanceSpawnFireRing = GetStat(SkillConstants.JEEP_PS3_FIRE_RING_CHANCE);
    }
}
