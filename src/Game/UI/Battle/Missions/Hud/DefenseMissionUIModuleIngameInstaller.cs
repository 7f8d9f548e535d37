namespace Drellix.Game.UI.Battle;

/// <summary>The screens of a mission with a factory or a caravan.</summary>
public sealed class DefenseMissionUIModuleIngameInstaller : UIModuleIngameInstaller
{
    protected override void InstallHud(Container container) => container.InitScreenManually<DefenseMissionHUDPresenter>();
}
