/*
 * Converts written values into the types of the settings and stores them. FillThing goes through a
 * plan, Set reads and assigns one value, and Read picks the way by the kind of value, calling
 * itself for the items of lists. Links and nested components are looked up in _objects and
 * _components, so Build must have made the whole tree before. Mistakes are collected as faults
 * rather than thrown, and names that have to exist elsewhere are handed to library.Expect.
 */
using System.Collections;
using Drellix.Engine.Content.Classes;
using Drellix.Engine.Content.Trees;

namespace Drellix.Engine.Content.Building;

/// <summary>Turns what was written into the types of the settings.</summary>
sealed partial class TreeBuilder
{
    /// <summary>
    /// Names that the sheet does not know are passed over here.
    /// </summary>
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
            // Null can mean a failed reading or a written "none". Just the latter is stored, and
            // only where the type can hold null: "none" clears a link, but leaves a float at its
            // default.
            if (read is null && (!IsNone(value) || (setting.Type.IsValueType && Nullable.GetUnderlyingType(setting.Type) is null))) return;
            setting.Set(thing, read);
            if (read is string { Length: > 1 } term && term[0] == '@') library.Expect("Term", term[1..], value.Spot);
            if (setting.Mark?.Names is { } kind)
                foreach (string name in NamesIn(read))
                    library.Expect(kind, name, value.Spot);
            if (setting.Mark?.RowOf is { } tables && read is int row) library.ExpectRow(tables, row, value.Spot);
        }
        catch (Exception error)
        {
            // Reflection wraps what a setter throws, so the inner message is the useful one.
            Fault(value.Spot, $"{setting.Name}: {(error.InnerException ?? error).Message}");
        }
    }

    static IEnumerable<string> NamesIn(object? value) => value switch
    {
        string name => name.Length > 0 ? [name] : [],
        IEnumerable<string> names => names,
        IDictionary map => map.Values.OfType<string>().Where(name => name.Length > 0),
        _ => [],
    };

    /// <summary>The value in the type of its setting; null after a fault, which leaves the default.</summary>
    object? Read(Type type, Value value)
    {
        switch (value)
        {
            case ThingValue { Thing: var plan }:
                // Components were attached by Build and are looked up, never made a second time.
                // One that is not there gives null, while a thing of any other class is made now
                // as a record.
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
            // An item that cannot be read is dropped together with its key, because Collect pairs
            // the two lists by index.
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

    /// <summary>
    /// The order of the cases matters. Calls come first, since their text may also start with "#";
    /// lists come before the check for "none", which gives them an empty collection instead of
    /// null. Links and templates follow, and then plain values and things of the library.
    /// </summary>
    object? ReadText(Type type, TextValue value)
    {
        var text = value.Text;
        var shape = ValueShape.Of(type);
        if (type == typeof(Calls)) return new CallReader(this, library).Read(value, _on?.Object);
        if (shape.IsList && shape.Parse is null) return ReadWrittenList(shape, value);
        // A string keeps "none" as its text, and value types are dealt with further down.
        if (IsNone(value) && !type.IsValueType && type != typeof(string)) return null;
        if (text.StartsWith('#') && (shape.IsLink || type.IsInterface || type.IsAbstract || type == typeof(object)))
        {
            return Follow(value) is { } found ? Fitting(type, found, value.Spot) : null;
        }
        var plain = LinkText.Plain(text);
        // Without "#", a text for a link or an abstract type is the name of a template.
        if (shape.IsLink || type.IsInterface || (type.IsAbstract && type != typeof(Enum)))
        {
            if (library.Template(plain, value.Spot) is { } template) return Fitting(type, template, value.Spot);
            return null;
        }
        if (library.Values.TryRead(type, plain, out var read)) return read;
        if (type.IsClass && type != typeof(string) && shape.Parse is null && library.Find(type, plain) is { } thing) return thing;
        // A registered class may still lack a thing of this name, so the name is noted as expected
        // and the setting keeps its default for now.
        if (type.IsClass && type != typeof(string) && shape.Parse is null && library.Classes.Find(ClassRegistry.NameOf(type)) == type)
            library.Expect(ClassRegistry.NameOf(type), plain, value.Spot);
        else if (plain != "none" || Nullable.GetUnderlyingType(type) is null) Fault(value.Spot, NoValue(shape.Type, plain));
        return null;
    }

    /// <summary>"0.3, 0.5", or pairs for a map: "RifleBullet=200, Rocket=20".</summary>
    object? ReadWrittenList(ValueShape shape, TextValue value)
    {
        var items = new List<object?>();
        var keys = new List<object?>();
        foreach (var part in PartsOf(value.Text))
        {
            if (shape.Key is null)
            {
                if (ReadPart(shape.Item!, part) is { } single) items.Add(single);
                continue;
            }
            // The first "=" divides the pair, so "a=b=c" has the key "a" and the value "b=c".
            int equals = part.IndexOf('=');
            if (equals < 0) Fault(value.Spot, $"\"{part}\" is no pair of a name, \"=\" and a value.");
            else if (ReadPart(shape.Key, part[..equals]) is { } key && ReadPart(shape.Item!, part[(equals + 1)..]) is { } item)
            {
                keys.Add(key);
                items.Add(item);
            }
        }
        return Collect(shape, items, keys, value.Spot);

        // The copy keeps Spot and Home, which faults and links in the part depend on.
        object? ReadPart(Type type, string text) => Read(type, value with { Text = text.Trim() });
    }

    /// <summary>
    /// Empty parts vanish: "1,,2" has two.
    /// </summary>
    static string[] PartsOf(string list) =>
        list == "none" ? [] : list.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The object or component that a link means.</summary>
    public object? Follow(TextValue link)
    {
        var (home, path) = LinkText.Read(link.Text, link.Home);
        switch (LinkFinder.Find(home, path, out var fault))
        {
            case ObjectPlan plan when _objects.TryGetValue(plan, out var made): return made;
            case ThingPlan plan when _components.TryGetValue(plan, out var component): return component;
            // Nothing was found, and fault holds the reason, which is reported below.
            case null: break;
            // The plan exists but no object or component was made from it, for instance because it
            // was removed or Construct failed. The link gives null without a fault of its own.
            default: return null;
        }
        Fault(link.Spot, fault!);
        return null;
    }

    public void Fault(Spot spot, string message) => library.Faults.Add(spot, message);

    /// <summary>
    /// Adds a fault to Links.Fitting, so callers can pass its null on without reporting again.
    /// </summary>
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
                // A repeated key is reported, and the later value wins.
                if (map.Contains(keys[i]!)) Fault(spot, $"{keys[i]} stands here twice.");
                map[keys[i]!] = items[i];
            }
            return map;
        }
        return ListMaker.Make(shape, items);
    }

    /// <summary>
    /// Covers written text alone; an empty list or a thing is not "none".
    /// </summary>
    static bool IsNone(Value value) => value is TextValue { Text: "none" or "" };

    /// <summary>
    /// Colours also get a guess at the spelling, drawn from the names in the palette.
    /// </summary>
    string NoValue(Type type, string text) =>
        $"\"{text}\" is no {NameOf(type)}.{(type == typeof(Colour) ? Spelling.Guess(text, library.Palette.Colours.Keys) : "")}";

    static string NameOf(Type type) =>
        type == typeof(float) || type == typeof(double) ? "number" : type == typeof(int) ? "whole number" : type == typeof(bool) ? "true or false"
        : type == typeof(Between) ? "number or range" : type == typeof(Colour) ? "colour"
        : type.IsEnum ? $"{type.Name} ({string.Join(", ", Enum.GetNames(type))})" : type == typeof(SceneObject) ? "object" : type.Name;
}
