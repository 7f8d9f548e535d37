using System.Text.RegularExpressions;

namespace Drellix.Engine.UI.Icons;

/// <summary>Checks path data as in SVG: commands of one letter, each followed by its numbers.</summary>
static partial class PathText
{
    /// <summary>How many numbers a command takes, or a multiple of it.</summary>
    static readonly Dictionary<char, int> _numbers =
        new() { ['M'] = 2, ['L'] = 2, ['H'] = 1, ['V'] = 1, ['C'] = 6, ['S'] = 4, ['Q'] = 4, ['T'] = 2, ['A'] = 7, ['Z'] = 0 };

    public static string? FindMistake(string path)
    {
        int end = 0;
        foreach (Match part in Part().Matches(path))
        {
            if (part.Index != end || (end == 0 && char.ToUpperInvariant(part.Value.TrimStart()[0]) != 'M')) break;
            end = part.Index + part.Length;
            char command = part.Groups[1].Value[0];
            int wanted = _numbers[char.ToUpperInvariant(command)], found = part.Groups[2].Captures.Count;
            bool fits = wanted == 0 ? found == 0 : found > 0 && found % wanted == 0;
            // The two switches of an arc may be written without spaces, so that its numbers cannot be counted.
            if (!fits && char.ToUpperInvariant(command) != 'A') return $"the path breaks at \"{part.Value.Trim()}\": {command} takes {wanted} numbers.";
        }
        return end == path.Length ? null : $"the path breaks at \"{path[end..Math.Min(end + 12, path.Length)].Trim()}\".";
    }

    [GeneratedRegex(@"\s*([MLHVCSQTAZmlhvcsqtaz])(?:[\s,]*([-+]?(?:\d+\.?\d*|\.\d+)(?:[eE][-+]?\d+)?))*[\s,]*")]
    private static partial Regex Part();
}
