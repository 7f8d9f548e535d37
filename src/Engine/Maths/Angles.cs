namespace Drellix.Engine.Maths;

/// <summary>Plane angles in degrees, counter-clockwise. Two starts are in use; the names say which.</summary>
public static class Angles
{
    const float ToRadians = MathF.PI / 180, ToDegrees = 180 / MathF.PI;

    /// <summary>The same angle in 0..360.</summary>
    public static float To360(float degrees)
    {
        degrees %= 360;
        if (degrees < 0) degrees += 360;
        return degrees >= 360 ? 0 : degrees;
    }

    /// <summary>The shortest way from one angle to another, in -180..180.</summary>
    public static float Difference(float from, float to)
    {
        float way = To360(to - from);
        return way > 180 ? way - 360 : way;
    }

    public static float Toward(float from, float to, float most)
    {
        float way = Difference(from, to);
        return MathF.Abs(way) <= most ? to : from + MathF.CopySign(most, way);
    }

    /// <summary>Shapes and plane helpers measure from +x.</summary>
    public static float FromRight(Vector2 direction) => To360(MathF.Atan2(direction.Y, direction.X) * ToDegrees);

    public static Vector2 DirectionFromRight(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * ToRadians);
        return new Vector2(cos, sin);
    }

    /// <summary>Bullet patterns measure from +y: 90 points to -x.</summary>
    public static float FromUp(Vector2 direction) => To360(MathF.Atan2(direction.Y, direction.X) * ToDegrees - 90);

    public static Vector2 DirectionFromUp(float degrees) => DirectionFromRight(degrees + 90);
}
