namespace Drellix.Game.Definitions.Reading;

/// <summary>Names the file that fills a table, and a second one of the same columns whose rows follow the first one's.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class BlueprintReaderAttribute(string dataPath, string? subDataPath = null) : Attribute
{
    public string DataPath { get; } = dataPath;

    public string? SubDataPath { get; } = subDataPath;
}
