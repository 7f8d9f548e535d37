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
    public static (Vector2 Place, float Angle) GetArrowIndicatorPositionAndAngle(Vector3 point, SignFrame frame)
    {
        // What lies behind the camera is seen on the wrong side.
        var way = point.Z < 0 ? -point.Flat() : point.Flat();
        return (frame.Meet(way), Angles.FromRight(way));
    }
}
