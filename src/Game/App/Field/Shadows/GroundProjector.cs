namespace Drellix.Game.App.Field.Shadows;

/// <summary>
/// Puts something where the player sees a flying thing on the ground, so that what looks hit is hit.
/// </summary>
public abstract class GroundProjector : Component
{
    const int DefaultGap = 5, LargestGap = 30;

    [Setting("From the ground along the line of sight, below 0 towards the camera, in world units.")] float _baseZ = -0.1f;

    [Setting("Follows every so many frames, 1 to 30.")] int _gapFrame = DefaultGap;

    Camera? _camera;
    int _framesLeft;

    /// <summary>What flies.</summary>
    protected abstract Transform? Seen { get; }

    /// <summary>What is put on the ground.</summary>
    protected abstract Transform? Placed { get; }

    protected override void OnFilled() => _gapFrame = _gapFrame < 1 ? DefaultGap : Math.Min(_gapFrame, LargestGap);

    protected override void OnEnabled() => Project();

    protected override void OnFrame()
    {
        // What is hit depends on it: neither a slow loading nor a pause may change when it follows.
        if (World.Time.Delta == 0) return;
        _framesLeft--;
        if (_framesLeft <= 0) Project();
    }

    public void Project()
    {
        _framesLeft = _gapFrame;
        if (!_camera.IsAlive()) _camera = World.Scenery.Cameras.Main;
        if (_camera is null || !Seen.IsAlive() || !Placed.IsAlive()) return;
        var sight = Seen.Position - _camera.Position;
        if (PlaneHelper.GetIntersectionOnOxy(Seen.Position, sight, out var ground)) Placed.Position = ground + sight.Normal() * _baseZ;
    }
}
