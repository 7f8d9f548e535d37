using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A row of a list of rewards, in the colour of its rarity.</summary>
public abstract class GachaCellView : ListCell
{
    [Setting("Its style tells the rarity.")] Widget _cover;

    [Inject] readonly GachaRankCoverSO _covers;

    GachaRewardInfo Info => field ??= Get<GachaRewardInfo>()!;

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var detail = (GachaDetail)data[firstIndex];
        _cover.Style = _covers.GetBGStaffRankDetail(DrawnReward.RankOf(detail.resourceRecord));
        Show(Info, detail);
    }

    protected abstract void Show(GachaRewardInfo info, GachaDetail detail);
}

/// <summary>Something that a draw has brought.</summary>
public sealed class GachaResultCellView : GachaCellView
{
    [Setting("Of people.")] TextWidget _rankTMP;

    protected override void Show(GachaRewardInfo info, GachaDetail detail)
    {
        info.InitReward(detail.resourceRecord);
        _rankTMP.Text = detail is StaffGachaDetail ? ((RankType)detail.resourceRecord.Level).GetDescription() : "";
    }
}

/// <summary>Something that a banner may bring, with its chance.</summary>
public sealed class GachaDetailCellView : GachaCellView
{
    protected override void Show(GachaRewardInfo info, GachaDetail detail) => info.InitInfo(detail.resourceRecord, detail.rate);
}
