namespace Drellix.Game.Battle.Abilities;

/// <summary>How much that ring hurts.</summary>
public sealed class JeepPassive3FireDPS() : APassiveAbility(VehicleConstants.JEEP, 3)
{
    [Setting] JeepFireRing _jeepFireRing;

    protected override void OnCreated()
    {
        if (IsUnlockPassive) _jeepFireRing.DpsMultiply = GetStat(SkillConstants.JEEP_PS3_FIRE_RING_DPS) / 100;
    }
}
