using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>Something that a banner may bring, with its chance, in the colour of its rarity.</summary>
public sealed class GachaDetailCellView : ListCell
{
    [Setting("Around the picture; its style tells the rarity.")] Widget _cover;
    [Setting("The row; its style tells the rarity.")] Widget _row;

    [Inject] readonly GachaRankCoverSO _covers;

    GachaRewardInfo Info => field ??= Get<GachaRewardInfo>()!;

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var detail = (GachaDetail)data[firstIndex];
        int rank = DrawnReward.RankOf(detail.resourceRecord);
        _cover.Style = _covers.GetBGStaffRankDetail(rank);
        _row.Style = _covers.GetRowSprite(rank);
        Info.InitInfo(detail.resourceRecord, detail.rate);
    }
}

/// <summary>Something that a draw has brought, on a plate in the colour of its rarity.</summary>
public sealed class DrawnThing : Component
{
    [Setting("Its style tells the rarity.")] Widget _cover;
    [Setting("The rank of people, and of things how many there are of them.")] TextWidget _countTMP;
    [Setting("Only for what is rare.")] UIRect? _fxRare;
    [Setting("On somebody who came to the player.")] UIRect _newTag;

    [Inject] readonly GachaRankCoverSO _covers;
    [Inject] readonly BasementRecordManager _basement;

    GachaRewardInfo Info => field ??= Get<GachaRewardInfo>()!;

    public void Show(ResourceRecord reward)
    {
        int rank = DrawnReward.RankOf(reward);
        _cover.Style = _covers.GetBackgroundSprite(rank);
        _fxRare?.Object.SetActive(rank >= DrawnReward.Rare);
        Info.InitReward(reward);
        _newTag.Object.SetActive(reward.Type == ResourceType.Staff && _basement.GetStaffWithId(reward.ItemID) is not null);
        _countTMP.Text = reward.Type == ResourceType.Staff ? ((RankType)reward.Level).GetDescription() : reward.Amount > 1 ? $"{reward.Amount}" : "";
    }
}
