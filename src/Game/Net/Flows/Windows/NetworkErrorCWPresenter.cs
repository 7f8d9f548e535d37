namespace Drellix.Game.Net.Flows.Windows;

/// <summary>The network fails: the player tries again or leaves.</summary>
[PopupInfo("UIPopUpNetworkError", isCloseWhenTapOutside: false)]
public sealed class NetworkErrorCWPresenter(SignalBus signalBus, TimeWrapper timeWrapper, World world)
    : PausingWindowPresenter<UIPopUpNetworkError, ConfirmWindowBaseModel>(signalBus, timeWrapper)
{
    protected override void OnClick_No() => world.Quit();
}
