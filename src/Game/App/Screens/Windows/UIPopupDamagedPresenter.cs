namespace Drellix.Game.App.Screens.Windows;

/// <summary>The game's tables are damaged: there is nothing to do but to leave.</summary>
[PopupInfo("UIPopupDamaged", isCloseWhenTapOutside: false)]
public sealed class UIPopupDamagedPresenter(SignalBus signalBus, World world) : BasePopupPresenter<UIPopupDamaged>(signalBus)
{
    public override void BindData()
    {
    }

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnYes.OnClick.Add(world.Quit);
    }
}
