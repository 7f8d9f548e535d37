namespace Drellix.Game.UI.Battle;

/// <summary>Where the sign of a thing stands on the canvas. Points have their distance in front of the camera as z.</summary>
public static class OffScreenIndicatorCore
{
    /// <summary>From the edges of the canvas to signs that are kept on it.</summary>
    const float EdgeX = 80, EdgeY = 200;

    static readonly Vector2 _half = UIRect.Screen / 2;

    public static bool IsTargetVisible(Vector3 point) => point.Z > 0 && MathF.Abs(point.X) < _half.X && MathF.Abs(point.Y) < _half.Y;

    public static bool IsTargetVisibleWithinHeight(Vector3 point) => MathF.Abs(point.Y) < _half.Y;

    public static Vector2 KeepOnScreen(Vector3 point) => new(KeepWithinWidth(point).X, Math.Clamp(point.Y, EdgeY - _half.Y, _half.Y - EdgeY));

    public static Vector2 KeepWithinWidth(Vector3 point) => new(Math.Clamp(point.X, EdgeX - _half.X, _half.X - EdgeX), point.Y);

    /// <summary>The point of the frame towards a target, and the way there in degrees from the right.</summary>
    /// <param name="bounds">Half the size of the frame.</param>
    public static (Vector2 Place, float Angle) GetArrowIndicatorPositionAndAngle(Vector3 point, Vector2 bounds)
    {
        // What lies behind the camera is seen on the wrong side.
        var way = point.Z < 0 ? -point.Flat() : point.Flat();
        float slope = way.X == 0 ? float.PositiveInfinity : way.Y / way.X;
        float x = way.X > 0 ? bounds.X : -bounds.X;
        float y = slope * x;
        if (float.IsInfinity(slope) || MathF.Abs(y) > bounds.Y)
        {
            y = way.Y > 0 ? bounds.Y : -bounds.Y;
            x = y / slope;
        }
        return (new Vector2(x, y), Angles.FromRight(way));
    }
}
