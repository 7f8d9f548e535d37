/*
 * Sets up the mission HUD and the intro in the container, after whatever the base installer puts
 * there.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>The screens of a timed mission.</summary>
public sealed class MissionUIModuleIngameInstaller : BaseSceneInstaller
{
    public override void Install(Container container)
    {
        base.Install(container);
        container.InitScreenManually<MissionHUDPresenter>();
        container.InitScreenManually<IntroPresenter>();
    }
}
