using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>What a vehicle does for all of the squad, in words.</summary>
public static class PartyBuffName
{
    public static string Of(LegacyEvoRecord vehicle, BuffTypeSO buffs)
    {
        string squad = $"<color=#{TextColours.Value}>[{ScriptLocalization.squad.ToUpperInvariant()}]</color>", buff = buffs.GetName(vehicle.GetPartyBuffType());
        int attackType = vehicle.GetAttackType();
        return attackType < 0 ? $"{squad} {buff}" : $"{squad} {ScriptLocalization.type} {attackType} {buff}";
    }
}
