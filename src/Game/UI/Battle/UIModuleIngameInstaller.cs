using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>The screens that stand in a campaign level from the start.</summary>
public class UIModuleIngameInstaller : InstallerComponent
{
    public sealed override void Install(Container container)
    {
        container.Signals.Declare<RescueStarCompleteUXSignal>(optional: true);
        container.Bind<CampaignPayout>();
        container.Bind<FirstDrone>();
        InstallHud(container);
        container.InitScreenManually<IntroPresenter>();
        // Boosters are sold before the next level too, and cash for them.
        container.Signals.Declare<ChangeLanguageSignal>(optional: true);
        container.Bind<NotEnoughPopupManager>();
        container.Bind<Till>();
        container.BindAll<MinionOffer>().AtStart();
    }

    protected virtual void InstallHud(Container container) => container.InitScreenManually<ScreenHUDPresenter>();
}

/// <summary>The same in the level whose boss leaves a drone.</summary>
public sealed class BossUIModuleIngameInstaller : UIModuleIngameInstaller
{
    protected override void InstallHud(Container container) => container.InitScreenManually<BossDroneScreenHUDPresenter>();
}
