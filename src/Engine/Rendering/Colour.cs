/*
 * Holds a colour as four unclamped floats and does the arithmetic on it: scaling, mixing, tinting
 * and reading from hexadecimal text.
 */
using System.Globalization;

namespace Drellix.Engine.Rendering;

/// <summary>Red, green, blue and alpha, 0 to 1 in display values. Parts above 1 glow.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0);

    public Colour WithAlpha(float alpha) => new(R, G, B, alpha);

    /// <summary>Brighter or darker; alpha stays.</summary>
    public Colour Times(float factor) => new(R * factor, G * factor, B * factor, A);

    public Vector4 ToVector() => new(R, G, B, A);

    /// <summary>
    /// The share is not clamped: 0.25 between 0.2 and 0.6 gives 0.3, and a share above 1 runs past
    /// b.
    /// </summary>
    public static Colour Mix(Colour a, Colour b, float share) => new(
        a.R + (b.R - a.R) * share, a.G + (b.G - a.G) * share, a.B + (b.B - a.B) * share, a.A + (b.A - a.A) * share);

    public static Colour operator *(Colour a, Colour b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Six or eight hexadecimal digits, with or without "#".</summary>
    public static bool TryParseHex(ReadOnlySpan<char> text, out Colour colour)
    {
        colour = default;
        if (text.StartsWith("#")) text = text[1..];
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint bits)) return false;
        // Six digits lack alpha, so they move up a byte and get 255, opaque: FF8000 becomes
        // FF8000FF, which reads as 1, 0.502, 0 and 1.
        if (text.Length == 6) bits = bits << 8 | 255;
        colour = new Colour((bits >> 24) / 255f, (bits >> 16 & 255) / 255f, (bits >> 8 & 255) / 255f, (bits & 255) / 255f);
        return true;
    }
}
