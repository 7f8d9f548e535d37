namespace Drellix.Desktop.Drawing.Flat;

/// <summary>How each kind of flat thing becomes quads in the world.</summary>
public sealed partial class FlatPass
{
    /// <summary>World units across the rim of a danger, its dark edges included; in so many steps the shader takes its share of the radius.</summary>
    const float DangerRim = 0.17f, RimSteps = 1020;

    /// <summary>World units from one dash of a range to the next.</summary>
    const float DashStep = 1.5f;

    /// <summary>World units by which each disc of a pool lies below the one before, which hides it: so all together are one see-through shape.</summary>
    const float PoolStep = 0.0002f;

    void Add(Sprite sprite)
    {
        var material = sprite.Material;
        var position = sprite.Transform.Position + sprite.Behind;
        var scale = sprite.Transform.Scale;
        float width = sprite.Size.X / 2 * scale.X, height = sprite.Size.Y / 2 * scale.Y;
        var (right, up) = AxesOf(sprite);
        right *= width;
        up *= height;
        uint paint = FlatVertex.Pack(sprite.Colour * material.Colour);
        Form(sprite.Icon is "fx/bar" or "fx/arc" or "fx/zone" or "fx/range" or "fx/pool", sprite.Icon == "fx/pool");
        switch (sprite.Icon)
        {
            case "fx/bar":
                _quads.Add(position, right, up, new Picture(default, Vector2.One), paint, FlatVertex.Pack(FlatForm.Bar, material.Health * 255));
                break;
            case "fx/arc":
                _quads.Add(position, right, up, new Picture(new Vector2(-1, 1), new Vector2(1, -1)), paint,
                    FlatVertex.Pack(FlatForm.Ring, material.Arc / 360 * 255, sprite.Rim * 255));
                break;
            case "fx/zone":
                _quads.Add(position, right, up, new Picture(new Vector2(-1, 1), new Vector2(1, -1)), paint, Danger(width));
                break;
            case "fx/pool":
                // On a wall nothing would hide its lower discs.
                if (_lift == 0) break;
                _quads.Add(position + Vector3.UnitZ * (PoolStep * _pooled++), right, up, new Picture(new Vector2(-1, 1), new Vector2(1, -1)), paint,
                    FlatVertex.Pack(FlatForm.Pool));
                break;
            case "fx/range":
                AddRange(position, right, up, paint, Danger(width, MathF.Round(MathF.Tau * width / DashStep)));
                break;
            default:
                var art = _pictures[sprite.Icon];
                float pixels = width * 2 * sprite.Tiles.X * _frame.PixelsAt(position);
                if (sprite.SortingLayer == SortingLayer.Shots && !_crowding.HasLight()) art = art.Bare;
                if (sprite.Tiles == Vector2.One) Add(art, pixels, position, right, up, paint);
                else _quads.Add(position, right, up, art.For(pixels).Part(material.Offset, Vector2.One / sprite.Tiles), paint);
                break;
        }
    }

    /// <param name="dashes">Of its rim; 0 for a whole one.</param>
    static uint Danger(float radius, float dashes = 0) =>
        FlatVertex.Pack(FlatForm.Danger, DangerRim / MathF.Max(radius, DangerRim) * RimSteps, dashes);

    /// <summary>Only along its rim: all that it surrounds may be as large as the picture.</summary>
    void AddRange(Vector3 middle, Vector3 right, Vector3 up, uint paint, uint form)
    {
        const int Pieces = 24;
        const float Inner = 0.92f;
        float outer = 1 / MathF.Cos(MathF.PI / Pieces);
        var before = Vector2.UnitY;
        for (int i = 1; i <= Pieces; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Pieces);
            var next = new Vector2(sin, cos);
            var quad = _quads.Take();
            quad[0] = Corner(before * outer);
            quad[1] = Corner(next * outer);
            quad[2] = Corner(next * Inner);
            quad[3] = Corner(before * Inner);
            before = next;
        }

        FlatVertex Corner(Vector2 at) => new(middle + right * at.X + up * at.Y, at, paint, form);
    }

    (Vector3 Right, Vector3 Up) AxesOf(Sprite sprite)
    {
        if (sprite.Facing == SpriteFacing.Camera) return (_frame.View.Right, _frame.View.Up);
        var rotation = sprite.Transform.Rotation;
        if (sprite.Facing != SpriteFacing.Heading) return (Vector3.Transform(Vector3.UnitX, rotation), Vector3.Transform(Vector3.UnitY, rotation));
        var heading = Vector3.Transform(Vector3.UnitZ, rotation);
        return (Aside(heading), heading);
    }

    void Add(Stroke stroke)
    {
        if (stroke.Count < 2) return;
        Form(false);
        Smooth(true);
        int pieces = stroke.Closed ? stroke.Count : stroke.Count - 1;
        var picture = LineAt(stroke.PointInWorld(0), stroke.Width);
        if (stroke.Rim is { } rim) Add(stroke, new StrokeLook(stroke, rim, rim, pieces, picture, stroke.RimWidth), pieces);
        Add(stroke, new StrokeLook(stroke, stroke.Colour, stroke.EndColour ?? stroke.Colour, pieces, picture), pieces);
    }

    void Add(Stroke stroke, in StrokeLook look, int pieces)
    {
        var before = stroke.Closed ? SideOf(stroke, pieces - 1) : default;
        var side = SideOf(stroke, 0);
        for (int i = 0; i < pieces; i++)
        {
            bool isEnd = i == pieces - 1 && !stroke.Closed;
            var after = isEnd ? default : SideOf(stroke, (i + 1) % pieces);
            if (stroke.Dash > 0) AddPiece(stroke, i, side, side, look);
            else AddPiece(stroke, i, Corner(side, before), Corner(side, after), look);
            before = side;
            side = after;
        }
    }

    /// <summary>From one point of a line to the next: whole, or as dashes with gaps of the same length.</summary>
    /// <param name="here">Across the line at its beginning.</param>
    /// <param name="there">Across the line at its end.</param>
    void AddPiece(Stroke stroke, int piece, Vector3 here, Vector3 there, in StrokeLook look)
    {
        var from = stroke.PointInWorld(piece);
        var way = stroke.PointInWorld((piece + 1) % stroke.Count) - from;
        float length = way.Length();
        if (length < 1e-4f) return;
        if (stroke.Fade > 0 && piece == stroke.Count - 2)
        {
            AddFadingPiece(stroke, piece, here, there, look, MathF.Max(0, 1 - stroke.Fade / length));
            return;
        }
        bool isDashed = stroke.Dash > 0;
        int dashes = isDashed ? Math.Clamp((int)MathF.Ceiling(length / (stroke.Dash * 2)), 1, 200) : 1;
        for (int dash = 0; dash < dashes; dash++)
        {
            float start = (float)dash / dashes, stop = isDashed ? (dash + 0.5f) / dashes : 1;
            float first = look.ShareAt(piece + start), last = look.ShareAt(piece + stop);
            _quads.Add(from + way * start, here * look.HalfWidthAt(first), look.PaintAt(first),
                from + way * stop, there * look.HalfWidthAt(last), look.PaintAt(last), look.Picture);
        }
    }

    /// <param name="whole">Share of the piece after which it begins to fade.</param>
    void AddFadingPiece(Stroke stroke, int piece, Vector3 here, Vector3 there, in StrokeLook look, float whole)
    {
        var (from, to) = (stroke.PointInWorld(piece), stroke.PointInWorld(piece + 1));
        var middle = Vector3.Lerp(from, to, whole);
        float first = look.ShareAt(piece), turn = look.ShareAt(piece + whole), last = look.ShareAt(piece + 1);
        var side = Vector3.Lerp(here, there, whole) * look.HalfWidthAt(turn);
        _quads.Add(from, here * look.HalfWidthAt(first), look.PaintAt(first), middle, side, look.PaintAt(turn), look.Picture);
        _quads.Add(middle, side, look.PaintAt(turn), to, there * look.HalfWidthAt(last), 0, look.Picture);
    }

    /// <summary>Across one piece of a line; nothing for a piece without length.</summary>
    Vector3 SideOf(Stroke stroke, int piece)
    {
        var way = stroke.PointInWorld((piece + 1) % stroke.Count) - stroke.PointInWorld(piece);
        float length = way.Length();
        return length < 1e-4f ? default : Aside(way / length);
    }

    /// <summary>Where two pieces of a line meet, both end along the same edge. At a sharp corner it would lie far out, so there each ends by itself.</summary>
    static Vector3 Corner(Vector3 side, Vector3 next)
    {
        var both = side + next;
        float square = both.LengthSquared();
        return next == default || square < 1 ? side : both * (2 / square);
    }

    void Add(Trail trail)
    {
        if (trail.Count < 2) return;
        Form(false);
        Smooth(true);
        var picture = LineAt(trail[0].Place, trail.Width);
        var (from, to) = (trail.Colour * trail.Material.Colour, (trail.EndColour ?? trail.Colour.WithAlpha(0)) * trail.Material.Colour);
        var (place, age) = trail[0];
        var side = Vector3.Zero;
        uint paint = FlatVertex.Pack(Colour.Mix(from, to, age));
        for (int i = 1; i < trail.Count; i++)
        {
            var (next, nextAge) = trail[i];
            var way = next - place;
            if (way.LengthSquared() < 1e-6f) continue;
            var nextSide = Aside(Vector3.Normalize(way)) * (trail.Width / 2 * (1 - nextAge));
            uint nextPaint = FlatVertex.Pack(Colour.Mix(from, to, nextAge));
            if (side == default) side = Vector3.Normalize(nextSide + new Vector3(1e-6f)) * (trail.Width / 2 * (1 - age));
            bool isGap = trail.IsGap(i - 1);
            if (!isGap) _quads.Add(place, side, paint, next, nextSide, nextPaint, picture);
            (place, age, side, paint) = (next, nextAge, isGap ? default : nextSide, nextPaint);
        }
    }

    void Add(Patch patch)
    {
        Form(false);
        // Any point of a plain picture will do.
        var (low, high) = _pictures["fx/line"].Largest;
        var (middle, behind) = ((low + high) / 2, patch.Behind);
        uint paint = FlatVertex.Pack(patch.Colour * patch.Material.Colour);
        var triangles = patch.Triangles;
        for (int i = 0; i + 2 < triangles.Length; i += 3)
        {
            var quad = _quads.Take();
            for (int corner = 0; corner < 4; corner++)
                quad[corner] = new FlatVertex(patch.Transform.ToWorld(patch.Corners[triangles[i + Math.Min(corner, 2)]]) + behind, middle, paint, 0);
        }
    }

    void Add(Particles effect)
    {
        Form(false);
        float share = _crowding.ShareOf(effect);
        if (share <= 0) return;
        if (effect.Rim.Length > 0) Add(effect, effect.Rim, share, effect.RimWidth);
        Add(effect, Crowding.IsBurn(effect) ? EffectPictures.BurnOf(effect.Flying[0]) : effect.Look, share);
    }

    /// <param name="share">Of the size of each.</param>
    /// <param name="wider">World units by which each is wider than it says.</param>
    void Add(Particles effect, string look, float share, float wider = 0)
    {
        var picture = _pictures[look];
        float pixels = _frame.PixelsAt(effect.Transform.Position);
        bool isThinned = _crowding.IsThinned(effect);
        foreach (ref readonly var particle in _crowding.ShownOf(effect))
        {
            var place = effect.PlaceOf(particle);
            float size = particle.Size * share + wider, half = size / 2;
            Vector3 right, up;
            if (effect.Streak > 0)
            {
                up = effect.WayOf(particle);
                float speed = up.Length();
                up = speed > 1e-4f ? up / speed : Vector3.UnitY;
                right = Aside(up) * half;
                up *= half + speed * effect.Streak / 2;
            }
            else
            {
                var (sin, cos) = MathF.SinCos(particle.Angle * (MathF.PI / 180));
                var (x, y) = effect.Flat ? (Vector3.UnitX, Vector3.UnitY) : (_frame.View.Right, _frame.View.Up);
                (right, up) = ((x * cos + y * sin) * half, (y * cos - x * sin) * half);
            }
            float shown = isThinned ? _crowding.StrengthAt(place, particle.Size) : 1;
            var colour = particle.Colour.WithAlpha(particle.Colour.A * shown);
            Add(picture, size * pixels, place, right, up, FlatVertex.Pack(colour));
        }
    }

    /// <param name="pixels">Its width in the window.</param>
    void Add(PictureSizes art, float pixels, Vector3 middle, Vector3 right, Vector3 up, uint paint)
    {
        Smooth(art.NeedsSmoothing(pixels));
        var picture = art.For(pixels);
        foreach (var (low, high) in art.PartsFor(pixels))
        {
            var (aside, size) = (low + high - Vector2.One, high - low);
            _quads.Add(middle + right * aside.X - up * aside.Y, right * size.X, up * size.Y, picture.Part(low, size), paint);
        }
    }

    void Add(Shadow shadow)
    {
        Form(false);
        Smooth(true);
        var transform = shadow.Transform;
        var place = transform.Position + shadow.Behind;
        float height = MathF.Max(0, -place.Z), scale = MathF.Abs(transform.Scale.X), fade = 1 / (1 + height * 0.25f);
        var size = shadow.Size / 2 * (scale * (1 + height * 0.05f));
        // Bodies stand on the map, so their own right axis lies on it.
        var right = Vector3.Transform(Vector3.UnitX, transform.Rotation).WithZ(0).Normal();
        if (right == default) right = Vector3.UnitX;
        var sun = _frame.Scenery.Atmosphere.Sun;
        place = new Vector3(place.X - sun.X / sun.Z * place.Z, place.Y - sun.Y / sun.Z * place.Z, 0);
        _quads.Add(place, right * size.X, new Vector3(-right.Y, right.X, 0) * size.Y, _pictures["fx/glow"].Largest,
            FlatVertex.Pack(Dark(shadow.Strength * fade)));
    }

    /// <summary>A soft dark rim makes a wall stand on the ground.</summary>
    void AddFoot(Mesh mesh)
    {
        var (low, high) = mesh.Data.Foot;
        var transform = mesh.Transform;
        var middle = transform.ToWorld((low + high) / 2).WithZ(0);
        var half = (high - low) / 2 * transform.Scale;
        var right = Vector3.Transform(Vector3.UnitX, transform.Rotation) * half.X;
        // Models stand in a space of their own or, joined, on the map itself.
        var along = mesh.Data.Up.Y > 0.5f
            ? Vector3.Transform(Vector3.UnitZ, transform.Rotation) * half.Z
            : Vector3.Transform(Vector3.UnitY, transform.Rotation) * half.Y;
        if (MathF.Abs(right.Z) > 0.01f || MathF.Abs(along.Z) > 0.01f) return;
        var (x, y) = (right.Length(), along.Length());
        if (x < 0.05f || y < 0.05f) return;
        Form(false);
        // The picture is stretched between its rims; its middle lies below the wall and is left out.
        var sizes = _pictures["fx/foot"];
        float pixels = 2 * (mesh.Data.HasRoundFoot ? MathF.Max(x, y) + FootShade : FootShade) * _frame.PixelsAt(middle);
        Smooth(sizes.NeedsSmoothing(pixels));
        var picture = sizes.For(pixels);
        uint paint = FlatVertex.Pack(Dark(0.36f));
        if (mesh.Data.HasRoundFoot)
        {
            _quads.Add(middle, right * (1 + 2 * FootShade / x), along * (1 + 2 * FootShade / y), picture, paint);
            return;
        }
        AddRims(middle, right / x, along / y, new Vector2(x, y), picture, paint);
    }

    /// <summary>Sides and corners around a rectangle, which stays free.</summary>
    /// <param name="half">World units from its middle to its sides.</param>
    void AddRims(Vector3 middle, Vector3 right, Vector3 along, Vector2 half, Picture picture, uint paint)
    {
        float x = half.X, y = half.Y;
        Span<float> across = [-x - FootShade, -x, x, x + FootShade], up = [y + FootShade, y, -y, -y - FootShade], parts = [0, 0.5f, 0.5f, 1];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
            {
                if (row == 1 && column == 1) continue;
                var centre = middle + right * ((across[column] + across[column + 1]) / 2) + along * ((up[row] + up[row + 1]) / 2);
                var from = new Vector2(parts[column], parts[row]);
                _quads.Add(centre, right * ((across[column + 1] - across[column]) / 2), along * ((up[row] - up[row + 1]) / 2),
                    picture.Part(from, new Vector2(parts[column + 1], parts[row + 1]) - from), paint);
            }
    }

    /// <summary>Only a cut through the picture, which looks the same all along: so pieces of a line meet without a gap.</summary>
    Picture LineAt(Vector3 place, float width) =>
        _pictures["fx/line"].For(width * _frame.PixelsAt(place)).Part(new Vector2(0, 0.5f), Vector2.UnitX);

    /// <summary>The way across a line that shows its full width.</summary>
    Vector3 Aside(Vector3 way)
    {
        var side = Vector3.Cross(_frame.View.Forward, way);
        return side.LengthSquared() > 1e-6f ? Vector3.Normalize(side) : _frame.View.Right;
    }

    Colour Dark(float strength)
    {
        var shade = _frame.Scenery.Atmosphere.Shade;
        return new Colour(shade.R * 0.5f, shade.G * 0.5f, shade.B * 0.5f, strength);
    }
}
