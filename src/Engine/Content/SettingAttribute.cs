namespace Drellix.Engine.Content;

/// <summary>Marks a field or property that content files may set. Values that a designer would tune are never in code.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class SettingAttribute(string description = "") : Attribute
{
    /// <summary>One line for whoever writes content, with the unit; shown by <c>play --describe CLASS</c>.</summary>
    public string Description { get; } = description;

    /// <summary>Loading reports a fault when nothing sets this member.</summary>
    public bool Required { get; init; }
}
