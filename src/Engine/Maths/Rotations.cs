namespace Drellix.Engine.Maths;

/// <summary>
/// Rotations of the left-handed world: x right, y up the map, z away from the viewer. Local axes are right +x, up +y,
/// forward +z. Ready-made look helpers are right-handed, so all of them stand here.
/// </summary>
public static class Rotations
{
    const float ToRadians = MathF.PI / 180, ToDegrees = 180 / MathF.PI;

    /// <summary>Stands a body on the map, facing up the map.</summary>
    public static readonly Quaternion OnMapUp = FromEuler(-90, 0, 0);

    /// <summary>Stands a body on the map, facing the player's side.</summary>
    public static readonly Quaternion OnMapDown = FromEuler(90, 0, 180);

    /// <summary>The look of a shot of the player's guns.</summary>
    public static readonly Quaternion Shot = FromEuler(-90, 180, 0);

    /// <summary>Degrees, applied z, then x, then y.</summary>
    public static Quaternion FromEuler(Vector3 degrees) => FromEuler(degrees.X, degrees.Y, degrees.Z);

    public static Quaternion FromEuler(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(y * ToRadians, x * ToRadians, z * ToRadians);

    /// <summary>Degrees in 0..360, so that a tilt of -30 reads 330.</summary>
    public static Vector3 ToEuler(Quaternion q)
    {
        float sinX = 2 * (q.W * q.X - q.Y * q.Z);
        float x, y, z;
        if (MathF.Abs(sinX) > 0.99999f)
        {
            x = MathF.CopySign(90, sinX);
            y = MathF.Atan2(2 * (q.W * q.Y - q.X * q.Z), 1 - 2 * (q.Y * q.Y + q.Z * q.Z)) * ToDegrees;
            z = 0;
        }
        else
        {
            x = MathF.Asin(sinX) * ToDegrees;
            y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) * ToDegrees;
            z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) * ToDegrees;
        }
        return new Vector3(Angles.To360(x), Angles.To360(y), Angles.To360(z));
    }

    public static Quaternion Look(Vector3 forward) => Look(forward, Vector3.UnitY);

    /// <summary>
    /// The rotation whose forward axis is the given one and whose up axis is as near to <paramref name="up"/> as can be.
    /// A zero forward gives identity: test first to keep an old rotation.
    /// </summary>
    public static Quaternion Look(Vector3 forward, Vector3 up)
    {
        if (forward.LengthSquared() < 1e-10f) return Quaternion.Identity;
        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(up, z);
        if (x.LengthSquared() < 1e-10f) x = Vector3.Cross(MathF.Abs(z.Y) < 0.9f ? Vector3.UnitY : -Vector3.UnitZ * MathF.Sign(z.Y), z);
        x = Vector3.Normalize(x);
        return FromAxes(x, Vector3.Cross(z, x), z);
    }

    /// <summary>The shortest turn that takes one direction to another.</summary>
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        from = from.Normal();
        to = to.Normal();
        float dot = Vector3.Dot(from, to);
        if (dot > 0.999999f || from == default || to == default) return Quaternion.Identity;
        if (dot < -0.999999f)
        {
            var axis = Vector3.Cross(Vector3.UnitX, from);
            if (axis.LengthSquared() < 1e-6f) axis = Vector3.Cross(Vector3.UnitY, from);
            return Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.PI);
        }
        return Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to), 1 + dot));
    }

    public static Quaternion About(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis.Normal(), degrees * ToRadians);

    /// <summary>Degrees between two rotations, 0 when they are nearly equal.</summary>
    public static float Angle(Quaternion a, Quaternion b)
    {
        float dot = MathF.Min(1, MathF.Abs(Quaternion.Dot(a, b)));
        return dot > 0.999999f ? 0 : 2 * MathF.Acos(dot) * ToDegrees;
    }

    /// <summary>Turns towards a rotation by at most the given degrees.</summary>
    public static Quaternion Toward(Quaternion from, Quaternion to, float degrees)
    {
        float angle = Angle(from, to);
        return angle == 0 ? to : Quaternion.Slerp(from, to, MathF.Min(1, degrees / angle));
    }

    /// <summary>Equal but for <c>1 - |dot| &lt; tolerance</c>. The all-zero quaternion is far from everything.</summary>
    public static bool AreNear(Quaternion a, Quaternion b, float tolerance = 1e-4f) => 1 - MathF.Abs(Quaternion.Dot(a, b)) < tolerance;

    static Quaternion FromAxes(Vector3 x, Vector3 y, Vector3 z) => Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new Matrix4x4(
        x.X, x.Y, x.Z, 0,
        y.X, y.Y, y.Z, 0,
        z.X, z.Y, z.Z, 0,
        0, 0, 0, 1)));
}
