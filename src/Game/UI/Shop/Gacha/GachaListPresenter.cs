/*
 * Fills two popups from the same GachaResultModel, each reading it in its own way. The result
 * popup takes the last record as the banner's extra and ranks the others, the first of them going
 * to the large plate. The detail popup pairs each record with the rate at the same index and turns
 * them into rows by rank.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>What a draw has brought: the rarest large, then the others in their order, and the extra of the banner.</summary>
[PopupInfo("GachaResult", isCloseWhenTapOutside: true)]
public sealed class GachaResultPresenter(SignalBus signalBus) : BasePopupPresenter<GachaResultView, GachaResultModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.ConfirmBtn.OnClick.Add(CloseView);
    }

    /// <param name="model">The extra stands last.</param>
    protected override void BindData(GachaResultModel model)
    {
        // Needs at least one record besides the extra, since the first is shown right below. The
        // sort is stable, so rewards of equal rank keep the order in which they were drawn.
        ResourceRecord[] drawn = [.. model.resourceRecords[..^1].OrderByDescending(DrawnReward.RankOf)];
        View.Best.Show(drawn[0]);
        View.OthersGroup.Object.SetActive(drawn.Length > 1);
        for (int i = 0; i < View.Others.Length; i++)
        {
            // Plate i shows reward i + 1, as reward 0 is already the best. Ten draws fill plates 0
            // to 8, and a single draw fills none and hides the group too.
            bool isDrawn = i + 1 < drawn.Length;
            View.Others[i].Object.SetActive(isDrawn);
            if (isDrawn) View.Others[i].Show(drawn[i + 1]);
        }
        View.Extra.InitReward(model.resourceRecords[^1]);
        AudioManager.Play2DSfx("ui_claim_coin");
    }
}

public sealed class GachaResultView : BaseView
{
    [Setting("The rarest.")] public DrawnThing Best { get; private set; }

    [Setting("Holds the others.")] public UIRect OthersGroup { get; private set; }

    [Setting] public DrawnThing[] Others { get; private set; } = [];

    [Setting("Comes with each draw.")] public GachaRewardInfo Extra { get; private set; }

    [Setting] public Button ConfirmBtn { get; private set; }
}

/// <summary>All that a banner may bring, with its chances, the rarest first.</summary>
[PopupInfo("GachaDetail", isCloseWhenTapOutside: true)]
public sealed class GachaDetailPresenter(SignalBus signalBus) : BasePopupPresenter<GachaDetailView, GachaResultModel>(signalBus)
{
    /// <summary>More of one rarity begin a new row.</summary>
    const int InRow = 6;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.ConfirmBtn.OnClick.Add(CloseView);
    }

    /// <summary>
    /// The rates must be at least as many as the records and in the same order. Grouping comes
    /// before cutting, so a row never mixes ranks: 8 things of one rank give a row of 6 and a row
    /// of 2. Only a row of exactly one staff entry with a negative ItemID becomes a GachaSomebody.
    /// </summary>
    protected override void BindData(GachaResultModel model) => View.ListScrollView.LoadData(
    [
        .. model.resourceRecords.Select((record, place) => GachaDetail.Of(record, model.rate[place]))
            .GroupBy(static detail => DrawnReward.RankOf(detail.resourceRecord)).OrderByDescending(static rarity => rarity.Key)
            .SelectMany(static rarity => rarity.Chunk(InRow))
            .Select(static details => details is [StaffGachaDetail { resourceRecord.ItemID: < 0 }] ? new GachaSomebody(details) : new GachaRarity(details)),
    ]);
}

public sealed class GachaDetailView : BaseView
{
    [Setting] public AdvanceListScrollView ListScrollView { get; private set; }

    [Setting] public Button ConfirmBtn { get; private set; }
}
