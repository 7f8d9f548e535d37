using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A row of the list of what a package gave.</summary>
public sealed class PackageResultCellView : ListCell
{
    [Setting("Left out, the one on its own node.")] PackageRewardInfo? _rewardInfo;

    public override void SetData(IReadOnlyList<object> data, int firstIndex) =>
        (_rewardInfo ??= Get<PackageRewardInfo>()!).InitReward(((GachaDetail)data[firstIndex]).resourceRecord);
}
