namespace Drellix.Game.App.Scenes;

/// <summary>Leads to another scene, for buttons that content wires.</summary>
public sealed class SceneGate : Component
{
    [Setting("Name of the scene.")] string _scene = SceneNames.Home;
    [Inject] readonly SceneDirector _director;

    public void Enter() => _director.LoadInnerLoadingScene(_scene);
}
