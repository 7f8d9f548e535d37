namespace Drellix.Desktop.Text;

/// <summary>
/// Walks through a text letter by letter: a sign with all that stands above and below it, such as Thai vowels and tones,
/// counts as one. The invisible sign between Thai words is none.
/// </summary>
public ref struct Letters(ReadOnlySpan<char> text)
{
    const int LongestLetter = 4;
    const char WordEnd = '\u200B';

    readonly ReadOnlySpan<char> _text = text;
    int _at;

    /// <summary>The letter's characters, 16 bits each, the first one lowest.</summary>
    public ulong Current { get; private set; }

    public readonly Letters GetEnumerator() => this;

    public bool MoveNext()
    {
        while (_at < _text.Length && _text[_at] == WordEnd) _at++;
        if (_at >= _text.Length) return false;
        char first = _text[_at++];
        Current = first;
        int length = 1;
        if (char.IsHighSurrogate(first) && _at < _text.Length) Take(ref length);
        while (_at < _text.Length && length < LongestLetter && IsMark(_text[_at])) Take(ref length);
        return true;
    }

    /// <summary>The characters of a letter as text.</summary>
    public static string Spell(ulong letter)
    {
        Span<char> characters = stackalloc char[LongestLetter];
        int length = 0;
        for (; letter != 0; letter >>= 16) characters[length++] = (char)letter;
        return new string(characters[..length]);
    }

    static bool IsMark(char sign) =>
        sign is >= '\u0300' and < '\u0370' or '\u0E31' or >= '\u0E33' and <= '\u0E3A' or >= '\u0E47' and <= '\u0E4E' or '\u3099' or '\u309A';

    void Take(ref int length) => Current |= (ulong)_text[_at++] << 16 * length++;
}
