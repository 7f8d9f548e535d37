namespace Drellix.Game.Definitions.Offers;

/// <summary>Packages of the shop.</summary>
[BlueprintReader("Package"), KeysFromZero]
public sealed class PackageBlueprint : GenericBlueprintByRow<int, PackageRecord>;

/// <summary>
/// One that comes back, for the equipment or the month, counts the purchases of a period; attendance pays for so many days, and a
/// chapter's is on offer for a time. The others can be had once, whatever stands here.
/// </summary>
public sealed class PackageRecord
{
    public int ID { get; init; }

    [Term]
    public string Name { get; init; }

    public bool Availability { get; init; }

    /// <summary>Purchases a month; 0 when the month does not count, like the week and the day.</summary>
    public int MonthlyShow { get; init; }

    public int WeeklyShow { get; init; }
    public int DailyShow { get; init; }

    /// <summary>Days on offer once shown; of attendance, the days that it pays for.</summary>
    public int NoDayShow { get; init; }

    /// <summary>Hours added to them.</summary>
    public int NoHourShow { get; init; }

    /// <summary>Campaign level, counted from 0, after which the package is offered.</summary>
    public int AvailableAtLevel { get; init; }

    /// <summary>Earlier campaign level at which it is offered too; 0 for none.</summary>
    public int ForceAtLevel { get; init; }

    public PackageLevelCollection Collection { get; init; }

    public bool IsNoTimePenalty() => MonthlyShow <= 0 && WeeklyShow <= 0 && DailyShow <= 0 && NoDayShow <= 0 && NoHourShow < 1;

    public PackageLevelRecord GetLevelRecord(int index) => Collection[index];
}

public sealed class PackageLevelCollection : SubBlueprintByRow<int, PackageLevelRecord>;

public sealed class PackageLevelRecord
{
    public int Index { get; init; }
    public string DisplayName { get; init; }
    [NotNegative] public ResourceRecord[] Rewards { get; init; }
}
