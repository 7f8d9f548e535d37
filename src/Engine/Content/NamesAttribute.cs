namespace Drellix.Engine.Content;

/// <summary>
/// Marks the text that an operation takes from content as the name of a thing: of its kind, such as "Sound". So the check finds
/// names that nobody made.
/// </summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class NamesAttribute(string kind) : Attribute
{
    public string Kind { get; } = kind;
}
