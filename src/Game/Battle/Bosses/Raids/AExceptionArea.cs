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
        float size = Cross(one, other);
        if (size == 0) return false;
        float along = Cross(way, other) / size, aside = Cross(one, way) / size;
        return along >= 0 && aside >= 0 && along + aside < 1;
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
