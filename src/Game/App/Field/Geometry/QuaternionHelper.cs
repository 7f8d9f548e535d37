/*
 * Puts the new turn on the right of the product, which makes the axis the object's own; any value
 * besides X and Y turns about Z.
 */
namespace Drellix.Game.App.Field.Geometry;

public enum QuaternionAxis { X, Y, Z }

public static class QuaternionHelper
{
    /// <summary>Turns about the rotated object's own axis.</summary>
    public static Quaternion RotateBy(Quaternion quat, float degree, QuaternionAxis axis) => quat * Rotations.About(axis switch
    {
        QuaternionAxis.X => Vector3.UnitX,
        QuaternionAxis.Y => Vector3.UnitY,
        _ => Vector3.UnitZ,
    }, degree);
}
