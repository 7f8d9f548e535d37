namespace Drellix.Game.Battle.Abilities;

/// <summary>A rocket may leave a burning ring.</summary>
public sealed class JeepPassive3() : APassiveAbility(VehicleConstants.JEEP, 3)
{
    [Setting] JeepRocket _jeepRocket;

    protected override void OnCreated()
    {
        if (IsUnlockPassive) _jeepRocket.Preset.ChanceSpawnFireRing = GetStat(SkillConstants.JEEP_PS3_FIRE_RING_CHANCE);
    }
}
