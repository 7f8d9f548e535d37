/*
 * Shows a NotifyModel in a NotifyConfirmView by way of the base presenter; SetDataNotify adds
 * nothing to that.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>The plain notice.</summary>
[PopupInfo("NotifyConfirm", isCloseWhenTapOutside: false, mustHaveBlurBackground: false)]
public sealed class NotifyConfirmPresenter(SignalBus signalBus) : BaseNotifyConfirmPresenter<NotifyConfirmView, NotifyModel>(signalBus)
{
    protected override void SetDataNotify(NotifyModel model)
    {
    }
}
