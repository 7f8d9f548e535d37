namespace Drellix.Game.UI.Battle;

/// <summary>The screens that stand in a campaign level from the start.</summary>
public sealed class UIModuleIngameInstaller : InstallerComponent
{
    public override void Install(Container container)
    {
        container.Signals.Declare<RescueStarCompleteUXSignal>(optional: true);
        container.InitScreenManually<ScreenHUDPresenter>();
        // Boosters are sold before the next level too.
        container.Bind<NotEnoughPopupManager>();
        container.BindAll<MinionOffer>().AtStart();
    }
}
