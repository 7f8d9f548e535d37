namespace Drellix.Game.Battle.Missions;

/// <summary>
/// Shows more of a field than other battles do, most of it behind the squad. It opens when <see cref="CameraFollow"/> has
/// measured the plain picture, so who is awake, seen or aimed at stays the same. In the area of a boss it waits until that is shown.
/// </summary>
public sealed class WideLens : Component
{
    [Setting("Upright opening angle in degrees.")] float fieldOfView = 47;
    [Setting("Degrees between its line of sight and straight down.")] float tilt = 26;
    [Setting("Canvas units by which all lies higher in the picture.")] float raise;
    [Setting("Stays in the middle between left and right.")] Transform? middle;
    [Setting("Seconds that it takes to open.")] float opening;

    protected override void OnStarted()
    {
        var camera = Object.Get<Camera>() ?? World.Scenery.Cameras.Main!;
        if (middle is not null && camera.Object.Get<SquadInPicture>() is { } sides) sides.Middle = middle;
        var rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -tilt * MathF.PI / 180);
        if (opening > 0) StartRoutine(Open(camera, rotation));
        else (camera.FieldOfView, camera.Transform.Rotation, camera.Shift) = (fieldOfView, rotation, camera.Shift with { Y = raise });
    }

    IEnumerator<Wait> Open(Camera camera, Quaternion rotation)
    {
        var (plainAngle, plainRotation) = (camera.FieldOfView, camera.Transform.Rotation);
        for (float share = 0; share < 1;)
        {
            share = MathF.Min(share + World.Time.Delta / opening, 1);
            float eased = share * share * (3 - 2 * share);
            camera.FieldOfView = plainAngle + (fieldOfView - plainAngle) * eased;
            camera.Transform.Rotation = Quaternion.Slerp(plainRotation, rotation, eased);
            camera.Shift = camera.Shift with { Y = raise * eased };
            yield return Wait.NextPlayedFrame;
        }
    }
}
