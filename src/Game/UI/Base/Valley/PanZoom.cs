using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Base;

/// <summary>
/// Moves the camera of the valley: what a finger touches stays below it, a flick lets the view glide, the wheel zooms. The view
/// never leaves the map.
/// </summary>
public sealed class PanZoom : Component, IPointerDrag
{
    /// <summary>Zoom for one notch of the wheel.</summary>
    const float WheelStep = 0.3f;

    /// <summary>Share of a glide's speed that is lost in a second, as a rate.</summary>
    const float Friction = 4;

    [Setting("Looks at the valley, without perspective.")] Camera _camera;
    [Setting("Lower left corner of the map.")] Vector2 _mapMin = new(-12, -23);
    [Setting("Upper right corner of the map.")] Vector2 _mapMax = new(12, 53);
    [Setting("Half the height of the view, in world units, with each change of the tab.")] float _originOrthoSize = 21;
    [Setting("Half the height of the view when it is closest, in world units.")] float _zoomOutMin = 1;
    [Setting("Half the height of the view when it is furthest, in world units.")] float _zoomOutMax = 8;
    [Setting("How fast it zooms.")] float _zoomMultiplier = 3;
    [Setting("Speed from which the view glides on, in canvas units a second.")] float _dragThreshold = 12;

    Vector2 _velocity;

    /// <summary>How far before the camera, up the map, the middle of the picture lies.</summary>
    float ViewDistance => MathF.Abs(_camera.Position.Z) * _camera.Forward.Y / _camera.Forward.Z;

    /// <summary>World units for a canvas unit, across and up the map.</summary>
    Vector2 Scale => new Vector2(1, 1 / _camera.Transform.Up.Y) * (2 * _camera.OrthographicSize / Camera.Screen.Y);

    public void Zoom(float increment)
    {
        if (increment == 0) return;
        float size = _camera.OrthographicSize;
        _camera.OrthographicSize = Math.Clamp(size - _zoomMultiplier * (size / _zoomOutMax * increment), _zoomOutMin, _zoomOutMax);
        Place(_camera.Position);
    }

    public void ResetZoom()
    {
        _velocity = default;
        // Beyond the map it is under way with the tabs.
        bool isOnMap = Clamp(_camera.Position, _camera.OrthographicSize) == _camera.Position;
        _camera.OrthographicSize = _originOrthoSize;
        if (isOnMap) Place(_camera.Position);
    }

    /// <summary>The nearest place from which a view of some size shows nothing beyond the map.</summary>
    public Vector3 Clamp(Vector3 position, float size)
    {
        float width = size * _camera.Aspect, distance = ViewDistance;
        position.X = Math.Clamp(position.X, _mapMin.X + width, _mapMax.X - width);
        position.Y = Math.Clamp(position.Y, _mapMin.Y + 1.5f * size - distance, _mapMax.Y - 2 * distance - 0.5f * size);
        return position;
    }

    public void OnDragPossible(PointerEvent pointer) => _velocity = default;

    /// <summary>A drag that begins on a button is none of the map.</summary>
    public bool OnDragBegin(PointerEvent pointer)
    {
        if (pointer.Target?.Transform is UIRect) return false;
        _camera.Transform.KillTweens();
        return true;
    }

    public void OnDrag(PointerEvent pointer)
    {
        Move(pointer.Delta);
        if (World.Time.RealDelta > 0) _velocity = Vector2.Lerp(_velocity, pointer.Delta / World.Time.RealDelta, 0.5f);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (_velocity.Length() < _dragThreshold) _velocity = default;
    }

    protected override void OnCreated() => Listen<ChangeTabSignal>(ResetZoom);

    protected override void OnFrame()
    {
        if (!World.Input.IsPointerOverUI) Zoom(World.Input.Wheel.Y * WheelStep);
        if (_velocity == default || World.Input.IsPointerHeld) return;
        float kept = MathF.Exp(-Friction * World.Time.RealDelta);
        Move(_velocity * ((1 - kept) / Friction));
        _velocity *= kept;
        if (_velocity.Length() < _dragThreshold) _velocity = default;
    }

    void Move(Vector2 way) => Place(_camera.Position - (way * Scale).At(0));

    /// <summary>An edge of the map ends a glide.</summary>
    void Place(Vector3 position)
    {
        var inside = Clamp(position, _camera.OrthographicSize);
        if (inside != position) _velocity = default;
        _camera.Transform.Position = inside;
    }
}
