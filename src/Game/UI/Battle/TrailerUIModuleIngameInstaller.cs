namespace Drellix.Game.UI.Battle;

/// <summary>The screens of a demonstration.</summary>
public sealed class TrailerUIModuleIngameInstaller : BaseSceneInstaller
{
    public override void Install(Container container)
    {
        base.Install(container);
        container.InitScreenManually<TrailerScreenHUDPresenter>();
        container.InitScreenManually<IntroPresenter>();
    }
}
