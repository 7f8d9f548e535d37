namespace Drellix.Game.Battle.Strategies;

/// <summary>How boats move: ahead, in arcs, and never ashore.</summary>
static class SailingHull
{
    /// <summary>Turns the hull towards its way and takes it ahead as far as there is water; with its way across the bow it only turns.</summary>
    /// <param name="way">Where the agent wants to go.</param>
    /// <param name="turnSpeed">Degrees a second.</param>
    /// <returns>The place after this step.</returns>
    public static Vector2 Sail(Transform hull, Vector3 here, Vector2 way, PathAgent agent, float turnSpeed, float deltaTime)
    {
        if (way.HasDirection()) hull.Rotation = Rotations.Toward(hull.Rotation, Heading.OfUnit(way.At(0)), turnSpeed * deltaTime);
        var ahead = hull.Forward.Flat().Normal();
        float share = MathF.Max(0, Vector2.Dot(ahead, way.Normal()));
        var next = here.Flat() + ahead * (agent.MaxSpeed * share * deltaTime);
        return agent.IsFree(next.At(0)) ? next : here.Flat() + way;
    }
}
