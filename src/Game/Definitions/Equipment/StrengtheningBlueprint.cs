namespace Drellix.Game.Definitions.Equipment;

/// <summary>The steps by which drones are strengthened.</summary>
[BlueprintReader("Strengthening"), KeysFromZero]
public sealed class StrengtheningBlueprint : GenericBlueprintByRow<int, StrengtheningRecord>
{
    /// <summary>The bonuses at a level; none for a rank or level that does not exist.</summary>
    public (BuffType Type, float Value)[] GetEffective(int rank, int level) =>
        TryGetValue(rank, out var record) && record.StrengtheningLevelCollection.TryGetValue(level, out var step) ? step.Effectives : [];

    /// <summary>The bonuses at a level, one value for each stat kind.</summary>
    public float[] GetBuffList(int rank, int level)
    {
        var buffs = new float[GameServices.GetEnumCount<BuffType>()];
        foreach (var (type, value) in GetEffective(rank, level)) buffs[(int)type] += value;
        return buffs;
    }

    public float GetAttackBuff(int rank, int level) => Array.Find(GetEffective(rank, level), each => each.Type == BuffType.Attack).Value;
}

public sealed class StrengtheningRecord
{
    public int Rank { get; init; }

    /// <summary>Keeps the level when an attempt fails.</summary>
    public ResourceRecord InsuranceResource { get; init; }

    public StrengtheningLevelCollection StrengtheningLevelCollection { get; init; }

    public StrengtheningLevelRecord GetStrengtheningLevelRecord(int level) => StrengtheningLevelCollection[level];
}

[KeysFromZero]
public sealed class StrengtheningLevelCollection : SubBlueprintByRow<int, StrengtheningLevelRecord>;

public sealed class StrengtheningLevelRecord
{
    public int Level { get; init; }

    /// <summary>Chance in percent of the attempt that reaches this level.</summary>
    public float Rate { get; init; }

    /// <summary>Cost of that attempt.</summary>
    public ResourceRecord[] Resource { get; init; }

    public (BuffType Type, float Value)[] Effectives { get; init; }
}
