using System.Runtime.InteropServices;

namespace Drellix.Engine.Rendering.Models;

/// <summary>
/// Puts flat faces together to a mesh. Faces are turned outwards by themselves, away from the middle of their solid, so
/// solids must be seen whole from their middle.
/// </summary>
public sealed class MeshBuilder
{
    readonly MeshWorkbench _bench;
    Matrix4x4 _place = Matrix4x4.Identity;
    Vector3 _firstUp = Vector3.UnitY;
    bool _isMirrored, _isSurveying;
    /// <summary>Of the part that takes most room seen from above, in square world units.</summary>
    float _largestView;

    /// <param name="bench">Of no other builder that is still at work.</param>
    internal MeshBuilder(MeshWorkbench bench)
    {
        _bench = bench;
        _bench.Clear();
    }

    /// <summary>Where the next faces go.</summary>
    public Matrix4x4 Place
    {
        get => _place;
        set
        {
            _place = value;
            _isMirrored = value.GetDeterminant() < 0;
        }
    }

    /// <summary>On the field a narrower bevel is hardly two pixels wide.</summary>
    const float NarrowBevel = 0.045f;

    /// <summary>Of the largest side of a part, in square world units.</summary>
    const float SmallFace = 0.12f;

    /// <summary>Barrels and blades tell units apart; in world units.</summary>
    const float LongPart = 0.7f, LongPartInBulk = 1.4f;

    /// <summary>What a part covers seen from above, in square world units and as a share of the largest one.</summary>
    const float SmallView = 0.06f, SmallShare = 0.4f;

    const int CoarseSides = 5;

    /// <summary>The sides of a thinner solid would only show as dark specks along its rim; in world units.</summary>
    internal const float Thinnest = 0.002f;

    /// <summary>Layers on the ground lie at least this far apart, in world units.</summary>
    const float Layer = 1e-4f;

    /// <summary>How far a face looks up that counts as level.</summary>
    const float Level = 0.999f;

    /// <summary>Twice what a face covers that nobody would see on the field, in square world units.</summary>
    const float Speck = 1e-4f;

    public MeshDetail Detail { get; init; }

    public bool IsNear => Detail == MeshDetail.Near;

    /// <summary>The height axis of the next faces, which may stand on the map or in a space of their own.</summary>
    public Vector3 Up
    {
        get;
        set
        {
            field = value;
            if (IsEmpty) _firstUp = value;
        }
    } = Vector3.UnitY;

    /// <summary>Colours of the next faces: those that look up take the top one.</summary>
    public Paint Paint { get; set; } = Colour.White;

    /// <summary>How much the next faces shine by themselves, 0 to 1.</summary>
    public float Shine { get; set; }

    bool IsBulk => Detail == MeshDetail.Bulk;

    bool IsCoarse => IsBulk || Detail == MeshDetail.Coarse;

    public bool IsEmpty => _bench.Triangles.Count == 0;

    /// <summary>The bevel as it is worth building, 0 for a plain edge.</summary>
    public float Bevel(float wanted) => IsCoarse || wanted < (IsNear ? 0.004f : NarrowBevel) ? 0 : wanted;

    /// <summary>How many sides of a round solid are worth building.</summary>
    public int Sides(int wanted) => IsCoarse ? Math.Min(wanted, CoarseSides) : wanted;

    /// <summary>Looks at all parts before they are built, to know what is large among them.</summary>
    public void Survey(Action<MeshBuilder> add)
    {
        _isSurveying = true;
        add(this);
        _isSurveying = false;
    }

    /// <summary>Small parts of a figure in a crowd are not worth building, unless they shine.</summary>
    public bool IsWorth(Vector3 size, Quaternion turn, float shine)
    {
        float longest = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        if (IsBulk) return IsWorthInBulk(size, turn, longest);
        float narrowest = MathF.Min(size.X, MathF.Min(size.Y, size.Z));
        return !IsCoarse || shine > 0 || longest > LongPart || size.X * size.Y * size.Z > SmallFace * narrowest;
    }

    /// <summary>The faces up to the next call make one solid.</summary>
    public void Begin(bool hasDents) => _bench.Solids.Add((_bench.Triangles.Count, hasDents));

    /// <param name="middle">Any point inside the solid.</param>
    public void Face(Vector3 middle, params ReadOnlySpan<Vector3> corners)
    {
        var normal = Vector3.Zero;
        var centre = Vector3.Zero;
        for (int i = 0; i < corners.Length; i++)
        {
            centre += corners[i];
            if (i > 1) normal += Vector3.Cross(corners[i - 1] - corners[0], corners[i] - corners[0]);
        }
        if (normal.LengthSquared() < 1e-12f) return;
        bool isInward = Vector3.Dot(normal, centre / corners.Length - middle) < 0;
        if (corners.Length <= 4)
        {
            for (int i = 2; i < corners.Length; i++) Add(corners, 0, i - 1, i, isInward);
            return;
        }

        int first = corners.Length / 3, second = corners.Length * 2 / 3;
        Add(corners, 0, first, second, isInward);
        FillArc(corners, 0, first, isInward);
        FillArc(corners, first, second, isInward);
        FillArc(corners, second, corners.Length, isInward);
    }

    /// <summary>A skin over rings of equally many points, closed at both ends.</summary>
    public void Rings(ReadOnlySpan<Vector3[]> rings)
    {
        var (foot, top) = (Middle(rings[0]), Middle(rings[^1]));
        var middle = (foot + top) / 2;
        bool isSheet = rings.Length == 2 && Vector3.DistanceSquared(foot, top) < Thinnest * Thinnest;
        for (int ring = 0; ring + 1 < rings.Length && !isSheet; ring++)
        {
            var (from, to) = (rings[ring], rings[ring + 1]);
            for (int i = 0; i < from.Length; i++)
            {
                int next = (i + 1) % from.Length;
                Face(middle, from[i], from[next], to[next], to[i]);
            }
        }
        Cap(middle, rings[0]);
        Cap(middle, rings[^1]);
    }

    /// <summary>A flat face that is only seen from above.</summary>
    public void Sheet(Vector3[] ring) => Cap(Middle(ring) - Vector3.UnitY, ring);

    /// <summary>A single triangle, counted as it is seen from outside.</summary>
    public void Add(Vector3 a, Vector3 b, Vector3 c)
    {
        (a, b, c) = (Vector3.Transform(a, _place), Vector3.Transform(b, _place), Vector3.Transform(c, _place));
        if (_isMirrored) (b, c) = (c, b);
        var normal = Vector3.Cross(b - a, c - a);
        if (normal.LengthSquared() < (Detail == MeshDetail.Standing ? Speck * Speck : 1e-14f)) return;
        normal = Vector3.Normalize(normal);
        float rise = Vector3.Dot(normal, Up);
        if (Detail == MeshDetail.Standing && rise < -0.8f) return;
        _bench.Triangles.Add(new Triangle(a, b, c, normal, MeshVertex.Pack(rise > 0.7f ? Paint.Top : Paint.Foot, 1 - Shine)));
    }

    /// <param name="coarse">The same shapes with less detail.</param>
    public MeshData Build(MeshData? coarse = null)
    {
        SumOutward();
        var solids = Solids();
        if (Detail == MeshDetail.Standing) SortFromTop();
        var (triangles, vertices, numbers) = (_bench.Triangles, _bench.Vertices, _bench.Numbers);
        var corners = new int[triangles.Count * 3];
        int at = 0;
        foreach (var triangle in triangles)
        {
            uint normal = MeshVertex.Pack(triangle.Normal);
            foreach (var corner in (ReadOnlySpan<Vector3>)[triangle.A, triangle.B, triangle.C])
            {
                var vertex = new MeshVertex(corner, normal, MeshVertex.Pack(_bench.Outward[PlaceKey.Of(corner)]), triangle.Colour);
                if (!numbers.TryGetValue(vertex, out int number))
                {
                    numbers.Add(vertex, number = vertices.Count);
                    vertices.Add(vertex);
                }
                corners[at++] = number;
            }
        }
        return new MeshData([.. vertices], corners, Hull(corners), solids, _firstUp, coarse?.Corners.Length < corners.Length ? coarse : null);
    }

    /// <summary>
    /// Level faces come first, the highest before all: the ground is painted in layers, and what the upper ones hide costs less once they are
    /// there. Those of one height keep their order, for the last one covers the others.
    /// </summary>
    void SortFromTop()
    {
        Triangle[] sorted = [.. _bench.Triangles.OrderBy(DepthOf)];
        _bench.Triangles.Clear();
        _bench.Triangles.AddRange(sorted);

        float DepthOf(Triangle triangle) =>
            Vector3.Dot(triangle.Normal, _firstUp) < Level ? float.MaxValue : -MathF.Round(Vector3.Dot(triangle.A, _firstUp) / Layer);
    }

    MeshSolids Solids()
    {
        var (solids, corners, parts) = (_bench.Solids, _bench.SolidCorners, _bench.SolidParts);
        for (int i = 0; i < solids.Count; i++)
        {
            int end = i + 1 < solids.Count ? solids[i + 1].First : _bench.Triangles.Count;
            var triangles = CollectionsMarshal.AsSpan(_bench.Triangles)[solids[i].First..end];
            if (triangles.IsEmpty) continue;
            if (solids[i].HasDents)
            {
                foreach (var triangle in triangles)
                {
                    corners.AddRange([triangle.A, triangle.B, triangle.C]);
                    parts.Add((corners.Count, true));
                }
                continue;
            }
            AddPlaces(triangles);
            parts.Add((corners.Count, false));
        }
        return new MeshSolids([.. corners], [.. parts]);
    }

    /// <summary>Each corner of a solid once.</summary>
    void AddPlaces(ReadOnlySpan<Triangle> triangles)
    {
        _bench.Places.Clear();
        foreach (var triangle in triangles)
            foreach (var corner in (ReadOnlySpan<Vector3>)[triangle.A, triangle.B, triangle.C])
                if (_bench.Places.Add(PlaceKey.Of(corner))) _bench.SolidCorners.Add(corner);
    }

    bool IsWorthInBulk(Vector3 size, Quaternion turn, float longest)
    {
        var up = Vector3.Abs(Vector3.Transform(Vector3.UnitY, Quaternion.Conjugate(turn)));
        float view = up.X * size.Y * size.Z + up.Y * size.X * size.Z + up.Z * size.X * size.Y;
        if (_isSurveying) _largestView = MathF.Max(_largestView, view);
        return !_isSurveying && (longest > LongPartInBulk || view > MathF.Max(SmallView, _largestView * SmallShare));
    }

    /// <summary>The same triangles through as few vertices as there are places.</summary>
    int[] Hull(int[] corners)
    {
        var (vertices, firstAt) = (_bench.Vertices, _bench.FirstAt);
        var hull = new int[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            var place = PlaceKey.Of(vertices[corners[i]].Place);
            if (!firstAt.TryGetValue(place, out int first)) firstAt.Add(place, first = corners[i]);
            hull[i] = first;
        }
        return hull;
    }

    /// <summary>Outlines push each corner along the sum of the different faces that meet there, or they would tear.</summary>
    void SumOutward()
    {
        var (sums, sides) = (_bench.Outward, _bench.Sides);
        foreach (var triangle in _bench.Triangles)
            foreach (var corner in (ReadOnlySpan<Vector3>)[triangle.A, triangle.B, triangle.C])
            {
                var place = PlaceKey.Of(corner);
                if (sides.Add((place, PlaceKey.Of(triangle.Normal / 25)))) sums[place] = sums.GetValueOrDefault(place) + triangle.Normal;
            }
    }

    void Cap(Vector3 middle, Vector3[] ring)
    {
        if (IsRound(ring))
        {
            Face(middle, ring);
            return;
        }
        var centre = Middle(ring);
        for (int i = 0; i < ring.Length; i++) Face(middle, centre, ring[i], ring[(i + 1) % ring.Length]);
    }

    /// <summary>Without a dent, so that one corner sees all others.</summary>
    static bool IsRound(Vector3[] ring)
    {
        var before = Vector3.Zero;
        for (int i = 0; i < ring.Length; i++)
        {
            var (a, b, c) = (ring[i], ring[(i + 1) % ring.Length], ring[(i + 2) % ring.Length]);
            var bend = Vector3.Cross(b - a, c - b);
            if (Vector3.Dot(bend, before) < 0) return false;
            if (bend.LengthSquared() > 1e-12f) before = bend;
        }
        return true;
    }

    /// <summary>
    /// What a round face has between its rim and the straight line from one corner to another. Halved again and again, since many long thin
    /// triangles take far more time to draw than a few large ones with small ones around them.
    /// </summary>
    void FillArc(ReadOnlySpan<Vector3> corners, int from, int to, bool isInward)
    {
        if (to - from < 2) return;
        int middle = (from + to) / 2;
        Add(corners, from, middle, to, isInward);
        FillArc(corners, from, middle, isInward);
        FillArc(corners, middle, to, isInward);
    }

    void Add(ReadOnlySpan<Vector3> corners, int first, int second, int third, bool isInward)
    {
        if (isInward) (second, third) = (third, second);
        Add(corners[first], corners[second % corners.Length], corners[third % corners.Length]);
    }

    static Vector3 Middle(Vector3[] ring)
    {
        var sum = Vector3.Zero;
        foreach (var point in ring) sum += point;
        return sum / ring.Length;
    }
}
