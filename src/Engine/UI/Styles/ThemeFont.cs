namespace Drellix.Engine.UI.Styles;

/// <summary>A size of type in one of the voices, written "34", "34 bold" or "64 display"; "lean" for the few great words.</summary>
public readonly record struct ThemeFont(float Size, FontVoice Voice, bool Leans)
{
    /// <summary>Text is never smaller.</summary>
    public const float Smallest = 26;

    const float Slant = 0.14f;

    public FontLook Look => new() { Size = Size, Voice = Voice, Slant = Leans ? Slant : 0 };

    public static bool TryParse(string? text, out ThemeFont font)
    {
        font = default;
        float size = 0;
        var voice = FontVoice.Body;
        bool leans = false;
        foreach (var word in (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "bold") voice = FontVoice.Strong;
            else if (word == "display") voice = FontVoice.Display;
            else if (word == "lean") leans = true;
            else if (!Numbers.TryRead(word, out size)) return false;
        }
        font = new ThemeFont(size, voice, leans);
        return size > 0;
    }
}
