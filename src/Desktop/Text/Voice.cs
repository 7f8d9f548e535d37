using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Drellix.Desktop.Text;

/// <summary>Widths and outlines of the letters of one voice. Widths are shares of the type's size, the same in every window.</summary>
public sealed class Voice : IDisposable
{
    /// <summary>The display voice is narrow and a little bolder than its typeface; letters of other faces keep their width.</summary>
    const float DisplayWidth = 0.88f, DisplayStroke = 0.034f;
    const int MeasuredSize = 1024;
    /// <summary>Latin, Greek and Cyrillic letters: they are looked up by number and stand closer in some pairs.</summary>
    const int PlainLetters = 0x500;

    readonly FontVoice _kind;
    readonly Typefaces _faces;
    readonly string _language;
    readonly SKShaper _shaper;
    readonly SKFont _font;
    readonly float[] _plain = new float[PlainLetters];
    readonly Dictionary<ulong, float> _others = [];
    readonly Dictionary<uint, float> _pairs = [];

    public Voice(FontVoice kind, Typefaces faces, string language)
    {
        (_kind, _faces, _language) = (kind, faces, language);
        _shaper = new SKShaper(Typefaces.Own(kind));
        _font = Font(Typefaces.Own(kind), MeasuredSize, 0);
        Array.Fill(_plain, float.NaN);
        for (char digit = '0'; digit <= '9'; digit++) WidestDigit = MathF.Max(WidestDigit, Width(digit));
    }

    /// <summary>Added to the letters as a line around them, as a share of the size.</summary>
    public float Stroke => _kind == FontVoice.Display ? DisplayStroke : 0;

    public float WidestDigit { get; }

    /// <summary>Way to the next letter as a share of the size, and how far into it this one begins.</summary>
    public float Advance(in FontLook font, ulong before, ulong letter, out float lead)
    {
        lead = 0;
        float width = Width(letter);
        if (font.EvenDigits && letter is >= '0' and <= '9')
        {
            lead = (WidestDigit - width) / 2;
            return WidestDigit;
        }
        lead = font.EvenDigits ? 0 : Pair(before, letter);
        return width + lead;
    }

    public float Width(ulong letter)
    {
        if (letter < PlainLetters)
        {
            ref float known = ref _plain[letter];
            return float.IsNaN(known) ? known = Measure(letter) : known;
        }
        if (!_others.TryGetValue(letter, out float width)) _others[letter] = width = Measure(letter);
        return width;
    }

    /// <summary>How much nearer two letters stand, as a rule a little below 0.</summary>
    public float Pair(ulong before, ulong letter)
    {
        if (before is 0 or >= PlainLetters || letter >= PlainLetters) return 0;
        uint key = (uint)(before << 16 | letter);
        if (!_pairs.TryGetValue(key, out float shift))
            _pairs[key] = shift = _shaper.Shape(Letters.Spell(before | letter << 16), _font).Width / MeasuredSize - Width(before) - Width(letter);
        return shift;
    }

    /// <summary>A letter's outline at a size in pixels, y downwards from the baseline.</summary>
    public SKPath Outline(ulong letter, float size, float slant)
    {
        var face = FaceOf(letter);
        using var font = Font(face, size, slant);
        string text = Letters.Spell(letter);
        if (text.Length == 1) return font.GetGlyphPath(font.GetGlyph(text[0])) ?? new SKPath();
        var whole = new SKPathBuilder();
        using var shaper = new SKShaper(face);
        var shaped = shaper.Shape(text, font);
        for (int i = 0; i < shaped.Codepoints.Length; i++)
        {
            using var part = font.GetGlyphPath((ushort)shaped.Codepoints[i]);
            if (part is not null) whole.AddPath(part, shaped.Points[i].X, shaped.Points[i].Y);
        }
        return whole.Detach();
    }

    public void Dispose()
    {
        _shaper.Dispose();
        _font.Dispose();
    }

    float Measure(ulong letter)
    {
        if (letter < ' ') return 0;
        var face = FaceOf(letter);
        using var font = Font(face, MeasuredSize, 0);
        string text = Letters.Spell(letter);
        if (text.Length == 1) return font.MeasureText([font.GetGlyph(text[0])]) / MeasuredSize;
        using var shaper = new SKShaper(face);
        return shaper.Shape(text, font).Width / MeasuredSize;
    }

    SKTypeface FaceOf(ulong letter)
    {
        char first = (char)letter, second = (char)(letter >> 16);
        return _faces.Find(char.IsHighSurrogate(first) && char.IsLowSurrogate(second) ? char.ConvertToUtf32(first, second) : first, _kind, _language);
    }

    SKFont Font(SKTypeface face, float size, float slant) => new(face, size)
    {
        Hinting = SKFontHinting.None,
        Subpixel = true,
        LinearMetrics = true,
        ScaleX = _kind == FontVoice.Display && Typefaces.IsOwn(face) ? DisplayWidth : 1,
        SkewX = -slant,
    };
}
