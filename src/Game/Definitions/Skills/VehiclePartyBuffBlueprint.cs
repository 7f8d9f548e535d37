namespace Drellix.Game.Definitions.Skills;

/// <summary>
/// What each vehicle gives the whole squad, by party-buff levels that open with the vehicle's own. A level outside the
/// range counts as the first or last.
/// </summary>
[BlueprintReader("VehiclePartyBuffs"), KeysFromZero]
public sealed class VehiclePartyBuffBlueprint : GenericBlueprintByRow<int, VehicleTotalBuffRecord>
{
    /// <summary>The party-buff level of a vehicle of this level; -1 for none yet.</summary>
    public int GetLevelPartyBuff(int vehicleID, int vehicleLevel)
    {
        var levels = this[vehicleID].VehiclePartyBuffCollection;
        for (int level = levels.Count - 1; level >= 0; level--)
            if (levels[level].UnlockLevel <= vehicleLevel) return level;
        return -1;
    }

    public int GetMaxLevelPartyBuff(int vehicleID) => this[vehicleID].VehiclePartyBuffCollection.Count;

    public int GetBuffOfPartyBuffQuantity(int vehicleID, int levelPartyBuff) => BuffsAt(vehicleID, levelPartyBuff).Length;

    public BuffType GetTypeBuffOfPartyBuff(int vehicleID, int levelPartyBuff, int idBuff) => BuffsAt(vehicleID, levelPartyBuff)[idBuff].Type;

    public int GetDetailIDBuffOfPartyBuff(int vehicleID, int levelPartyBuff, int idBuff) => BuffsAt(vehicleID, levelPartyBuff)[idBuff].Detail;

    public int GetValueBuffOfPartyBuff(int vehicleID, int levelPartyBuff, int idBuff) => BuffsAt(vehicleID, levelPartyBuff)[idBuff].Value;

    public int[] GetValueBuffArray(int vehicleID, int levelPartyBuff) => Array.ConvertAll(BuffsAt(vehicleID, levelPartyBuff), buff => buff.Value);

    public int GetNextValuePartyBuff(int vehicleID, int levelPartyBuff, int idBuff) => BuffsAt(vehicleID, Math.Max(levelPartyBuff, 0) + 1)[idBuff].Value;

    /// <summary>The vehicle level that opens the next party-buff level; -1 after the last.</summary>
    public int GetNextLevelToUpgrade(int vehicleID, int currentLevel)
    {
        var levels = this[vehicleID].VehiclePartyBuffCollection;
        return currentLevel >= levels.Count - 1 ? -1 : levels[Math.Max(currentLevel, -1) + 1].UnlockLevel;
    }

    public string GetDescriptionPartyBuff(int vehicleID) => ScriptLocalization.party_buff_desc;

    (BuffType Type, int Detail, int Value)[] BuffsAt(int vehicleID, int level)
    {
        var levels = this[vehicleID].VehiclePartyBuffCollection;
        return levels[Math.Clamp(level, 0, levels.Count - 1)].PartyBuff;
    }
}

public sealed class VehicleTotalBuffRecord
{
    [RowOf<PlayerVehicleBlueprint>]
    public int VehicleID { get; init; }

    public string VehicleName { get; init; }
    public string Description { get; init; }
    public VehiclePartyBuffCollection VehiclePartyBuffCollection { get; init; }
}

[KeysFromZero]
public sealed class VehiclePartyBuffCollection : SubBlueprintByRow<int, VehiclePartyBuffRecord>;

public sealed class VehiclePartyBuffRecord
{
    public int PartyBuffID { get; init; }

    /// <summary>The detail is the class that profits from a class attack, the damage class from a typed one.</summary>
    public (BuffType Type, int Detail, int Value)[] PartyBuff { get; init; }

    /// <summary>Level of the vehicle.</summary>
    public int UnlockLevel { get; init; }
}
