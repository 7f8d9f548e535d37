namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// What the check of the content says to guns that miss whoever stands still. An emitter aims from its own place, but its shots leave from the
/// muzzle: as far as that lies beside the line of the aim, so far do they pass beside the target.
/// </summary>
static class AimLine
{
    /// <summary>World units from a gun to the squad in a usual fight.</summary>
    const float Reach = 8;

    /// <summary>World units. Shots that pass further out than that are not to hit: they keep the squad from going there.</summary>
    const float Flank = 2.5f;

    /// <param name="origin">From where it aims.</param>
    /// <param name="rig">The part that turns to the target.</param>
    public static string? FindOffset(Transform origin, Transform rig, Transform muzzle)
    {
        float beside = OffsetOf(origin, rig, muzzle);
        return beside <= GameServices.HalfPlayerSize ? null
            : $"its shots pass up to {beside:0.0} units beside who stands still; put the emitter on the muzzle or on the part that turns.";
    }

    /// <param name="gap">Degrees between the two ways in the middle of a fan; 0 where one flies at the target.</param>
    public static string? FindGap(float gap)
    {
        float beside = Reach * MathF.Sin(float.DegreesToRadians(gap / 2));
        return beside is <= GameServices.HalfPlayerSize or >= Flank ? null : "its fan has an even number of ways, so that its gap lies at the target.";
    }

    /// <summary>The most for any place of the target. What does not turn with the rig may lie on any side of the line.</summary>
    static float OffsetOf(Transform origin, Transform rig, Transform muzzle)
    {
        Vector2 from = origin.Position.Flat(), to = muzzle.Position.Flat();
        if (!IsOn(muzzle, rig)) return Vector2.Distance(from, to);
        var pivot = IsOn(origin, rig) ? from : rig.Position.Flat();
        Vector2 ahead = rig.Forward.Flat().Normal(), way = to - pivot;
        return MathF.Abs(ahead.X * way.Y - ahead.Y * way.X) + Vector2.Distance(pivot, from);
    }

    static bool IsOn(Transform part, Transform rig) => part == rig || (part.Parent is { } parent && IsOn(parent, rig));
}
