/*
 * Builds an ObjectPlan from the elements of a template by walking them recursively. ReadTree
 * settles the parameters and opens a frame, ReadObject makes the plan of one element, or has
 * ReadCopy fetch it through ReadTree when the element has "is", and then lays its own attributes
 * and children over it. So a copy is complete before anything in it is changed, and later writing
 * wins over earlier. Methods that return null have reported a fault or found nothing, and their
 * callers leave that piece out.
 */
using Drellix.Engine.Content.Classes;
using Drellix.Engine.Content.Reading;

namespace Drellix.Engine.Content.Trees;

/// <summary>
/// Turns the elements of a template into the plan of its objects: copies are made, changes applied, parameters filled in.
/// What is wrong is reported and left out; the rest stands.
/// </summary>
sealed partial class Expander(ContentIndex index, ClassRegistry classes, FaultList faults)
{
    /// <summary>Deeper than any real template; ends those that copy themselves.</summary>
    const int MostCopies = 40;

    /// <summary>
    /// Attributes that steer the reading itself. ReadPlace passes over them, so none is taken for a
    /// setting or reported as unknown.
    /// </summary>
    static readonly string[] _words = ["name", "is", "params", "count", "step", "char", "join", "what", "remove"];

    /// <summary>
    /// Settings of objects in the world and of those with rectangles; without a class UIRect both
    /// use Transform.
    /// </summary>
    readonly ObjectSheet _places = new(typeof(Transform)), _rects = new(classes.Find("UIRect", typeof(Transform)) ?? typeof(Transform));

    /// <summary>
    /// Starts with no given values, so a template with a parameter that lacks a default gives a
    /// fault and null here. Name clashes are looked for once, on the finished plan, and not again
    /// in each nested copy.
    /// </summary>
    public ObjectPlan? ReadTree(Entry entry)
    {
        var plan = ReadTree(entry, [], new Scope(), null, 0, []);
        if (plan is not null) NameClashes.Report(plan, faults);
        return plan;
    }

    /// <summary>
    /// One template in one use: "given" holds the values of the copy, "through" the copy that led
    /// here, null at the start. "variants" is 0 for a template used directly and one more for each
    /// older template that it is written on.
    /// </summary>
    ObjectPlan? ReadTree(Entry entry, Dictionary<string, string> given, Scope scope, CopyLink? through, int variants, List<Home> homes)
    {
        if (Parameters(entry, given, through) is not { } parameters) return null;
        var frame = new Frame(entry, scope, through, variants, homes, parameters, faults);
        // The second guard against endless copying: ReadCopy asks whether the same copy is already
        // under way, this one only counts how deep the copies go.
        if (through?.Depth > MostCopies)
        {
            frame.Fault(entry.Element, $"\"{entry.Name}\" copies itself.");
            return null;
        }
        // ReadPlace passes over attributes that are parameters of the copied template, so with
        // such a name no copy could set the object's own setting. It is reported, but the template
        // is still read.
        foreach (var (name, _) in entry.Parameters)
            if (SheetOf(entry.IsView).Has(name))
                frame.Fault(entry.Element, $"a parameter may not be called \"{name}\": every object has a setting of that name.");
        return ReadObject(entry.Element, frame, isTop: true);
    }

    /// <summary>Null when one has no value: all that is built on it would be reported as well.</summary>
    Dictionary<string, string>? Parameters(Entry entry, Dictionary<string, string> given, CopyLink? through)
    {
        var values = new Dictionary<string, string>();
        // Defaults are filled in through a frame that is handed the very dictionary this loop
        // fills, in the order in which the parameters are declared.
        var before = new Frame(entry, new Scope(), through, 0, [], values, faults);
        bool isComplete = true;
        foreach (var (name, standard) in entry.Parameters)
        {
            if (given.TryGetValue(name, out var value)) values[name] = value;
            else if (standard is not null) values[name] = before.Fill(standard, entry.Element);
            else
            {
                // The loop goes on after a missing value, so that one run reports all that are
                // missing.
                isComplete = false;
                values[name] = "";
                // The fault belongs to the copy that left the value out; only where nothing was
                // copied does it point at the template.
                var spot = through is null ? new Spot(entry.Element.File, entry.Element.Line, null) : new Spot(through.File, through.Line, through.Outer);
                faults.Add(spot, $"\"{entry.Name}\" needs a value for {name}.");
            }
        }
        return isComplete ? values : null;
    }

    /// <param name="widget">The component of an element that makes its own object.</param>
    ObjectPlan? ReadObject(Element element, Frame frame, bool isTop = false, Type? widget = null)
    {
        // Values are tied to this home before the object exists, such as those given to a copy; At
        // is set as soon as there is a plan.
        var home = frame.NewHome();
        Entry? copied = null;
        ObjectPlan plan;
        if (element["is"] is { } written)
        {
            var name = LinkText.Plain(frame.Fill(written, element));
            copied = index.Find(Entry.Tree, name);
            if (copied is null)
            {
                faults.AddMissing(index, frame.At(element), Entry.Tree, name);
                return null;
            }
            if (ReadCopy(copied, element, frame, home, isTop) is not { } copy) return null;
            plan = copy;
        }
        else plan = new ObjectPlan(frame.At(element), frame.Scope) { IsRect = frame.Entry.IsView || widget is not null };

        home.At = plan;
        if (isTop)
        {
            plan.Name = frame.Entry.Name;
            frame.Scope.Top = plan;
        }
        // The top object goes by the name of its entry, even when it copies another template. Any
        // other object keeps the name it was copied with unless it writes its own.
        if (element["name"] is { } own && !isTop) plan.Name = LinkText.Plain(frame.Fill(own, element));

        // Noted before the children are read, so that a component element can only change what was
        // copied. Without a copy it is empty, and two elements of the same class give two
        // components.
        var before = copied is null ? [] : plan.Components.ToArray();
        // A view is a surface like any other panel, so that it can have a style.
        if (isTop && frame.Entry.IsView && copied is null) widget = classes.Find("Panel", typeof(Component));
        // A copied widget is used on, with its own class, if that is the wanted class or a base of
        // it. Otherwise a new widget is added, and it takes the attributes that follow.
        var thing = WidgetOf(plan);
        if (widget is not null && thing?.Type.IsAssignableFrom(widget) != true)
        {
            thing = new ThingPlan(widget, frame.At(element), home);
            plan.Components.Add(thing);
        }
        // Attributes come before children, so an object setting written both ways ends with the
        // child's value.
        ReadPlace(element, plan, thing, frame, home, copied);
        ReadContent(element, plan, thing, frame, home, before, copied is null ? null : SlotOf(plan));
        return plan;
    }

    /// <summary>What an element copies, before anything is changed there.</summary>
    ObjectPlan? ReadCopy(Entry copied, Element element, Frame frame, Home home, bool isTop)
    {
        // Only attributes that the copied template declares as parameters are passed on, filled in
        // with the values of the place that copies.
        var given = new Dictionary<string, string>();
        foreach (var attribute in element.Attributes)
            if (copied.Parameters.Exists(parameter => parameter.Name == attribute.Name))
                given[attribute.Name] = LinkText.Tie(frame.Fill(attribute.Value, element), home);
        if (frame.IsWithin(copied, given))
        {
            frame.Fault(element, $"\"{copied.Name}\" copies itself.");
            return null;
        }
        // A variant is the same template written on: its links reach all that the older one wrote.
        var scope = isTop ? frame.Scope : new Scope();
        // If C is written on B and B on A, reading C gives its own slots depth 0, those of B 1 and
        // those of A 2. SlotOf relies on this. A plain copy starts again at 0 with a scope of its
        // own.
        int variants = isTop ? frame.Variants + 1 : 0;
        var copy = ReadTree(copied, given, scope, frame.Copy(copied, element, given), variants, frame.Homes);
        // The top of the copy now counts as written by the one who copies, while its inside keeps
        // its own scope. ReadChange and SlotOf compare the two.
        copy?.WrittenIn = frame.Scope;
        return copy;
    }

    /// <summary>The attributes of an object: its own, then those of its widget.</summary>
    void ReadPlace(Element element, ObjectPlan plan, ThingPlan? widget, Frame frame, Home home, Entry? copied)
    {
        var sheet = SheetOf(plan.IsRect);
        foreach (var attribute in element.Attributes)
        {
            if (_words.Contains(attribute.Name) || copied?.Parameters.Exists(parameter => parameter.Name == attribute.Name) == true) continue;
            // Object settings go before those of the widget. On a copy the widget gets only
            // attributes that it knows, so that a mistyped parameter is reported with the name of
            // the template.
            if (sheet.Has(attribute.Name))
                plan.Settings[attribute.Name] = new TextValue(frame.Fill(attribute.Value, element), home, frame.At(element, attribute.Line));
            else if (widget is not null && (copied is null || SettingSheet.Of(widget.Type).Find(attribute.Name) is not null))
                ReadAttribute(widget, attribute, element, frame, home);
            else if (copied is not null) frame.Fault(element, $"\"{copied.Name}\" has no parameter \"{attribute.Name}\".");
            else frame.Fault(element, $"an object has no setting \"{attribute.Name}\".");
        }
    }

    /// <summary>
    /// Reads the children in order: small letters are settings, capitals are objects, components or
    /// one of the special words. "before" holds the components that may be changed, "slot" the
    /// place for new objects, null to add them at the end.
    /// </summary>
    void ReadContent(Element element, ObjectPlan plan, ThingPlan? widget, Frame frame, Home home, ThingPlan[] before, ObjectPlan? slot)
    {
        // Text beside child elements was already reported when the file was read.
        if (element.Children.Count == 0 && !string.IsNullOrWhiteSpace(element.Text)) frame.Fault(element, $"{element.Name} takes no text.");
        foreach (var child in element.Children)
        {
            if (!child.IsClass)
            {
                if (SheetOf(plan.IsRect).Has(child.Name))
                    plan.Settings[child.Name] = new TextValue(frame.Fill(child.Text.Trim(), child), home, frame.At(child));
                else if (widget is not null) ReadElement(widget, child, plan, frame, home);
                else frame.Fault(child, $"an object has no setting \"{child.Name}\".");
                continue;
            }
            switch (child.Name)
            {
                case "Slot":
                    // The depth tells SlotOf which variant offers this slot.
                    Place(new ObjectPlan(frame.At(child), frame.Scope) { SlotDepth = frame.Variants });
                    break;
                case "Change":
                    ReadChange(child, plan, frame);
                    break;
                case "Map":
                    if (ReadMap(child, frame) is { } map) Place(map);
                    break;
                case "Object":
                    Repeat(child, null);
                    break;
                default:
                    // A widget class makes an object of its own below this one; any other
                    // component joins this object.
                    if (classes.Find(child.Name, typeof(Component)) is not { } type) frame.Fault(child, Unknown(child.Name, typeof(Component)));
                    else if (SettingSheet.Of(type).IsWidget) Repeat(child, type);
                    else ReadComponent(child, type, plan, frame, home, before);
                    break;
            }
        }

        void Repeat(Element child, Type? type)
        {
            foreach (var (each, step) in Copies(child, frame))
                if (ReadObject(child, each, widget: type) is { } made)
                {
                    // The shift comes after reading, because only then is the copy's own "at"
                    // known.
                    if (step is not null) made.Settings["at"] = Moved(made.Settings.GetValueOrDefault("at"), step, home, each.At(child));
                    Place(made);
                }
        }

        void Place(ObjectPlan child)
        {
            // New objects go in just before the slot, which stays. Placing A and then B gives A,
            // B, slot, the order in which they were written.
            if (slot?.Parent is { } around) around.Insert(around.Children.IndexOf(slot), child);
            else plan.Add(child);
        }
    }

    void ReadComponent(Element element, Type type, ObjectPlan plan, Frame frame, Home home, ThingPlan[] before)
    {
        // A match among the copied components is changed in place; only without one is a component
        // added.
        if (FindCopied(element, type, frame, before, out bool isFault) is { } old)
        {
            if (element.Is("remove"))
            {
                old.IsRemoved = true;
                return;
            }
            // A more special class replaces the copied one; a more general one only picks it out
            // and leaves its class alone.
            if (old.Type.IsAssignableFrom(type)) old.Type = type;
            ReadThing(old, element, plan, frame, home);
        }
        else if (element.Is("remove")) frame.Fault(element, $"the copied object has no {type.Name} to remove.");
        else if (!isFault)
        {
            // True when the class has no setting "count" of its own. Otherwise the word belongs to
            // the component, and just one is made.
            var counts = SettingSheet.Of(type).Find("count") is null;
            foreach (var (each, step) in counts ? Copies(element, frame) : [(frame, null)])
            {
                var thing = new ThingPlan(type, each.At(element), home);
                plan.Components.Add(thing);
                ReadThing(thing, element, plan, each, home);
                if (step is not null) thing.Values["at"] = Moved(thing.Values.GetValueOrDefault("at") as TextValue, step, home, each.At(element));
            }
        }
    }

    /// <summary>
    /// The component that a copy changes: that of its name, else the one of its class or of a related one, else the only one of
    /// just this class that stands in the fields of others.
    /// </summary>
    static ThingPlan? FindCopied(Element element, Type type, Frame frame, ThingPlan[] before, out bool isFault)
    {
        isFault = false;
        // A name decides alone, also among components inside the fields of others, as long as the
        // classes are related. A name that fits nothing is no fault here: the caller then adds a
        // component.
        if (element["as"] is { } name)
            return before.SelectMany(thing => thing.WithInner())
                .FirstOrDefault(thing => thing.As == name && (thing.Type.IsAssignableFrom(type) || type.IsAssignableFrom(thing.Type)));
        // Stands after the test for a name, so that even one of several can be changed when it is
        // named.
        if (SettingSheet.Of(type).IsSeveral) return null;
        var own = Array.FindAll(before, static thing => !thing.IsRemoved);
        // From the closest fit to the loosest. The first way that finds anything decides: with no
        // exact match and two of a base class it is a fault, even if a later way would find just
        // one.
        ThingPlan[][] ways =
        [
            Array.FindAll(own, thing => thing.Type == type),
            Array.FindAll(own, thing => thing.Type.IsAssignableFrom(type)),
            Array.FindAll(own, thing => type.IsAssignableFrom(thing.Type)),
            // In the lists of other components, such as the actions of a unit, related classes do different work.
            [.. own.SelectMany(static thing => thing.WithInner()).Where(thing => thing.Type == type && !thing.IsRemoved)],
        ];
        foreach (var fitting in ways)
        {
            if (fitting.Length == 0) continue;
            if (fitting.Length == 1) return fitting[0];
            isFault = true;
            frame.Fault(element, $"the copied object has {fitting.Length} components {type.Name}; say which one with as.");
            return null;
        }
        return null;
    }

    /// <summary>
    /// Changes or removes something inside a finished copy, be it an object or a component. The
    /// cases for "remove" must stand before the plain ones of the same type, which would otherwise
    /// catch them.
    /// </summary>
    void ReadChange(Element element, ObjectPlan copy, Frame frame)
    {
        var what = LinkText.Plain(frame.Fill(element["what"] ?? "", element)).TrimStart('#');
        string? reason = null;
        object? found = what.Length == 0 ? null : LinkFinder.FindInside(copy, what, out reason);
        var home = frame.NewHome();
        switch (found)
        {
            case null:
                frame.Fault(element, reason ?? "a change needs what=\"#Name\".");
                break;
            case ObjectPlan target when element.Is("remove"):
                target.IsRemoved = true;
                target.Parent?.Children.Remove(target);
                break;
            case ObjectPlan target:
                // What the change writes belongs to the object that is changed, not to the element
                // around it.
                home.At = target;
                ReadPlace(element, target, WidgetOf(target), frame, home, null);
                // All components that the target has now may be changed. A slot is looked for only
                // if the target is itself a copy; in an object written directly, new children go
                // to the end.
                ReadContent(element, target, WidgetOf(target), frame, home, [.. target.Components], target.Inner == target.WrittenIn ? null : SlotOf(target));
                break;
            case ThingPlan thing when element.Is("remove"):
                thing.IsRemoved = true;
                break;
            case ThingPlan thing:
                home.At = thing.Home.At;
                ReadThing(thing, element, thing.Home.At ?? copy, frame, home);
                break;
        }
    }

    /// <summary>The slot that the newest variant of the copied template offers.</summary>
    static ObjectPlan? SlotOf(ObjectPlan copy)
    {
        // Slots of templates copied further inside have another scope and do not count. The lowest
        // depth wins, so 1 beats 2, and of equal ones the first found stays.
        ObjectPlan? best = null;
        Search(copy);
        return best;

        void Search(ObjectPlan at)
        {
            foreach (var child in at.Children)
            {
                if (child.SlotDepth is { } depth && child.WrittenIn == copy.Inner && !(best?.SlotDepth <= depth)) best = child;
                Search(child);
            }
        }
    }

    /// <summary>One frame for each copy that "count" asks for, with {i} from 0, and how far it is moved on.</summary>
    IEnumerable<(Frame Frame, float[]? Step)> Copies(Element element, Frame frame)
    {
        // Without "count" there is one object in the unchanged frame, and "step" has no effect.
        if (element["count"] is not { } written) return [(frame, null)];
        // Zero is allowed and makes nothing.
        if (!int.TryParse(frame.Fill(written, element), out int count) || count is < 0 or > 10000)
        {
            frame.Fault(element, $"count=\"{written}\" is no number of copies.");
            return [];
        }
        float[]? step = null;
        if (element["step"] is { } way && !Numbers.TryReadAll(frame.Fill(way, element), out step)) frame.Fault(element, $"step=\"{way}\" is no way to go.");
        // The first copy is not moved: with count 3 and step 2 the shifts are 0, 2 and 4.
        return Enumerable.Range(0, count).Select(i => (frame.With("i", i.ToString()), step is null ? null : Array.ConvertAll(step, part => part * i)));
    }

    /// <summary>
    /// Adds the shift to a position number by number; where one is shorter, the rest counts as 0.
    /// From 1, 5 and a shift of 6 comes 7, 5. An "at" that was written keeps its home and spot.
    /// </summary>
    static TextValue Moved(TextValue? at, float[] way, Home home, Spot spot)
    {
        if (!Numbers.TryReadAll(at?.Text ?? "", out var from)) from = [];
        var sum = new float[Math.Max(from.Length, way.Length)];
        for (int i = 0; i < sum.Length; i++) sum[i] = from.ElementAtOrDefault(i) + way.ElementAtOrDefault(i);
        return new TextValue(Numbers.Write(sum), at?.Home ?? home, at?.Spot ?? spot);
    }

    /// <summary>
    /// The first widget that is not removed, or null; it takes the settings that the object itself
    /// does not have.
    /// </summary>
    static ThingPlan? WidgetOf(ObjectPlan plan) => plan.Components.Find(thing => SettingSheet.Of(thing.Type).IsWidget && !thing.IsRemoved);

    ObjectSheet SheetOf(bool isRect) => isRect ? _rects : _places;

    string Unknown(string name, Type kind)
    {
        // A class that exists but is of the wrong kind gets its own message; guesses at the
        // spelling come only from classes that would fit.
        if (classes.Find(name) is not null) return $"{name} does not fit here; a {kind.Name} is wanted.";
        return $"there is no class {name}.{Spelling.Guess(name, classes.All(kind).Select(ClassRegistry.NameOf))}";
    }
}
