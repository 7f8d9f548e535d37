namespace Drellix.Engine.Physics.Shapes;

/// <summary>Moves one shape straight towards another.</summary>
static class Sweep
{
    /// <summary>Rounding may put a shape that just touches this far inside.</summary>
    const float Slack = 1e-4f;

    /// <summary>True when they touch on the way.</summary>
    /// <param name="share">
    /// The part of the way covered by then; 0 when they overlap at the start. Without a way it is below 0: by how much they overlap.
    /// </param>
    /// <param name="normal">Towards the moving shape; at the start, the shortest way out.</param>
    public static bool Meets(in Convex moving, Vector2 way, in Convex other, out float share, out Vector2 normal)
    {
        float gap = Gap.Between(moving, other, out normal);
        share = way == Vector2.Zero ? gap : 0;
        if (gap <= 0) return true;
        if (way == Vector2.Zero) return false;
        if (moving.IsRound) return PointMeets(moving.Middle, way, other, moving.Radius + other.Radius, out share, out normal);
        if (!other.IsRound) return PolygonMeets(moving, way, other, out share, out normal);
        bool isHit = PointMeets(other.Middle, -way, moving, other.Radius, out share, out normal);
        normal = -normal;
        return isHit;
    }

    /// <summary>A point from outside against a shape widened by a radius: its shifted edges, then the discs on its corners.</summary>
    static bool PointMeets(Vector2 point, Vector2 way, in Convex shape, float radius, out float share, out Vector2 normal)
    {
        share = 2;
        normal = default;
        if (shape.IsRound) MeetDisc(point, way, shape.Middle, radius, ref share, ref normal);
        for (int i = 0; i < shape.Points.Length; i++)
        {
            var start = shape.Points[i];
            MeetEdge(point, way, start, shape.Points[shape.Next(i)] - start, shape.Normals[i], radius, ref share, ref normal);
            if (radius > 0) MeetDisc(point, way, start, radius, ref share, ref normal);
        }
        return share <= 1;
    }

    static void MeetEdge(Vector2 point, Vector2 way, Vector2 start, Vector2 edge, Vector2 outward, float radius, ref float share, ref Vector2 normal)
    {
        float speed = Vector2.Dot(outward, way);
        if (speed >= 0) return;
        float depth = radius - Vector2.Dot(outward, point - start), at = MathF.Max(0, depth / speed);
        if (depth > Slack || at >= share) return;
        float along = Vector2.Dot(point + way * at - start, edge);
        if (along >= 0 && along <= edge.LengthSquared()) (share, normal) = (at, outward);
    }

    static void MeetDisc(Vector2 point, Vector2 way, Vector2 centre, float radius, ref float share, ref Vector2 normal)
    {
        var from = point - centre;
        float a = way.LengthSquared(), b = Vector2.Dot(from, way), c = from.LengthSquared() - radius * radius, root = b * b - a * c;
        if (b >= 0 || root < 0 || c < -Slack) return;
        float at = MathF.Max(0, (-b - MathF.Sqrt(root)) / a);
        if (at < share) (share, normal) = (at, (from + way * at) / radius);
    }

    /// <summary>Entry and exit on the normal of each edge: the last entry gives moment and normal.</summary>
    static bool PolygonMeets(in Convex moving, Vector2 way, in Convex other, out float share, out Vector2 normal)
    {
        share = -1;
        normal = default;
        float leave = 1;
        for (int i = 0; i < moving.Points.Length + other.Points.Length; i++)
        {
            var axis = i < other.Points.Length ? other.Normals[i] : -moving.Normals[i - other.Points.Length];
            var (near, far) = (Span(moving, axis), Span(other, axis));
            float speed = Vector2.Dot(axis, way);
            if (MathF.Abs(speed) < 1e-9f)
            {
                if (near.Low > far.High || near.High < far.Low) return false;
                continue;
            }
            float enter = (speed < 0 ? far.High - near.Low : far.Low - near.High) / speed;
            if (enter > share) (share, normal) = (enter, speed < 0 ? axis : -axis);
            leave = MathF.Min(leave, (speed < 0 ? far.Low - near.High : far.High - near.Low) / speed);
            if (share > leave) return false;
        }
        bool isHit = share > -Slack;
        share = MathF.Max(0, share);
        return isHit;
    }

    static (float Low, float High) Span(in Convex shape, Vector2 axis)
    {
        float low = float.MaxValue, high = float.MinValue;
        foreach (var point in shape.Points)
        {
            float at = Vector2.Dot(point, axis);
            (low, high) = (MathF.Min(low, at), MathF.Max(high, at));
        }
        return (low, high);
    }
}
