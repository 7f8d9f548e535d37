namespace Drellix.Game.Battle.Projectiles;

static class Beams
{
    /// <summary>How far a beam gets, up to a length.</summary>
    /// <param name="walls">Layers at which it ends, as a mask.</param>
    public static float Reach(Vector3 from, Vector3 way, float length, int walls) =>
        World.Current.Physics.Ray(from.Flat(), way.Flat(), length, walls, out var wall) ? wall.Distance : length;

    /// <summary>Lays a beam from one place to another.</summary>
    /// <param name="line">What is seen of it, one world unit long.</param>
    public static void Span(Transform beam, Transform line, Vector3 from, Vector3 to)
    {
        var way = to - from;
        beam.Place(from, way.HasDirection() ? Rotations.Look(way, -Vector3.UnitZ) : Quaternion.Identity);
        line.LocalScale = line.LocalScale with { Z = MathF.Max(0.01f, way.Length()) };
    }
}
