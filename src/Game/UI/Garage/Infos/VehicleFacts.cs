using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>How the garage writes level and power of a vehicle.</summary>
static class VehicleFacts
{
    public const int LevelsPerStar = 10;

    const string GainColour = "85BC61";

    /// <param name="level">From 0.</param>
    /// <param name="slider">How far the level is on its way to the next star.</param>
    public static void ShowLevel(int level, TextWidget text, Bar slider, StarView stars)
    {
        int step = (level + 1) % LevelsPerStar;
        text.WriteLevel(level + 1);
        slider.Value = step == 0 ? 1 : (float)step / LevelsPerStar;
        stars.ShowStar(GameServices.ConvertLevelToRank(level) + 1, LevelsPerStar);
    }

    /// <summary>With what the next level brings.</summary>
    public static string PowerText(SquadStats squadStats, int vehicleID)
    {
        int power = squadStats.GetPowerOfVehicle(vehicleID);
        return power < 1 ? "???" : PowerText(power, squadStats.GetNextPowerOfVehicle(vehicleID) - power);
    }

    /// <param name="gain">What the next level brings.</param>
    public static string PowerText(int power, int gain)
    {
        return gain > 0 ? $"{power} <color=#{GainColour}>+{gain}</color>" : $"{power}";
    }

    /// <param name="level">Of the party buff.</param>
    public static string PartyBuffText(VehiclePartyBuffBlueprint partyBuffs, int vehicleID, int level, BuffTypeSO types, ClassIconSO classes)
    {
        return string.Join(", ", Enumerable.Range(0, partyBuffs.GetBuffOfPartyBuffQuantity(vehicleID, level)).Select(i =>
        {
            var type = partyBuffs.GetTypeBuffOfPartyBuff(vehicleID, level, i);
            int detail = partyBuffs.GetDetailIDBuffOfPartyBuff(vehicleID, level, i);
            return $"+{Figures.Share(partyBuffs.GetValueBuffOfPartyBuff(vehicleID, level, i))} {types.GetName(type, detail, classes)}";
        }));
    }
}
