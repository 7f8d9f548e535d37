namespace Drellix.Engine.Scenes;

/// <summary>What was destroyed in this frame; it leaves at the frame's end.</summary>
sealed class Graves
{
    readonly List<object> _waiting = [];

    public void Add(object thing) => _waiting.Add(thing);

    public void Bury()
    {
        // Last hooks may destroy more; the list grows while it is read.
        for (int i = 0; i < _waiting.Count; i++)
        {
            if (_waiting[i] is SceneObject scene) scene.End();
            else if (_waiting[i] is Component component) component.Object.Drop(component);
        }
        _waiting.Clear();
    }
}
