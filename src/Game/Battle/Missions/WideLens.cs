namespace Drellix.Game.Battle.Missions;

/// <summary>
/// Shows more of a field than other battles do, most of it behind the squad. It opens when <see cref="CameraFollow"/> has
/// measured the plain picture, so who is awake, seen or aimed at stays the same. In the area of a boss it waits until that is shown.
/// </summary>
public sealed class WideLens : Component
{
    [Setting("Upright opening angle in degrees.")] float fieldOfView = 47;
    [Setting("Degrees between its line of sight and straight down.")] float tilt = 26;

    protected override void OnStarted()
    {
        var camera = Object.Get<Camera>() ?? World.Scenery.Cameras.Main!;
        camera.FieldOfView = fieldOfView;
        camera.Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -tilt * MathF.PI / 180);
    }
}
