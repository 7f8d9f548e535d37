namespace Drellix.Game.Battle.Combat;

/// <summary>
/// Rotations of what moves on the field, whose up axis points to the camera. Units look along their forward axis, vehicles of
/// the squad along their backward one, and shots fly along their upward one.
/// </summary>
public static class Heading
{
    static readonly Vector3 _toCamera = -Vector3.UnitZ;

    /// <returns>The identity without a direction.</returns>
    public static Quaternion OfUnit(Vector3 way)
    {
        way.Z = 0;
        return way.HasDirection() ? Rotations.Look(way, _toCamera) : Quaternion.Identity;
    }

    public static Quaternion OfVehicle(Vector2 way) => OfUnit((-way).At(0));

    public static Quaternion OfShot(Vector3 way) => Rotations.Look(_toCamera, way.WithZ(0).Normal());

    /// <param name="angle">Degrees from up, counter-clockwise.</param>
    public static Quaternion OfShot(float angle) => Rotations.FromEuler(0, 0, angle);

    /// <summary>Turns a part of a unit to a place, for one physics step. On top of the place it keeps its heading.</summary>
    /// <param name="speed">Degrees a second.</param>
    public static void TurnTo(Transform part, Vector3 place, float speed)
    {
        var way = (place - part.Position).WithZ(0);
        if (way.HasDirection()) part.Rotation = Rotations.Toward(part.Rotation, OfUnit(way), speed * GameTime.StepLength);
    }

    public static void SnapTo(Transform part, Vector3 place)
    {
        var way = (place - part.Position).WithZ(0);
        if (way.HasDirection()) part.Rotation = OfUnit(way);
    }
}
