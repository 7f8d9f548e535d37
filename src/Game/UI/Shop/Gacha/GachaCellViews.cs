namespace Drellix.Game.UI.Shop;

/// <summary>Something that a draw has brought, in its list.</summary>
public sealed class GachaResultCellView : ListCell
{
    GachaRewardInfo Info => field ??= Get<GachaRewardInfo>()!;

    public override void SetData(IReadOnlyList<object> data, int firstIndex) => Info.InitReward(((GachaDetail)data[firstIndex]).resourceRecord);
}

/// <summary>Something that a banner may bring, with its chance.</summary>
public sealed class GachaDetailCellView : ListCell
{
    GachaRewardInfo Info => field ??= Get<GachaRewardInfo>()!;

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var detail = (GachaDetail)data[firstIndex];
        Info.InitInfo(detail.resourceRecord, detail.rate);
    }
}
