namespace Drellix.Engine.Content.Building;

/// <summary>
/// A deep copy of a tree, asleep: objects, components and their settings. References inside the tree are re-pointed, all
/// others stay; subscriptions and running state are not copied.
/// </summary>
sealed class TreeCopy(ContentLibrary library)
{
    readonly Dictionary<object, object> _made = new(ReferenceEqualityComparer.Instance);
    readonly List<(Component From, Component To)> _components = [];

    /// <summary>Makes all objects and components, still without values.</summary>
    public SceneObject Begin(SceneObject from) => Copy(from, null);

    public void Fill()
    {
        foreach (var (from, to) in _components)
        {
            SettingCopier.Of(from.GetType()).Copy(from, to, this);
            to.Enabled = from.Enabled;
        }
    }

    public void Finish()
    {
        foreach (var (_, to) in _components)
            if (to.Kind.Has(Hook.Filled)) Guard.Run(to, static component => component.OnFilled());
    }

    /// <summary>Ready for the next tree.</summary>
    public void Clear()
    {
        _made.Clear();
        _components.Clear();
    }

    public Component? CopyOf(Component component) => _made.GetValueOrDefault(component) as Component;

    /// <summary>A copied value, as the new tree needs it.</summary>
    public object? Value(object? value) => value switch
    {
        null or string => value,
        SceneObject or Component or Transform => Link(value),
        _ => ValueCopy.Of(value.GetType()).Copy(value, this),
    };

    /// <summary>The copy of an object, component or transform of the tree; itself when it stands outside.</summary>
    public object Link(object target) => target is Transform transform
        ? _made.TryGetValue(transform.Object, out var on) ? ((SceneObject)on).Transform : target
        : _made.GetValueOrDefault(target, target);

    public object? Find(object from) => _made.GetValueOrDefault(from);

    public void Note(object from, object made) => _made.Add(from, made);

    public bool IsShared(object thing) => library.IsShared(thing);

    SceneObject Copy(SceneObject from, Transform? parent)
    {
        var old = from.Transform;
        bool isPlain = old.GetType() == typeof(Transform);
        var transform = isPlain ? new Transform() : (Transform)SettingCopier.Of(old.GetType()).Make();
        var made = new SceneObject(from.World, from.Name, transform) { Tag = from.Tag, Layer = from.Layer };
        _made.Add(from, made);
        if (parent is not null) transform.SetParent(parent, keepWorld: false);
        transform.LocalPosition = old.LocalPosition;
        transform.LocalRotation = old.LocalRotation;
        transform.LocalScale = old.LocalScale;
        if (!isPlain) SettingCopier.Of(old.GetType()).Copy(old, transform, this);
        if (!from.IsSwitchedOn) made.SetActive(false);
        foreach (var component in from.ComponentList)
        {
            if (component.IsGone) continue;
            var copy = (Component)SettingCopier.Of(component.GetType()).Make();
            made.Attach(copy);
            _made.Add(component, copy);
            _components.Add((component, copy));
        }
        foreach (var child in old.ChildList)
            if (!child.Object.IsGone) Copy(child.Object, transform);
        return made;
    }
}
