namespace Drellix.Engine.UI.Space;

/// <summary>From the 3D world to the canvas, through a camera.</summary>
public static class CameraSpace
{
    /// <summary>Canvas point, and the distance in front of the camera as z.</summary>
    public static Vector3 WorldToCanvas(this Camera camera, Vector3 world)
    {
        var screen = camera.WorldToScreen(world);
        return UITree.FromScreen(screen.Flat()).At(screen.Z);
    }
}
