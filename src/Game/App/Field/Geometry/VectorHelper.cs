namespace Drellix.Game.App.Field.Geometry;

/// <summary>Directions on the map. Degrees count from +x, counter-clockwise.</summary>
public static class VectorHelper
{
    /// <summary>Turns a direction and gives it a new length.</summary>
    public static Vector2 RotateBy(Vector2 root, float degree, float magnitude) =>
        Angles.DirectionFromRight(Angles.FromRight(root) + degree) * magnitude;

    /// <summary>The same on the map; the height stays.</summary>
    public static Vector3 Rotate2DBy(Vector3 root, float degree, float magnitude) => RotateBy(root.Flat(), degree, magnitude).At(root.Z);

    public static void GetPoint2DAtDegree(float degree, out Vector2 point) => point = Angles.DirectionFromRight(degree);

    /// <summary>A point at a distance from the pivot and at its height, turned on from where the root lies.</summary>
    public static Vector3 RotatePoint2DAroundPivot(Vector3 root, Vector3 pivot, float degree, float magnitude) =>
        pivot + RotateBy((root - pivot).Flat(), degree, magnitude).At(0);

    /// <summary>Each axis moves by itself.</summary>
    public static Vector3 MoveToward(Vector3 current, Vector3 target, float maxDelta) => new(
        Vectors.Toward(current.X, target.X, maxDelta), Vectors.Toward(current.Y, target.Y, maxDelta), Vectors.Toward(current.Z, target.Z, maxDelta));
}
