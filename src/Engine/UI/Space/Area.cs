/*
 * Keeps an upright rectangle as two corners and makes a new value for each change, without
 * checking that Min lies below Max.
 */
namespace Drellix.Engine.UI.Space;

/// <summary>An upright rectangle, y up.</summary>
public readonly record struct Area(Vector2 Min, Vector2 Max)
{
    public Vector2 Size => Max - Min;

    public Vector2 Centre => (Min + Max) / 2;

    public float Width => Max.X - Min.X;

    public float Height => Max.Y - Min.Y;

    public bool Contains(Vector2 point) => point.X >= Min.X && point.X <= Max.X && point.Y >= Min.Y && point.Y <= Max.Y;

    /// <summary>
    /// Shared edges do not count, unlike in Contains: 0 to 1 and 1 to 2 do not touch.
    /// </summary>
    public bool Touches(in Area other) => Min.X < other.Max.X && other.Min.X < Max.X && Min.Y < other.Max.Y && other.Min.Y < Max.Y;

    /// <summary>
    /// Areas that lie apart give one turned inside out: 0 to 1 within 2 to 3 has width -1.
    /// </summary>
    public Area Within(in Area other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    /// <summary>Smaller by the given sides, never turned inside out.</summary>
    public Area Inside(in Sides sides)
    {
        Vector2 min = Min + new Vector2(sides.Left, sides.Bottom), max = Max - new Vector2(sides.Right, sides.Top);
        // Sides that are too wide leave size 0: width 10 less 8 and 8 gives 8 to 8.
        return new Area(min, Vector2.Max(min, max));
    }

    public Area Grown(float by) => new(Min - new Vector2(by), Max + new Vector2(by));

    public Area Moved(Vector2 by) => new(Min + by, Max + by);

    /// <summary>The upright rectangle around this one after a change of space.</summary>
    public Area Through(in Matrix3x2 matrix)
    {
        // A turn can make any corner the outermost, so all four are moved.
        Vector2 a = Vector2.Transform(Min, matrix), b = Vector2.Transform(Max, matrix);
        Vector2 c = Vector2.Transform(new Vector2(Min.X, Max.Y), matrix), d = Vector2.Transform(new Vector2(Max.X, Min.Y), matrix);
        return new Area(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
