/*
 * Tells whether a place lies inside a figure, looking at X and Y alone, so height plays no part.
 * Corners are read at each call, so a figure follows its transforms.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A part of the map that raids spare.</summary>
public abstract class AExceptionArea : Component
{
    public abstract bool ContainPosition(Vector3 position);
}

public sealed class TriangleException : AExceptionArea
{
    [Setting("A corner.", Required = true)] Transform _a, _b, _c;

    public override bool ContainPosition(Vector3 position)
    {
        var (corner, place) = (_a.Position.Flat(), position.Flat());
        Vector2 one = _c.Position.Flat() - corner, other = _b.Position.Flat() - corner, way = place - corner;
        // Twice the area, with a sign. Dividing by it below makes the order of the corners
        // irrelevant; zero means that they lie on one line and enclose nothing.
        float size = Cross(one, other);
        if (size == 0) return false;
        // Shares of the way along both sides from _a. With _a (0,0), _b (4,0), _c (0,4), the place
        // (1,1) gives 0.25 and 0.25 and is inside; (3,3) gives 0.75 twice, and a sum of 1.5 is
        // outside.
        float along = Cross(way, other) / size, aside = Cross(one, way) / size;
        return along >= 0 && aside >= 0 && along + aside < 1;
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}

/// <summary>Four corners, counter-clockwise. They may move.</summary>
public sealed class RectangleException : AExceptionArea
{
    [Setting("A corner.", Required = true)] Transform _a, _b, _c, _d;

    public override bool ContainPosition(Vector3 position) =>
        IsLeftOf(_a, _b, position) && IsLeftOf(_b, _c, position) && IsLeftOf(_c, _d, position) && IsLeftOf(_d, _a, position);

    /// <summary>
    /// The sign of the cross product gives the side; a place on the edge itself counts as inside.
    /// Clockwise corners would flip the sign and shut out the inner places.
    /// </summary>
    static bool IsLeftOf(Transform from, Transform to, Vector3 place)
    {
        Vector3 edge = to.Position - from.Position, way = place - from.Position;
        return edge.X * way.Y - edge.Y * way.X >= 0;
    }
}
