using System.Collections;
using Drellix.Engine.Content.Classes;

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
            CopySettings(from, to);
            to.Enabled = from.Enabled;
        }
    }

    public void Finish()
    {
        foreach (var (_, to) in _components) Guard.Run(to, static component => component.OnFilled());
    }

    public Component? CopyOf(Component component) => _made.GetValueOrDefault(component) as Component;

    SceneObject Copy(SceneObject from, Transform? parent)
    {
        var transform = from.Transform.GetType() == typeof(Transform) ? new Transform() : (Transform)Activator.CreateInstance(from.Transform.GetType(), nonPublic: true)!;
        var made = new SceneObject(from.World, from.Name, transform) { Tag = from.Tag, Layer = from.Layer };
        _made.Add(from, made);
        _made.Add(from.Transform, transform);
        if (parent is not null) transform.SetParent(parent, keepWorld: false);
        transform.LocalPosition = from.Transform.LocalPosition;
        transform.LocalRotation = from.Transform.LocalRotation;
        transform.LocalScale = from.Transform.LocalScale;
        if (transform.GetType() != typeof(Transform)) CopySettings(from.Transform, transform);
        if (!from.IsSwitchedOn) made.SetActive(false);
        foreach (var component in from.Components)
        {
            if (component.IsGone) continue;
            var copy = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            made.Attach(copy);
            _made.Add(component, copy);
            _components.Add((component, copy));
        }
        foreach (var child in from.Transform.ChildList)
            if (!child.Object.IsGone) Copy(child.Object, transform);
        return made;
    }

    void CopySettings(object from, object to)
    {
        foreach (var setting in SettingSheet.Of(from.GetType()).All) setting.Set(to, CopyValue(setting.Get(from)));
    }

    object? CopyValue(object? value)
    {
        switch (value)
        {
            case null or string:
                return value;
            case SceneObject or Component or Transform:
                return _made.GetValueOrDefault(value, value);
            case Calls calls:
                return calls.Aim(target => _made.GetValueOrDefault(target, target));
            case Array array:
                var items = Array.CreateInstance(array.GetType().GetElementType()!, array.Length);
                for (int i = 0; i < items.Length; i++) items.SetValue(CopyValue(array.GetValue(i)), i);
                return items;
            case IDictionary map:
                var pairs = (IDictionary)Activator.CreateInstance(map.GetType())!;
                foreach (DictionaryEntry pair in map) pairs.Add(CopyValue(pair.Key)!, CopyValue(pair.Value));
                return pairs;
            case IList list:
                var copy = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (var item in list) copy.Add(CopyValue(item));
                return copy;
        }
        var type = value.GetType();
        if (!ValueShape.Of(type).IsRecord || library.IsShared(value)) return value;
        if (_made.TryGetValue(value, out var done)) return done;
        var record = Activator.CreateInstance(type, nonPublic: true)!;
        if (!type.IsValueType) _made.Add(value, record);
        CopySettings(value, record);
        return record;
    }
}
