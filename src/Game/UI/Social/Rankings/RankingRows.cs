/*
 * Draws the three kinds of places in a ranking: a row of the list, a place on the podium and the
 * player's own line. The ranking's presenter hands each of them its entry and the icon of the
 * board. A tapped row answers with a signal, whereas a podium place only exposes its button. The
 * own line takes the person from local data and just rank, share and score from the entry it is
 * given, so it can be drawn before the server has answered.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

public sealed class RankingCellData : Data
{
    public RankingInfo info = null!;
    /// <summary>
    /// Counted from 1 over the whole board, podium included, and not from the top of the list.
    /// </summary>
    public int rankOnBoard;

    /// <summary>Of what the board counts.</summary>
    public string icon = "";
}

public sealed class RankingRowInScroll : GenericEnhanceCellView<RankingCellData>;

public sealed class RankingCellView : AEnhanceItemView<RankingCellData>
{
    [Setting] PersonView _person;
    [Setting] TextWidget _rankText;
    [Setting] TextWidget _rankingFactor;
    [Setting] Image _factorIcon;
    [Setting] Button _cellBtn;
    [Inject] readonly SignalBus _signalBus;

    public override void UpdateUI()
    {
        var info = _data.info;
        _person.Show(info.code, info.name, info.avatarID, info.country);
        _rankText.Write(_data.rankOnBoard);
        _rankingFactor.Write(info.factorValue);
        _factorIcon.Icon = _data.icon;
    }

    /// <summary>
    /// Added once, but reads _data at the tap, so it inspects the player whom the row shows at that
    /// moment.
    /// </summary>
    protected override void OnCreated() => _cellBtn.OnClick.Add(() =>
    {
        if (_data.info.code > 0) _signalBus.Fire(new UIInspectOtherPlayerSignal { codePlayer = _data.info.code });
    });
}

/// <summary>One of the first three. An empty place stays on the podium.</summary>
public sealed class LeaderView : Component
{
    [Setting("Left out, that of the whole place.")] PersonView _person;
    [Setting("Hidden while nobody stands here.")] UIRect _taken;
    [Setting] TextWidget _rankingFactor;
    [Setting] Image _factorIcon;
    [Setting] public Button Button { get; private set; }

    public void Show(RankingInfo? info, string icon)
    {
        _taken.Object.SetActive(info is not null);
        // The widgets keep their former content, which cannot be seen because _taken is hidden.
        if (info is null) return;
        _person.Show(info.code, info.name, info.avatarID, info.country);
        _rankingFactor.Write(info.factorValue);
        _factorIcon.Icon = icon;
    }
}

/// <summary>The player's own place, always in sight.</summary>
public sealed class MyRankInfoCell : Component
{
    const int Thousand = 1000;

    /// <summary>Bounds of the shares of a board, in percent.</summary>
    static readonly int[] _rankRangePivot = [1, 5, 10, 20, 30, 40, 50, 60, 70, 80, 100];

    [Setting] PersonView _person;
    [Setting] TextWidget _myRankText;
    [Setting] TextWidget _myRankRangeText;
    [Setting] TextWidget _myRankingFactor;
    [Setting] Image _rankingFactorIcon;
    [Setting] TextWidget _rankDescription;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly NetworkMessageManager _network;

    /// <summary>Such as 5-10%; empty where there is nothing to say.</summary>
    public static string RangeOf(float percent)
    {
        // Zero and less count as unknown, and 100 or more says nothing about the player's place.
        if (percent <= 0 || percent >= _rankRangePivot[^1]) return "";
        // Finds the first bound above the percent. One between 0 and 100 has such a bound, because
        // the last is 100.
        int above = Array.FindIndex(_rankRangePivot, bound => percent < bound);
        // For 7 the bound is 10, which gives 5-10; exactly 5 gives the same. For 0.5 it is the
        // first bound, which has none before it, so 1 stands alone.
        return above == 0 ? Figures.Share($"{_rankRangePivot[0]}") : Figures.Share($"{_rankRangePivot[above - 1]}-{_rankRangePivot[above]}");
    }

    /// <summary>
    /// Whole thousands are cut, not rounded: 999 stays 999, 1000 gives 1K+ and 2750 gives 2K+.
    /// Ranks below 1, such as -1, give a dash.
    /// </summary>
    public static string RankOf(int rank) => rank < 1 ? "-" : rank < Thousand ? $"{rank}" : $"{rank / Thousand}K+";

    public void ShowMyRank(MyRankingInfo info, string icon, string description)
    {
        _person.Show(_player.GetUserCode(), _player.GetUserDisplayName(), _player.GetPlayerAvatarID(), _network.CountryCode);
        _myRankText.Text = RankOf(info.rank);
        // The first three places need no share, and a missing rank of -1 gets none either.
        _myRankRangeText.Text = info.rank > 3 ? RangeOf(info.rankRange) : "";
        // Hides the label when the text is empty, whether because of the rank or because RangeOf
        // had nothing to say.
        _myRankRangeText.Object.SetActive(_myRankRangeText.Text.Length > 0);
        _myRankingFactor.Write(info.factorValue);
        _rankingFactorIcon.Icon = icon;
        _rankDescription.Text = description;
    }
}
