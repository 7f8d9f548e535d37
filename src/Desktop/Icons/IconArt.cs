/*
 * Turns an icon's list of parts into outlines and fills on a Skia canvas. The public Paint walks
 * the parts in their order, so a later one lies over an earlier one. Each becomes a path in the
 * icon's own units, is scaled to pixels, then stroked and filled. Photographed parts go to the
 * caller's delegate instead, which can stop the whole painting.
 */
using Drellix.Desktop.Painting;
using Drellix.Desktop.Text;
using Drellix.Engine.UI.Icons;
using SkiaSharp;

namespace Drellix.Desktop.Icons;

/// <summary>Paints the parts of an icon, one over the other.</summary>
public static class IconArt
{
    /// <summary>How strong a glow is at each share of its radius.</summary>
    static readonly float[] _glowSteps = [0, 0.43f, 0.85f, 1], _glowStrengths = [1, 0.47f, 0.11f, 0];

    /// <summary>Else it takes the tones in which it is drawn.</summary>
    public static bool HasColours(Icon icon) => Array.Exists(icon.Parts, static part => part is IconPicture || part.Fill is not null || part.Line.Width > 0);

    /// <param name="side">The longer one, in pixels.</param>
    /// <param name="photograph">Paints a model; without it such parts are left out. False when it cannot yet, and so for the whole icon.</param>
    public static bool Paint(SKCanvas canvas, Icon icon, int side, Colour first, Colour second, Func<IconPicture, bool>? photograph = null,
        bool withLight = true)
    {
        bool hasColours = HasColours(icon);
        float scale = side / icon.Side;
        foreach (var part in icon.Parts)
        {
            if (part is IconPicture picture)
            {
                // Without a delegate the result is null, not false, so the part is only skipped.
                // On false the earlier parts are already on the canvas, so the caller must drop
                // the drawing, as IconSheet does.
                if (photograph?.Invoke(picture) == false) return false;
                continue;
            }
            if (part is IconGlow && !withLight) continue;
            using var path = PathOf(part);
            path.Transform(SKMatrix.CreateScale(scale, scale));
            // The stroke runs along the middle of the outline, and an opaque fill then hides its
            // inner half; hence the doubled width. For side 96, an icon side of 48 and width 1.5,
            // it is 6 pixels, 3 of them outside.
            if (part.Line.Width > 0) Paint(canvas, path, part.Line.Paint, part.Line.Width * 2 * scale);
            // One part with a colour of its own is enough to turn all parts without a fill white
            // instead of the two tones.
            var fill = part.Fill ?? (hasColours ? Colour.White : part.Tone == 2 ? second : first);
            if (part is IconGlow) PaintGlow(canvas, path.TightBounds, fill.Top);
            else Paint(canvas, path, fill, 0);
        }
        return true;
    }

    static SKPath PathOf(IconPart part)
    {
        // Even-odd filling leaves a hole where two figures overlap, so a circle within a larger
        // one makes a ring.
        var path = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        switch (part)
        {
            case IconShape shape:
                // Path data that cannot be parsed gives an empty path, which draws nothing.
                var read = SKPath.ParseSvgPathData(shape.Path) ?? new SKPath();
                read.FillType = SKPathFillType.EvenOdd;
                return read;
            case IconDisc or IconGlow: path.AddOval(AreaOf((PlacedPart)part)); break;
            case IconRect rect: path.AddRoundRect(AreaOf(rect), rect.Radius, rect.Radius); break;
            case IconText text: return PathOf(text);
        }
        return path.Detach();
    }

    static SKPath PathOf(IconText text)
    {
        using var font = new SKFont(Typefaces.Own(FontVoice.Display), text.Size.Y);
        using var letters = font.GetTextPath(text.Text);
        var bounds = letters.TightBounds;
        var path = new SKPath(letters);
        // Centres the visible letters on the part's position, whatever their baseline or side
        // bearings.
        path.Transform(SKMatrix.CreateTranslation(text.At.X - bounds.MidX, text.At.Y - bounds.MidY));
        return path;
    }

    static SKRect AreaOf(PlacedPart part) => SKRect.Create(part.At.X - part.Size.X / 2, part.At.Y - part.Size.Y / 2, part.Size.X, part.Size.Y);

    /// <param name="stroke">0 fills the path.</param>
    static void Paint(SKCanvas canvas, SKPath path, Paint colours, float stroke)
    {
        var area = path.TightBounds;
        // The gradient spans the part's own height. The extra 0.01 keeps its two ends apart when
        // the path is flat.
        using var shader = SKShader.CreateLinearGradient(new SKPoint(0, area.Top), new SKPoint(0, area.Bottom + 0.01f),
            [ColourOf(colours.Top), ColourOf(colours.Foot)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = shader,
            Style = stroke > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill,
            StrokeWidth = stroke,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(path, paint);
    }

    static void PaintGlow(SKCanvas canvas, SKRect area, Colour colour)
    {
        // A round light, stretched to the area.
        var stretch = SKMatrix.CreateScaleTranslation(area.Width / 2, area.Height / 2, area.MidX, area.MidY);
        var steps = Array.ConvertAll(_glowStrengths, strength => ColourOf(colour.WithAlpha(colour.A * strength)));
        // The gradient has radius 1 around the origin; the matrix makes it an ellipse that fades
        // out at the edge of the area.
        using var shader = SKShader.CreateRadialGradient(default, 1, steps, _glowSteps, SKShaderTileMode.Clamp, stretch);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawOval(area, paint);
    }

    static SKColor ColourOf(Colour colour) => new(Tint.ToByte(colour.R), Tint.ToByte(colour.G), Tint.ToByte(colour.B), Tint.ToByte(colour.A));
}
