namespace Drellix.Engine.Content;

/// <summary>Marks a field or property that content files may set. Values that a designer would tune are never in code.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class SettingAttribute(string description = "") : Attribute
{
    /// <summary>One line for whoever writes content, with the unit; shown by <c>play --describe CLASS</c>.</summary>
    public string Description { get; } = description;

    /// <summary>Loading reports a fault when this is left empty, as it does for every reference that is not nullable.</summary>
    public bool Required { get; init; }

    /// <summary>The name in content, where it differs from the member's.</summary>
    public string? Name { get; init; }

    /// <summary>Takes the text or the classes that stand directly inside the element, without an element of its own.</summary>
    public bool Inner { get; init; }

    /// <summary>For effects that are left alone once they play: each must end by itself, or it would never return to its pool.</summary>
    public bool PlaysOnce { get; init; }

    /// <summary>For texts that name a thing: its kind, such as "Icon" or "Sound", so that the check finds names that nobody made.</summary>
    public string? Names { get; init; }

    /// <summary>For numbers that are the key of a row: the table, or several with commas, so that the check finds keys without a row.</summary>
    public string? RowOf { get; init; }
}
