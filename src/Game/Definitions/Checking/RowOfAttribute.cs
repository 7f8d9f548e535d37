namespace Drellix.Game.Definitions.Checking;

/// <summary>A column whose numbers are keys of another table; negative ones stand for none. The check of the tables sees to it.</summary>
[AttributeUsage(AttributeTargets.Property, AllowMultiple = true)]
public sealed class RowOfAttribute<TTable> : RowOfAttribute where TTable : IGenericBlueprint
{
    public override Type Table => typeof(TTable);
}

public abstract class RowOfAttribute : Attribute
{
    public abstract Type Table { get; }
}
