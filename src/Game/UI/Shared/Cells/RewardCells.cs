/*
 * Carries the records behind reward rows. The base classes hold the data, and the empty subclasses
 * only tell staff from other resources by their type.
 */
namespace Drellix.Game.UI.Shared;

// Rewards, and what a draw may bring.

public sealed class DataGachaReward : Data
{
    public GachaPack? GachaPack;
}

public abstract class RewardInfoData : Data
{
    public ResourceRecord resourceRecord;
}

/// <summary>
/// Adds the chance to the reward. Of picks the subclass from the type of the record, and the rate
/// stays 0 when none is given.
/// </summary>
public abstract class GachaDetail : RewardInfoData
{
    /// <summary>Percent.</summary>
    public float rate;

    /// <summary>People have rows of their own.</summary>
    public static GachaDetail Of(ResourceRecord record, float rate = 0) => record.Type == ResourceType.Staff
        ? new StaffGachaDetail { resourceRecord = record, rate = rate }
        : new ResourceGachaDetail { resourceRecord = record, rate = rate };
}

public sealed class StaffGachaDetail : GachaDetail;

public sealed class ResourceGachaDetail : GachaDetail;

/// <summary>
/// Has no rate, and Of does not make it: whoever creates a reward row chooses between this type and
/// ResourceRewardDetail.
/// </summary>
public sealed class StaffRewardDetail : RewardInfoData;

public sealed class ResourceRewardDetail : RewardInfoData;
