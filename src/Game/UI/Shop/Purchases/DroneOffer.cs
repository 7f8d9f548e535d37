/*
 * Works out what the shop tells about a drone before its stats are rolled. The constructor turns
 * the first-level damage into a lowest and a highest value and builds the Dps text from them; Rows
 * later reuses the same two values for its first row. RangeOf serves every rolled stat, and relies
 * on RollValues being filled and running from lowest to highest.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>What a new drone can do: its stats are rolled when it is bought, so all of them are ranges.</summary>
public sealed class DroneOffer
{
    /// <summary>Stands for the critical rate, which is no option of its own.</summary>
    const int CritRate = -1;

    /// <summary>Of a critical hit without options.</summary>
    const float CritMultiplier = 2;

    readonly PlayerDroneRecord _drone;
    readonly StatsBlueprint _stats;
    readonly float _lowDamage, _highDamage;

    public DroneOffer(PlayerDroneRecord drone, StatsBlueprint stats)
    {
        (_drone, _stats) = (drone, stats);
        (_lowDamage, _highDamage) = RangeOf((int)PerkStatType.DMGInit, drone.GetLevelRecord(0).Damage);
        var (lowCrit, highCrit) = CritRange();
        Dps = $"DPS {DpsOf(_lowDamage, lowCrit):F0}-{DpsOf(_highDamage, highCrit):F0}";
    }

    /// <summary>Damage a second.</summary>
    public string Dps { get; }

    /// <summary>The first default option is the damage itself.</summary>
    public List<Data> Rows()
    {
        var rows = new List<Data>
        {
            new DataRollStat { index = (int)PerkStatType.DMGInit, value = Format(_lowDamage, _highDamage) },
            new DataRollStat { index = CritRate, value = Figures.Number(_drone.CritRate) },
        };
        float[] perks = _drone.GetPerks();
        // The first default option is skipped because the damage row above already stands for it.
        foreach (int stat in _drone.DefaultStats.Skip(1).Concat(_drone.RollStats))
        {
            var (low, high) = RangeOf(stat, perks[stat]);
            rows.Add(new DataRollStat { index = stat, value = Format(low, high) });
        }
        // The passive is told only for a drone that has roll stats.
        bool hasPassive = _drone.RollStats.Length > 0 && !string.IsNullOrEmpty(_drone.PassiveDescription);
        if (hasPassive) rows.Add(new DataDescription { description = LocalizationManager.GetTranslation(_drone.PassiveDescription) });
        return rows;
    }

    (float Low, float High) CritRange()
    {
        const int crit = (int)PerkStatType.CritHitMultiPercent;
        // Without the option the multiplier is the same at both ends, so only the damage spreads
        // the DPS.
        if (!_drone.DefaultStats.Contains(crit) && !_drone.RollStats.Contains(crit)) return (CritMultiplier, CritMultiplier);
        int[] rolls = _stats[crit].RollValues;
        // Rolls are percentages on top of the base: 10 to 50 give 2 * 1.1 = 2.2 up to 2 * 1.5 = 3.
        return (CritMultiplier * (1 + rolls[0] / 100f), CritMultiplier * (1 + rolls[^1] / 100f));
    }

    (float Low, float High) RangeOf(int stat, float full)
    {
        int[] rolls = _stats[stat].RollValues;
        return (RollServices.GetRolledValue(full, rolls[0]), RollServices.GetRolledValue(full, rolls[^1]));
    }

    /// <summary>
    /// Only damage and critical multiplier differ between the two ends; the rest comes from the
    /// drone unchanged.
    /// </summary>
    float DpsOf(float damage, float crit) => GameServices.CalculateDPS(damage, _drone.FireRate, _drone.NoShots, crit, _drone.CritRate, _drone.DPSMultiplier);

    static string Format(float low, float high) => string.Create(Figures.Culture, $"{low:F1} - {high:F1}");
}
