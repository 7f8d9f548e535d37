/*
 * Turns an arrow toward its target in each frame while the arrow is visible, and hides it once the
 * target is gone. SetTarget stores the target and shows or hides the arrow; RestartPointing can
 * show it later. The arrow's own active state is the only switch that OnFrame reads.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>An arrow that turns to what it was told.</summary>
public sealed class PointingTowardTarget : Component
{
    [Setting("Points to the right at rest.")] Transform _pointingObject;

    Transform? _target;

    /// <param name="immediate">Else it waits until it is started again.</param>
    public void SetTarget(Transform? target, bool immediate)
    {
        _target = target;
        if (immediate) RestartPointing();
        else StopPointing();
    }

    public void StopPointing() => _pointingObject.Object.Hide();

    public void RestartPointing()
    {
        // Without a living target the arrow stays hidden, and Aim leaves its rotation alone.
        _pointingObject.Object.SetActive(_target.IsAlive());
        Aim();
    }

    protected override void OnCreated() => StopPointing();

    protected override void OnFrame()
    {
        if (!_pointingObject.Object.IsActive) return;
        if (_target.IsAlive()) Aim();
        else StopPointing();
    }

    void Aim()
    {
        if (_target.IsAlive()) _pointingObject.LocalRotation = Rotations.FromEuler(0, 0, Angles.FromRight((_target.Position - Transform.Position).Flat()));
    }
}
