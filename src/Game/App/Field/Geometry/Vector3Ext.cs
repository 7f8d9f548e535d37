namespace Drellix.Game.App.Field.Geometry;

public static class Vector3Ext
{
    public static Vector2 ToVector2(this Vector3 v) => v.Flat();

    /// <param name="accuracy">Compared with the square of the distance.</param>
    public static bool Approximately(this Vector3 a, Vector3 b, float accuracy = 0.000001f) => Vector3.DistanceSquared(a, b) < accuracy;
}
