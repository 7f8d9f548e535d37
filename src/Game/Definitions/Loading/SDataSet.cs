using System.Reflection;

namespace Drellix.Game.Definitions.Loading;

/// <summary>
/// The texts of all definition tables: one CSV file each, in the order of a list beside them. A packed game also has the
/// digest that they must give; in a working copy there is none, and edited tables simply count.
/// </summary>
public sealed class SDataSet(string folder)
{
    public const string ListFile = "tables.txt";
    const string DigestFile = "digest.txt";

    OrderedDictionary<string, string> _texts = [];

    /// <summary>Every class of the game that is a definition table.</summary>
    public static IReadOnlyList<Type> TableClasses { get; } = [.. ReflectionUtils.GetAllDriveType<IGenericBlueprint>()];

    /// <summary>The names of the tables, in order.</summary>
    public IEnumerable<string> Names => _texts.Keys;

    /// <summary>The texts are not those that were packed.</summary>
    public bool IsDamaged { get; private set; }

    /// <summary>The tables have been filled from these texts, and the game may look into them at any moment.</summary>
    public bool IsInUse { get; set; }

    /// <summary>The readers of all scenes fill the same tables, so each waits for the one before it.</summary>
    public Task LastLoad { get; set; } = Task.CompletedTask;

    /// <summary>Reads the files anew.</summary>
    public void Refresh()
    {
        var texts = new OrderedDictionary<string, string>();
        foreach (string line in File.ReadAllLines(Path.Combine(folder, ListFile)))
            if (line.Trim() is { Length: > 0 } name && name[0] != '#') texts[name] = ReadIfThere(PathOf(name)) ?? "";
        _texts = texts;
        IsDamaged = ReadIfThere(Path.Combine(folder, DigestFile)) is { } expected && expected.Trim() != GetDigest();
    }

    /// <summary>Makes this a packed set, whose texts must stay as they are.</summary>
    public void Seal() => File.WriteAllText(Path.Combine(folder, DigestFile), GetDigest());

    public string PathOf(string name) => Path.Combine(folder, name + ".csv");

    /// <summary>The text of a table; empty when there is none.</summary>
    public string GetDataText(string name) => _texts.GetValueOrDefault(name, "");

    /// <summary>All that a table class reads: its file, and the rows of its second one under the header of the first.</summary>
    public string GetDataText(Type table)
    {
        var files = FilesOf(table);
        string text = GetDataText(files.DataPath);
        if (files.SubDataPath is null) return text;
        string second = GetDataText(files.SubDataPath);
        int rows = second.IndexOf('\n');
        return rows < 0 ? text : string.Concat(text.AsSpan().TrimEnd(), second.AsSpan(rows));
    }

    /// <summary>Where a row of a table class stands.</summary>
    public (string Name, int Line) Locate(Type table, int row)
    {
        var files = FilesOf(table);
        int line = CsvHelper.FindLine(GetDataText(table), row), ownLines = GetDataText(files.DataPath).AsSpan().TrimEnd().Count('\n') + 1;
        return files.SubDataPath is null || line <= ownLines ? (files.DataPath, line) : (files.SubDataPath, line - ownLines + 1);
    }

    public static BlueprintReaderAttribute FilesOf(Type table) => table.GetCustomAttribute<BlueprintReaderAttribute>(false)
        ?? throw new InvalidOperationException($"[BlueprintReader] Class {table.FullName} does not have BlueprintReaderAttribute yet");

    /// <summary>The digest of the digests of all texts, in order.</summary>
    string GetDigest() =>
        SecurityServices.GetHashString(string.Concat(_texts.Values.Select(text => text.Length > 0 ? SecurityServices.GetHashString(text) : "")));

    static string? ReadIfThere(string path) => File.Exists(path) ? File.ReadAllText(path) : null;
}
