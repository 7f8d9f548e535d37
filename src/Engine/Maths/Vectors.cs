namespace Drellix.Engine.Maths;

/// <summary>What the vector types lack. All single precision, so that step counts come out the same everywhere.</summary>
public static class Vectors
{
    /// <summary>Length 1 in the same direction, or zero for a vector without one.</summary>
    public static Vector3 Normal(this Vector3 v)
    {
        float length = v.Length();
        return length > 1e-5f ? v / length : default;
    }

    public static Vector2 Normal(this Vector2 v)
    {
        float length = v.Length();
        return length > 1e-5f ? v / length : default;
    }

    public static bool HasDirection(this Vector3 v) => v.LengthSquared() >= 1e-10f;

    public static bool HasDirection(this Vector2 v) => v.LengthSquared() >= 1e-10f;

    /// <summary>The part on the map.</summary>
    public static Vector2 Flat(this Vector3 v) => new(v.X, v.Y);

    public static Vector3 At(this Vector2 v, float z) => new(v, z);

    public static Vector3 WithZ(this Vector3 v, float z) => new(v.X, v.Y, z);

    public static bool AreEqual(Vector3 a, Vector3 b) => (a - b).LengthSquared() < 1e-10f;

    public static bool AreNear(float a, float b) => MathF.Abs(a - b) <= MathF.Max(1e-6f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), float.Epsilon * 8);

    public static float Toward(float from, float to, float most) => MathF.Abs(to - from) <= most ? to : from + MathF.CopySign(most, to - from);

    public static Vector3 Toward(Vector3 from, Vector3 to, float most)
    {
        var way = to - from;
        float length = way.Length();
        return length <= most || length == 0 ? to : from + way / length * most;
    }

    public static Vector2 Toward(Vector2 from, Vector2 to, float most)
    {
        var way = to - from;
        float length = way.Length();
        return length <= most || length == 0 ? to : from + way / length * most;
    }

    /// <summary>Turned in the plane, counter-clockwise.</summary>
    public static Vector2 Turned(this Vector2 v, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * (MathF.PI / 180));
        return new Vector2(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos);
    }

    /// <summary>Degrees between two directions, 0..180.</summary>
    public static float AngleBetween(Vector2 a, Vector2 b) => MathF.Abs(SignedAngle(a, b));

    /// <summary>Degrees from one direction to another, counter-clockwise positive.</summary>
    public static float SignedAngle(Vector2 from, Vector2 to) =>
        MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to)) * (180 / MathF.PI);

    public static float AngleBetween(Vector3 a, Vector3 b)
    {
        float size = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return size < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / size, -1, 1)) * (180 / MathF.PI);
    }

    public static float SignedAngle(Vector3 from, Vector3 to, Vector3 axis) =>
        Vector3.Dot(axis, Vector3.Cross(from, to)) < 0 ? -AngleBetween(from, to) : AngleBetween(from, to);

    public static Vector3 Bezier(Vector3 a, Vector3 b, Vector3 c, float t)
    {
        float s = 1 - t;
        return s * s * a + 2 * s * t * b + t * t * c;
    }

    public static Vector3 Bezier(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float t)
    {
        float s = 1 - t;
        return s * s * s * a + 3 * s * s * t * b + 3 * s * t * t * c + t * t * t * d;
    }

    /// <summary>A curve of three or four pivots, a line through the first two of any other number. The share may lie beyond 0..1.</summary>
    public static Vector3 Bezier(ReadOnlySpan<Vector3> pivots, float t) => pivots.Length switch
    {
        3 => Bezier(pivots[0], pivots[1], pivots[2], t),
        4 => Bezier(pivots[0], pivots[1], pivots[2], pivots[3], t),
        _ => pivots[0] + (pivots[1] - pivots[0]) * t,
    };

    /// <summary>Where the line through a point meets the plane of the given z; null when it runs along it.</summary>
    public static Vector3? MeetPlane(Vector3 point, Vector3 direction, float z) =>
        MathF.Abs(direction.Z) < 1e-9f ? null : point + direction * ((z - point.Z) / direction.Z);

    /// <summary>Where two segments cross, if they do.</summary>
    public static Vector2? Cross(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        Vector2 r = b - a, s = d - c;
        float size = r.X * s.Y - r.Y * s.X;
        if (MathF.Abs(size) < 1e-9f) return null;
        var way = c - a;
        float t = (way.X * s.Y - way.Y * s.X) / size, u = (way.X * r.Y - way.Y * r.X) / size;
        return t is >= 0 and <= 1 && u is >= 0 and <= 1 ? a + t * r : null;
    }
}
