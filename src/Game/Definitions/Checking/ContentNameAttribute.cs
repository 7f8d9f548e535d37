namespace Drellix.Game.Definitions.Checking;

/// <summary>A column that names something outside the tables; empty for nothing. The check of all content sees to it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public abstract class ContentNameAttribute(string kind) : Attribute
{
    public string Kind { get; } = kind;
}
