using Drellix.Engine.Content.Classes;
using Drellix.Engine.Content.Trees;

namespace Drellix.Engine.Content.Building;

/// <summary>
/// Makes the sleeping objects of one plan: first all objects and components, then their values, so that links can point
/// anywhere and templates can name each other.
/// </summary>
sealed partial class TreeBuilder(ContentLibrary library)
{
    readonly Dictionary<ObjectPlan, SceneObject> _objects = [];
    readonly Dictionary<ThingPlan, Component> _components = [];
    readonly List<(ThingPlan Plan, object Record, Component? On)> _records = [];

    // The component whose values are being read.
    Component? _on;
    int _finished;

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
        foreach (var (plan, component) in _components) SelfLinks.Fill(component, plan, component.Transform, Fault);
        FinishRecords();
    }

    /// <summary>
    /// After the fix-up: what must be set and still is not, else what things say of themselves. They look at each other for that,
    /// and count on all that must be set.
    /// </summary>
    /// <param name="made">The component that was fixed up, for one that this builder made.</param>
    public void Check(Func<Component, Component?> made)
    {
        bool isWhole = true;
        foreach (var (plan, component) in _components)
            if (made(component) is { } filled) isWhole &= CheckSettings(filled, plan);
        foreach (var (plan, record, _) in _records) isWhole &= CheckSettings(record, plan);
        if (!isWhole) return;
        foreach (var (plan, component) in _components)
            if (made(component) is IChecked filled) Ask(filled, plan);
        foreach (var (plan, record, _) in _records)
            if (record is IChecked filled) Ask(filled, plan);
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
            if (on is not null) SelfLinks.Fill(record, plan, on.Transform, Fault);
            if (record is IFilled filled) Guard.Run(filled, static each => each.OnFilled());
        }
    }

    /// <returns>False when something is missing.</returns>
    bool CheckSettings(object thing, ThingPlan plan)
    {
        bool isWhole = true;
        foreach (var setting in SettingSheet.Of(thing.GetType()).All)
        {
            if (setting.IsMissing(thing))
            {
                isWhole = false;
                Fault(plan.Spot, $"{ClassRegistry.NameOf(plan.Type)} needs {setting.Name}.");
            }
            foreach (var effect in setting.FindEndless(thing))
                Fault(plan.Spot, $"{ClassRegistry.NameOf(plan.Type)}: {setting.Name} is \"{effect.Name}\", which never ends.");
        }
        return isWhole;
    }

    void Ask(IChecked thing, ThingPlan plan) => Guard.Run(thing, each =>
    {
        foreach (var mistake in each.Check()) Fault(plan.Spot, $"{ClassRegistry.NameOf(plan.Type)}: {mistake}");
    });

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
                case "scale" when Numbers.TryReadAll(value, out var scale):
                    made.Transform.LocalScale = scale.Length == 1
                        ? new Vector3(scale[0])
                        : new Vector3(scale[0], scale[1], scale.Length > 2 ? scale[2] : 1);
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
}
