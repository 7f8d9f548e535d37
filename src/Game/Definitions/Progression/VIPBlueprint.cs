namespace Drellix.Game.Definitions.Progression;

/// <summary>The VIP levels with their bonuses to the squad and to the economy.</summary>
[BlueprintReader("VIP"), KeysFromZero]
public sealed class VIPBlueprint : GenericBlueprintByRow<int, VIPBpData>
{
    /// <summary>The level that so many points reach; -1 below the first.</summary>
    public int GetVipLevel(int vipPoint)
    {
        int level = -1;
        foreach (var record in this)
        {
            if (record.PointToReached > vipPoint) break;
            level++;
        }
        return level;
    }

    public int GetVipPointToReachLevel(int vipLevel) => vipLevel < 0 ? 0 : this[Math.Min(vipLevel, Count - 1)].PointToReached;

    public float GetVehicleBuffValue(int vipLevel, int buffID) =>
        vipLevel < 0 ? 0 : this[vipLevel].VehicleBuffCollection.GetValueOrDefault(buffID)?.BuffValue ?? 0;

    public float GetGameBuffValue(int vipLevel, int buffID) =>
        vipLevel < 0 ? 0 : this[vipLevel].GameBuffCollection.GetValueOrDefault(buffID)?.GameBuffValue ?? 0;

    /// <summary>What a bonus to the squad changes.</summary>
    public BuffType GetVehicleBuffType(int vipLevel, int buffID) =>
        TryGetValue(vipLevel, out var level) && level.VehicleBuffCollection.TryGetValue(buffID, out var buff) ? buff.BuffType : BuffType.Attack;

    public GameBuffType GetGameBuffType(int vipLevel, int buffID) =>
        vipLevel < 0 ? GameBuffType.VehicleBuff : this[vipLevel].GameBuffCollection.GetValueOrDefault(buffID)?.GameBuffType ?? GameBuffType.VehicleBuff;

    /// <summary>The sum of a level's bonuses of one kind; 0 for a level that does not exist.</summary>
    public float GetVehicleBuffValue(int vipLevel, BuffType buffType, StatModType statModType)
    {
        if (!TryGetValue(vipLevel, out var level)) return 0;
        float sum = 0;
        foreach (var buff in level.VehicleBuffCollection)
            if (buff.BuffType == buffType && buff.StatModType == statModType) sum += buff.BuffValue;
        return sum;
    }

    /// <inheritdoc cref="GetVehicleBuffValue(int, BuffType, StatModType)"/>
    public float GetGameBuffValue(int vipLevel, GameBuffType buffType, StatModType statModType)
    {
        if (!TryGetValue(vipLevel, out var level)) return 0;
        float sum = 0;
        foreach (var buff in level.GameBuffCollection)
            if (buff.GameBuffType == buffType && buff.GameStatModType == statModType) sum += buff.GameBuffValue;
        return sum;
    }

    /// <summary>The terms that describe a level's bonuses to the squad.</summary>
    public List<string> GetVehicleBuffDesList(int vipLevel) =>
        TryGetValue(vipLevel, out var level) ? [.. level.VehicleBuffCollection.Select(buff => buff.BuffDesTerm).Where(term => term != "")] : [];

    /// <summary>The terms that describe a level's bonuses to the economy.</summary>
    public List<string> GetGameBuffDesList(int vipLevel) =>
        TryGetValue(vipLevel, out var level) ? [.. level.GameBuffCollection.Select(buff => buff.GameBuffDesTerm).Where(term => term != "")] : [];

    public int GetBuffQuantity(int vipLevel) => GetVehicleBuffDesList(vipLevel).Count + GetGameBuffDesList(vipLevel).Count;
}

public sealed class VIPBpData
{
    public int ID { get; init; }
    public int PointToReached { get; init; }
    public VehicleBuffCollection VehicleBuffCollection { get; init; }
    public GameBuffCollection GameBuffCollection { get; init; }
}

[KeysFromZero]
public sealed class VehicleBuffCollection : SubBlueprintByRow<int, VehicleBuffData>;

public sealed class VehicleBuffData
{
    public int VehicleBuffID { get; init; }
    public BuffType BuffType { get; init; }
    public StatModType StatModType { get; init; }
    public float BuffValue { get; init; }
    [Term]
    public string BuffDesTerm { get; init; }
}

[KeysFromZero]
public sealed class GameBuffCollection : SubBlueprintByRow<int, GameBuffData>;

public sealed class GameBuffData
{
    public int GameBuffID { get; init; }
    public GameBuffType GameBuffType { get; init; }
    public StatModType GameStatModType { get; init; }
    public float GameBuffValue { get; init; }
    [Term]
    public string GameBuffDesTerm { get; init; }
}

/// <summary>Bonuses to the economy, added flat or in percent.</summary>
public enum GameBuffType
{
    /// <summary>Marks a bonus to the squad on the VIP screen.</summary>
    VehicleBuff = 0,
    GoldLevel = 1,
    MaxEnergy = 2,
    RegenEnergy = 3,
    GoldAssaultMission = 4,
    GoldProtectMission = 5,
}
