/*
 * Fills the rows of a banner's list of chances and the plates that show drawn rewards. A row
 * receives a GachaRarity, whose details share one rank, and takes its colour, stars and total from
 * them; a plate works from a single ResourceRecord. Both get rank and stars from DrawnReward and
 * the matching style from GachaRankCoverSO, so one rank looks the same in both places.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>All of one rarity that a banner may bring.</summary>
public class GachaRarity(GachaDetail[] details) : Data
{
    public GachaDetail[] Details => details;

    /// <summary>Percent of all of them together.</summary>
    public float Rate => details.Sum(static detail => detail.rate);
}

/// <summary>People of whom only the rank is known.</summary>
public sealed class GachaSomebody(GachaDetail[] details) : GachaRarity(details);

/// <summary>What a banner may bring of one rarity, with its chances, in the colour of this rarity.</summary>
public sealed class GachaRarityCellView : ListCell
{
    [Setting("The row; its style tells the rarity.")] Widget _row;
    [Setting("Chance of all together, in percent.")] Bar _bar;
    [Setting] TextWidget _totalTMP;
    [Setting("Of attachments.")] Stars? _stars;
    [Setting("Things side by side.")] GachaRewardInfo[] _infos = [];
    [Setting("Some of those whom nobody names yet.")] Image[] _faces = [];

    [Inject] readonly GachaRankCoverSO _covers;
    [Inject] readonly AvatarSO _avatars;

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var rarity = (GachaRarity)data[firstIndex];
        // The first detail stands for the whole row, so a row must hold at least one and must not
        // mix ranks.
        var first = rarity.Details[0].resourceRecord;
        int rank = DrawnReward.RankOf(first);
        _stars?.Lit = DrawnReward.StarsOf(first);
        _stars?.Object.SetActive(_stars.Lit > 0);
        _row.Style = _covers.GetRowSprite(rank);
        // The sum covers the details of this row only. A rarity that is split over two rows shows
        // a part of its chance on each.
        _bar.Value = rarity.Rate;
        _totalTMP.Text = Figures.Share(rarity.Rate, "F2");
        for (int i = 0; i < _infos.Length; i++)
        {
            // Slots beyond the details are switched off and not filled. With 4 details, slots 0 to
            // 3 are set and the rest hidden, which also clears what an earlier row left there.
            _infos[i].SetActive(i < rarity.Details.Length);
            if (i < rarity.Details.Length) _infos[i].InitInfo(rarity.Details[i].resourceRecord, rarity.Details[i].rate);
        }
        // Each rank shows others.
        for (int i = 0; i < _faces.Length; i++) _faces[i].Icon = _avatars.GetAvatar(StaffAvatarType.SET_A, 5 + rank * _faces.Length + i);
    }
}

/// <summary>Something that a draw has brought, on a plate in the colour of its rarity.</summary>
public sealed class DrawnThing : Component
{
    [Setting("Its style tells the rarity.")] Widget _cover;
    [Setting] Image _icon;
    [Setting("The rank of people, and of things how many there are of them.")] TextWidget _countTMP;
    [Setting("Only for what is rare.")] UIRect? _fxRare;
    [Setting("On somebody who came to the player.")] UIRect _newTag;

    [Inject] readonly GachaRankCoverSO _covers;
    [Inject] readonly BasementRecordManager _basement;

    GachaRewardInfo Info => field ??= Get<GachaRewardInfo>()!;

    DrawnPart Picture => field ??= Get<DrawnPart>()!;

    public void Show(ResourceRecord reward)
    {
        int rank = DrawnReward.RankOf(reward);
        _cover.Style = _covers.GetBackgroundSprite(rank);
        _fxRare?.Object.SetActive(rank >= DrawnReward.Rare);
        Info.InitReward(reward);
        // Looks the person up at the moment of showing, so somebody who is no longer in the
        // basement gets no tag.
        _newTag.Object.SetActive(reward.Type == ResourceType.Staff && _basement.GetStaffWithId(reward.ItemID) is not null);
        // Reads the icon after InitReward has run, so that an icon set by that call is the one
        // passed on.
        Picture.Show(_icon.Icon, reward);
        // For people, Level is read as their rank. For things, an amount of 10 gives "10" and an
        // amount of 1 leaves the text empty.
        _countTMP.Text = reward.Type == ResourceType.Staff ? ((RankType)reward.Level).GetDescription() : reward.Amount > 1 ? $"{reward.Amount}" : "";
    }
}
