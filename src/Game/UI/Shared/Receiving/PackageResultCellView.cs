namespace Drellix.Game.UI.Shared;

/// <summary>A row of the list of what a package gave.</summary>
public sealed class PackageResultCellView : ListCell
{
    [Setting("Left out, the one on its own node.")] PackageRewardInfo? _rewardInfo;

    public override void SetData(IReadOnlyList<object> data, int firstIndex) =>
        (_rewardInfo ??= Get<PackageRewardInfo>()!).InitReward(((GachaDetail)data[firstIndex]).resourceRecord);
}
