namespace Drellix.Game.Definitions.Levels;

/// <summary>Rules of try-outs, in which the player tests what he does not own yet. Only row 0 counts.</summary>
[BlueprintReader("TrailerConfigs"), KeysFromZero]
public sealed class TrailerConfigsBlueprint : GenericBlueprintByRow<int, TrailerRecord>
{
    /// <summary>Multiplies the health of the enemies while an item of this kind is tried out.</summary>
    public float GetEnemyHpRateByRank(ItemType currentType, int rank)
    {
        if (!this[0].CollectionRecord.TryGetValue(rank, out var record)) return 1;
        return currentType switch
        {
            ItemType.Car or ItemType.Weapon => record.EnemyHPRateByGun,
            ItemType.Drone => record.EnemyHPRateByDrone,
            _ => 1,
        };
    }
}

public sealed class TrailerRecord
{
    public int ID { get; init; }
    public TrailerLevelCollection CollectionRecord { get; init; }
}

public sealed class TrailerLevelCollection : SubBlueprintByRow<int, TrailerCollectionRecord>;

public sealed class TrailerCollectionRecord
{
    public int Rank { get; init; }
    public float EnemyHPRateByGun { get; init; }
    public float EnemyHPRateByDrone { get; init; }
}
