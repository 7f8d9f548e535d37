namespace Drellix.Engine.Scenes;

/// <summary>The active objects by their tags. Most objects have none and cost nothing here.</summary>
sealed class TagBook
{
    readonly Dictionary<string, List<SceneObject>> _byTag = [];

    public IReadOnlyList<SceneObject> this[string tag] => _byTag.TryGetValue(tag, out var found) ? found : [];

    public void Add(SceneObject thing)
    {
        if (thing.Tag.Length == 0) return;
        if (!_byTag.TryGetValue(thing.Tag, out var all)) _byTag.Add(thing.Tag, all = []);
        all.Add(thing);
    }

    public void Remove(SceneObject thing)
    {
        if (thing.Tag.Length > 0 && _byTag.TryGetValue(thing.Tag, out var all)) all.Remove(thing);
    }
}
