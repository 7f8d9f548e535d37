namespace Drellix.Game.UI.Battle;

/// <summary>The screens of a mission against the clock.</summary>
public sealed class MissionUIModuleIngameInstaller : UIModuleIngameInstaller
{
    protected override void InstallHud(Container container) => container.InitScreenManually<MissionHUDPresenter>();
}
