/*
 * Reads a CSV file into a list of text lines and gives a Row to each line that holds data, so that
 * cells can be read and set by column name. A Row splits its line once; when a cell changes it
 * joins its cells again and replaces the line at its own index in the shared list. Save and Print
 * write out that list, so nothing reaches the disk before Save.
 */
using System.Globalization;
using System.Text;

namespace Drellix.Economy;

/// <summary>A table as text: single cells change, while comments, names and everything else stay as they were written.</summary>
sealed class TableFile
{
    readonly string _path;
    readonly List<string> _lines;
    readonly string[] _columns;

    public TableFile(string folder, string name)
    {
        Name = name;
        _path = Path.Combine(folder, name + ".csv");
        _lines = [.. File.ReadAllLines(_path)];
        _columns = Split(_lines[0]);
        Rows = [.. Enumerable.Range(1, _lines.Count - 1).Where(line => _lines[line] is { Length: > 0 } text && text[0] != '#')
            .Select(line => new Row(this, line))];
    }

    public string Name { get; }

    public IReadOnlyList<Row> Rows { get; }

    /// <summary>How many rows have other values than the file.</summary>
    public int Changes => Rows.Count(row => row.IsChanged);

    public void Save() => File.WriteAllLines(_path, _lines);

    public void Print() => _lines.ForEach(Console.WriteLine);

    static string[] Split(string line)
    {
        var (cells, cell, isQuoted) = (new List<string>(), new StringBuilder(), false);
        for (int i = 0; i < line.Length; i++)
        {
            // A doubled quote inside quotes stands for one: i++ skips the first, the loop the
            // second. The cell "a,""b""" is read as a,"b".
            if (line[i] == '"' && isQuoted && i + 1 < line.Length && line[i + 1] == '"') cell.Append(line[i++]);
            else if (line[i] == '"') isQuoted = !isQuoted;
            else if (line[i] != ',' || isQuoted) cell.Append(line[i]);
            else
            {
                cells.Add(cell.ToString());
                cell.Clear();
            }
        }
        return [.. cells, cell.ToString()];
    }

    /// <summary>
    /// A list of resources such as Coin:0:5,Cash:0:2 holds a comma, so it is quoted to remain one
    /// cell.
    /// </summary>
    static string Join(IEnumerable<string> cells) =>
        string.Join(',', cells.Select(cell => cell.AsSpan().ContainsAny(',', '"') ? $"\"{cell.Replace("\"", "\"\"")}\"" : cell));

    public sealed class Row(TableFile table, int line)
    {
        readonly string[] _cells = Split(table._lines[line]);

        public bool IsChanged { get; private set; }

        public string this[string column]
        {
            get => _cells[IndexOf(column)];
            set
            {
                // Compares text, not numbers: 1 set over 1.0 counts as a change, while equal text
                // leaves the line as it was written.
                if (this[column] == value) return;
                _cells[IndexOf(column)] = value;
                table._lines[line] = Join(_cells);
                IsChanged = true;
            }
        }

        public int Whole(string column) => int.Parse(this[column], CultureInfo.InvariantCulture);

        public double Number(string column) => double.Parse(this[column], CultureInfo.InvariantCulture);

        public void Set(string column, double value) => this[column] = value.ToString(CultureInfo.InvariantCulture);

        /// <summary>Sets the first amounts of a list of resources; items behind them stay.</summary>
        public void Set(string column, params (string Resource, int Amount)[] amounts) =>
            this[column] = string.Join(',', amounts.Select(each => $"{each.Resource}:0:{each.Amount}").Concat(this[column].Split(',').Skip(amounts.Length)));

        int IndexOf(string column) =>
            Array.IndexOf(table._columns, column) is >= 0 and var index ? index : throw new InvalidDataException($"{table.Name} has no column {column}.");
    }
}
