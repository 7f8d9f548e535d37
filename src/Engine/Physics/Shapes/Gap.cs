namespace Drellix.Engine.Physics.Shapes;

/// <summary>
/// How far shapes are apart; below 0 they overlap, and the size is the way out along the normal. Normals point from the
/// second shape towards the first.
/// </summary>
static class Gap
{
    /// <summary>Exact but for two polygons apart, where a lower bound is enough.</summary>
    public static float Between(in Convex a, in Convex b, out Vector2 normal)
    {
        if (a.IsRound && b.IsRound)
        {
            var away = a.Middle - b.Middle;
            float length = away.Length();
            normal = length > 1e-6f ? away / length : Vector2.UnitY;
            return length - a.Radius - b.Radius;
        }
        if (a.IsRound) return Between(a.Middle, b, out normal) - a.Radius;
        if (b.IsRound)
        {
            float gap = Between(b.Middle, a, out normal) - b.Radius;
            normal = -normal;
            return gap;
        }
        float best = WidestFace(b, a, out normal), other = WidestFace(a, b, out var way);
        if (other <= best + 1e-5f) return best;
        normal = -way;
        return other;
    }

    /// <summary>From a shape's border to a point.</summary>
    public static float Between(Vector2 point, in Convex shape, out Vector2 normal)
    {
        var corner = shape.Middle;
        if (!shape.IsRound)
        {
            float best = float.MinValue;
            int face = 0;
            for (int i = 0; i < shape.Points.Length; i++)
            {
                float distance = Vector2.Dot(shape.Normals[i], point - shape.Points[i]);
                if (distance > best) (best, face) = (distance, i);
            }
            normal = shape.Normals[face];
            if (best <= 0) return best;
            Vector2 start = shape.Points[face], end = shape.Points[shape.Next(face)];
            float along = Vector2.Dot(point - start, end - start);
            if (along > 0 && along < Vector2.DistanceSquared(start, end)) return best;
            corner = along > 0 ? end : start;
        }
        var away = point - corner;
        float length = away.Length();
        normal = length > 1e-6f ? away / length : Vector2.UnitY;
        return length - shape.Radius;
    }

    /// <summary>The edge of one polygon that keeps the other farthest away.</summary>
    static float WidestFace(in Convex shape, in Convex other, out Vector2 normal)
    {
        float best = float.MinValue;
        normal = default;
        for (int i = 0; i < shape.Points.Length; i++)
        {
            float nearest = float.MaxValue;
            foreach (var point in other.Points) nearest = MathF.Min(nearest, Vector2.Dot(shape.Normals[i], point - shape.Points[i]));
            if (nearest > best) (best, normal) = (nearest, shape.Normals[i]);
        }
        return best;
    }
}
