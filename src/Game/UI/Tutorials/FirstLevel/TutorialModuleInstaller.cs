/*
 * Fills the HUD step of the in-game installer with the first victory's payout and the tutorial's
 * HUD presenter.
 */
using Drellix.Game.UI.Battle;

namespace Drellix.Game.UI.Tutorials;

/// <summary>The screens of the first level.</summary>
public sealed class TutorialModuleInstaller : UIModuleIngameInstaller
{
    protected override void InstallHud(Container container)
    {
        container.Bind<FirstVictoryPayout>();
        container.InitScreenManually<TutorialScreenHUDPresenter>();
    }
}
