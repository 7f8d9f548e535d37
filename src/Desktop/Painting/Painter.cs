using Drellix.Desktop.Drawing;
using Drellix.Desktop.Icons;
using Drellix.Desktop.Text;
using Drellix.Desktop.Windowing;

namespace Drellix.Desktop.Painting;

/// <summary>Turns what the UI draws into quads.</summary>
public sealed class Painter : IPainter, IDisposable
{
    /// <summary>The ends of a cut are softened over so many canvas units along each side; the other is the distance between the two lines there.</summary>
    const float CutEnds = 8, CutSoftness = CutEnds * 0.7071f;

    /// <summary>Pixels from which a plain area is worth a call of its own.</summary>
    const float LargeArea = 50_000;

    readonly World _world;
    readonly ISceneView _sceneView;
    readonly QuadBatch _batch = new();
    readonly Atlas _atlas;
    readonly IconSheet _icons;
    readonly Backdrops _backdrops = new();
    readonly Surround _surround;
    readonly Stack<Cut> _cuts = new();
    Matrix3x2 _canvasToPixels, _toPixels;
    /// <summary>Pixels for one unit of the node's own space, and of the canvas.</summary>
    float _scale, _canvasScale;
    Tint _tint;
    Viewport _viewport;

    public Painter(World world, ISceneView sceneView, TextMeasure measure)
    {
        (_world, _sceneView) = (world, sceneView);
        _atlas = new Atlas(_batch);
        _icons = new IconSheet(world, _atlas, sceneView);
        _surround = new Surround(_backdrops);
        Text = new TextSetter(_batch, _atlas, measure);
    }

    public TextSetter Text { get; }

    public int CallCount => _batch.CallCount;

    public Matrix3x2 Transform
    {
        set
        {
            _toPixels = value * _canvasToPixels;
            _scale = new Vector2(_toPixels.M11, _toPixels.M12).Length();
        }
    }

    public float Alpha { set => _tint = _tint with { Alpha = value }; }

    public float Grey { set => _tint = _tint with { Grey = value }; }

    bool IsUpright => _toPixels.M12 == 0 && _toPixels.M21 == 0;

    public void Begin(in Viewport viewport)
    {
        _viewport = viewport;
        _batch.Begin(viewport);
        _backdrops.BeginFrame();
        Text.Language = _world.Texts.Language;
        _canvasScale = viewport.Scale;
        _canvasToPixels = new Matrix3x2(_canvasScale, 0, 0, -_canvasScale, viewport.Width / 2f, viewport.Height / 2f);
        _tint = new Tint(1, 0);
        _cuts.Clear();
        Transform = Matrix3x2.Identity;
    }

    public void End()
    {
        _batch.Flush();
        _surround.Draw(_viewport);
    }

    public void Plate(Vector2 min, Vector2 size, in PlateLook look)
    {
        float radius = MathF.Min(look.Radius, MathF.Min(size.X, size.Y) / 2), cut = MathF.Min(look.Cut, MathF.Min(size.X, size.Y));
        var shape = new Vector4(0, 0, radius * _scale, cut * _scale);
        float soft = cut > 0 ? CutSoftness * _scale : 0;
        var hidden = Hides(look.Face) ? Inside(min, size, MathF.Max(radius, cut > 0 ? cut + CutEnds : 0)) : default;

        if (look.Shadow.A > 0)
        {
            uint shadow = _tint.Pack(look.Shadow);
            // Two sigmas to each side come close to a true blur.
            float blur = MathF.Max(look.ShadowBlur * 2 * _scale, 0.5f);
            // The glow of a mere frame stays outside of it.
            bool isHollow = look is { ShadowDown: 0, Face.IsVisible: false, BorderWidth: > 0, Border.IsVisible: true };
            var wide = isHollow ? shape : shape with { Z = MathF.Max(shape.Z, blur * 0.75f) };
            Shape(QuadKind.Shadow, min - new Vector2(0, look.EdgeHeight + look.ShadowDown), size, blur,
                wide, new Vector2(blur, soft), shadow, shadow, glint: isHollow ? byte.MaxValue : (byte)0, hidden: hidden);
        }
        if (look is { EdgeHeight: > 0, Edge.A: > 0 })
        {
            uint edge = _tint.Pack(look.Edge);
            Shape(QuadKind.Plate, min - new Vector2(0, look.EdgeHeight), size, 1, shape, new Vector2(0, soft), edge, edge, hidden: hidden);
        }
        bool isDashed = look.Dash > 0, hasBorder = look.BorderWidth > 0 && look.Border.IsVisible;
        if (!hasBorder && radius == 0 && cut == 0 && look.Glint == 0 && IsUpright && size.X * size.Y * _scale * _scale > LargeArea) Fill(min, size, look.Face);
        else if (look.Face.IsVisible || (hasBorder && !isDashed))
            Shape(QuadKind.Plate, min, size, 1, shape, new Vector2(hasBorder && !isDashed ? look.BorderWidth * _scale : 0, soft),
                _tint.Pack(look.Face.Top), _tint.Pack(look.Face.Foot), _tint.Pack(look.Border.Top), _tint.Pack(look.Border.Foot), Tint.ToByte(look.Glint));
        if (hasBorder && isDashed) Dashes(min, size, radius, cut, look);
    }

    public void Icon(Vector2 min, Vector2 size, string name, Paint first, Paint? second = null)
    {
        int side = (int)MathF.Round(MathF.Max(size.X, size.Y) * _canvasScale);
        if (side < 1) return;
        if (!_icons.TryFind(name, side, out var drawn)) drawn = _icons.Make(name, side, IsInView(min, min + size));
        if (drawn.Part.Size.X == 0) return;
        // The drawing has a clear pixel around it, of which half belongs to the part.
        var margin = size / side / 2;
        if (drawn.HasColours)
        {
            Picture(min - margin, size + margin * 2, _atlas.Texture, drawn.Part.Min, drawn.Part.Max, Colour.White.WithAlpha(first.Top.A));
            return;
        }
        var foot = second ?? new Paint(Half(first.Top), Half(first.Foot));
        var quad = Quad(min - margin, size + margin * 2, _atlas.Texture, QuadKind.Tones);
        if (quad.IsEmpty) return;
        Place(quad, drawn.Part.Min, drawn.Part.Max);
        Colours(quad, _tint.Pack(first.Top), _tint.Pack(first.Foot), _tint.Pack(foot.Top), _tint.Pack(foot.Foot));
    }

    public void Sector(Vector2 centre, float radius, float inner, float fromDegrees, float toDegrees, Paint fill)
    {
        if (toDegrees <= fromDegrees) return;
        var size = new Vector2(radius);
        Shape(QuadKind.Sector, centre - size, size * 2, 1, default, default, _tint.Pack(fill.Top), _tint.Pack(fill.Foot),
            exact: new Vector4(radius * _scale, inner * _scale, float.DegreesToRadians(fromDegrees), float.DegreesToRadians(toDegrees)));
    }

    void IPainter.Text(Vector2 baseline, ReadOnlySpan<char> text, in FontLook font) => Text.Draw(baseline, text, font, _toPixels, _canvasScale, _tint);

    public void Picture(Vector2 min, Vector2 size, object source, Colour tint)
    {
        if (source is Backdrop backdrop)
        {
            if (_backdrops.Find(backdrop, _viewport) is not { } blurred)
            {
                _batch.Flush();
                blurred = _backdrops.Take(backdrop, _viewport);
            }
            // It shows the whole canvas; the node sees its own part of it.
            Vector2 low = Part(new Vector2(min.X, min.Y + size.Y)), high = Part(new Vector2(min.X + size.X, min.Y));
            Picture(min, size, blurred, low, high, tint);
            return;
        }
        var drawn = _sceneView.DrawPicture(source, (int)MathF.Ceiling(size.X * _scale), (int)MathF.Ceiling(size.Y * _scale));
        if (drawn.Texture != 0) Picture(min, size, drawn.Texture, new Vector2(0, drawn.End.Y), new Vector2(drawn.End.X, 0), tint);
    }

    public void PushClip(Vector2 min, Vector2 size)
    {
        _cuts.Push(_batch.Cut);
        Vector2 a = Vector2.Transform(min, _toPixels), b = Vector2.Transform(min + size, _toPixels);
        if (!IsUpright)
        {
            // Turned areas are cut to the upright box around them.
            Vector2 c = Vector2.Transform(min + new Vector2(size.X, 0), _toPixels), d = Vector2.Transform(min + new Vector2(0, size.Y), _toPixels);
            (a, b) = (Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        }
        var (low, high) = (Vector2.Min(a, b), Vector2.Max(a, b));
        _batch.Cut = _batch.Cut.And(new Cut((int)MathF.Round(low.X), (int)MathF.Round(low.Y), (int)MathF.Round(high.X), (int)MathF.Round(high.Y)));
    }

    public void PopClip() => _batch.Cut = _cuts.Pop();

    public void Dispose()
    {
        _atlas.Dispose();
        _surround.Dispose();
        _backdrops.Dispose();
        _batch.Dispose();
    }

    /// <summary>Place in an upside-down copy of the canvas.</summary>
    Vector2 Part(Vector2 place)
    {
        var pixel = Vector2.Transform(place, _toPixels);
        return new Vector2(pixel.X / _viewport.Width, 1 - pixel.Y / _viewport.Height);
    }

    static Colour Half(Colour colour) => colour.WithAlpha(colour.A / 2);

    void Picture(Vector2 min, Vector2 size, uint texture, Vector2 from, Vector2 to, Colour tint)
    {
        var quad = Quad(min, size, texture, QuadKind.Picture);
        if (quad.IsEmpty) return;
        Place(quad, from, to);
        uint colour = _tint.Pack(tint);
        Colours(quad, colour, colour, 0, 0);
    }

    /// <summary>Whether nothing below a surface shines through.</summary>
    bool Hides(in Paint surface) => IsUpright && _tint.Alpha >= 1 && surface is { Top.A: >= 1, Foot.A: >= 1 };

    /// <summary>The part of a plate that its corners don't touch, a pixel smaller on each side.</summary>
    (Vector2 Min, Vector2 Max) Inside(Vector2 min, Vector2 size, float corner)
    {
        var inset = new Vector2(corner + 1 / _scale);
        return (min + inset, min + size - inset);
    }

    /// <summary>A plain area without an outline.</summary>
    void Fill(Vector2 min, Vector2 size, Paint paint)
    {
        if (!paint.IsVisible) return;
        var half = size / 2 * _scale;
        Align(ref min, ref size, ref half);
        var quad = Quad(min, size, 0, QuadKind.Plate, isPlain: true);
        if (!quad.IsEmpty) Colours(quad, _tint.Pack(paint.Top), _tint.Pack(paint.Foot), 0, 0);
    }

    /// <param name="margin">Pixels around the shape that it also colours.</param>
    /// <param name="exact">In place of the measures of a plate.</param>
    /// <param name="hidden">What of a shape in one colour will be covered and so is left out.</param>
    void Shape(QuadKind kind, Vector2 min, Vector2 size, float margin, Vector4 shape, Vector2 line, uint top, uint foot,
        uint secondTop = 0, uint secondFoot = 0, byte glint = 0, Vector4? exact = null, (Vector2 Min, Vector2 Max) hidden = default)
    {
        if (_scale <= 0) return;
        Vector2 around = new(margin / _scale), half = size / 2 * _scale;
        if (IsUpright && kind == QuadKind.Plate) Align(ref min, ref size, ref half);
        Vector2 low = min - around, high = min + size + around, middle = min + size / 2;
        Vector2 from = Vector2.Clamp(hidden.Min, low, high), to = Vector2.Clamp(hidden.Max, low, high);
        if (from.X >= to.X || from.Y >= to.Y)
        {
            Piece(low, high);
            return;
        }
        Piece(low, new Vector2(high.X, from.Y));
        Piece(new Vector2(low.X, to.Y), high);
        Piece(new Vector2(low.X, from.Y), new Vector2(from.X, to.Y));
        Piece(new Vector2(to.X, from.Y), new Vector2(high.X, to.Y));

        void Piece(Vector2 start, Vector2 end)
        {
            if (start.X >= end.X || start.Y >= end.Y) return;
            var quad = Quad(start, end - start, 0, kind);
            if (quad.IsEmpty) return;
            Place(quad, new Vector2(start.X - middle.X, middle.Y - end.Y) * _scale, new Vector2(end.X - middle.X, middle.Y - start.Y) * _scale);
            Colours(quad, top, foot, secondTop, secondFoot);
            foreach (ref var vertex in quad)
            {
                vertex.Shape = exact ?? shape with { X = half.X, Y = half.Y };
                vertex.Line = line;
                vertex.Glint = glint;
            }
        }
    }

    /// <summary>Moves the edges of a plate to whole pixels, so that they are sharp.</summary>
    void Align(ref Vector2 min, ref Vector2 size, ref Vector2 half)
    {
        var corner = Vector2.Transform(min, _toPixels);
        var pixels = Vector2.Max(Vector2.One, new Vector2(MathF.Round(half.X * 2), MathF.Round(half.Y * 2)));
        var shift = new Vector2(MathF.Round(corner.X), MathF.Round(corner.Y)) - corner;
        min += new Vector2(shift.X, -shift.Y) / _scale;
        size = pixels / _scale;
        half = pixels / 2;
    }

    /// <summary>A border of single dashes along the outline, clockwise from the upper left.</summary>
    void Dashes(Vector2 min, Vector2 size, float radius, float cut, in PlateLook look)
    {
        var outline = new Outline(min, size, radius, cut, look.BorderWidth / 2);
        int count = Math.Max(1, (int)MathF.Round(outline.Length / (look.Dash + look.Gap)));
        float pitch = outline.Length / count, dash = pitch * look.Dash / (look.Dash + look.Gap);
        var around = _toPixels;
        for (int i = 0; i < count; i++)
        {
            Vector2 from = outline.At(i * pitch), to = outline.At(i * pitch + dash), way = to - from;
            _toPixels = Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X)) * Matrix3x2.CreateTranslation((from + to) / 2) * around;
            var area = new Vector2(way.Length(), look.BorderWidth);
            uint colour = _tint.Pack(Colour.Mix(look.Border.Foot, look.Border.Top, (from.Y - min.Y) / size.Y));
            Shape(QuadKind.Plate, -area / 2, area, 1, default, default, colour, colour);
        }
        _toPixels = around;
    }

    bool IsInView(Vector2 min, Vector2 max) =>
        !IsUpright || !_batch.Cut.Misses(Vector2.Transform(new Vector2(min.X, max.Y), _toPixels), Vector2.Transform(new Vector2(max.X, min.Y), _toPixels));

    Span<QuadVertex> Quad(Vector2 min, Vector2 size, uint texture, QuadKind kind, bool isPlain = false)
    {
        var max = min + size;
        Vector2 a = Vector2.Transform(new Vector2(min.X, max.Y), _toPixels), b = Vector2.Transform(max, _toPixels);
        Vector2 c = Vector2.Transform(new Vector2(max.X, min.Y), _toPixels), d = Vector2.Transform(min, _toPixels);
        if (IsUpright && _batch.Cut.Misses(a, c)) return default;
        var fill = isPlain ? QuadFill.Plain : kind <= QuadKind.Picture ? QuadFill.Texture : QuadFill.Any;
        var quad = _batch.Add(texture, fill, size.X * size.Y * _scale * _scale);
        quad[0] = quad[1] = quad[2] = quad[3] = new QuadVertex { Kind = kind, Alpha = _tint.AlphaByte, Grey = Tint.ToByte(_tint.Grey) };
        (quad[0].Place, quad[1].Place, quad[2].Place, quad[3].Place) = (a, b, c, d);
        return quad;
    }

    static void Place(Span<QuadVertex> quad, Vector2 min, Vector2 max)
    {
        quad[0].At = min;
        quad[1].At = new Vector2(max.X, min.Y);
        quad[2].At = max;
        quad[3].At = new Vector2(min.X, max.Y);
    }

    static void Colours(Span<QuadVertex> quad, uint top, uint foot, uint secondTop, uint secondFoot)
    {
        quad[0].First = quad[1].First = top;
        quad[2].First = quad[3].First = foot;
        quad[0].Second = quad[1].Second = secondTop;
        quad[2].Second = quad[3].Second = secondFoot;
    }
}
