using Drellix.Desktop.Painting;

namespace Drellix.Desktop.Text;

/// <summary>Puts the letters of a line of text into the batch.</summary>
public sealed class TextSetter(QuadBatch batch, Atlas atlas, TextMeasure measure)
{
    const float CapitalHeight = 0.727f;
    /// <summary>Enlarged text is drawn anew at these steps; between them it is scaled, so that a growing popup costs nothing.</summary>
    const float Step = 1.5f, Tolerance = 1.12f;

    readonly record struct SheetKey(FontVoice Voice, int Size, int Outline, float Slant);

    readonly Dictionary<SheetKey, LetterSheet> _sheets = [];

    /// <summary>Code of the player's language; it chooses among the forms that Chinese, Japanese and Korean share.</summary>
    public string Language
    {
        get;
        set
        {
            if (field == value) return;
            measure.Language = field = value;
            _sheets.Clear();
        }
    } = measure.Language;

    /// <param name="toPixels">From the text's space, y up, to pixels, y downwards.</param>
    /// <param name="pixelsPerUnit">Of the canvas in this window, without the text's own scale.</param>
    public void Draw(Vector2 baseline, ReadOnlySpan<char> text, in FontLook font, in Matrix3x2 toPixels, float pixelsPerUnit, in Tint tint)
    {
        float scale = new Vector2(toPixels.M11, toPixels.M12).Length(), grown = scale / pixelsPerUnit, drawnAt = pixelsPerUnit;
        if (scale <= 0 || font.Size <= 0) return;
        for (; grown > Tolerance; grown /= Step) drawnAt *= Step;
        var voice = measure.VoiceOf(font.Voice);
        var sheet = SheetOf(voice, font, drawnAt);
        bool isSharp = MathF.Abs(scale / drawnAt - 1) < 0.002f && toPixels.M12 == 0 && MathF.Abs(toPixels.M22 + scale) < 0.002f * scale;
        var line = new Line(baseline, font, sheet, toPixels, font.Size / sheet.Size, isSharp);
        // All outlines lie below all letters, or each would cut into its neighbour.
        if (font is { OutlineWidth: > 0, Outline.A: > 0 })
        {
            uint outline = tint.Pack(font.Outline);
            Draw(text, voice, line, new Ink(outline, outline, outline, outline), tint);
        }
        Draw(text, voice, line, new Ink(tint.Pack(font.Fill.Top), tint.Pack(font.Fill.Foot), 0, 0), tint);
    }

    readonly record struct Ink(uint Top, uint Foot, uint SecondTop, uint SecondFoot);

    readonly record struct Line(Vector2 Baseline, FontLook Font, LetterSheet Sheet, Matrix3x2 ToPixels, float Scale, bool IsSharp);

    void Draw(ReadOnlySpan<char> text, Voice voice, in Line line, in Ink ink, in Tint tint)
    {
        var pen = line.Baseline;
        ulong before = 0;
        foreach (ulong letter in new Letters(text))
        {
            float advance = voice.Advance(line.Font, before, letter, out float lead);
            Draw(letter, pen + new Vector2(lead * line.Font.Size, 0), line, ink, tint);
            pen.X += advance * line.Font.Size;
            before = letter;
        }
    }

    void Draw(ulong letter, Vector2 pen, in Line line, in Ink ink, in Tint tint)
    {
        if (letter <= ' ') return;
        var at = Vector2.Transform(pen, line.ToPixels);
        int shift = 0;
        if (line.IsSharp)
        {
            int shifts = line.Sheet.HasShifts ? LetterSheet.Shifts : 1;
            float steps = MathF.Round(at.X * shifts);
            at = new Vector2(MathF.Floor(steps / shifts), MathF.Round(at.Y));
            shift = (int)(steps - at.X * shifts);
        }
        var drawn = line.Sheet.Get(letter, shift);
        if (drawn.IsEmpty) return;

        // Height has a scale of its own: a banner that folds away takes its text along.
        var right = new Vector2(line.ToPixels.M11, line.ToPixels.M12) * line.Scale;
        var down = new Vector2(line.ToPixels.M21, line.ToPixels.M22) * -line.Scale;
        var corner = at + right * drawn.Corner.X + down * drawn.Corner.Y;
        var across = right * drawn.Part.Size.X;
        var along = down * drawn.Part.Size.Y;
        if (line.ToPixels.M12 == 0 && batch.Cut.Misses(corner, corner + across + along)) return;

        uint top = ink.Top, foot = ink.Foot;
        if (top != foot)
        {
            float height = line.Sheet.Size * CapitalHeight;
            top = Tint.Mix(ink.Top, ink.Foot, 1 + drawn.Corner.Y / height);
            foot = Tint.Mix(ink.Top, ink.Foot, 1 + (drawn.Corner.Y + drawn.Part.Size.Y) / height);
        }
        var quad = batch.Add(atlas.Texture, QuadFill.Texture, across.Length() * along.Length());
        var (min, max) = (drawn.Part.Min, drawn.Part.Max);
        var vertex = new QuadVertex { Kind = QuadKind.Tones, Alpha = tint.AlphaByte, First = top, Second = ink.SecondTop };
        quad[0] = vertex with { Place = corner, At = min };
        quad[1] = vertex with { Place = corner + across, At = new Vector2(max.X, min.Y) };
        vertex = vertex with { First = foot, Second = ink.SecondFoot };
        quad[2] = vertex with { Place = corner + across + along, At = max };
        quad[3] = vertex with { Place = corner + along, At = new Vector2(min.X, max.Y) };
    }

    LetterSheet SheetOf(Voice voice, in FontLook font, float pixelsPerUnit)
    {
        // Sixteenths of a pixel: finer steps would fill the atlas and nobody could tell.
        int size = Math.Max(16, (int)MathF.Round(font.Size * pixelsPerUnit * 16));
        int outline = font.Outline.A > 0 ? (int)MathF.Round(font.OutlineWidth * pixelsPerUnit * 16) : 0;
        var key = new SheetKey(font.Voice, size, outline, font.Slant);
        if (!_sheets.TryGetValue(key, out var sheet))
            _sheets[key] = sheet = new LetterSheet(voice, key.Size / 16f, key.Outline / 16f, key.Slant, atlas);
        return sheet;
    }
}
