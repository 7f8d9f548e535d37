/*
 * Computes what a drone offers before it is built, as ranges between the lowest and the highest
 * roll. CalculateDPSRange and GetRollStatData both go through RangeOf, which applies the first and
 * last roll of a stat to its full value.
 */
namespace Drellix.Game.UI.Base;

/// <summary>A drone as it may come out of the workshop: its options are ranges, from the worst roll to the best.</summary>
public sealed class DroneCraftItem(PlayerDroneBlueprint drones, StatsBlueprint stats) : CraftPreview
{
    /// <summary>Stands for the critical rate, which is no option of its own.</summary>
    const int CritRate = -1;

    const int CritMultiplier = 2;

    public override string GetName(int id) => LocalizationManager.GetTranslation(drones[id].Name);

    /// <summary>
    /// Levels count from 0, so a table of 10 levels gives 9.
    /// </summary>
    public override int GetMaxLevel(int id) => drones[id].DroneLevelCollection.Count - 1;

    public override (float Min, float Max) CalculateDPSRange(int id, int level)
    {
        var drone = drones[id];
        var (least, most) = RangeOf(PerkStatType.DMGInit, drone.GetLevelRecord(level).Damage);
        float leastCrit = CritMultiplier, mostCrit = CritMultiplier;
        const int Crit = (int)PerkStatType.CritHitMultiPercent;
        if (drone.DefaultStats.Contains(Crit) || drone.RollStats.Contains(Crit))
        {
            int[] rolls = stats[Crit].RollValues;
            // The multiplier starts at 2 and grows by the rolled percent: rolls from 10 to 50 give
            // 2.2 at worst and 3 at best. Drones without this stat keep 2 at both ends.
            leastCrit *= 1 + rolls[0] / 100f;
            mostCrit *= 1 + rolls[^1] / 100f;
        }
        return (Dps(least, leastCrit), Dps(most, mostCrit));

        float Dps(float damage, float crit) => GameServices.CalculateDPS(damage, drone.FireRate, drone.NoShots, crit, drone.CritRate, drone.DPSMultiplier);
    }

    public override List<DataRollStat> GetRollStatData(int id)
    {
        var drone = drones[id];
        float[] perks = drone.GetPerks();
        List<DataRollStat> rows =
        [
            Row((int)PerkStatType.DMGInit, drone.GetLevelRecord(0).Damage),
            new() { index = CritRate, value = Figures.Number(drone.CritRate) },
        ];
        // The first default stat is left out, since the damage row above is built from the level
        // record instead of the perks.
        rows.AddRange(drone.DefaultStats.Skip(1).Concat(drone.RollStats).Select(stat => Row(stat, perks[stat])));
        return rows;
    }

    DataRollStat Row(int stat, float full)
    {
        var (least, most) = RangeOf((PerkStatType)stat, full);
        return new DataRollStat { index = stat, value = string.Create(Figures.Culture, $"{least:F1} - {most:F1}") };
    }

    (float Least, float Most) RangeOf(PerkStatType stat, float full)
    {
        // RollValues must hold at least one entry and run from low to high, because only its two
        // ends are read.
        int[] rolls = stats[(int)stat].RollValues;
        return (RollServices.GetRolledValue(full, rolls[0]), RollServices.GetRolledValue(full, rolls[^1]));
    }
}
