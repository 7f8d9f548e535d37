namespace Drellix.Game.Definitions.Checking;

/// <summary>A list that code reads without asking for its length. The check of the tables sees to it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class AtLeastAttribute(int count) : Attribute
{
    public int Count { get; } = count;
}
