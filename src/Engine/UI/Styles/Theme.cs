namespace Drellix.Engine.UI.Styles;

/// <summary>The names that styles, views and models share: colours, sizes of type, and the two tones of each icon.</summary>
public sealed class Theme
{
    [Setting("Colours by name, as six or eight hexadecimal digits.")] public Dictionary<string, Colour> Colours { get; private set; } = [];

    [Setting("Sizes of type by name, such as \"64 display\".")] public Dictionary<string, ThemeFont> Fonts { get; private set; } = [];

    [Setting("First and second tone of icons by name; the others take the colour of text.")] public Dictionary<string, Paint> Tones { get; private set; } = [];

    public static Theme Join(IEnumerable<Theme> themes)
    {
        var all = new Theme();
        foreach (var theme in themes)
        {
            foreach (var (name, colour) in theme.Colours) all.Colours[name] = colour;
            foreach (var (name, font) in theme.Fonts) all.Fonts[name] = font;
            foreach (var (name, tones) in theme.Tones) all.Tones[name] = tones;
        }
        return all;
    }
}
