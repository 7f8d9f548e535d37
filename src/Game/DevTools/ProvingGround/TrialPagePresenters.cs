/*
 * Opens pages that differ only in their popup's name and in whether a tap outside closes them; the
 * shared base connects the close button once the view is ready.
 */
namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Shows a page that content has made, over the pause.</summary>
public abstract class TrialPagePresenter(SignalBus signalBus) : BasePopupPresenter<TrialPageView>(signalBus)
{
    /// <summary>
    /// Empty because these pages take no model.
    /// </summary>
    public override void BindData()
    {
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseButton.OnClick.Add(CloseView);
    }
}

[PopupInfo("TrialWidgetsPopup", isCloseWhenTapOutside: false)]
public sealed class TrialWidgetsPresenter(SignalBus signalBus) : TrialPagePresenter(signalBus);

[PopupInfo("TrialListPopup", isCloseWhenTapOutside: false)]
public sealed class TrialListPresenter(SignalBus signalBus) : TrialPagePresenter(signalBus);

/// <summary>
/// Unlike the other two, this page also closes on a tap beside it.
/// </summary>
[PopupInfo("TrialShowroomPopup", isCloseWhenTapOutside: true)]
public sealed class TrialShowroomPresenter(SignalBus signalBus) : TrialPagePresenter(signalBus);
