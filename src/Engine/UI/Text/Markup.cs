/*
 * Turns marked text into plain letters in the caller's buffer and spans that say from which letter
 * on a look holds. Read hands each possible tag to TryTag, which changes the colours or the bold
 * count and adds a span. The buffer needs the length of the text, as a tag writes at most one
 * letter. An instance serves one Read, since its counters are not set back.
 */
using System.Globalization;

namespace Drellix.Engine.UI.Text;

/// <summary>
/// Reads <c>&lt;color=#RRGGBB&gt;</c>, <c>&lt;color=red&gt;</c>, <c>&lt;b&gt;</c>, <c>&lt;br&gt;</c> and
/// <c>&lt;sprite=N&gt;</c>. What is no tag stays as it stands.
/// </summary>
ref struct Markup(Span<char> letters, List<TextSpan> spans, IReadOnlyList<string> icons, Palette palette)
{
    const int LongestTag = 40;

    readonly Span<char> _letters = letters;
    ColourStack _colours;
    int _count, _bold;

    /// <summary>Writes the plain letters and where their look changes. Returns how many letters there are.</summary>
    public int Read(ReadOnlySpan<char> text)
    {
        spans.Clear();
        // Starts at letter 0, so text without tags has a span too.
        spans.Add(default);
        for (int i = 0; i < text.Length; i++)
        {
            int end = text[i] == '<' ? text[i..Math.Min(text.Length, i + LongestTag)].IndexOf('>') : -1;
            // For a bold tag at 1, end is 2 and i skips to its closing bracket at 3. Of what is no
            // tag only the opening bracket is written here, and reading goes on behind it.
            if (end > 0 && TryTag(text.Slice(i + 1, end - 1))) i += end;
            else _letters[_count++] = text[i];
        }
        return _count;
    }

    bool TryTag(ReadOnlySpan<char> tag)
    {
        if (Is(tag, "b")) _bold++;
        else if (Is(tag, "/b")) _bold = Math.Max(0, _bold - 1);
        else if (Is(tag, "/color")) _colours.Pop();
        else if (Is(tag, "br")) _letters[_count++] = '\n';
        else if (StartsWith(tag, "color=") && palette.TryFind(tag[6..].Trim('"').ToString(), out var colour)) _colours.Push(colour);
        else if (StartsWith(tag, "sprite=") && int.TryParse(tag[7..].Trim('"'), NumberStyles.None, CultureInfo.InvariantCulture, out int number))
        {
            // A number that the sheet does not have shows nothing.
            if (number >= icons.Count) return true;
            // The icon has its one letter to itself, as the span added below starts right behind
            // it.
            spans.Add(new TextSpan(_count, _colours.Top, _bold > 0, icons[number]));
            _letters[_count++] = '\uFFFC';
        }
        else return false;
        spans.Add(new TextSpan(_count, _colours.Top, _bold > 0, null));
        return true;
    }

    static bool Is(ReadOnlySpan<char> tag, string name) => tag.Equals(name, StringComparison.OrdinalIgnoreCase);

    static bool StartsWith(ReadOnlySpan<char> tag, string name) => tag.StartsWith(name, StringComparison.OrdinalIgnoreCase);

    [System.Runtime.CompilerServices.InlineArray(8)]
    struct EightColours
    {
        Colour _first;
    }

    /// <summary>Deeper nesting keeps the colour of the eighth.</summary>
    struct ColourStack
    {
        EightColours _colours;
        int _count;

        public readonly Colour? Top => _count == 0 ? null : _colours[Math.Min(_count, 8) - 1];

        public void Push(Colour colour)
        {
            // The count goes past 8 so that closing tags match: nine colours and one Pop leave the
            // eighth on top, the next Pop the seventh.
            if (_count < 8) _colours[_count] = colour;
            _count++;
        }

        public void Pop() => _count = Math.Max(0, _count - 1);
    }
}
