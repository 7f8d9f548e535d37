namespace Drellix.Game.App.Field.Geometry;

public static class VectorExtension
{
    /// <summary>How much faster than it moves a point settles to y and z 0.</summary>
    const float SettleSpeed = 12;

    public static Vector2 Add(this Vector2 origin, Vector2 other) => origin + other;

    public static Vector3 Add(this Vector3 origin, Vector3 other) => origin + other;

    public static Vector3 Add(this Vector3 origin, float x, float y, float z) => origin + new Vector3(x, y, z);

    public static Vector2 Subtract(this Vector2 origin, Vector2 other) => origin - other;

    public static Vector3 Subtract(this Vector3 origin, Vector3 other) => origin - other;

    /// <summary>Goes to a point while it settles to y and z 0.</summary>
    public static Vector3 MoveTowards(this Vector3 current, Vector3 target, float maxDistanceDelta)
    {
        float rest = 1 - Math.Clamp(SettleSpeed * maxDistanceDelta, 0, 1);
        return Vectors.Toward(current with { Y = current.Y * rest, Z = current.Z * rest }, target, maxDistanceDelta);
    }

    /// <summary>Exactly equal along the chosen axes; false when none is chosen.</summary>
    public static bool EqualsExtension(this Vector3 origin, Vector3 other, bool checkX, bool checkY, bool checkZ) =>
        (checkX || checkY || checkZ) && (!checkX || origin.X == other.X) && (!checkY || origin.Y == other.Y) && (!checkZ || origin.Z == other.Z);

    /// <summary>A point around the origin on the ground.</summary>
    public static Vector3 RandomOnRing(float minRange, float maxRange)
    {
        var random = World.Current.Random;
        return (random.OnCircle() * random.Range(minRange, maxRange)).At(0);
    }
}
