using Drellix.Game.UI.Home.Icons;

namespace Drellix.Game.UI.Garage.Evolving;

/// <summary>What a vehicle does for all of the squad, in words.</summary>
public static class PartyBuffName
{
    public static string Of(LegacyEvoRecord vehicle, BuffTypeSO buffs)
    {
        string squad = $"[{ScriptLocalization.squad.ToUpperInvariant()}]", buff = buffs.GetName(vehicle.GetPartyBuffType());
        int attackType = vehicle.GetAttackType();
        return attackType < 0 ? $"{squad} {buff}" : $"{squad} {ScriptLocalization.type} {attackType} {buff}";
    }
}
