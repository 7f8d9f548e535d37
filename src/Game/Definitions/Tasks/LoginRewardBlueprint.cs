namespace Drellix.Game.Definitions.Tasks;

/// <summary>The rewards of a new player's first days.</summary>
[BlueprintReader("LoginReward"), KeysFromZero]
public sealed class LoginRewardBlueprint : GenericBlueprintByRow<int, LoginRewardRecord>
{
    public LoginRewardRecord? GetLoginRecord(int day) => GetValueOrDefault(day);
}

public sealed class LoginRewardRecord
{
    /// <summary>The day, from 0.</summary>
    public int ID { get; init; }

    public ResourceType ResourceType { get; init; }

    /// <summary>The item, for rewards that are one.</summary>
    public int RewardID { get; init; }

    public int Amount { get; init; }
}
