namespace Drellix.Game.App.Screens.Windows;

/// <summary>The server speaks to newer versions only. The window stays until the player has updated the game.</summary>
[PopupInfo("UIPopupForceUpdate", isCloseWhenTapOutside: false)]
public sealed class UIPopupForceUpdatePresenter(SignalBus signalBus, World world) : BasePopupPresenter<UIPopupForceUpdate>(signalBus)
{
    public override void BindData()
    {
        if (StorePage.Address is not null) return;
        View.Message.Text = world.Texts["update_by_hand"];
        View.BtnYes.Text = world.Texts["quit"];
    }

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnYes.OnClick.Add(StorePage.Address is null ? world.Quit : StorePage.Open);
    }
}
