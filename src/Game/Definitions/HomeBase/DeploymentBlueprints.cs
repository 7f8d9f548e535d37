namespace Drellix.Game.Definitions.HomeBase;

/// <summary>What staff can be sent out to do.</summary>
[BlueprintReader("Deployments"), KeysFromZero]
public sealed class DeploymentBlueprints : GenericBlueprintByRow<int, DeploymentData>;

public sealed class DeploymentData
{
    public int ID { get; init; }
    [Term]
    public string MissionName { get; init; }

    /// <summary>A <see cref="RankType"/>.</summary>
    public int Rank { get; init; }

    /// <summary>What the points of the staff are compared with.</summary>
    public int CombatPower { get; init; }

    /// <summary>Highest chance of success in percent.</summary>
    public int CapSuccess { get; init; }

    /// <summary>For staff the item is the player rank to roll them for, -1 for the current one.</summary>
    [NotNegative] public ResourceRecord[] Reward { get; init; }

    /// <summary>Chance of each in percent.</summary>
    [OneFor(nameof(Reward))]
    public int[] RewardProbability { get; init; }

    /// <summary>Seconds.</summary>
    public int TimeReq { get; init; }

    /// <summary>Lowest and highest level of the barrack at which it is offered.</summary>
    [AtLeast(2)]
    public int[] BarrackLevelReq { get; init; }

    public int StaffReq { get; init; }

    /// <summary>Percents from which the predicted loss is drawn.</summary>
    [AtLeast(1)]
    public int[] StaffLoss { get; init; }

    [Term]
    public string DescriptionText { get; init; }
}
