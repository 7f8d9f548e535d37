using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A list of rewards with a button below it.</summary>
public abstract class GachaListPresenter(SignalBus signalBus) : BasePopupPresenter<GachaListView, GachaResultModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.ConfirmBtn.OnClick.Add(CloseView);
    }
}

public class GachaListView : BaseView
{
    [Setting] public AdvanceListScrollView ListScrollView { get; private set; }

    [Setting] public Button ConfirmBtn { get; private set; }
}

public sealed class GachaResultView : GachaListView;

public sealed class GachaDetailView : GachaListView;

/// <summary>What a draw has brought, the rarest first.</summary>
[PopupInfo("GachaResult", isCloseWhenTapOutside: true)]
public sealed class GachaResultPresenter(SignalBus signalBus) : GachaListPresenter(signalBus)
{
    protected override void BindData(GachaResultModel model)
    {
        View.ListScrollView.LoadData([.. model.resourceRecords.OrderByDescending(record => record.Level).Select(record => GachaDetail.Of(record))]);
        AudioManager.Play2DSfx("ui_claim_coin");
    }
}

/// <summary>All that a banner may bring, with its chances.</summary>
[PopupInfo("GachaDetail", isCloseWhenTapOutside: true)]
public sealed class GachaDetailPresenter(SignalBus signalBus) : GachaListPresenter(signalBus)
{
    protected override void BindData(GachaResultModel model) =>
        View.ListScrollView.LoadData([.. model.resourceRecords.Select((record, place) => GachaDetail.Of(record, model.rate[place]))]);
}
