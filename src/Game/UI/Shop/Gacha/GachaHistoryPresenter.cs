/*
 * Asks the server for past draws each time the popup is bound and lists them in reverse order of
 * the reply. ServerRequests handles the waiting and the loading mark, and hands the reply to Show.
 * Dispose ends the requests along with the popup.
 */
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Social;

namespace Drellix.Game.UI.Shop;

/// <summary>The draws of the past, as the server has kept them.</summary>
[PopupInfo("GachaHistory", isCloseWhenTapOutside: true)]
public sealed class GachaHistoryPresenter(SignalBus signalBus, NetworkMessageManager network) : BasePopupPresenter<GachaHistoryView>(signalBus)
{
    readonly ServerRequests _requests = new(network);

    public override void BindData()
    {
        _requests.Begin(View.LoadingObj);
        // Empties the list first, so that no earlier rows stand there while the answer is awaited.
        View.GachaHistoryScrollView.LoadData([]);
        _requests.Ask<SCGetGachaHistory>(new CSGetGachaHistory(), static reply => ServerRequests.StatusOf(reply.gachaHistoryPacks), Show);
    }

    public override void Dispose()
    {
        base.Dispose();
        _requests.End();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
    }

    /// <summary>
    /// A missing list counts as empty. AsEnumerable selects the LINQ Reverse, which leaves the list
    /// in the reply as it is.
    /// </summary>
    void Show(SCGetGachaHistory reply) => View.GachaHistoryScrollView.LoadData(
        [.. (reply.gachaHistoryPacks ?? []).AsEnumerable().Reverse().Select(static pack => new DataGachaReward { GachaPack = pack.ToLocal() })]);
}

public sealed class GachaHistoryView : BaseView
{
    [Setting("Shown until the server has answered.")] public UIRect LoadingObj { get; private set; }

    [Setting] public AdvanceScrollView GachaHistoryScrollView { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }
}
