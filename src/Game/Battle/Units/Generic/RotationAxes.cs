/*
 * Maps an axis to its unit vector; a value other than X and Y gives Z.
 */
namespace Drellix.Game.Battle.Units;

public static class RotationAxes
{
    /// <summary>One unit along it.</summary>
    public static Vector3 Direction(this RotationAxis axis) => axis switch
    {
        RotationAxis.X => Vector3.UnitX,
        RotationAxis.Y => Vector3.UnitY,
        _ => Vector3.UnitZ,
    };
}
