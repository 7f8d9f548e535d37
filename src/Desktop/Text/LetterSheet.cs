using Drellix.Desktop.Painting;
using SkiaSharp;

namespace Drellix.Desktop.Text;

/// <summary>A letter in the atlas: red is the letter, green the letter with its outline.</summary>
/// <param name="Corner">Upper left corner, in pixels from the pen.</param>
public readonly record struct DrawnLetter(AtlasPart Part, Vector2 Corner)
{
    public bool IsEmpty => Part.Size.X == 0;
}

/// <summary>The letters of one voice at one size in pixels, drawn when they are first needed, so that text is always sharp.</summary>
public sealed class LetterSheet(Voice voice, float size, float outline, float slant, Atlas atlas)
{
    /// <summary>Small letters are drawn at several places between two pixels, which keeps their gaps even.</summary>
    public const int Shifts = 4;

    const int LargestShifted = 40, PlainLetters = 0x180;

    readonly ushort[] _plain = new ushort[PlainLetters * Shifts];
    readonly Dictionary<(ulong, int), ushort> _others = [];
    readonly List<DrawnLetter> _drawn = [default];
    int _age;

    public float Size => size;

    public bool HasShifts => size < LargestShifted;

    /// <param name="shift">Which of the places between two pixels.</param>
    public DrawnLetter Get(ulong letter, int shift)
    {
        if (_age != atlas.Age) Clear();
        if (letter < PlainLetters)
        {
            int at = (int)letter * Shifts + shift;
            if (_plain[at] == 0) _plain[at] = Draw(letter, shift);
            return _drawn[_plain[at]];
        }
        if (!_others.TryGetValue((letter, shift), out ushort known)) _others[(letter, shift)] = known = Draw(letter, shift);
        return _drawn[known];
    }

    void Clear()
    {
        _age = atlas.Age;
        Array.Clear(_plain);
        _others.Clear();
        _drawn.RemoveRange(1, _drawn.Count - 1);
    }

    ushort Draw(ulong letter, int shift)
    {
        _drawn.Add(Draw(letter, (float)shift / Shifts));
        return (ushort)(_drawn.Count - 1);
    }

    DrawnLetter Draw(ulong letter, float shift)
    {
        using var path = voice.Outline(letter, size, slant);
        if (path.IsEmpty) return default;
        float bold = voice.Stroke * size, margin = (outline + bold) / 2 + 1;
        var bounds = path.TightBounds;
        int left = (int)MathF.Floor(bounds.Left + shift - margin), top = (int)MathF.Floor(bounds.Top - margin);
        int right = (int)MathF.Ceiling(bounds.Right + shift + margin), foot = (int)MathF.Ceiling(bounds.Bottom + margin);

        using var bitmap = new SKBitmap(new SKImageInfo(right - left, foot - top, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Plus, StrokeJoin = SKStrokeJoin.Round };
        canvas.Clear(SKColors.Black);
        canvas.Translate(shift - left, -top);
        Fill(canvas, path, paint, outline > 0 ? new SKColor(255, 0, 0) : new SKColor(255, 255, 0), bold);
        if (outline > 0) Fill(canvas, path, paint, new SKColor(0, 255, 0), bold + outline);
        canvas.Flush();
        int age = atlas.Age;
        var part = atlas.Add(bitmap);
        // The atlas has started anew: what this sheet knew is gone.
        if (age != atlas.Age) Clear();
        return new DrawnLetter(part, new Vector2(left + 0.5f, top + 0.5f));
    }

    static void Fill(SKCanvas canvas, SKPath path, SKPaint paint, SKColor colour, float stroke)
    {
        paint.Color = colour;
        paint.Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        paint.StrokeWidth = stroke;
        canvas.DrawPath(path, paint);
    }
}
