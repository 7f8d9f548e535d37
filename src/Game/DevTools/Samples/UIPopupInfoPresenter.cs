/*
 * Shows the string it is opened with. OnViewReady and BindData write to the same widget, so
 * whichever runs last is what is seen.
 */
namespace Drellix.Game.DevTools.Samples;

[PopupInfo("UIPopupInfo", isCloseWhenTapOutside: true)]
public sealed class UIPopupInfoPresenter(SignalBus signalBus) : BasePopupPresenter<UIPopupInfoView, string>(signalBus)
{
    protected override void OnViewReady()
    {
        Log.Info("Bind Static Data here");
        View.TxtScreenInfo.Text = "View Ready";
        base.OnViewReady();
    }

    protected override void BindData(string model) => View.TxtScreenInfo.Text = model;
}
