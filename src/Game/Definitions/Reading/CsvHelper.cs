using Sylvan.Data.Csv;

namespace Drellix.Game.Definitions.Reading;

/// <summary>How the texts of tables are opened and their columns found.</summary>
static class CsvHelper
{
    /// <summary>In characters; a longer one is an error.</summary>
    const int LongestRow = 0x4000;

    static readonly CsvDataReaderOptions _options = new() { Delimiter = ',', Comment = '#', HeaderComparer = StringComparer.Ordinal };

    [ThreadStatic] static char[]? _buffer;

    /// <summary>Opens a text; a thread reads one at a time.</summary>
    public static CsvDataReader Open(string rawCsv) => CsvDataReader.Create(new StringReader(rawCsv), _buffer ??= new char[LongestRow], _options);

    /// <summary>The position of a column, looked for from the given one on, where it usually is; -1 when there is none.</summary>
    public static int FindColumn(CsvDataReader rows, string name, int from = 0)
    {
        int count = rows.FieldCount;
        for (int i = 0; i < count; i++)
        {
            int at = (from + i) % count;
            if (rows.GetName(at) == name) return at;
        }
        return -1;
    }

    /// <summary>The line of the text, from 1, on which a row stands that the reader counted without header and comments.</summary>
    public static int FindLine(string rawCsv, int row)
    {
        int line = 1, rowsSeen = -1;
        bool isQuoted = false, isLineStart = true;
        foreach (char c in rawCsv)
        {
            if (isLineStart && !isQuoted && c != '#' && ++rowsSeen == row) return line;
            isLineStart = c == '\n';
            if (c == '"') isQuoted = !isQuoted;
            if (isLineStart) line++;
        }
        return line;
    }
}
