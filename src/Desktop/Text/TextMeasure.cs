namespace Drellix.Desktop.Text;

/// <summary>Measures lines of text. It needs no window.</summary>
public sealed class TextMeasure : ITextMeasure, IDisposable
{
    const float LinePitch = 1.2f;

    readonly Typefaces _faces = new();
    readonly Voice?[] _voices = new Voice?[Enum.GetValues<FontVoice>().Length];

    /// <summary>Code of the player's language; it chooses among the forms that Chinese, Japanese and Korean share.</summary>
    public string Language
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Dispose();
        }
    } = "en";

    public float LineHeight(in FontLook font) => font.Size * LinePitch;

    public float Width(ReadOnlySpan<char> text, in FontLook font)
    {
        var voice = VoiceOf(font.Voice);
        float width = 0;
        ulong before = 0;
        foreach (ulong letter in new Letters(text))
        {
            width += voice.Advance(font, before, letter, out _);
            before = letter;
        }
        return width * font.Size;
    }

    public Voice VoiceOf(FontVoice kind) => _voices[(int)kind] ??= new Voice(kind, _faces, Language);

    /// <summary>The voices come back when they are needed.</summary>
    public void Dispose()
    {
        foreach (var voice in _voices) voice?.Dispose();
        Array.Clear(_voices);
    }
}
