/*
 * Compares two rotations through Rotations, by a range or by the angle between them; an angle
 * equal to the limit does not count as near.
 */
namespace Drellix.Game.App.Field.Geometry;

public static class QuaternionExtension
{
    public static bool Approximately(this Quaternion quatA, Quaternion quatB, float acceptableRange) => Rotations.AreNear(quatA, quatB, acceptableRange);

    /// <param name="acceptableAngle">Degrees.</param>
    public static bool ApproximatelyAngle(this Quaternion quatA, Quaternion quatB, float acceptableAngle) => Rotations.Angle(quatA, quatB) < acceptableAngle;
}
