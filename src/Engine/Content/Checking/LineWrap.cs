using System.Text.RegularExpressions;
using Drellix.Engine.Content.Reading;

namespace Drellix.Engine.Content.Checking;

/// <summary>Wraps lines of XML that are too long to be read and compared. Only white space changes, and no line that fits.</summary>
public sealed partial class LineWrap(int longest = LineWrap.Longest)
{
    /// <summary>In letters.</summary>
    public const int Longest = 150;

    /// <summary>What is no XML stays as it is.</summary>
    public string Wrap(string xml) => Element.Read(new StringReader(xml), "", new FaultList()) is null ? xml : Row().Replace(xml, row =>
    {
        if (Array.TrueForAll(row.Value.Split('\n'), line => line.Length <= longest)) return row.Value;
        string text = Tag().Replace(row.Value, static tag => Break().Replace(tag.Value, " ")).Trim();
        return string.Join('\n', WrapRow(text, row.Value.IndexOf(text[0])));
    });

    /// <summary>Gives each of the outermost elements lines of its own; small ones share one.</summary>
    /// <param name="row">Its elements may begin or end in other rows.</param>
    IEnumerable<string> WrapRow(string row, int indent)
    {
        if (indent + row.Length <= longest && !row.Contains('\n')) return [Indented(row, indent)];
        var parts = Part().Matches(row);
        if (parts.Count == 1) return row[0] != '<' ? Fill(row, indent, "|, ") : row[1] == '!' ? WrapComment(row, indent) : WrapTag(row, indent);

        int[] open = new int[parts.Count + 1];
        for (int i = 0; i < parts.Count; i++) open[i + 1] = open[i] + Opened(parts[i].Value);
        int outermost = Math.Max(0, open[1..^1].Min());
        var lines = new List<string>();
        bool wasSmall = false;
        for (int from = 0, to = 1; to <= parts.Count; to++)
        {
            if (to < parts.Count && open[to] > outermost) continue;
            string part = row[parts[from].Index..(parts[to - 1].Index + parts[to - 1].Length)].Trim();
            bool isSmall = part.Length <= longest / 3 && open[to] == open[from] && part[0] == '<' && part[1] != '!';
            if (isSmall && wasSmall && lines[^1].Length + 1 + part.Length <= longest) lines[^1] += " " + part;
            else lines.AddRange(WrapRow(part, indent + 2 * (Math.Min(open[from], open[from + 1]) - Math.Min(0, open[1]))));
            (from, wasSmall) = (to, isSmall);
        }
        return lines;
    }

    static int Opened(string part) => part.StartsWith("</") ? -1 : part[0] != '<' || part[1] == '!' || part[^2] == '/' ? 0 : 1;

    /// <summary>Lists and drawings in a comment keep their lines.</summary>
    IEnumerable<string> WrapComment(string comment, int indent)
    {
        if (!comment.Contains('\n')) comment = $"<!--\n{Indented(comment[4..^3].Trim(), indent + 2)}\n{Indented("-->", indent)}";
        return Indented(comment, indent).Split('\n')
            .SelectMany(line => line.Length <= longest ? [line] : Fill(line.Trim(), line.Length - line.TrimStart().Length, " "));
    }

    List<string> WrapTag(string tag, int indent)
    {
        var lines = new List<string>();
        bool isFull = false;
        foreach (string word in Word().Matches(tag).Select(static word => word.Value))
        {
            if (lines.Count == 0) lines.Add(Indented(word, indent));
            else if (!isFull && lines[^1].Length + 1 + word.Length <= longest) lines[^1] += " " + word;
            else if (isFull = indent + 2 + word.Length > longest)
            {
                int quote = word.IndexOf('"') + 1;
                string start = Indented(word[..quote], indent + 2);
                if (lines is [var name] && !name.Contains('"')) (start, lines) = ($"{name} {word[..quote]}", []);
                // All lines of the value begin below each other.
                string value = word[quote..];
                var rows = word.StartsWith("d=") ? Fill(Command().Replace(value, " "), start.Length, "Z ") : Fill(value, start.Length, ";, ");
                lines.AddRange(rows.Select((row, i) => i == 0 ? start + row.TrimStart() : row));
            }
            else lines.Add(Indented(word, indent + 2));
        }
        return lines;
    }

    /// <summary>As much in each line as fits.</summary>
    /// <param name="ends">Signs after which a line may end, the best one first.</param>
    IEnumerable<string> Fill(string text, int indent, string ends)
    {
        char end = ends.First(end => end == ' ' || text.Contains(end, StringComparison.OrdinalIgnoreCase));
        var items = end == ' ' ? Step().Matches(text) : Regex.Matches(text, $"[^{end}]+[{end}]?[\"/>]*", RegexOptions.IgnoreCase);
        string line = "";
        foreach (string item in items.Select(static item => item.Value.Trim()))
        {
            bool isLong = end != ' ' && indent + item.Length > longest;
            if (line.Length > 0 && (isLong || indent + line.Length + 1 + item.Length > longest))
            {
                yield return Indented(line, indent);
                line = "";
            }
            if (!isLong) line += line.Length > 0 ? " " + item : item;
            else
                foreach (string part in Fill(item, indent, ends[(ends.IndexOf(end) + 1)..])) yield return part;
        }
        if (line.Length > 0) yield return Indented(line, indent);
    }

    static string Indented(string text, int indent) => new string(' ', indent) + text;

    /// <summary>What stands between two line breaks that are in no tag and no comment.</summary>
    [GeneratedRegex("(?:<!--.*?-->|<(?:\"[^\"]*\"|[^\">])*>|[^<\n])+", RegexOptions.Singleline)]
    private static partial Regex Row();

    [GeneratedRegex("<!--.*?-->|<(?:\"[^\"]*\"|[^\">])*>|[^<]*[^< ][^<]*", RegexOptions.Singleline)]
    private static partial Regex Part();

    [GeneratedRegex("<(?!!--)(?:\"[^\"]*\"|[^\">])*>")]
    private static partial Regex Tag();

    [GeneratedRegex(@"\s*\n\s*")]
    private static partial Regex Break();

    [GeneratedRegex("(?:\"[^\"]*\"|[^\" ])+")]
    private static partial Regex Word();

    /// <summary>Where a command of a path begins.</summary>
    [GeneratedRegex("(?<=[0-9Zz])(?=[A-Za-z])")]
    private static partial Regex Command();

    /// <summary>A word with the numbers, rests or holds behind it, such as a command of a path.</summary>
    [GeneratedRegex(@"\S+(?: [-.0-9Zz]+(?!\S)){0,7}")]
    private static partial Regex Step();
}
