namespace Drellix.Game.App.Field.Geometry;

/// <summary>The ground, on which x and y run, and planes above it.</summary>
public static class PlaneHelper
{
    public static Vector3 ProjectOnOxy(Vector3 vector) => vector.WithZ(0);

    /// <summary>On the ground, to the right of the way from one point to the other.</summary>
    public static Vector3 GetRightPerpendicularVectorAndParallelOxyFrom2Point(Vector3 p0, Vector3 p1) =>
        VectorHelper.Rotate2DBy(ProjectOnOxy(p1 - p0), -90, 1);

    /// <summary>The upper side of the plane that holds both points and lies level across their way.</summary>
    public static Vector3 GetIsoscelesPlaneNormalUpBetween2PointAndOxy(Vector3 p0, Vector3 p1) =>
        Vector3.Cross(p1 - p0, GetRightPerpendicularVectorAndParallelOxyFrom2Point(p0, p1)).Normal();

    /// <summary>Where a line meets the ground, before or behind the point; false for one that runs along it.</summary>
    public static bool GetIntersectionOnOxy(Vector3 point, Vector3 direction, out Vector3 intersectPoint) =>
        GetIntersectionOnPlaneParallelWithOxy(point, 0, direction, out intersectPoint);

    public static bool GetIntersectionOnPlaneParallelWithOxy(Vector3 pointOnLine, float z, Vector3 direction, out Vector3 intersectPoint)
    {
        var met = Vectors.MeetPlane(pointOnLine, direction, z);
        intersectPoint = met ?? pointOnLine;
        return met is not null;
    }
}
