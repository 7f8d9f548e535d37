namespace Drellix.Game.UI.Battle;

/// <summary>The screens of a campaign level.</summary>
public sealed class UIModuleIngameInstaller : BaseSceneInstaller
{
    public override void Install(Container container)
    {
        base.Install(container);
        container.InitScreenManually<ScreenHUDPresenter>();
        container.InitScreenManually<IntroPresenter>();
    }
}
