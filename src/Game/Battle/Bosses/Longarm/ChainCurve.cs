namespace Drellix.Game.Battle.Bosses;

public enum BezierRotatePlane { Oxy = 1, Ozx = 2, Oyz = 3 }

/// <summary>The wave that runs through a chain.</summary>
public static class ChainCurve
{
    /// <summary>Turns a direction within a plane and gives it a new length there; what it has beside the plane stays.</summary>
    public static Vector3 Rotate3DBy(Vector3 root, float degree, float magnitude, BezierRotatePlane plane)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degree) + plane switch
        {
            BezierRotatePlane.Oxy => MathF.Atan2(root.Y, root.X),
            BezierRotatePlane.Ozx => MathF.Atan2(root.X, root.Z),
            _ => MathF.Atan2(root.Z, root.Y),
        });
        return plane switch
        {
            BezierRotatePlane.Oxy => new Vector3(magnitude * cos, magnitude * sin, root.Z),
            BezierRotatePlane.Ozx => new Vector3(magnitude * sin, root.Y, magnitude * cos),
            BezierRotatePlane.Oyz => new Vector3(root.X, magnitude * cos, magnitude * sin),
            _ => default,
        };
    }

    /// <summary>A curve through five points.</summary>
    /// <param name="t">Share of the way, 0 to 1.</param>
    public static Vector3 Along(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, Vector3 p4, float t)
    {
        t = Math.Clamp(t, 0, 1);
        float u = 1 - t;
        return u * u * u * u * p0 + 4 * u * u * u * t * p1 + 6 * u * u * t * t * p2 + 4 * u * t * t * t * p3 + t * t * t * t * p4;
    }
}
