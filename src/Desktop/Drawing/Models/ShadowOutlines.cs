using System.Runtime.InteropServices;

namespace Drellix.Desktop.Drawing.Models;

/// <summary>
/// The shadow of a model on flat ground as convex outlines around the place of the model. Each corner keeps as its z how high that is
/// which throws it, so that the wind can move it.
/// </summary>
public sealed class ShadowOutlines
{
    readonly List<Vector3> _corners = [];
    readonly List<int> _ends = [];
    Vector3[] _points = [];

    public int Count => _ends.Count;

    public ReadOnlySpan<Vector3> this[int index] => CollectionsMarshal.AsSpan(_corners)[(index > 0 ? _ends[index - 1] : 0).._ends[index]];

    /// <param name="slope">How far a shadow falls for each unit of height.</param>
    /// <param name="smallest">Corners that stand out less are left out, in world units.</param>
    public void Throw(MeshSolids solids, in ModelInstance copy, Vector2 slope, float smallest)
    {
        var x = new Vector3(copy.Row0.X, copy.Row1.X, copy.Row2.X);
        var y = new Vector3(copy.Row0.Y, copy.Row1.Y, copy.Row2.Y);
        var z = new Vector3(copy.Row0.Z, copy.Row1.Z, copy.Row2.Z);
        _corners.Clear();
        _ends.Clear();
        int from = 0;
        foreach (var (end, isFace) in solids.Parts)
        {
            var corners = solids.Corners[from..end];
            from = end;
            if (_points.Length < corners.Length) _points = new Vector3[corners.Length * 2];
            var points = _points.AsSpan(0, corners.Length);
            float top = 0;
            for (int i = 0; i < corners.Length; i++)
            {
                var place = x * corners[i].X + y * corners[i].Y + z * corners[i].Z;
                float height = MathF.Max(0, -place.Z - copy.Row2.W);
                points[i] = new Vector3(place.X + slope.X * height, place.Y + slope.Y * height, height);
                top = MathF.Max(top, height);
            }
            // Nobody sees what is below the ground or the water, nor its shadow.
            if (top > 0 && (!isFace || Cross(points[1] - points[0], points[2] - points[0]) < 0)) Add(points, smallest);
        }
    }

    /// <summary>A copy in which one outline stands for several wherever it covers hardly more ground.</summary>
    /// <param name="deepest">Of the notches that this may fill, in world units.</param>
    public ShadowOutlines Join(float smallest, float deepest)
    {
        var outlines = new List<Vector3[]>();
        for (int i = 0; i < Count; i++) outlines.Add(this[i].ToArray());
        for (int i = 0; i < outlines.Count; i++)
        {
            int next = i + 1;
            while (next < outlines.Count)
            {
                var both = new ShadowOutlines();
                both.Add([.. outlines[i], .. outlines[next]], smallest);
                if (both.Count == 0 || !IsFilled(both[0], outlines[i], outlines[next], deepest))
                {
                    next++;
                    continue;
                }
                outlines[i] = both[0].ToArray();
                outlines.RemoveAt(next);
                // It is larger now and may reach those that were too far away.
                next = i + 1;
            }
        }
        var joined = new ShadowOutlines();
        foreach (var outline in outlines) joined.Add(outline, smallest);
        return joined;
    }

    /// <summary>No place on an outline around two others is far from both.</summary>
    static bool IsFilled(ReadOnlySpan<Vector3> around, ReadOnlySpan<Vector3> a, ReadOnlySpan<Vector3> b, float deepest)
    {
        const int Steps = 8;
        var from = around[^1];
        foreach (var to in around)
        {
            for (int step = 1; step < Steps; step++)
            {
                var place = Vector3.Lerp(from, to, (float)step / Steps);
                if (!Covers(a, place, deepest) && !Covers(b, place, deepest)) return false;
            }
            from = to;
        }
        return true;
    }

    /// <summary>Adds the outline around some points, unless another one covers it. The points change their order.</summary>
    void Add(Span<Vector3> points, float smallest)
    {
        var (left, right) = (points[0], points[0]);
        foreach (var point in points)
        {
            if (point.X < left.X) left = point;
            if (point.X > right.X) right = point;
        }
        int first = _corners.Count;
        _corners.Add(left);
        AddBetween(left, right, points, smallest);
        _corners.Add(right);
        AddBetween(right, left, points, smallest);
        if (_corners.Count - first > 2 && !IsCovered(CollectionsMarshal.AsSpan(_corners)[first..], smallest)) _ends.Add(_corners.Count);
        else _corners.RemoveRange(first, _corners.Count - first);
    }

    /// <summary>Adds the corners between two others: the one that stands out most, and on both sides of it in the same way.</summary>
    void AddBetween(Vector3 from, Vector3 to, Span<Vector3> points, float smallest)
    {
        var way = to - from;
        float most = smallest * way.Flat().Length();
        int outside = 0, tip = -1;
        for (int i = 0; i < points.Length; i++)
        {
            var point = points[i];
            float reach = Cross(way, point - from);
            if (reach <= 0) continue;
            (points[i], points[outside]) = (points[outside], point);
            if (reach > most) (most, tip) = (reach, outside);
            outside++;
        }
        if (tip < 0) return;
        var corner = points[tip];
        AddBetween(from, corner, points[..outside], smallest);
        _corners.Add(corner);
        AddBetween(corner, to, points[..outside], smallest);
    }

    bool IsCovered(ReadOnlySpan<Vector3> outline, float nearly)
    {
        for (int i = 0; i < Count; i++)
            if (Covers(this[i], outline, nearly)) return true;
        return false;
    }

    static bool Covers(ReadOnlySpan<Vector3> outline, ReadOnlySpan<Vector3> places, float nearly)
    {
        foreach (var place in places)
            if (!Covers(outline, place, nearly)) return false;
        return true;
    }

    static bool Covers(ReadOnlySpan<Vector3> outline, Vector3 place, float nearly)
    {
        var from = outline[^1];
        foreach (var to in outline)
        {
            var way = to - from;
            float outside = Cross(way, place - from);
            if (outside > 0 && outside * outside > nearly * nearly * way.Flat().LengthSquared()) return false;
            from = to;
        }
        return true;
    }

    static float Cross(Vector3 a, Vector3 b) => a.X * b.Y - a.Y * b.X;
}
