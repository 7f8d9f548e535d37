using Drellix.Engine.Physics.Shapes;

namespace Drellix.Engine.Physics;

/// <summary>Moves shapes through the grid and lists what they meet.</summary>
sealed class Caster(CellGrid grid)
{
    /// <summary>
    /// The nearest hits first, equal ones by age; at most as many as fit. Their points are where the shape's centre was. Without a way
    /// they stand by age, and their distance is below 0: by how much both overlap.
    /// </summary>
    public int Cast(in Convex shape, Vector2 way, int mask, Span<CastHit> hits, bool triggers)
    {
        var box = shape.Extent;
        var reach = new Extent(box.Min + Vector2.Min(default, way), box.Max + Vector2.Max(default, way));
        int count = 0;
        int bottom = CellGrid.Row(reach.Min.Y), top = CellGrid.Row(reach.Max.Y);
        for (int row = bottom; row <= top; row++)
        {
            var (from, to) = top - bottom < 2 ? (0, 1) : PartInRow(row, box, way.Y);
            int left = CellGrid.Column(box.Min.X + MathF.Min(way.X * from, way.X * to) - 1e-3f);
            int right = CellGrid.Column(box.Max.X + MathF.Max(way.X * from, way.X * to) + 1e-3f);
            for (int column = left; column <= right; column++)
            {
                foreach (ref readonly var entry in grid.At(column, row, mask))
                {
                    if ((entry.Bit & mask) == 0 || (entry.IsTrigger && !triggers)) continue;
                    if (reach.Meets(entry.Collider.Extent)) Test(shape, way, entry.Collider, hits, ref count);
                }
            }
        }
        return count;
    }

    /// <summary>The part of the way on which the shape meets a row of cells.</summary>
    static (float From, float To) PartInRow(int row, in Extent box, float rise)
    {
        if (rise == 0) return (0, 1);
        var (low, high) = CellGrid.RowSpan(row);
        float a = (low - box.Max.Y) / rise, b = (high - box.Min.Y) / rise;
        return (Math.Clamp(MathF.Min(a, b), 0, 1), Math.Clamp(MathF.Max(a, b), 0, 1));
    }

    static void Test(in Convex shape, Vector2 way, Collider collider, Span<CastHit> hits, ref int count)
    {
        float first = 2;
        Vector2 normal = default;
        foreach (ref var piece in collider.Pieces.AsSpan())
            if (Sweep.Meets(shape, way, piece, out float share, out var towards) && share < first) (first, normal) = (share, towards);
        if (first > 1) return;
        for (int i = 0; i < count; i++)
            if (hits[i].Collider == collider) return;
        if (way != Vector2.Zero) Insert(hits, ref count, new CastHit(collider, shape.Middle + way * first, normal, way.Length() * first));
        else InsertByAge(hits, ref count, new CastHit(collider, shape.Middle, normal, first));
    }

    /// <summary>Where not all have room, the farthest gives way.</summary>
    static void InsertByAge(Span<CastHit> hits, ref int count, in CastHit hit)
    {
        if (count == hits.Length && !MakeRoom(hits, ref count, hit.Distance)) return;
        int at = count++;
        for (; at > 0 && hit.Collider.Number < hits[at - 1].Collider.Number; at--) hits[at] = hits[at - 1];
        hits[at] = hit;
    }

    static bool MakeRoom(Span<CastHit> hits, ref int count, float distance)
    {
        int farthest = -1;
        for (int i = 0; i < hits.Length; i++)
            if (hits[i].Distance > distance && (farthest < 0 || hits[i].Distance > hits[farthest].Distance)) farthest = i;
        if (farthest < 0) return false;
        hits[(farthest + 1)..].CopyTo(hits[farthest..]);
        count--;
        return true;
    }

    static void Insert(Span<CastHit> hits, ref int count, in CastHit hit)
    {
        if (count == hits.Length && (count == 0 || !IsBefore(hit, hits[^1]))) return;
        int at = count < hits.Length ? count++ : count - 1;
        for (; at > 0 && IsBefore(hit, hits[at - 1]); at--) hits[at] = hits[at - 1];
        hits[at] = hit;
    }

    static bool IsBefore(in CastHit a, in CastHit b) =>
        a.Distance < b.Distance || (a.Distance == b.Distance && a.Collider.Number < b.Collider.Number);
}
