namespace Drellix.Engine.Content.Trees;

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
