namespace Drellix.Game.Battle.Units;

/// <summary>Takes all that stands over the battle off the picture, and brings it back.</summary>
public sealed class ToggleRootUI : Component
{
    [Setting("The scene's own without one.")] SceneObject? _rootUI;

    public void Toggle_On() => _rootUI?.Show();

    public void Toggle_Off() => _rootUI?.Hide();

    protected override void OnStarted() => _rootUI ??= World.Scenes.FindFirst<RootUICanvas>(withInactive: true)?.Object;
}
