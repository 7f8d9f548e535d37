using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The draws of the past, as the server has kept them.</summary>
[PopupInfo("GachaHistory", isCloseWhenTapOutside: true)]
public sealed class GachaHistoryPresenter(SignalBus signalBus, NetworkMessageManager network) : BasePopupPresenter<GachaHistoryView>(signalBus)
{
    public override void BindData()
    {
        View.LoadingObj.Object.Show();
        View.GachaHistoryScrollView.LoadData([]);
        network.SendMessageWithResponse<SCGetGachaHistory>(new CSGetGachaHistory(), Show);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
    }

    void Show(SCGetGachaHistory reply)
    {
        if (reply.gachaHistoryPacks is not { } packs || !View.IsAlive()) return;
        View.LoadingObj.Object.Hide();
        View.GachaHistoryScrollView.LoadData([.. packs.AsEnumerable().Reverse().Select(pack => new DataGachaReward { GachaPack = pack.ToLocal() })]);
    }
}

public sealed class GachaHistoryView : BaseView
{
    [Setting("Shown until the server has answered.")] public UIRect LoadingObj { get; private set; }

    [Setting] public AdvanceScrollView GachaHistoryScrollView { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }
}
