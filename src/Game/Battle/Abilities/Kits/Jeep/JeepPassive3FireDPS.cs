namespace Drellix.Game.Battle.Abilities;

/// <summary>How much the burning ring of a rocket hurts.</summary>
public sealed class JeepPassive3FireDPS() : APassiveAbility(VehicleConstants.JEEP, 3)
{
    protected override void OnCreated()
    {
        if (IsUnlockPassive) _kitValues.Of<JeepRocketPreset>().RingDpsMultiply = GetStat(SkillConstants.JEEP_PS3_FIRE_RING_DPS) / 100;
    }
}
