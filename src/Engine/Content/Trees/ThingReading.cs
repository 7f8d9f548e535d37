/*
 * Turns content elements into ThingPlans whose values mostly stay text, and reports mistakes as
 * faults while reading goes on. ReadCatalogue starts at an entry and reads whatever its "is" names
 * first, so that the entry's own values land on top of the copied ones. ReadThing hands
 * attributes, fields and inner classes to their readers, and those come back to ReadThing for
 * nested records and components, so the recursion follows the nesting of the elements. Plans are
 * filled in place and a later write to a setting replaces or extends the earlier one, so the order
 * of reading decides the result.
 */
using Drellix.Engine.Content.Classes;
using Drellix.Engine.Content.Reading;

namespace Drellix.Engine.Content.Trees;

/// <summary>Components, records and the values of their settings.</summary>
sealed partial class Expander
{
    /// <summary>A catalogue, style, sound: any class that stands at the top of a file.</summary>
    public ThingPlan? ReadCatalogue(Entry entry, Type type) => ReadCatalogue(entry, type, [], null, []);

    /// <summary>
    /// Calls itself once for each link in a chain of "is". Each level has its own frame and
    /// parameters, while the list of homes is shared by the whole chain. Null comes back only when
    /// the parameters of this entry cannot be settled.
    /// </summary>
    ThingPlan? ReadCatalogue(Entry entry, Type type, Dictionary<string, string> given, CopyLink? through, List<Home> homes)
    {
        if (Parameters(entry, given, through) is not { } parameters) return null;
        var frame = new Frame(entry, new Scope(), through, 0, homes, parameters, faults);
        var element = entry.Element;
        var home = frame.NewHome();
        ThingPlan? thing = null;
        if (element["is"] is { } written)
        {
            var name = frame.Fill(written, element);
            // The depth test is what ends a ring such as A is B, B is A. For the entry first asked
            // for, through is null, so the comparison is false and the copy goes ahead.
            if (index.Find(entry.Kind, name) is not { } copied) faults.AddMissing(index, frame.At(element), entry.Kind, name);
            else if (through?.Depth > MostCopies) frame.Fault(element, $"\"{entry.Name}\" copies itself.");
            else
            {
                var own = new Dictionary<string, string>();
                // Attributes named like a parameter of the copied entry are arguments for it,
                // filled here because they may use this entry's own parameters. With a parameter
                // "size", size=3 colour=red sends size into the copy and leaves colour to be read
                // as a setting.
                foreach (var attribute in element.Attributes)
                    if (copied.Parameters.Exists(parameter => parameter.Name == attribute.Name)) own[attribute.Name] = frame.Fill(attribute.Value, element);
                thing = ReadCatalogue(copied, type, own, frame.Copy(copied, element), homes);
                // The arguments are used up by the copy; left in place, they would be read again
                // below as settings of this thing.
                element = Without(element, own.Keys);
            }
        }
        // A copy that was missing, too deep or without parameters leaves null; a fresh plan lets
        // the entry's own values still be read and their faults reported.
        thing ??= new ThingPlan(type, frame.At(element), home);
        ReadThing(thing, element, null, frame, home);
        // Written last, so the entry's name wins over a "name" in the content and over the name
        // that the copied entry put there one level down.
        if (SettingSheet.Of(type).Find("name") is not null) thing.Values["name"] = new TextValue(entry.Name, home, frame.At(element));
        return thing;
    }

    /// <summary>
    /// Builds a new element instead of removing attributes, because the given one belongs to the
    /// entry and is read again whenever that entry is used. The children are the same objects, not
    /// copies.
    /// </summary>
    static Element Without(Element element, ICollection<string> names)
    {
        if (names.Count == 0) return element;
        var rest = new Element(element.Name, element.File, element.Line);
        rest.Attributes.AddRange(element.Attributes.Where(attribute => !names.Contains(attribute.Name)));
        rest.Children.AddRange(element.Children);
        return rest;
    }

    /// <param name="on">The object that carries what is made inside fields; null in a catalogue.</param>
    void ReadThing(ThingPlan thing, Element element, ObjectPlan? on, Frame frame, Home home)
    {
        // Attributes go first, so a child element for the same setting finds the attribute's value
        // already there and can add to it.
        foreach (var attribute in element.Attributes) ReadAttribute(thing, attribute, element, frame, home);
        foreach (var child in element.Children)
        {
            if (child.IsClass) ReadInner(thing, child, on, frame, home);
            else ReadElement(thing, child, on, frame, home);
        }
        // Text counts only in an element without children; it goes to the first setting marked as
        // inner.
        if (element.Children.Count > 0 || string.IsNullOrWhiteSpace(element.Text)) return;
        if (SettingSheet.Of(thing.Type).All.FirstOrDefault(setting => setting.Mark?.Inner == true) is { } inner)
            thing.Values[inner.Name] = ReadText(inner.Type, element.Text.Trim(), element, frame, home, frame.At(element));
        else frame.Fault(element, $"{element.Name} takes no text.");
    }

    void ReadAttribute(ThingPlan thing, Written attribute, Element element, Frame frame, Home home)
    {
        var spot = frame.At(element, attribute.Line);
        bool isComponent = typeof(Component).IsAssignableFrom(thing.Type);
        // Settings are tried first, so a class with a setting called "as" or "enabled" gets that
        // setting filled instead of the general meaning. Words in _words belong to other readers
        // and pass without a fault.
        if (SettingSheet.Of(thing.Type).Find(attribute.Name) is { } setting)
            thing.Values[setting.Name] = ReadText(setting.Type, attribute.Value, element, frame, home, spot);
        else if (attribute.Name == "as") thing.As = frame.Fill(attribute.Value, element);
        else if (isComponent && attribute.Name == "enabled") thing.Enabled = new TextValue(frame.Fill(attribute.Value, element), home, spot);
        else if (!_words.Contains(attribute.Name)) faults.Add(spot, NoSetting(thing.Type, attribute.Name));
    }

    void ReadElement(ThingPlan thing, Element element, ObjectPlan? on, Frame frame, Home home)
    {
        if (SettingSheet.Of(thing.Type).Find(element.Name) is { } setting)
        {
            // Null means that nothing usable was read; the value from a copy or an attribute then
            // stays.
            if (ReadField(setting.Type, element, thing.Values.GetValueOrDefault(setting.Name), on, frame, home) is { } value)
                thing.Values[setting.Name] = value;
        }
        else frame.Fault(element, NoSetting(thing.Type, element.Name));
    }

    /// <summary>A class that stands directly in a thing goes to the list that takes such things.</summary>
    void ReadInner(ThingPlan thing, Element element, ObjectPlan? on, Frame frame, Home home)
    {
        foreach (var setting in SettingSheet.Of(thing.Type).All)
        {
            // Only plain lists can take a class directly: a map would need a key, and a list of
            // strings takes no class. The first setting that fits gets the element, so the order
            // of settings in the sheet matters when two lists accept the same class.
            if (ValueShape.Of(setting.Type) is not { Item: { } wanted, Key: null } || wanted == typeof(string)) continue;
            if (element.Name == "Item" ? !ValueShape.Of(wanted).IsRecord : classes.Find(element.Name, wanted) is null) continue;
            // Starts from the items already there, so several classes side by side gather in one
            // list. The list is copied, which leaves the earlier ListValue untouched.
            var items = new List<Value>((thing.Values.GetValueOrDefault(setting.Name) as ListValue)?.Items ?? []);
            items.AddRange(ReadItems(wanted, element, on, frame, home));
            thing.Values[setting.Name] = new ListValue(items, null, frame.At(element));
            return;
        }
        frame.Fault(element, classes.Find(element.Name) is null
            ? Unknown(element.Name, typeof(object))
            : $"{ClassRegistry.NameOf(thing.Type)} holds no {element.Name}.");
    }

    /// <summary>
    /// Tries the forms from simplest to richest: plain text, list or map, one class as the value,
    /// then a record filled in place. The value so far comes in as before, for "add" and for
    /// merging records.
    /// </summary>
    Value? ReadField(Type type, Element element, Value? before, ObjectPlan? on, Frame frame, Home home)
    {
        var shape = ValueShape.Of(type);
        var spot = frame.At(element);
        // An element with any attribute but "add" is no plain text, since its attributes may be
        // fields of a record. A record without text also goes on, to be read as a record with
        // nothing set.
        if (element.Children.Count == 0 && (!string.IsNullOrWhiteSpace(element.Text) || !shape.IsRecord)
            && element.Attributes.TrueForAll(attribute => attribute.Name == "add"))
        {
            var text = ReadText(type, element.Text.Trim(), element, frame, home, spot);
            // With "a, b" before and "c" added, the result is a list of a, b and c. Without "add"
            // the new text replaces the old.
            return element.Is("add") && shape.IsList ? new ListValue([.. ItemsOf(before), .. ItemsOf(text)], null, spot) : text;
        }
        if (shape.Item is { } item)
        {
            // Without "add" the list starts empty, so it replaces what a copy had given.
            var items = element.Is("add") ? new List<Value>(ItemsOf(before)) : [];
            var keys = shape.Key is null ? null : new List<TextValue>((element.Is("add") ? (before as ListValue)?.Keys : null) ?? []);
            foreach (var child in element.Children)
            {
                var made = ReadItems(item, child, on, frame, home);
                items.AddRange(made);
                // One child may yield several values through its count, so its key is repeated for
                // each of them and keys stay in step with items.
                keys?.AddRange(made.Select(_ => new TextValue(frame.Fill(child["key"] ?? "", child), home, frame.At(child))));
            }
            return new ListValue(items, keys, spot);
        }
        if (element.Children is [{ IsClass: true } only] && element.Attributes.Count == 0) return ReadItems(type, only, on, frame, home).FirstOrDefault();
        if (shape.IsRecord)
        {
            // A record of the same type is filled further, not replaced: if a copy gave x=1 y=2
            // and this element says y=3, the result is x=1 y=3. Another type starts afresh, as the
            // old values may not fit it.
            var record = before is ThingValue { Thing: var old } && old.Type == shape.Type ? old : new ThingPlan(shape.Type, spot, home);
            ReadThing(record, element, on, frame, home);
            return new ThingValue(record);
        }
        frame.Fault(element, $"{element.Name} takes one {shape.Type.Name}.");
        return null;
    }

    /// <summary>
    /// Gives one value for each copy that the element asks for, or an empty list after a fault.
    /// Objects made here are also hung on the carrying object.
    /// </summary>
    List<Value> ReadItems(Type wanted, Element element, ObjectPlan? on, Frame frame, Home home)
    {
        var made = new List<Value>();
        var shape = ValueShape.Of(wanted);
        // A setting that wants an object or a transform is searched among all components, since
        // any of them may stand for the object that carries it. Null is kept for "Object", which
        // has no class of its own.
        var type = element.Name switch
        {
            "Item" => shape.Type,
            "Object" => null,
            _ => classes.Find(element.Name, shape.Type == typeof(SceneObject) || typeof(Transform).IsAssignableFrom(shape.Type)
                ? typeof(Component)
                : shape.Type),
        };
        if (type is null && element.Name != "Object")
        {
            frame.Fault(element, Unknown(element.Name, shape.Type));
            return made;
        }
        bool isObject = type is null || SettingSheet.Of(type).IsWidget;
        if (element.Name == "Item" && (element.Children.Count == 0 && element.Text.Length > 0 || !shape.IsRecord))
        {
            made.Add(ReadText(wanted, element.Text.Trim(), element, frame, home, frame.At(element)));
            return made;
        }
        // Past this check, on is not null wherever an object is made, which the code below relies
        // on.
        if (on is null && (isObject || typeof(Component).IsAssignableFrom(type)))
        {
            frame.Fault(element, $"{element.Name} needs an object to stand on; here are only values.");
            return made;
        }
        // A class with a setting "count" of its own keeps that attribute for itself, and the
        // element is then read just once.
        bool counts = type is null || SettingSheet.Of(type).Find("count") is null;
        foreach (var (each, step) in counts ? Copies(element, frame) : [(frame, null)])
        {
            if (isObject)
            {
                if (ReadObject(element, each, widget: type) is not { } child) continue;
                // Shifts each copy from the position it was given, so repeated objects do not all
                // end up in one place.
                if (step is not null) child.Settings["at"] = Moved(child.Settings.GetValueOrDefault("at"), step, home, each.At(element));
                on!.Hold(child);
                made.Add(new ObjectValue(child));
                continue;
            }
            var thing = new ThingPlan(type!, each.At(element), home);
            ReadThing(thing, element, on, each, home);
            made.Add(new ThingValue(thing));
        }
        return made;
    }

    /// <summary>
    /// Views any value as a list, for adding. Text is split at commas without empty parts, so "a, ,
    /// b" gives two items, and each keeps the home and spot of the whole.
    /// </summary>
    static IEnumerable<Value> ItemsOf(Value? value) => value switch
    {
        null => [],
        ListValue list => list.Items,
        TextValue text => text.Text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Select(part => text with { Text = part }),
        _ => [value],
    };

    /// <summary>"new Class a=1 b=2" makes a thing, between commas several; all else is read when the setting is filled.</summary>
    Value ReadText(Type type, string written, Element element, Frame frame, Home home, Spot spot)
    {
        // Filled before the test, so a parameter may supply the whole "new ..." text.
        var text = frame.Fill(written, element);
        if (!text.StartsWith("new ") || type == typeof(string)) return new TextValue(text, home, spot);
        if (ValueShape.Of(type).Item is not { } item) return ReadNew(type, text, home, spot);
        // Every comma parts two things, so a value inside "new" cannot hold a comma here.
        return new ListValue([.. text.Split(',', StringSplitOptions.TrimEntries).Select(part => ReadNew(item, part, home, spot))], null, spot);
    }

    /// <summary>
    /// Expects text already filled. A class that is not found gives a fault and the text "none", so
    /// the caller always has a value to store.
    /// </summary>
    Value ReadNew(Type wanted, string text, Home home, Spot spot)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length < 2 || classes.Find(parts[1], wanted) is not { } type)
        {
            faults.Add(spot, Unknown(parts.ElementAtOrDefault(1) ?? "", wanted));
            return new TextValue("none", home, spot);
        }
        var thing = new ThingPlan(type, spot, home);
        string? name = null, value = null;
        // Runs one step past the last word, because a setting is stored only when the next one
        // begins or the text ends. For "new Class a=1 2 b=3", a is stored as "1 2" on reaching
        // b=3, and b in the extra step.
        for (int i = 2; i <= parts.Length; i++)
        {
            int equals = i < parts.Length ? parts[i].IndexOf('=') : 0;
            if (equals < 0)
            {
                // A word without "=" continues the value before it, which lets values hold spaces;
                // a run of spaces comes back as one.
                value += " " + parts[i];
                continue;
            }
            if (name is not null && SettingSheet.Of(type).Find(name) is { } setting) thing.Values[setting.Name] = new TextValue(value!, home, spot);
            else if (name is not null) faults.Add(spot, NoSetting(type, name));
            if (i < parts.Length) (name, value) = (parts[i][..equals], parts[i][(equals + 1)..]);
        }
        return new ThingValue(thing);
    }

    static string NoSetting(Type type, string name) =>
        $"{ClassRegistry.NameOf(type)} has no setting \"{name}\".{Spelling.Guess(name, SettingSheet.Of(type).All.Select(setting => setting.Name))}";
}
