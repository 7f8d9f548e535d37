namespace Drellix.Game.App.Screens;

/// <summary>What changes scenes and shows screens, for the whole run.</summary>
[Coming]
public sealed class ScreenFlowInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<SceneDirector>().AtStart();
        container.Signals.Declare<StartLoadingNewSceneSignal>(optional: true);
        container.Signals.Declare<FinishLoadingNewSceneSignal>(optional: true);
    }
}
