namespace Drellix.Game.Battle.Bosses;

/// <summary>What all rocket launchers do: one part turns to the target, another one lifts the tubes to the top of the way.</summary>
static class Launcher
{
    /// <summary>Share of the height of a missile's control point at which the tubes look.</summary>
    const float Lift = 0.35f;

    /// <param name="height">World units of the control point above the ground.</param>
    /// <param name="speed">Degrees a second.</param>
    /// <returns>It looks there.</returns>
    public static bool Aim(Transform turning, Transform lifting, Vector3 target, float height, float speed)
    {
        const float Close = 0.01f;
        float degrees = speed * GameTime.StepLength;
        var ahead = Heading.OfUnit(target - turning.Position);
        turning.Rotation = Rotations.Toward(turning.Rotation, ahead, degrees);
        var top = (target + lifting.Position) / 2 - Vector3.UnitZ * (height * Lift);
        var upwards = Rotations.Look(top - lifting.Position, -Vector3.UnitZ);
        lifting.Rotation = Rotations.Toward(lifting.Rotation, upwards, degrees);
        return Rotations.AreNear(turning.Rotation, ahead, Close) && Rotations.AreNear(lifting.Rotation, upwards, Close);
    }
}
