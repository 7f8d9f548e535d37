namespace Drellix.Engine.UI.Text;

/// <summary>
/// Where a line may end. Chinese and Japanese break after any letter, but not before closing marks. Thai breaks between words,
/// which only a dictionary could tell: an invisible sign in its texts marks them.
/// </summary>
static class Breaks
{
    /// <summary>A space without width, which ends a word.</summary>
    const char WordEnd = '\u200B';

    /// <summary>Signs that some languages set apart from what they belong to: 20 %, and in French also !</summary>
    const string NeverFirstBehindSpace = "%!?:;»ๆ";

    const string NeverFirst = "、。，．！？：；）」』】》〉”’…ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ";

    /// <summary>The end of what must stay together from a place on: a word with its marks, or the spaces behind one.</summary>
    public static int After(ReadOnlySpan<char> text, int at)
    {
        int end = at + 1;
        if (char.IsWhiteSpace(text[at]))
        {
            while (end < text.Length && text[end] != '\n' && char.IsWhiteSpace(text[end])) end++;
            return end;
        }
        while (end < text.Length && (!char.IsWhiteSpace(text[end]) || IsGlue(text, end)))
        {
            if ((IsFree(text[end - 1]) || IsFree(text[end])) && !NeverFirst.Contains(text[end])) break;
            if (text[end - 1] == WordEnd || text[end - 1] is '-' or '/' && char.IsLetter(text[end])) break;
            end++;
        }
        return end;
    }

    /// <summary>The end of a word that is too long for a line, one letter earlier: with all that stands above and below it.</summary>
    public static int Before(ReadOnlySpan<char> text, int at, int end)
    {
        do end--;
        while (end > at + 1 && IsBound(text[end - 1], text[end]));
        return end;
    }

    /// <summary>How many letters of Thai follow each other without the end of a word.</summary>
    public static int LongestThaiWord(ReadOnlySpan<char> text)
    {
        int longest = 0, length = 0;
        foreach (char letter in text)
        {
            length = letter is >= '\u0E01' and <= '\u0E4E' ? length + 1 : 0;
            longest = Math.Max(longest, length);
        }
        return longest;
    }

    /// <summary>A single space between a word and a sign of its own.</summary>
    static bool IsGlue(ReadOnlySpan<char> text, int space) => text[space] == ' '
        && (text[space - 1] == '«' || space + 1 < text.Length && NeverFirstBehindSpace.Contains(text[space + 1]));

    static bool IsFree(char letter) =>
        letter is >= '\u2E80' and < '\uA000' or >= '\uF900' and < '\uFB00' or >= '\uFF00' and < '\uFFEF';

    /// <summary>Thai vowels that stand before their letter, and all that stands above, below or behind one.</summary>
    static bool IsBound(char before, char after) =>
        before is >= '\u0E40' and <= '\u0E44' || after is >= '\u0E2F' and <= '\u0E3A' or >= '\u0E45' and <= '\u0E4E';
}
