namespace Drellix.Game.Definitions.Equipment;

/// <summary>The attachments, each with one main perk a level.</summary>
[BlueprintReader("PlayerAttachments"), KeysFromZero]
public sealed class PlayerAttachmentBlueprint : GenericBlueprintByRow<int, PlayerAttachmentRecord>;

public sealed class PlayerAttachmentRecord
{
    public int ID { get; init; }
    [Term]
    public string Name { get; init; }
    public ResourceRecord Price { get; init; }
    public PlayerAttachmentLevelCollection AttachmentLevelCollection { get; init; }

    /// <summary>Of a new one. The rank of an attachment counts from 1, unlike that of vehicles and drones.</summary>
    public int Stars => GetLevelRecord(0).Rank;

    public PlayerAttachmentLevelRecord GetLevelRecord(int level) => AttachmentLevelCollection[level];

    /// <summary>The value of the main perk at a level.</summary>
    public float GetPerkValue(int level)
    {
        var record = GetLevelRecord(level);
        return record.GetPerks()[(int)record.GetPerkStatType()];
    }

    /// <summary>All that it does at a level, the main perk first. Drills also raise the damage.</summary>
    public IEnumerable<(PerkStatType Perk, string Gain)> GetGains(int level)
    {
        var record = GetLevelRecord(level);
        yield return (record.GetPerkStatType(), GetPerkText(level));
        if (record.GetPerkStatType() != PerkStatType.DMGPercent && record.PerkDmgPercent > 0)
            yield return (PerkStatType.DMGPercent, Figures.Gain(record.PerkDmgPercent, isOfChance: false));
    }

    /// <summary>What the main perk gives at a level.</summary>
    public string GetPerkText(int level) =>
        Figures.Gain(GetPerkValue(level), GetLevelRecord(level).GetPerkStatType() == PerkStatType.CritRatePercent);
}

[KeysFromZero]
public sealed class PlayerAttachmentLevelCollection : SubBlueprintByRow<int, PlayerAttachmentLevelRecord>;

public sealed class PlayerAttachmentLevelRecord : PerkRecord
{
    public int Level { get; init; }
    public int Rank { get; init; }

    /// <summary>Room that the attachment takes in the vehicle.</summary>
    public int Slot { get; init; }

    public ResourceRecord[] SynchronizeRes { get; init; }
    public float PerkDmgPercent { get; init; }
    public float PerkCritRatePercent { get; init; }

    /// <summary>The main perk: the first kind with a value.</summary>
    public PerkStatType GetPerkStatType()
    {
        int index = Array.FindIndex(GetPerks(), value => value > 0);
        return index < 0 ? PerkStatType.HPPercent : (PerkStatType)index;
    }

    protected override void Fill(float[] perks)
    {
        base.Fill(perks);
        perks[(int)PerkStatType.DMGPercent] = PerkDmgPercent;
        perks[(int)PerkStatType.CritRatePercent] = PerkCritRatePercent;
    }
}
