namespace Drellix.Engine.Content;

/// <summary>
/// The named colours of the theme. A colour is written as a name, seldom as "ff8800"; "ink 40%" is see-through, "white 2.7"
/// glows. A value type of the engine's areas may take the palette when it reads itself:
/// <c>static bool TryParse(string text, Palette palette, out T value)</c>.
/// </summary>
public sealed class Palette
{
    readonly Dictionary<string, Colour> _colours =
        new(StringComparer.OrdinalIgnoreCase) { ["white"] = Colour.White, ["black"] = Colour.Black, ["clear"] = Colour.Clear };

    public IReadOnlyDictionary<string, Colour> Colours => _colours;

    public void Set(string name, Colour colour) => _colours[name] = colour;

    /// <summary>One colour by name or digits, without a share or factor.</summary>
    public bool TryFind(string name, out Colour colour) => _colours.TryGetValue(name, out colour) || Colour.TryParseHex(name, out colour);

    public bool TryRead(string text, out Colour colour)
    {
        var colours = ReadAll(text);
        colour = colours is [var one] ? one : default;
        return colours is [_];
    }

    /// <summary>One colour, or two that run from top to bottom.</summary>
    public bool TryRead(string text, out Paint paint)
    {
        var colours = ReadAll(text);
        paint = colours switch { [var one] => new Paint(one), [var top, var foot] => new Paint(top, foot), _ => default };
        return colours is [_] or [_, _];
    }

    /// <summary>All colours of a text, each with its share or factor; null where one is unknown.</summary>
    public List<Colour>? ReadAll(string text)
    {
        var colours = new List<Colour>();
        foreach (var part in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // Six digits are a colour even where they could be a number.
            if (part.Length < 6 && colours.Count > 0 && Numbers.TryRead(part.TrimEnd('%'), out float number))
                colours[^1] = part.EndsWith('%') ? colours[^1].WithAlpha(colours[^1].A * number / 100) : colours[^1].Times(number);
            else if (TryFind(part, out var colour)) colours.Add(colour);
            else return null;
        }
        return colours;
    }
}
