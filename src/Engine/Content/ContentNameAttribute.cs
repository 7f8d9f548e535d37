namespace Drellix.Engine.Content;

/// <summary>The element's name in content, where it differs from the class's.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ContentNameAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
