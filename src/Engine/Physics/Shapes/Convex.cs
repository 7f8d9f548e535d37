namespace Drellix.Engine.Physics.Shapes;

/// <summary>
/// A convex shape on the map: a circle, which is a middle with a radius (0 for a ray's tip), or a polygon with its points
/// counter-clockwise and the outward normals of the edges that begin there.
/// </summary>
struct Convex(int corners)
{
    public readonly Vector2[] Points = corners > 0 ? new Vector2[corners] : [], Normals = corners > 0 ? new Vector2[corners] : [];
    public Vector2 Middle;
    public float Radius;

    public readonly bool IsRound => Points.Length == 0;

    public readonly Extent Extent
    {
        get
        {
            if (IsRound) return new Extent(Middle, Middle).Grown(Radius);
            Vector2 min = Points[0], max = min;
            for (int i = 1; i < Points.Length; i++) (min, max) = (Vector2.Min(min, Points[i]), Vector2.Max(max, Points[i]));
            return new Extent(min, max);
        }
    }

    public readonly int Next(int index) => index + 1 == Points.Length ? 0 : index + 1;

    /// <summary>Works out the rest after the points changed.</summary>
    public void Complete()
    {
        Middle = default;
        for (int i = 0; i < Points.Length; i++)
        {
            var edge = Points[Next(i)] - Points[i];
            Normals[i] = Vector2.Normalize(new Vector2(edge.Y, -edge.X));
            Middle += Points[i] / Points.Length;
        }
    }

    public void Shift(Vector2 by)
    {
        Middle += by;
        for (int i = 0; i < Points.Length; i++) Points[i] += by;
    }
}
