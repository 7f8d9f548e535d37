namespace Drellix.Game.Definitions.Offers;

/// <summary>The calendar of a month's logins.</summary>
[BlueprintReader("MonthlyLoginReward"), KeysFromZero]
public sealed class MonthlyRewardBlueprint : GenericBlueprintByRow<int, MonthlyRewardRecord>
{
    public int GetMaxDay() => Count;
}

public sealed class MonthlyRewardRecord
{
    /// <summary>The day, from 0.</summary>
    public int ID { get; init; }

    [NotNegative] public ResourceRecord Reward { get; init; }

    /// <summary>Marked on the calendar.</summary>
    public bool Bonus { get; init; }
}
