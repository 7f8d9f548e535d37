/*
 * Steers the main camera by moving a goal and letting the view follow it. OnStarted takes over the
 * template's settings and notes the starting field of view and place; drags then shift _goal or,
 * with two fingers, change the field of view. OnFrame adds the wheel and runs Follow, the only
 * place where the camera's position is written after the start.
 */
namespace Drellix.Game.UI.Base;

/// <summary>
/// Leads the main camera over a scene with perspective: the view follows a finger softly, two fingers or the wheel bring it nearer,
/// never further away than it began.
/// </summary>
public sealed class MoveCam3dUiDetector : Component, IPointerDrag
{
    const int Fingers = 2;

    /// <summary>One notch of the wheel counts as so many canvas units between two fingers.</summary>
    const float WheelStep = 40;

    [Setting("The main camera sees as this one does, which then rests.")] Camera _templateCamera;
    [Setting("Canvas units that a finger moves before the view follows.")] float _thresholdToMove = 20;
    [Setting("Degrees by which the view can become narrower.")] float _maxDeltaZoomSize = 20;
    [Setting("Seconds by which the view is behind the finger.")] float _smoothTime = 0.3f;
    [Setting("World units for a canvas unit, with the view as wide as it began.")] float _speedMove = 0.015f;
    [Setting("Degrees for a canvas unit between two fingers.")] float _speedZoom = 0.05f;

    /// <summary>
    /// Last position of each finger, by pointer id, or null while it is up. Only the ids 0 and 1
    /// fit.
    /// </summary>
    readonly Vector2?[] _touches = new Vector2?[Fingers];
    Camera _camera;
    Vector2 _goal, _velocity;
    float _originFieldOfView;
    bool _isMoving;

    float Spread => _touches[0] is { } first && _touches[1] is { } second ? Vector2.Distance(first, second) : 0;

    public bool OnDragBegin(PointerEvent pointer)
    {
        if (pointer.Target?.Transform is UIRect) return false;
        _touches[pointer.Id] = pointer.Position;
        _isMoving = false;
        return true;
    }

    public void OnDrag(PointerEvent pointer)
    {
        // Measured before the new position is stored, so that the difference is this event's
        // change. It is 0 with fewer than two fingers, which sends the event on to the moving
        // branches. Fingers going from 200 to 260 units apart narrow the view by 60 * 0.05 = 3
        // degrees.
        float before = Spread;
        _touches[pointer.Id] = pointer.Position;
        if (before > 0) Zoom(Spread - before);
        else if (_isMoving) _goal -= pointer.Delta * (_speedMove * _camera.FieldOfView / _originFieldOfView);
        else _isMoving = Vector2.Distance(pointer.Position, pointer.Start) >= _thresholdToMove;
    }

    public void OnDragEnd(PointerEvent pointer) => _touches[pointer.Id] = null;

    protected override void OnStarted()
    {
        _templateCamera.Enabled = false;
        _camera = World.Scenery.Cameras.Main!;
        _camera.CopyFrom(_templateCamera);
        _originFieldOfView = _camera.FieldOfView;
        _goal = _camera.Position.Flat();
    }

    protected override void OnFrame()
    {
        if (!World.Input.IsPointerOverUI) Zoom(World.Input.Wheel.Y * WheelStep);
        Follow(World.Time.RealDelta);
    }

    void Zoom(float nearer) =>
        _camera.FieldOfView = Math.Clamp(_camera.FieldOfView - nearer * _speedZoom, _originFieldOfView - _maxDeltaZoomSize, _originFieldOfView);

    /// <summary>As fast as it can without swinging beyond its goal.</summary>
    void Follow(float seconds)
    {
        // Exact step of a critically damped spring, so the path to a resting goal doesn't depend
        // on the frame rate. From rest, one unit away, 0.3 seconds give pull * seconds = 2 and
        // kept = 0.135, which leaves (1 + 2) * 0.135, about 0.41 units. _smoothTime must be above
        // zero.
        float pull = 2 / _smoothTime, kept = MathF.Exp(-pull * seconds);
        var away = _camera.Position.Flat() - _goal;
        var way = (_velocity + away * pull) * seconds;
        _velocity = (_velocity - way * pull) * kept;
        _camera.Transform.Position = (_goal + (away + way) * kept).At(_camera.Position.Z);
    }
}
