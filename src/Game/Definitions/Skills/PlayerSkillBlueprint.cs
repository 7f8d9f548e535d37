namespace Drellix.Game.Definitions.Skills;

/// <summary>
/// The passives of each vehicle. A passive has as many levels as each of its stats has values; stats are counted from 0.
/// </summary>
[BlueprintReader("PlayerSkills"), KeysFromZero]
public sealed class PlayerSkillBlueprint : GenericBlueprintByRow<int, PlayerSkillRecord>
{
    public float GetStat(int vehicleID, int passive, int statID, int passiveLv) =>
        FindStat(vehicleID, passive, statID)?.BuffValues[passiveLv] ?? 0;

    public bool IsUnlockPassiveWithLevelVehicle(int vehicleID, int passiveID, int vehicleLevel) => vehicleLevel >= GetUnlockLevel(vehicleID, passiveID);

    public int GetUnlockLevel(int vehicleID, int passiveID) => Passive(vehicleID, passiveID).UnlockLevel;

    public int GetMaxLevelPassive(int vehicleID, int passive) => FindStat(vehicleID, passive, 0)?.BuffValues.Length ?? 0;

    public int GetMaxUpgradableLevelPassive(int vehicleID, int passive) => Math.Max(0, GetMaxLevelPassive(vehicleID, passive) - 1);

    public int GetPassiveQuantity(int vehicleID) => this[vehicleID].SkillLevelCollection.Count;

    public int GetStatsPassiveQuantity(int vehicleID, int passiveID) => Passive(vehicleID, passiveID).PassiveStats.Length;

    public StatCollectionRecord[] GetAllStatsPassiveRecord(int vehicleID, int passiveID) => Passive(vehicleID, passiveID).PassiveStats;

    public string GetNamePassive(int vehicleID, int passive) => LocalizationManager.GetTranslation(Passive(vehicleID, passive).Name);

    public string GetDetailDescriptionPassive(int vehicleID, int passiveID) => LocalizationManager.GetTranslation(Passive(vehicleID, passiveID).Description);

    public string GetNameDescriptionStat(int vehicleID, int passiveID, int statID) =>
        FindStat(vehicleID, passiveID, statID) is { } stat ? LocalizationManager.GetTranslation(stat.Description) : "";

    public string GetUnitMeasureStatPassive(int vehicleID, int passiveID, int statID) => FindStat(vehicleID, passiveID, statID)?.UnitMeasure ?? "";

    /// <summary>The cost of raising a passive from a level; nothing at the last one.</summary>
    public ResourceRecord GetUpgradeCostResource(int vehicleID, int passiveID, int level)
    {
        var costs = Passive(vehicleID, passiveID).UpgradeCost;
        return level < costs.Length ? costs[level] : default;
    }

    /// <summary>The passive at a place on the skill screen; -1 when there is none.</summary>
    public int GetPassiveIDByIDFromUI(int vehicleID, int orderID) =>
        this[vehicleID].SkillLevelCollection.FirstOrDefault(passive => passive.OrderUI == orderID)?.PassiveID ?? -1;

    public List<int> GetAllPassiveIDsWithLevel(int vehicleID, int level) =>
        [.. this[vehicleID].SkillLevelCollection.Where(passive => passive.UnlockLevel <= level).Select(passive => passive.PassiveID)];

    /// <summary>The passive that a vehicle of this level unlocked last, the later one of equals; 0 when there is none yet.</summary>
    public int GetLastPassiveIDWithLevel(int vehicleID, int level)
    {
        int last = 0;
        foreach (var passive in this[vehicleID].SkillLevelCollection)
            if (passive.UnlockLevel <= level && passive.UnlockLevel >= GetUnlockLevel(vehicleID, last)) last = passive.PassiveID;
        return last;
    }

    PlayerSkillLevelRecord Passive(int vehicleID, int passiveID) => this[vehicleID].GetLevelRecord(passiveID);

    StatCollectionRecord? FindStat(int vehicleID, int passiveID, int stat)
    {
        var stats = Passive(vehicleID, passiveID).PassiveStats;
        return stat >= 0 && stat < stats.Length ? stats[stat] : null;
    }
}

public sealed class PlayerSkillRecord
{
    [RowOf<PlayerVehicleBlueprint>]
    public int ID { get; init; }

    /// <summary>No other vehicle can take over while the skill of this one runs.</summary>
    public bool Channeled { get; init; }

    public PlayerSkillLevelCollection SkillLevelCollection { get; init; }

    public PlayerSkillLevelRecord GetLevelRecord(int passiveID) => SkillLevelCollection[passiveID];
}

[KeysFromZero]
[CsvHeaderKey("PassiveID")]
public sealed class PlayerSkillLevelCollection : SubBlueprintByRow<int, PlayerSkillLevelRecord>;

public sealed class PlayerSkillLevelRecord
{
    [Term]
    public string Name { get; init; }
    public int PassiveID { get; init; }

    /// <summary>Place on the skill screen.</summary>
    public int OrderUI { get; init; }

    [Term]
    public string Description { get; init; }
    public StatCollectionRecord[] PassiveStats { get; init; }

    /// <summary>Cost of raising the passive from each level.</summary>
    public ResourceRecord[] UpgradeCost { get; init; }

    /// <summary>Level of the vehicle.</summary>
    public int UnlockLevel { get; init; }
}
