/*
 * Takes drawing calls in node units, y up, and puts quads in window pixels, y down, into one batch
 * shared with the text. Begin must come first in a frame, as it sets the canvas matrix that
 * Transform builds on; transform, alpha, grey and clip then hold for the calls that follow them.
 * Icons, sectors and pictures go through Quad, which drops what is out of view, and then Place and
 * Colours fill in the rest. End finishes the batch and draws the surround after it.
 */
using Drellix.Desktop.Drawing;
using Drellix.Desktop.Icons;
using Drellix.Desktop.Text;
using Drellix.Desktop.Windowing;

namespace Drellix.Desktop.Painting;

/// <summary>Turns what the UI draws into quads.</summary>
public sealed partial class Painter : IPainter, IDisposable
{
    readonly World _world;
    readonly ISceneView _sceneView;
    readonly QuadBatch _batch = new();
    readonly Atlas _atlas;
    readonly IconSheet _icons;
    readonly Backdrops _backdrops = new();
    readonly Surround _surround;
    readonly Stack<Cut> _cuts = new();
    /// <summary>
    /// The first stays the same for a whole frame; the second also holds the current node's
    /// transform, and Dashes changes it for a while.
    /// </summary>
    Matrix3x2 _canvasToPixels, _toPixels;
    /// <summary>Pixels for one unit of the node's own space, and of the canvas.</summary>
    float _scale, _canvasScale;
    Tint _tint;
    Viewport _viewport;
    /// <summary>
    /// Stage count at the last End; -1 matches no count before the first one.
    /// </summary>
    long _shownStages = -1;

    public Painter(World world, ISceneView sceneView, TextMeasure measure)
    {
        (_world, _sceneView) = (world, sceneView);
        _atlas = new Atlas(_batch);
        _icons = new IconSheet(world, _atlas, sceneView);
        _surround = new Surround(_backdrops);
        Text = new TextSetter(_batch, _atlas, measure);
    }

    public TextSetter Text { get; }

    /// <summary>Draws what lies below the UI, before anything of that reaches the window. Not called where a popup hides it all.</summary>
    public Action? DrawBelow { set => _batch.DrawBelow = value; }

    /// <summary>After the UI was drawn: the window shows this very picture already, so <see cref="End"/> would change nothing.</summary>
    public bool IsShown => _sceneView.StageCount == _shownStages && _batch.IsShown(isBelowStill: _world.Scenery.Cameras.Count == 0);

    public Matrix3x2 Transform
    {
        set
        {
            // The node's transform applies first, then the canvas's. The scale is the length that
            // one unit along x has in pixels, so it stays right for turned nodes.
            _toPixels = value * _canvasToPixels;
            _scale = new Vector2(_toPixels.M11, _toPixels.M12).Length();
        }
    }

    public float Alpha { set => _tint = _tint with { Alpha = value }; }

    public float Grey { set => _tint = _tint with { Grey = value }; }

    /// <summary>
    /// Mirrored or half-turned nodes may count as upright too, so a transformed min isn't
    /// necessarily the lesser corner and has to be sorted again.
    /// </summary>
    bool IsUpright => _toPixels.M12 == 0 && _toPixels.M21 == 0;

    public void Begin(in Viewport viewport)
    {
        _viewport = viewport;
        _batch.Begin(viewport);
        _backdrops.BeginFrame();
        Text.Language = _world.Texts.Language;
        _canvasScale = viewport.Scale;
        // Puts the canvas's origin in the middle of the window and flips y: at 800 x 600 and scale
        // 2, (10, 10) lands on pixel (420, 280).
        _canvasToPixels = new Matrix3x2(_canvasScale, 0, 0, -_canvasScale, viewport.Width / 2f, viewport.Height / 2f);
        _tint = new Tint(1, 0);
        _cuts.Clear();
        // Has to follow _canvasToPixels, which the setter multiplies in; it also renews _scale.
        Transform = Matrix3x2.Identity;
    }

    public void End()
    {
        _batch.End();
        _shownStages = _sceneView.StageCount;
        _surround.Draw(_viewport);
    }

    public void Icon(Vector2 min, Vector2 size, string name, Paint first, Paint? second = null)
    {
        // Uses the canvas's scale, not the node's, so a node that grows or shrinks keeps using the
        // same drawing: 16 units at scale 1.5 are 24 pixels.
        int side = (int)MathF.Round(MathF.Max(size.X, size.Y) * _canvasScale);
        if (side < 1) return;
        if (!_icons.TryFind(name, side, out var drawn)) drawn = _icons.Make(name, side, IsInView(min, min + size));
        if (drawn.Part.Size.X == 0) return;
        // The drawing has a clear pixel around it, of which half belongs to the part.
        var margin = size / side / 2;
        if (drawn.HasColours)
        {
            // The atlas's texture is read only after the icon was found or made, because a full
            // atlas starts anew with another texture. Icons with colours of their own take only
            // the alpha of the paint.
            Picture(min - margin, size + margin * 2, _atlas.Texture, drawn.Part.Min, drawn.Part.Max, Colour.White.WithAlpha(first.Top.A));
            return;
        }
        // Without a second paint, the second tone is the first at half its alpha.
        var foot = second ?? new Paint(Half(first.Top), Half(first.Foot));
        var quad = Quad(min - margin, size + margin * 2, _atlas.Texture, QuadKind.Tones);
        if (quad.IsEmpty) return;
        Place(quad, drawn.Part.Min, drawn.Part.Max);
        Colours(quad, _tint.Pack(first.Top), _tint.Pack(first.Foot), _tint.Pack(foot.Top), _tint.Pack(foot.Foot));
    }

    public void Sector(Vector2 centre, float radius, float inner, float fromDegrees, float toDegrees, Paint fill)
    {
        if (toDegrees <= fromDegrees || _scale <= 0) return;
        // Angles run clockwise from straight up. The box gets one more pixel on each side, which
        // leaves room for a smooth edge.
        var (low, high) = Reach(radius, inner, fromDegrees, toDegrees);
        (low, high) = (low - new Vector2(1 / _scale), high + new Vector2(1 / _scale));
        var quad = Quad(centre + low, high - low, 0, QuadKind.Sector);
        if (quad.IsEmpty) return;
        Place(quad, new Vector2(low.X, -high.Y) * _scale, new Vector2(high.X, -low.Y) * _scale);
        uint top = _tint.Pack(fill.Top), foot = _tint.Pack(fill.Foot);
        // The gradient spans the full circle, not just the sector: a height of +radius gives 0,
        // the top colour, and -radius gives 1, the foot colour.
        Colours(quad, Tint.Mix(top, foot, 0.5f - high.Y / radius / 2), Tint.Mix(top, foot, 0.5f - low.Y / radius / 2), 0, 0);
        foreach (ref var vertex in quad)
            vertex.Shape = new Vector4(radius * _scale, inner * _scale, float.DegreesToRadians(fromDegrees), float.DegreesToRadians(toDegrees));
    }

    /// <summary>
    /// Explicit, because the class already has a property of this name.
    /// </summary>
    void IPainter.Text(Vector2 baseline, ReadOnlySpan<char> text, in FontLook font) => Text.Draw(baseline, text, font, _toPixels, _canvasScale, _tint);

    public void Picture(Vector2 min, Vector2 size, object source, Colour tint)
    {
        if (source is Backdrop backdrop)
        {
            if (_backdrops.Find(backdrop, _viewport) is not { } blurred)
            {
                // The copy is taken from the window, so all that waits in the batch must reach it
                // first. Only a copy kept from before can cover the window, as a new one still
                // needs what lies below.
                _batch.Flush();
                blurred = _backdrops.Take(backdrop, _viewport);
            }
            else if (tint.A >= 1 && HidesAll(min, size)) _batch.Cover();
            // It shows the whole canvas; the node sees its own part of it.
            Vector2 low = Part(new Vector2(min.X, min.Y + size.Y)), high = Part(new Vector2(min.X + size.X, min.Y));
            Picture(min, size, blurred, low, high, tint);
            return;
        }
        var drawn = _sceneView.DrawPicture(source, (int)MathF.Ceiling(size.X * _scale), (int)MathF.Ceiling(size.Y * _scale));
        // Min.Y and Max.Y change places because these textures have their first row at the foot. A
        // texture of 0 draws nothing.
        if (drawn.Texture != 0) Picture(min, size, drawn.Texture, new Vector2(drawn.Min.X, drawn.Max.Y), new Vector2(drawn.Max.X, drawn.Min.Y), tint);
    }

    public void PushClip(Vector2 min, Vector2 size)
    {
        // Each push needs its own PopClip, which brings back the cut saved here. The new cut is
        // the overlap with the current one, so nested clips can only narrow it, and later
        // transforms don't move it.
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

    /// <summary>
    /// Whether an area covers every pixel of the window with nothing shining through; a narrower
    /// clip, a turn or a lower alpha rules that out.
    /// </summary>
    bool HidesAll(Vector2 min, Vector2 size)
    {
        if (!IsUpright || _tint.Alpha < 1 || _batch.Cut != new Cut(0, 0, _viewport.Width, _viewport.Height)) return false;
        Vector2 one = Vector2.Transform(min, _toPixels), other = Vector2.Transform(min + size, _toPixels);
        Vector2 low = Vector2.Min(one, other), high = Vector2.Max(one, other);
        // Half a pixel may be lost to rounding.
        return low.X < 0.5f && low.Y < 0.5f && high.X > _viewport.Width - 0.5f && high.Y > _viewport.Height - 0.5f;
    }

    /// <summary>Place in an upside-down copy of the canvas.</summary>
    Vector2 Part(Vector2 place)
    {
        // The copy has its first row at the foot: pixel (200, 150) of an 800 x 600 window gives
        // (0.25, 0.75).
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

    /// <summary>The box around a sector, from its centre.</summary>
    static (Vector2 Min, Vector2 Max) Reach(float radius, float inner, float fromDegrees, float toDegrees)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        Add(fromDegrees);
        Add(toDegrees);
        // An arc bulges beyond its ends where it crosses an axis. From 45 to 135 degrees with
        // radius 10 the ends reach only x = 7.07, but the step at 90 adds x = 10.
        for (float side = MathF.Ceiling(fromDegrees / 90) * 90; side < toDegrees; side += 90) Add(side);
        return (min, max);

        void Add(float degrees)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            Vector2 way = new(sin, cos), near = way * inner, far = way * radius;
            (min, max) = (Vector2.Min(min, Vector2.Min(near, far)), Vector2.Max(max, Vector2.Max(near, far)));
        }
    }

    bool IsInView(Vector2 min, Vector2 max)
    {
        // Turned shapes aren't tested and count as visible.
        if (!IsUpright) return true;
        Vector2 one = Vector2.Transform(min, _toPixels), other = Vector2.Transform(max, _toPixels);
        return !_batch.Cut.Misses(Vector2.Min(one, other), Vector2.Max(one, other));
    }

    Span<QuadVertex> Quad(Vector2 min, Vector2 size, uint texture, QuadKind kind)
    {
        var max = min + size;
        // Callers must check for an empty span before they fill in vertices.
        if (!IsInView(min, max)) return default;
        // Corners go clockwise from the upper left; Place and Colours rely on this order.
        Vector2 a = Vector2.Transform(new Vector2(min.X, max.Y), _toPixels), b = Vector2.Transform(max, _toPixels);
        Vector2 c = Vector2.Transform(new Vector2(max.X, min.Y), _toPixels), d = Vector2.Transform(min, _toPixels);
        var fill = kind == QuadKind.Sector ? QuadFill.Any : QuadFill.Texture;
        var quad = _batch.Add(texture, fill, size.X * size.Y * _scale * _scale);
        // Overwrites whole vertices, so places, texture coordinates and colours have to be set
        // afterwards.
        quad[0] = quad[1] = quad[2] = quad[3] = new QuadVertex { Kind = kind, Alpha = _tint.AlphaByte, Grey = Tint.ToByte(_tint.Grey) };
        (quad[0].Place, quad[1].Place, quad[2].Place, quad[3].Place) = (a, b, c, d);
        return quad;
    }

    static void Place(Span<QuadVertex> quad, Vector2 min, Vector2 max)
    {
        // Here min belongs to the upper left corner, so callers whose y points up swap or negate
        // it first.
        quad[0].At = min;
        quad[1].At = new Vector2(max.X, min.Y);
        quad[2].At = max;
        quad[3].At = new Vector2(min.X, max.Y);
    }

    static void Colours(Span<QuadVertex> quad, uint top, uint foot, uint secondTop, uint secondFoot)
    {
        // The first two vertices are the upper side and the last two the lower one, which makes
        // the gradient follow the node when it turns.
        quad[0].First = quad[1].First = top;
        quad[2].First = quad[3].First = foot;
        quad[0].Second = quad[1].Second = secondTop;
        quad[2].Second = quad[3].Second = secondFoot;
    }
}
