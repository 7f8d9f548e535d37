/*
 * Turns a closed list of corners into counter-clockwise convex pieces. Split cleans the list,
 * reverses it if it runs clockwise, cuts off triangles until three corners are left, drops flat
 * pieces and lets JoinNeighbours merge the rest. Joining finds common edges by exact equality, so
 * corners must be copied unchanged.
 */
namespace Drellix.Engine.Physics.Shapes;

/// <summary>Splits a closed outline into convex pieces: ears are cut off, then neighbours joined while they stay convex.</summary>
static class Outline
{
    /// <summary>Counter-clockwise pieces; none for an outline without an area.</summary>
    public static Vector2[][] Split(IEnumerable<Vector2> outline)
    {
        var rest = WithoutRepeats(outline);
        if (rest.Count < 3 || MathF.Abs(Area(rest)) < 1e-6f) return [];
        if (Area(rest) < 0) rest.Reverse();

        var pieces = new List<List<Vector2>>();
        while (rest.Count > 3)
        {
            // Where no ear is found the search stops at the last corner, which is cut regardless,
            // so each round removes one corner and the loop ends.
            int ear = 0;
            while (ear < rest.Count - 1 && !IsEar(rest, ear)) ear++;
            pieces.Add([At(rest, ear - 1), rest[ear], At(rest, ear + 1)]);
            rest.RemoveAt(ear);
        }
        pieces.Add(rest);
        pieces.RemoveAll(static piece => Area(piece) < 1e-6f);
        JoinNeighbours(pieces);
        return [.. pieces.Select(static piece => piece.ToArray())];
    }

    /// <summary>
    /// Drops corners within 0.0001 of the one kept before, then those at the end that lie as near
    /// to the first.
    /// </summary>
    static List<Vector2> WithoutRepeats(IEnumerable<Vector2> outline)
    {
        var points = new List<Vector2>();
        foreach (var point in outline)
            if (points.Count == 0 || Vector2.DistanceSquared(points[^1], point) > 1e-8f) points.Add(point);
        while (points.Count > 1 && Vector2.DistanceSquared(points[^1], points[0]) <= 1e-8f) points.RemoveAt(points.Count - 1);
        return points;
    }

    static void JoinNeighbours(List<List<Vector2>> pieces)
    {
        for (int i = 0; i < pieces.Count; i++)
        {
            for (int j = i + 1; j < pieces.Count; j++)
            {
                if (Join(pieces[i], pieces[j]) is not { } both) continue;
                pieces[i] = both;
                pieces.RemoveAt(j);
                // The grown piece may now fit ones refused before, so the search starts again at i
                // + 1.
                j = i;
            }
        }
    }

    static bool IsEar(List<Vector2> points, int index)
    {
        Vector2 a = At(points, index - 1), b = points[index], c = At(points, index + 1);
        if (Turn(a, b, c) <= 0) return false;
        foreach (var point in points)
            if (point != a && point != b && point != c && Turn(a, b, point) >= 0 && Turn(b, c, point) >= 0 && Turn(c, a, point) >= 0) return false;
        return true;
    }

    /// <summary>Two pieces with a common edge as one; null when it would not be convex.</summary>
    static List<Vector2>? Join(List<Vector2> a, List<Vector2> b)
    {
        for (int i = 0; i < a.Count; i++)
        {
            // Neighbours run along their common edge in opposite directions. Two triangles give 3
            // corners of a and 1 of b.
            int j = b.IndexOf(At(a, i + 1));
            if (j < 0 || At(b, j + 1) != a[i]) continue;
            var both = new List<Vector2>();
            for (int k = 1; k <= a.Count; k++) both.Add(At(a, i + k));
            for (int k = 2; k < b.Count; k++) both.Add(At(b, j + k));
            for (int k = 0; k < both.Count; k++)
                if (Turn(At(both, k - 1), both[k], At(both, k + 1)) < -1e-6f) return null;
            return both;
        }
        return null;
    }

    /// <summary>
    /// Positive when counter-clockwise: (0, 0), (1, 0), (1, 1) gives 0.5.
    /// </summary>
    static float Area(List<Vector2> points)
    {
        float sum = 0;
        for (int i = 0; i < points.Count; i++) sum += Cross(points[i], At(points, i + 1));
        return sum / 2;
    }

    static float Turn(Vector2 a, Vector2 b, Vector2 c) => Cross(b - a, c - b);

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>
    /// Wraps round at both ends: with 4 corners, -1 reads corner 3 and 5 reads corner 1.
    /// </summary>
    static Vector2 At(List<Vector2> points, int index) => points[(index + points.Count) % points.Count];
}
