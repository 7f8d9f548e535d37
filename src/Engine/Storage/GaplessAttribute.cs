namespace Drellix.Engine.Storage;

/// <summary>Marks a class of which no list has gaps: an entry that is null is left out as the list is read.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class GaplessAttribute : Attribute;
