namespace Drellix.Engine.UI.Styles;

/// <summary>A line around something or the thick edge below it: colour and width, written "flare 3" or "steel ink 3".</summary>
public readonly record struct Rim(Paint Paint, float Width)
{
    public static bool TryParse(string text, Palette palette, out Rim rim)
    {
        rim = default;
        if (text == "none") return true;
        int space = text.TrimEnd().LastIndexOf(' ');
        if (space < 0 || !Numbers.TryRead(text.AsSpan(space + 1), out float width)) return false;
        if (!palette.TryRead(text[..space], out Paint paint)) return false;
        rim = new Rim(paint, width);
        return true;
    }
}
