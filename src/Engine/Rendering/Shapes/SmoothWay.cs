namespace Drellix.Engine.Rendering.Shapes;

/// <summary>A line on the ground that bends smoothly through points.</summary>
/// <param name="isClosed">It ends where it begins.</param>
readonly struct SmoothWay(Vector2[] points, bool isClosed)
{
    public bool IsClosed => isClosed;

    public Vector2 Start => points[0];

    int Parts => isClosed ? points.Length : points.Length - 1;

    /// <summary>How many steps of about this length it takes.</summary>
    public int StepsOf(float length)
    {
        int steps = 0;
        for (int i = 0; i < Parts; i++) steps += Math.Max(1, (int)MathF.Round(Vector2.Distance(points[i], points[(i + 1) % points.Length]) / length));
        return steps;
    }

    /// <summary>The place at a share of it, and the direction to its right there.</summary>
    public (Vector2 Place, Vector2 Across) At(float share)
    {
        float at = share * Parts;
        int from = Math.Min((int)at, Parts - 1);
        Vector2 a = Point(from - 1), b = Point(from), c = Point(from + 1), d = Point(from + 2);
        float t = at - from;
        var place = 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));
        var way = (0.5f * (c - a + 2 * (2 * a - 5 * b + 4 * c - d) * t + 3 * (3 * b - a - 3 * c + d) * (t * t))).Normal();
        return (place, new Vector2(way.Y, -way.X));
    }

    Vector2 Point(int index) => isClosed ? points[(index + points.Length) % points.Length] : points[Math.Clamp(index, 0, points.Length - 1)];
}
