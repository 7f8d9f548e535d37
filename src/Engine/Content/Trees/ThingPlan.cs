namespace Drellix.Engine.Content.Trees;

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
