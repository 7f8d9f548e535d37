/*
 * Fills the saved-state popup from its model and decides whether its second button is shown.
 */
namespace Drellix.Game.Net.Flows.Windows;

/// <summary>A window about the saved state that waits for an answer.</summary>
[PopupInfo("UIPopupSavedState", isCloseWhenTapOutside: false)]
public sealed class SavedStatePresenter(SignalBus signalBus, TimeWrapper timeWrapper)
    : PausingWindowPresenter<UIPopupSavedState, SavedStateModel>(signalBus, timeWrapper)
{
    protected override void BindData(SavedStateModel model)
    {
        base.BindData(model);
        View.Message.Text = model.content;
        View.BtnYes!.Text = model.yes;
        View.BtnNo!.Text = model.no;
        // An empty caption hides the button object itself, so a one-way question leaves no blank
        // button.
        View.BtnNo.Object.SetActive(model.no.Length > 0);
    }
}
