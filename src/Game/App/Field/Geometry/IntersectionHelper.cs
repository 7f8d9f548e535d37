namespace Drellix.Game.App.Field.Geometry;

public static class IntersectionHelper
{
    /// <summary>Whether two segments meet, ends included. Parallel ones never do.</summary>
    public static bool Intersects(Vector2 a1, Vector2 a2, Vector2 b1, Vector2 b2, out Vector2 intersection)
    {
        var met = Vectors.Cross(a1, a2, b1, b2);
        intersection = met ?? default;
        return met is not null;
    }
}
