using SkiaSharp;

namespace Drellix.Desktop.Drawing.Flat;

/// <summary>A picture that is drawn once into the shared texture.</summary>
public sealed record Art(int Width, int Height, Action<SKCanvas> Draw);

/// <summary>The pictures that particles and marks on the ground are made of. Most are white and take their colour from content.</summary>
static class EffectPictures
{
    static readonly string[] _burns = ["fx/scorch", "fx/scorch-2", "fx/scorch-3"];

    public static readonly Dictionary<string, Art> All = new()
    {
        ["fx/disc"] = Round(64, (canvas, radius) => canvas.DrawCircle(0, 0, radius, Fill())),
        ["fx/glow"] = Round(64, (canvas, radius) => canvas.DrawCircle(0, 0, radius, Fade(radius, (0, 255), (0.35f, 120), (0.7f, 28), (1, 0)))),
        ["fx/foot"] = Round(64, (canvas, radius) => canvas.DrawCircle(0, 0, radius, Fade(radius, (0, 255), (0.25f, 200), (0.5f, 115), (0.75f, 34), (1, 0)))),
        ["fx/ring"] = Round(128, (canvas, radius) => canvas.DrawCircle(0, 0, radius - 5, Line(7))),
        ["fx/wave"] = Round(128, (canvas, radius) => canvas.DrawCircle(0, 0, radius, Fade(radius, (0, 0), (0.6f, 0), (0.92f, 255), (1, 0)))),
        ["fx/puff"] = Round(96, DrawSmoke),
        ["fx/dust-ring"] = Round(320, DrawDustRing),
        ["fx/cloud"] = Round(192, DrawCloud),
        ["fx/star"] = Round(128, (canvas, radius) => canvas.DrawPath(Star(radius, 10, 0.42f, 0.78f), Fill())),
        ["fx/flash"] = Round(96, (canvas, radius) => canvas.DrawPath(Star(radius, 4, 0.26f, 0.72f), Fill())),
        ["fx/spark"] = new(24, 64, canvas => canvas.DrawOval(12, 32, 7, 30, Fill())),
        ["fx/bolt"] = Round(256, DrawBolt),
        ["fx/line"] = new(16, 16, canvas => canvas.DrawRect(1.5f, 0, 13, 16, Fill())),
        ["fx/squad-ring"] = Round(192, DrawSquadRing),
        ["fx/scorch"] = Round(192, (canvas, radius) => DrawScorch(canvas, radius, 10)),
        ["fx/scorch-2"] = Round(192, (canvas, radius) => DrawScorch(canvas, radius, 9)),
        ["fx/scorch-3"] = Round(192, (canvas, radius) => DrawScorch(canvas, radius, 12)),
        ["fx/chevron"] = Round(96, (canvas, radius) => canvas.DrawPath(Chevron(radius), Fill())),
        ["drop/coin"] = Round(96, DrawCoin),
    };

    /// <summary>Burnt spots don't all look alike.</summary>
    public static string BurnOf(in Particle burn) => _burns[(int)MathF.Abs(burn.Angle) % _burns.Length];

    static Art Round(int size, Action<SKCanvas, float> draw) => new(size, size, canvas =>
    {
        canvas.Translate(size / 2f, size / 2f);
        draw(canvas, size / 2f - 1);
    });

    static SKPaint Fill(uint colour = 0xFFFFFF, byte alpha = 255) =>
        new() { IsAntialias = true, Color = new SKColor((byte)(colour >> 16), (byte)(colour >> 8), (byte)colour, alpha) };

    static SKPaint Line(float width)
    {
        var paint = Fill();
        (paint.Style, paint.StrokeWidth, paint.StrokeCap, paint.StrokeJoin) = (SKPaintStyle.Stroke, width, SKStrokeCap.Round, SKStrokeJoin.Round);
        return paint;
    }

    static SKPaint Fade(float radius, params (float At, byte Alpha)[] steps) => new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateRadialGradient(default, radius, [.. steps.Select(step => new SKColor(255, 255, 255, step.Alpha))],
            [.. steps.Select(step => step.At)], SKShaderTileMode.Clamp),
    };

    /// <param name="dent">Radius between two points, as a share.</param>
    /// <param name="second">Length of every other point, as a share.</param>
    static SKPath Star(float radius, int points, float dent, float second)
    {
        var outline = new SKPoint[points * 2];
        for (int i = 0; i < outline.Length; i++)
        {
            float reach = radius * (i % 2 == 1 ? dent : i % 4 == 0 ? 1 : second);
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / outline.Length);
            outline[i] = new SKPoint(sin * reach, -cos * reach);
        }
        return Outline(outline);
    }

    static SKPath Chevron(float radius) => Outline([new(0, -0.6f * radius), new(0.75f * radius, 0.15f * radius), new(0.75f * radius, 0.6f * radius),
        new(0, -0.15f * radius), new(-0.75f * radius, 0.6f * radius), new(-0.75f * radius, 0.15f * radius)]);

    static SKPath Outline(SKPoint[] points)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(points, true);
        return builder.Detach();
    }

    static void DrawPuff(SKCanvas canvas, float radius, SKPaint paint)
    {
        float[] sizes = [0.40f, 0.34f, 0.42f, 0.32f, 0.38f, 0.41f, 0.33f, 0.37f];
        canvas.DrawCircle(0, 0, radius * 0.62f, paint);
        for (int i = 0; i < sizes.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sizes.Length);
            canvas.DrawCircle(cos * radius * 0.57f, sin * radius * 0.57f, radius * sizes[i], paint);
        }
    }

    /// <summary>Darker around, which gives smoke and fire a body.</summary>
    static void DrawSmoke(SKCanvas canvas, float radius)
    {
        DrawPuff(canvas, radius, Fill(0xE2CCC8));
        canvas.RotateDegrees(22);
        DrawPuff(canvas, radius * 0.76f, Fill());
    }

    /// <summary>Thinner inside, so that its rim shows on any ground.</summary>
    static void DrawCloud(SKCanvas canvas, float radius)
    {
        DrawPuff(canvas, radius, Fill());
        var thin = Fill(alpha: 150);
        thin.BlendMode = SKBlendMode.Src;
        DrawPuff(canvas, radius * 0.94f, thin);
    }

    /// <summary>
    /// One closed ring of dust that rolls outwards: billows lit from above, with a thin veil behind them. See-through, it lightens whatever ground it
    /// lies on. Don't turn it.
    /// </summary>
    static void DrawDustRing(SKCanvas canvas, float radius)
    {
        Draw(0.6f, 0, Fill(alpha: 80), SKBlendMode.Src);
        Draw(0.75f, 0, Fill(0xC4B8B0), SKBlendMode.Src);
        Draw(0.75f, -0.035f, Fill(), SKBlendMode.SrcATop);

        void Draw(float away, float up, SKPaint paint, SKBlendMode mode)
        {
            const int Billows = 22;
            paint.BlendMode = mode;
            // No two are alike.
            for (int i = 0; i < Billows; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.2f * MathF.Sin(i * 1.9f)) * MathF.Tau / Billows);
                canvas.DrawCircle(sin * away * radius, (up - cos * away) * radius, (0.175f + 0.035f * MathF.Sin(i * 2.4f)) * radius, paint);
            }
        }
    }

    /// <summary>Lightning from the upper to the lower edge, with two branches that get thinner.</summary>
    static void DrawBolt(SKCanvas canvas, float radius)
    {
        SKPoint[] trunk = [new(-0.1f, -1), new(0.06f, -0.72f), new(-0.14f, -0.5f), new(0.1f, -0.22f), new(-0.04f, 0.04f), new(0.16f, 0.32f),
            new(0.02f, 0.56f), new(0.1f, 0.97f)];
        SKPoint[] left = [new(-0.14f, -0.5f), new(-0.34f, -0.34f), new(-0.32f, -0.12f), new(-0.56f, 0.1f), new(-0.6f, 0.34f)];
        SKPoint[] right = [new(-0.04f, 0.04f), new(0.3f, 0.14f), new(0.36f, 0.34f), new(0.62f, 0.5f)];
        foreach (var (width, alpha) in new (float, byte)[] { (30, 14), (17, 34), (8, 90), (4, 255) })
        {
            canvas.DrawPath(Way(trunk), Light(width, alpha));
            canvas.DrawPath(Way(left), Light(width * 0.6f, alpha));
            canvas.DrawPath(Way(right), Light(width * 0.5f, alpha));
        }

        SKPath Way(SKPoint[] points)
        {
            using var builder = new SKPathBuilder();
            builder.AddPoly([.. points.Select(point => new SKPoint(point.X * radius, point.Y * radius))], false);
            return builder.Detach();
        }

        static SKPaint Light(float width, byte alpha)
        {
            var paint = Line(width);
            paint.Color = paint.Color.WithAlpha(alpha);
            return paint;
        }
    }

    static void DrawSquadRing(SKCanvas canvas, float radius)
    {
        float reach = radius - 5;
        var bounds = new SKRect(-reach, -reach, reach, reach);
        for (int i = 0; i < 4; i++)
        {
            using var builder = new SKPathBuilder();
            builder.AddArc(bounds, i * 90 - 90 + 14, 62);
            using var arc = builder.Detach();
            canvas.DrawPath(arc, Line(6));
        }
    }

    /// <summary>
    /// A burnt spot in flat tones, like all that is painted on the ground: a singed rim, scorched earth with a broken edge, a dark heart and a few
    /// chips. Nothing in it is pale, which would look like the edge of a sticker on dark ground.
    /// </summary>
    /// <param name="rays">How many; each number makes a shape of its own.</param>
    static void DrawScorch(SKCanvas canvas, float radius, int rays)
    {
        canvas.DrawPath(Burnt(radius * 0.86f, rays, 0.86f), Tone(0x4A3A32, 62));
        canvas.DrawPath(Burnt(radius * 0.74f, rays, 0.83f), Tone(0x44352E, 168));
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.07f + 0.5f * MathF.Sin(i * rays));
            float away = radius * (0.88f + 0.05f * MathF.Sin(i * 2.3f)), size = radius * (0.045f + 0.02f * MathF.Sin(i * 3.1f));
            var (x, y) = (sin * away, cos * away);
            canvas.DrawPath(Outline([new(x - size, y), new(x, y - size * 1.3f), new(x + size, y + size * 0.6f)]), Tone(0x3A2C28, 210));
        }
        canvas.RotateDegrees(100);
        canvas.DrawPath(Burnt(radius * 0.46f, rays - 3, 0.8f), Tone(0x2C211D, 205));

        static SKPaint Tone(uint colour, byte alpha)
        {
            var paint = Fill(colour, alpha);
            paint.BlendMode = SKBlendMode.Src;
            return paint;
        }
    }

    /// <summary>A round spot from which pointed rays of unequal length lead.</summary>
    /// <param name="dent">Radius between two rays, as a share.</param>
    static SKPath Burnt(float radius, int rays, float dent)
    {
        var outline = new SKPoint[rays * 2];
        for (int i = 0; i < outline.Length; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.4f * MathF.Sin(i * 2.4f)) * MathF.Tau / outline.Length);
            float reach = radius * (i % 2 == 0 ? 0.96f + 0.12f * MathF.Sin(i * i * 1.7f + rays) : dent + 0.08f * MathF.Sin(i * 1.3f + rays));
            outline[i] = new SKPoint(sin * reach, -cos * reach);
        }
        return Outline(outline);
    }

    static void DrawCoin(SKCanvas canvas, float radius)
    {
        canvas.DrawCircle(0, 0, radius, Fill(0x6B4206));
        canvas.DrawCircle(0, 0, radius * 0.88f, Fill(0xFFC533));
        canvas.DrawCircle(0, 0, radius * 0.66f, Fill(0xD9920F));
        canvas.DrawCircle(0, 0, radius * 0.58f, Fill(0xFFD65E));
        canvas.Scale(0.5f);
        canvas.DrawPath(Chevron(radius), Fill(0x8A5A08));
    }
}
