namespace Drellix.Engine.Content.Trees;

/// <summary>What was written in one template, with its variants: links look only among these.</summary>
sealed class Scope
{
    public ObjectPlan? Top { get; set; }
}

/// <summary>Where a link was written; it is looked up from there, even when it was handed over as a parameter.</summary>
sealed class Home(Scope scope, List<Home> table)
{
    public Scope Scope { get; } = scope;

    /// <summary>The homes of links that came as parameters; <see cref="LinkText"/> refers to them by number.</summary>
    public List<Home> Table { get; } = table;

    public ObjectPlan? At { get; set; }
}

/// <summary>An object of a template after all copies were made.</summary>
sealed class ObjectPlan(Spot spot, Scope scope)
{
    public string Name { get; set; } = "";

    public Spot Spot { get; } = spot;

    /// <summary>The template in which the object stands.</summary>
    public Scope WrittenIn { get; set; } = scope;

    /// <summary>The template that the object is a copy of; else the one in which it stands.</summary>
    public Scope Inner { get; set; } = scope;

    public ObjectPlan? Parent { get; private set; }

    /// <summary>Has a rectangle in a view instead of a place in the world.</summary>
    public bool IsRect { get; set; }

    public bool IsRemoved { get; set; }

    /// <summary>Marks where the new children of a copy go; the number of variants between it and the newest one.</summary>
    public int? SlotDepth { get; set; }

    /// <summary>Place, switches and what else the transform class offers.</summary>
    public Dictionary<string, TextValue> Settings { get; } = new(StringComparer.OrdinalIgnoreCase);

    public List<ThingPlan> Components { get; } = [];

    public List<ObjectPlan> Children { get; } = [];

    public void Insert(int index, ObjectPlan child)
    {
        child.Parent = this;
        Children.Insert(index, child);
    }

    public void Add(ObjectPlan child) => Insert(Children.Count, child);

    /// <summary>Takes an object that stands in a field of this one.</summary>
    public void Hold(ObjectPlan child) => child.Parent = this;
}

/// <summary>A component or a plain record with the values that content gives it.</summary>
sealed class ThingPlan(Type type, Spot spot, Home home)
{
    public Type Type { get; set; } = type;

    public Spot Spot { get; } = spot;

    public Home Home { get; } = home;

    /// <summary>Its own name, for links and changes.</summary>
    public string? As { get; set; }

    /// <summary>By the name of the setting.</summary>
    public Dictionary<string, Value> Values { get; } = new(StringComparer.OrdinalIgnoreCase);

    public bool IsRemoved { get; set; }

    public TextValue? Enabled { get; set; }

    public IEnumerable<ThingPlan> WithInner()
    {
        yield return this;
        foreach (var value in Values.Values)
            foreach (var inner in value.Things())
                foreach (var each in inner.WithInner()) yield return each;
    }
}

/// <summary>A value as written, before it is turned into the type of its setting.</summary>
abstract record Value(Spot Spot)
{
    /// <summary>What is made for this value on the object itself.</summary>
    public virtual IEnumerable<ThingPlan> Things() => [];

    public virtual IEnumerable<ObjectPlan> Objects() => [];
}

sealed record TextValue(string Text, Home Home, Spot Spot) : Value(Spot);

sealed record ThingValue(ThingPlan Thing) : Value(Thing.Spot)
{
    public override IEnumerable<ThingPlan> Things() => [Thing];
}

sealed record ObjectValue(ObjectPlan Object) : Value(Object.Spot)
{
    public override IEnumerable<ObjectPlan> Objects() => [Object];
}

/// <param name="Keys">Of a map, one for each item; else null.</param>
sealed record ListValue(List<Value> Items, List<TextValue>? Keys, Spot Spot) : Value(Spot)
{
    public override IEnumerable<ThingPlan> Things() => Items.SelectMany(item => item.Things());

    public override IEnumerable<ObjectPlan> Objects() => Items.SelectMany(item => item.Objects());
}
