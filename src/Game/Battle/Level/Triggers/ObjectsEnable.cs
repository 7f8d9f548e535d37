namespace Drellix.Game.Battle.Level;

/// <summary>Shows or hides several things at once for events of a level.</summary>
public sealed class ObjectsEnable : Component
{
    [Setting(Required = true)] SceneObject[] _objects = [];

    public void SetActiveAll(bool active)
    {
        foreach (var each in _objects) each.SetActive(active);
    }
}
