namespace Drellix.Game.UI.Home.Windows;

/// <summary>The server speaks to newer versions only. The window stays until the player has updated the game.</summary>
[PopupInfo("UIPopupForceUpdate", isCloseWhenTapOutside: false)]
public sealed class UIPopupForceUpdatePresenter(SignalBus signalBus, World world) : BasePopupPresenter<UIPopupForceUpdate>(signalBus)
{
    public override void BindData()
    {
        if (StorePage.Address is not null)
        {
            View.BtnYes.OnClick.Add(StorePage.Open);
            return;
        }
        View.Message.Text = world.Texts["update_by_hand"];
        View.BtnYes.Text = world.Texts["quit"];
        View.BtnYes.OnClick.Add(world.Quit);
    }

    public override bool EscapeAction() => false;

    public override void Dispose()
    {
        View.BtnYes.OnClick.RemoveAll();
        base.Dispose();
    }
}
