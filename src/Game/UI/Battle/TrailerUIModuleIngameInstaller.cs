namespace Drellix.Game.UI.Battle;

/// <summary>The screen that stands over a test drive.</summary>
public sealed class TrailerUIModuleIngameInstaller : InstallerComponent
{
    public override void Install(Container container)
    {
        container.InitScreenManually<TrailerScreenHUDPresenter>();
        container.InitScreenManually<IntroPresenter>();
    }
}
