namespace Drellix.Engine.UI.Text;

/// <summary>Where a line may end. Scripts without spaces break after any letter, but not before closing marks.</summary>
static class Breaks
{
    const string NeverFirst = "、。，．！？：；）」』】》〉”’…ー々";

    /// <summary>The end of what must stay together from a place on: a word with its marks, or the spaces behind one.</summary>
    public static int After(ReadOnlySpan<char> text, int at)
    {
        int end = at + 1;
        if (char.IsWhiteSpace(text[at]))
        {
            while (end < text.Length && text[end] != '\n' && char.IsWhiteSpace(text[end])) end++;
            return end;
        }
        while (end < text.Length && !char.IsWhiteSpace(text[end]))
        {
            if ((IsFree(text[end - 1]) || IsFree(text[end])) && !NeverFirst.Contains(text[end]) && !IsBound(text[end - 1], text[end])) break;
            if (text[end - 1] is '-' or '/' && char.IsLetter(text[end])) break;
            end++;
        }
        return end;
    }

    /// <summary>Chinese and Japanese letters, and Thai ones, whose words only a dictionary could tell.</summary>
    static bool IsFree(char letter) =>
        letter is >= '\u2E80' and < '\uA000' or >= '\uF900' and < '\uFB00' or >= '\uFF00' and < '\uFFEF'
            or >= '\u0E01' and <= '\u0E2E' or >= '\u0E40' and <= '\u0E44';

    /// <summary>Thai vowels that stand before their letter, and all that stands above, below or behind one.</summary>
    static bool IsBound(char before, char after) =>
        before is >= '\u0E40' and <= '\u0E44' || after is >= '\u0E2F' and <= '\u0E3A' or >= '\u0E45' and <= '\u0E4E';
}
