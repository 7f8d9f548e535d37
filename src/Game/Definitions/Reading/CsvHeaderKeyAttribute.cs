namespace Drellix.Game.Definitions.Reading;

/// <summary>Names the key column of a table or nested collection. Without it the first column of the record is the key.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CsvHeaderKeyAttribute(string headerKey) : Attribute
{
    public string HeaderKey { get; } = headerKey;
}
