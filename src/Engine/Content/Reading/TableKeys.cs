using System.Collections.Concurrent;

namespace Drellix.Engine.Content.Reading;

/// <summary>Which keys the tables beside the content have. Only their first column is read, and only of those that somebody asks for.</summary>
/// <param name="content">The content folder; null in tests without files.</param>
sealed class TableKeys(string? content)
{
    readonly ConcurrentDictionary<string, HashSet<int>?> _tables = new();

    /// <param name="tables">One, or several with commas.</param>
    /// <returns>True also where a table is not at hand.</returns>
    public bool Have(string tables, int key) => Array.Exists(tables.Split(", "), table => _tables.GetOrAdd(table, Read)?.Contains(key) != false);

    HashSet<int>? Read(string table)
    {
        string path = Path.Combine(content ?? "", "tables", table + ".csv");
        if (content is null || !File.Exists(path)) return null;
        var keys = new HashSet<int>();
        foreach (string line in File.ReadLines(path))
            if (int.TryParse(line.AsSpan(0, Math.Max(0, line.IndexOf(','))), out int key)) keys.Add(key);
        return keys;
    }
}
