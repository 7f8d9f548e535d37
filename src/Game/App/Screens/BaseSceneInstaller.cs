namespace Drellix.Game.App.Screens;

/// <summary>
/// Lets screens open in a scene. Installers of scenes derive from it, call it first, and then name the screens that stand in
/// the scene from the start.
/// </summary>
public class BaseSceneInstaller : InstallerComponent
{
    [Setting] protected RootUICanvas _rootUICanvas;
    [Inject] protected readonly IScreenManager screenManager;

    public override void Install(Container container)
    {
        // The scene before may have made screens until its very end; they belong to it.
        screenManager.CleanUpAllScreen();
        screenManager.CurrentRootScreen = _rootUICanvas.RootUIShowTransform;
        screenManager.CurrentHiddenRoot = _rootUICanvas.RootUIClosedTransform;
        screenManager.Instantiator = container;
    }

    /// <summary>A scene that is the first of a run, without the loading page, finds the player and the tables not yet there.</summary>
    protected void EnsureLoaded(Container container)
    {
        World.Project.Start();
        container.Resolve<BlueprintLoader>().EnsureRead();
    }
}
