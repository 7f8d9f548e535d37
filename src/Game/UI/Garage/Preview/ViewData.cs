/*
 * Holds a camera's opening angle, offset and rotation as settings that other code can read but
 * only this class can set.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>From where a camera looks.</summary>
public sealed class ViewData
{
    [Setting("Upright opening angle in degrees.")] public float CameraFOV { get; private set; } = 34;

    [Setting("Beside what carries the camera, in world units.")] public Vector3 CameraPosition { get; private set; }

    [Setting("Angles in degrees.")] public Vector3 CameraRotation { get; private set; }
}
