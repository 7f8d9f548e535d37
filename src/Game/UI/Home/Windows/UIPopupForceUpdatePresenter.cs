namespace Drellix.Game.UI.Home.Windows;

/// <summary>The server speaks to newer versions only. The window stays until the player has updated the game.</summary>
[PopupInfo("UIPopupForceUpdate", isCloseWhenTapOutside: false)]
public sealed class UIPopupForceUpdatePresenter(SignalBus signalBus) : BasePopupPresenter<UIPopupForceUpdate>(signalBus)
{
    public override void BindData() => View.BtnYes.OnClick.Add(StorePage.Open);

    public override bool EscapeAction() => false;

    public override void Dispose()
    {
        View.BtnYes.OnClick.RemoveAll();
        base.Dispose();
    }
}
