using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>What a vehicle does for all of the squad, in words.</summary>
public static class PartyBuffName
{
    public static string Of(LegacyEvoRecord vehicle, BuffTypeSO buffs)
    {
        string buff = buffs.GetName(vehicle.GetPartyBuffType());
        int attackType = vehicle.GetAttackType();
        return attackType < 0 ? buff : $"{ScriptLocalization.type} {attackType} {buff}";
    }
}
