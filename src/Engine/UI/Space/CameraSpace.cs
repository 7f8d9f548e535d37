namespace Drellix.Engine.UI.Space;

/// <summary>Between the 3D world and the canvas, through a camera.</summary>
public static class CameraSpace
{
    /// <summary>Canvas point, and the distance in front of the camera as z.</summary>
    public static Vector3 WorldToCanvas(this Camera camera, Vector3 world)
    {
        var screen = camera.WorldToScreen(world);
        return UITree.FromScreen(screen.Flat()).At(screen.Z);
    }

    /// <summary>The point of the ground, or of another height, that is seen at a canvas point.</summary>
    public static Vector3? CanvasToWorld(this Camera camera, Vector2 canvas, float z = 0) => camera.ScreenToPlane(UITree.ToScreen(canvas), z);
}
