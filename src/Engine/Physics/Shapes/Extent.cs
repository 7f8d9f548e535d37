/*
 * Keeps the lowest and the highest corner, and gives new rectangles rather than changing its own.
 */
namespace Drellix.Engine.Physics.Shapes;

/// <summary>The rectangle around a shape, along the map's axes.</summary>
struct Extent(Vector2 min, Vector2 max)
{
    public Vector2 Min = min, Max = max;

    /// <summary>
    /// Touching borders count, as 0 to 1 and 1 to 2 do.
    /// </summary>
    public readonly bool Meets(in Extent other) =>
        Min.X <= other.Max.X && other.Min.X <= Max.X && Min.Y <= other.Max.Y && other.Min.Y <= Max.Y;

    public readonly Extent With(in Extent other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    public readonly Extent Grown(float by) => new(Min - new Vector2(by), Max + new Vector2(by));
}
