namespace Drellix.Engine.Content.Trees;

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
