using System.Collections;
using Drellix.Engine.Content.Classes;
using Drellix.Engine.Content.Trees;

namespace Drellix.Engine.Content.Building;

/// <summary>
/// Makes the sleeping objects of one plan: first all objects and components, then their values, so that links can point
/// anywhere and templates can name each other.
/// </summary>
sealed class TreeBuilder(ContentLibrary library)
{
    readonly Dictionary<ObjectPlan, SceneObject> _objects = [];
    readonly Dictionary<ThingPlan, Component> _components = [];
    readonly List<(ThingPlan Plan, object Record, Component? On)> _records = [];
    int _finished;
    /// <summary>The component whose values are being read.</summary>
    Component? _on;

    public SceneObject Build(ObjectPlan plan) => Build(plan, null, Layers.Default);

    /// <summary>Gives every component its values; links that were left empty fill themselves.</summary>
    public void Fill()
    {
        foreach (var (plan, component) in _components)
        {
            _on = component;
            FillThing(component, plan);
            if (plan.Enabled is { } enabled && Read(typeof(bool), enabled) is bool isOn) component.Enabled = isOn;
        }
        foreach (var (plan, component) in _components) SelfLinks.Fill(component, plan, component.Transform);
        FinishRecords();
    }

    /// <summary>After the fix-up: what must be set and still is not, and what things say of themselves.</summary>
    /// <param name="made">The component that was fixed up, for one that this builder made.</param>
    public void Check(Func<Component, Component?> made)
    {
        foreach (var (plan, component) in _components)
            if (made(component) is { } filled) Check(filled, plan);
        foreach (var (plan, record, _) in _records) Check(record, plan);
    }

    /// <summary>A thing of a catalogue, which stands on no object.</summary>
    public object? Make(ThingPlan plan)
    {
        var thing = MakeRecord(plan);
        FinishRecords();
        return thing;
    }

    object? MakeRecord(ThingPlan plan)
    {
        if (Construct(plan) is not { } thing) return null;
        FillThing(thing, plan);
        _records.Add((plan, thing, _on));
        return thing;
    }

    /// <summary>Inner records come first: those around them may look at them.</summary>
    void FinishRecords()
    {
        for (; _finished < _records.Count; _finished++)
        {
            var (plan, record, on) = _records[_finished];
            if (on is not null) SelfLinks.Fill(record, plan, on.Transform);
            if (record is IFilled filled) Guard.Run(filled, static each => each.OnFilled());
        }
    }

    void Check(object thing, ThingPlan plan)
    {
        foreach (var setting in SettingSheet.Of(thing.GetType()).All)
            if (setting.Mark is { Required: true } && setting.Get(thing) is null or "" or ICollection { Count: 0 }) Fault(plan.Spot, $"{ClassRegistry.NameOf(plan.Type)} needs {setting.Name}.");
        if (thing is IChecked self)
            Guard.Run(self, each =>
            {
                foreach (var mistake in each.Check()) Fault(plan.Spot, $"{ClassRegistry.NameOf(plan.Type)}: {mistake}");
            });
    }

    SceneObject Build(ObjectPlan plan, SceneObject? parent, int layer)
    {
        var made = new SceneObject(library.World, plan.Name, plan.IsRect ? library.MakeRect() : new Transform());
        _objects.Add(plan, made);
        if (parent is not null) made.Transform.SetParent(parent.Transform, keepWorld: false);
        made.Layer = Place(made, plan, layer);
        foreach (var component in plan.Components) Attach(component, plan, made);
        foreach (var child in plan.Children)
            if (child.SlotDepth is null && !child.IsRemoved) Build(child, made, made.Layer);
        return made;
    }

    void Attach(ThingPlan plan, ObjectPlan on, SceneObject made)
    {
        if (plan.IsRemoved) return;
        if (typeof(Component).IsAssignableFrom(plan.Type) && Construct(plan) is Component component)
        {
            made.Attach(component);
            _components.Add(plan, component);
        }
        foreach (var value in plan.Values.Values)
        {
            foreach (var inner in value.Things()) Attach(inner, on, made);
            foreach (var child in value.Objects())
                if (!child.IsRemoved) Build(child, made, made.Layer);
        }
    }

    object? Construct(ThingPlan plan)
    {
        try
        {
            return Activator.CreateInstance(plan.Type, nonPublic: true);
        }
        catch (Exception error)
        {
            Fault(plan.Spot, $"{ClassRegistry.NameOf(plan.Type)} cannot be made: {(error.InnerException ?? error).Message}");
            return null;
        }
    }

    /// <summary>The settings that every object has. Returns the layer, which also holds for all below.</summary>
    int Place(SceneObject made, ObjectPlan plan, int layer)
    {
        var sheet = SettingSheet.Of(made.Transform.GetType());
        foreach (var (name, text) in plan.Settings)
        {
            var value = LinkText.Plain(text.Text);
            if (sheet.Find(name) is { } setting)
            {
                Set(made.Transform, setting, text);
                continue;
            }
            bool isRead = true;
            switch (name.ToLowerInvariant())
            {
                case "at" when library.Values.TryRead(typeof(Vector3), value, out var at):
                    made.Transform.LocalPosition = value.Contains(' ') ? (Vector3)at! : new Vector3(((Vector3)at!).X, 0, 0);
                    break;
                case "turn" when ValueReader.ReadTurn(value) is Quaternion turn:
                    made.Transform.LocalRotation = turn;
                    break;
                case "scale" when Numbers.TryRead(value, out var scale):
                    made.Transform.LocalScale = scale.Length == 1 ? new Vector3(scale[0]) : new Vector3(scale[0], scale[1], scale.ElementAtOrDefault(2) is var z && scale.Length > 2 ? z : 1);
                    break;
                case "active" when bool.TryParse(value, out bool isOn):
                    made.SetActive(isOn);
                    break;
                case "tag":
                    made.Tag = value;
                    break;
                case "layer" when Layers.TryGetNumber(value, out int number):
                    layer = number;
                    break;
                default:
                    isRead = false;
                    break;
            }
            if (!isRead) Fault(text.Spot, $"{name}=\"{value}\" cannot be read.");
        }
        return layer;
    }

    void FillThing(object thing, ThingPlan plan)
    {
        var sheet = SettingSheet.Of(thing.GetType());
        foreach (var (name, value) in plan.Values)
            if (sheet.Find(name) is { } setting) Set(thing, setting, value);
    }

    void Set(object thing, Setting setting, Value value)
    {
        try
        {
            var read = Read(setting.Type, value);
            if (read is null && (!IsNone(value) || (setting.Type.IsValueType && Nullable.GetUnderlyingType(setting.Type) is null))) return;
            setting.Set(thing, read);
            if (read is string { Length: > 1 } term && term[0] == '@') library.Expect("Term", term[1..], value.Spot);
            if (setting.Mark?.Names is { } kind && read is string name && name.Length > 0) library.Expect(kind, name, value.Spot);
        }
        catch (Exception error)
        {
            Fault(value.Spot, $"{setting.Name}: {(error.InnerException ?? error).Message}");
        }
    }

    /// <summary>The value in the type of its setting; null after a fault, which leaves the default.</summary>
    object? Read(Type type, Value value)
    {
        switch (value)
        {
            case ThingValue { Thing: var plan }:
                if (_components.TryGetValue(plan, out var component)) return Fitting(type, component, value.Spot);
                return typeof(Component).IsAssignableFrom(plan.Type) ? null : MakeRecord(plan);
            case ObjectValue { Object: var plan }:
                return _objects.TryGetValue(plan, out var made) ? Fitting(type, made, value.Spot) : null;
            case ListValue list:
                return ReadList(type, list);
            case TextValue text:
                return ReadText(type, text);
            default:
                return null;
        }
    }

    object? ReadList(Type type, ListValue list)
    {
        var shape = ValueShape.Of(type);
        var items = new List<object?>();
        var keys = new List<object?>();
        for (int i = 0; i < list.Items.Count; i++)
        {
            if (Read(shape.Item!, list.Items[i]) is not { } item) continue;
            if (list.Keys is { } written)
            {
                if (Read(shape.Key!, written[i]) is not { } key) continue;
                keys.Add(key);
            }
            items.Add(item);
        }
        return Collect(shape, items, keys, list.Spot);
    }

    object? ReadText(Type type, TextValue value)
    {
        var text = value.Text;
        var shape = ValueShape.Of(type);
        if (type == typeof(Calls)) return new CallReader(this, library).Read(value, _on?.Object);
        if (shape.IsList && shape.Parse is null)
        {
            if (text is "" or "none") return Collect(shape, [], [], value.Spot);
            var items = new List<object?>();
            var keys = new List<object?>();
            foreach (var part in text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            {
                int equals = shape.Key is null ? -1 : part.IndexOf('=');
                if (shape.Key is not null && equals < 0)
                {
                    Fault(value.Spot, $"\"{part}\" is no pair of a name, \"=\" and a value.");
                    continue;
                }
                if (shape.Key is not null)
                {
                    if (Read(shape.Key, value with { Text = part[..equals].Trim() }) is not { } key) continue;
                    keys.Add(key);
                }
                if (Read(shape.Item!, value with { Text = part[(equals + 1)..].Trim() }) is { } item) items.Add(item);
                else if (shape.Key is not null) keys.RemoveAt(keys.Count - 1);
            }
            return Collect(shape, items, keys, value.Spot);
        }
        if (IsNone(value) && !type.IsValueType && type != typeof(string)) return null;
        if (text.StartsWith('#') && (shape.IsLink || type.IsInterface || type.IsAbstract || type == typeof(object)))
        {
            return Follow(value) is { } found ? Fitting(type, found, value.Spot) : null;
        }
        var plain = LinkText.Plain(text);
        if (shape.IsLink || type.IsInterface || (type.IsAbstract && type != typeof(Enum)))
        {
            if (library.Template(plain, value.Spot) is { } template) return Fitting(type, template, value.Spot);
            return null;
        }
        if (library.Values.TryRead(type, plain, out var read)) return read;
        if (type.IsClass && type != typeof(string) && shape.Parse is null && library.Find(type, plain) is { } thing) return thing;
        if (type.IsClass && type != typeof(string) && shape.Parse is null && library.Classes.Find(ClassRegistry.NameOf(type)) == type) library.Expect(ClassRegistry.NameOf(type), plain, value.Spot);
        else if (plain != "none" || Nullable.GetUnderlyingType(type) is null) Fault(value.Spot, $"\"{plain}\" is no {NameOf(shape.Type)}.");
        return null;
    }

    /// <summary>The object or component that a link means.</summary>
    public object? Follow(TextValue link)
    {
        var (home, path) = LinkText.Read(link.Text, link.Home);
        switch (LinkFinder.Find(home, path, out var fault))
        {
            case ObjectPlan plan when _objects.TryGetValue(plan, out var made): return made;
            case ThingPlan plan when _components.TryGetValue(plan, out var component): return component;
            case null: break;
            default: return null;
        }
        Fault(link.Spot, fault!);
        return null;
    }

    public void Fault(Spot spot, string message) => library.Faults.Add(spot, message);

    object? Fitting(Type type, object found, Spot spot)
    {
        if (Links.Fitting(type, found) is { } fitting) return fitting;
        Fault(spot, $"\"{(found as SceneObject ?? ((Component)found).Object).Name}\" has no {NameOf(type)}.");
        return null;
    }

    object? Collect(ValueShape shape, List<object?> items, List<object?> keys, Spot spot)
    {
        if (shape.Key is not null)
        {
            var map = (IDictionary)Activator.CreateInstance(typeof(Dictionary<,>).MakeGenericType(shape.Key, shape.Item!))!;
            for (int i = 0; i < items.Count; i++)
            {
                if (map.Contains(keys[i]!)) Fault(spot, $"{keys[i]} stands here twice.");
                map[keys[i]!] = items[i];
            }
            return map;
        }
        return ListMaker.Make(shape, items);
    }

    static bool IsNone(Value value) => value is TextValue { Text: "none" or "" };

    static string NameOf(Type type) =>
        type == typeof(float) || type == typeof(double) ? "number" : type == typeof(int) ? "whole number" : type == typeof(bool) ? "true or false"
        : type.IsEnum ? $"{type.Name} ({string.Join(", ", Enum.GetNames(type))})" : type == typeof(SceneObject) ? "object" : type.Name;
}
