namespace Drellix.Desktop.Painting;

// Most of a plate has nothing but the colours of its face. That part is drawn as a plain area, and only the rims by the shader that
// knows borders, corners and shadows: where no graphics card draws, it takes several times as long for each pixel.
public sealed partial class Painter
{
    /// <summary>In pixels: the inside of a smaller plate is drawn together with its rim.</summary>
    const float SmallInside = 2000;

    /// <summary>In pixels, beyond every window.</summary>
    const float Far = 10_000;

    /// <summary>What a plate or its shadow is drawn with.</summary>
    /// <param name="Line">Border width or blur, in pixels.</param>
    readonly record struct Ink(QuadKind Kind, float Line, uint Top, uint Foot)
    {
        public uint SecondTop { get; init; }

        public uint SecondFoot { get; init; }

        public byte Glint { get; init; }
    }

    public void Plate(Vector2 min, Vector2 size, in PlateLook look)
    {
        if (_scale <= 0) return;
        var plate = new PlateShape(min, size, MathF.Min(look.Radius, MathF.Min(size.X, size.Y) / 2), MathF.Min(look.Cut, MathF.Min(size.X, size.Y)));
        var face = Align(plate);
        // Their soft edges touch the pixels around them only if they are turned.
        float margin = IsUpright ? 0 : 1;
        var hidden = Hides(look.Face) ? Inside(face, 0) : default;

        if (look.Shadow.A > 0)
        {
            uint shadow = _tint.Pack(look.Shadow);
            // Two sigmas to each side come close to a true blur.
            float blur = MathF.Max(look.ShadowBlur * 2 * _scale, 0.5f);
            // The glow of a mere frame stays outside of it.
            bool isHollow = look is { ShadowDown: 0, Face.IsVisible: false, BorderWidth: > 0, Border.IsVisible: true };
            var wide = plate with { Min = min - new Vector2(0, look.EdgeHeight + look.ShadowDown) };
            if (!isHollow) wide = wide with { Radius = MathF.Max(wide.Radius, blur * 0.75f / _scale) };
            var ink = new Ink(QuadKind.Shadow, blur, shadow, shadow) { Glint = isHollow ? byte.MaxValue : (byte)0 };
            if (isHollow) Draw(wide, ink, Outside(wide, blur), default, Inside(wide, 0, isAligned: false));
            else Draw(wide, ink, Outside(wide, blur), Inside(wide, blur, isAligned: false), hidden);
        }
        if (look is { EdgeHeight: > 0, Edge.A: > 0 })
        {
            uint colour = _tint.Pack(look.Edge);
            var edge = Align(plate with { Min = min - new Vector2(0, look.EdgeHeight) });
            Draw(edge, new Ink(QuadKind.Plate, 0, colour, colour), Outside(edge, margin), Inside(edge, 0), hidden);
        }
        bool isDashed = look.Dash > 0, hasBorder = look.BorderWidth > 0 && look.Border.IsVisible;
        if (look.Face.IsVisible || (hasBorder && !isDashed))
        {
            float border = hasBorder && !isDashed ? look.BorderWidth * _scale : 0;
            var ink = new Ink(QuadKind.Plate, border, _tint.Pack(look.Face.Top), _tint.Pack(look.Face.Foot))
            {
                SecondTop = _tint.Pack(look.Border.Top), SecondFoot = _tint.Pack(look.Border.Foot), Glint = Tint.ToByte(look.Glint)
            };
            var inside = Inside(face, border);
            if (look.Glint > 0) inside = inside.And(Octagon.Box(face.Min, face.Max - new Vector2(0, PlateShape.CutEnds / 2 + 1 / _scale)));
            Draw(face, ink, Outside(face, margin), inside, default);
        }
        if (hasBorder && isDashed) Dashes(min, size, plate.Radius, plate.Cut, look);
    }

    /// <summary>Whether nothing below a surface shines through.</summary>
    bool Hides(in Paint surface) => IsUpright && _tint.Alpha >= 1 && surface is { Top.A: >= 1, Foot.A: >= 1 };

    /// <summary>Where a shape may be seen.</summary>
    /// <param name="margin">Pixels around the plate.</param>
    Octagon Outside(in PlateShape plate, float margin) => plate.Outside(margin / _scale, MathF.Max(margin, 0.5f) / _scale);

    /// <summary>Where a shape has nothing but its first colours; empty if that is too little to draw it by itself.</summary>
    /// <param name="rim">Pixels along its edge that look different.</param>
    /// <param name="isAligned">Whether it begins with whole pixels.</param>
    Octagon Inside(in PlateShape plate, float rim, bool isAligned = true)
    {
        // Turned ones often lie one over the other, as rays do, and would take a call each.
        if (!IsUpright) return default;
        var inside = plate.Inside((rim + 0.5f) / _scale, isAligned ? 1 / _scale : 0);
        bool isBox = isAligned && rim == 0 && plate is { Radius: 0, Cut: 0 };
        return isBox || (inside.Right - inside.Left) * (inside.Top - inside.Foot) * _scale * _scale >= SmallInside ? inside : default;
    }

    /// <param name="inside">What has only the first colours.</param>
    /// <param name="hidden">What will be covered or is clear, and so is left out.</param>
    void Draw(in PlateShape plate, in Ink ink, in Octagon outside, in Octagon inside, in Octagon hidden)
    {
        var hole = (hidden.IsEmpty ? inside : hidden).And(outside);
        if (hole.IsEmpty)
        {
            Vector2 min = new(outside.Left, outside.Foot), max = new(outside.Right, outside.Top);
            Piece(plate, ink, new Vector2(min.X, max.Y), max, new Vector2(max.X, min.Y), min);
            return;
        }
        for (int i = 0; i < Octagon.Corners; i++)
            Piece(plate, ink, outside.Corner(i), outside.Corner(i + 1), hole.Corner(i + 1), hole.Corner(i));
        if (hidden.IsEmpty && (ink.Top | ink.Foot) != 0) Fill(plate, ink, hole);
    }

    void Fill(in PlateShape plate, in Ink ink, in Octagon area)
    {
        Piece(plate, ink, area.Corner(7), area.Corner(0), area.Corner(1), area.Corner(2), isPlain: true);
        Piece(plate, ink, area.Corner(7), area.Corner(2), area.Corner(3), area.Corner(6), isPlain: true);
        Piece(plate, ink, area.Corner(6), area.Corner(3), area.Corner(4), area.Corner(5), isPlain: true);
    }

    /// <summary>A part of a shape, by its corners in clockwise order.</summary>
    void Piece(in PlateShape plate, in Ink ink, Vector2 a, Vector2 b, Vector2 c, Vector2 d, bool isPlain = false)
    {
        Vector2 across = c - a, along = d - b;
        float area = MathF.Abs(across.X * along.Y - across.Y * along.X) / 2 * _scale * _scale;
        if (area < 0.001f) return;
        Vector2 low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        if (!IsInView(low, high)) return;
        var quad = _batch.Add(0, isPlain ? QuadFill.Plain : QuadFill.Plate, area);
        var half = plate.Size / 2 * _scale;
        var vertex = new QuadVertex { Kind = ink.Kind, Alpha = _tint.AlphaByte, Grey = Tint.ToByte(_tint.Grey) };
        // The shader of plates may draw it too, as the middle of an endless one.
        if (isPlain) (vertex.Kind, vertex.Shape) = (QuadKind.Plate, new Vector4(Far, Far, 0, 0));
        else
        {
            vertex.Shape = new Vector4(half.X, half.Y, plate.Radius * _scale, plate.Cut * _scale);
            vertex.Line = new Vector2(ink.Line, plate.Cut > 0 ? PlateShape.CutSoftness * _scale : 0);
            vertex.Glint = ink.Glint;
        }
        ReadOnlySpan<Vector2> corners = [a, b, c, d];
        for (int i = 0; i < corners.Length; i++)
        {
            var at = (corners[i] - plate.Middle) * _scale;
            float down = 0.5f - at.Y / (half.Y * 2 + 2);
            quad[i] = vertex with
            {
                Place = Vector2.Transform(corners[i], _toPixels),
                At = new Vector2(at.X, -at.Y),
                First = Tint.Mix(ink.Top, ink.Foot, down),
                Second = Tint.Mix(ink.SecondTop, ink.SecondFoot, down)
            };
        }
    }

    /// <summary>Moves the edges of an upright plate to whole pixels, so that they are sharp.</summary>
    PlateShape Align(in PlateShape plate)
    {
        if (!IsUpright) return plate;
        var corner = Vector2.Transform(plate.Min, _toPixels);
        var pixels = Vector2.Max(Vector2.One, new Vector2(MathF.Round(plate.Size.X * _scale), MathF.Round(plate.Size.Y * _scale)));
        var shift = new Vector2(MathF.Round(corner.X), MathF.Round(corner.Y)) - corner;
        return plate with { Min = plate.Min + new Vector2(shift.X / _toPixels.M11, shift.Y / _toPixels.M22), Size = pixels / _scale };
    }

    /// <summary>A border of single dashes along the outline, clockwise from the upper left.</summary>
    void Dashes(Vector2 min, Vector2 size, float radius, float cut, in PlateLook look)
    {
        var outline = new Outline(min, size, radius, cut, look.BorderWidth / 2);
        int count = Math.Max(1, (int)MathF.Round(outline.Length / (look.Dash + look.Gap)));
        float pitch = outline.Length / count, length = pitch * look.Dash / (look.Dash + look.Gap);
        var around = _toPixels;
        for (int i = 0; i < count; i++)
        {
            Vector2 from = outline.At(i * pitch), to = outline.At(i * pitch + length), way = to - from;
            _toPixels = Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X)) * Matrix3x2.CreateTranslation((from + to) / 2) * around;
            var area = new Vector2(way.Length(), look.BorderWidth);
            uint colour = _tint.Pack(Colour.Mix(look.Border.Foot, look.Border.Top, (from.Y - min.Y) / size.Y));
            var dash = Align(new PlateShape(-area / 2, area, 0, 0));
            Draw(dash, new Ink(QuadKind.Plate, 0, colour, colour), Outside(dash, IsUpright ? 0 : 1), default, default);
        }
        _toPixels = around;
    }
}
