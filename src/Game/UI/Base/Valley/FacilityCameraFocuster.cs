using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Base;

/// <summary>Leads the camera of the valley to a building and back.</summary>
public sealed class FacilityCameraFocuster : Component
{
    static readonly TweenProperty<Camera, float> _size = new(camera => camera.OrthographicSize, (camera, value) => camera.OrthographicSize = value);

    [Setting] Camera _baseCamera;
    [Setting] PanZoom _panZoom;
    [Setting("From a building to the camera that looks at it; to the side means towards the road.")] Vector2 _camLocalPos = new(1, -47.4f);
    [Setting("Half the height of the view on a building, in world units.")] float _zoomTo = 11;
    [Setting("Seconds.")] float _moveTime = 0.5f;

    Vector3 _originPosition;
    float _originSize;
    TweenRun _moving, _zooming;

    public void FocusTo(FacilityType type)
    {
        if (Find(type) is { } facility) FocusTo(facility);
    }

    /// <summary>The foot of a building on the canvas.</summary>
    public Vector2 PlaceOf(FacilityType type) => Find(type) is { } facility ? _baseCamera.WorldToCanvas(facility.Transform.Position).Flat() : default;

    public void FocusTo(Facility3DUI facility)
    {
        var place = facility.Transform.Position.Flat() + _camLocalPos with { X = -MathF.Sign(facility.Transform.Position.X) * _camLocalPos.X };
        Glide(place.At(_originPosition.Z), _zoomTo);
    }

    /// <summary>All of the valley.</summary>
    public void FocusOrigin() => Glide(_originPosition, _originSize);

    protected override void OnCreated()
    {
        _originPosition = _baseCamera.Position;
        _originSize = _baseCamera.OrthographicSize;
        Listen<ChangeTabSignal>(OnChangeTab);
    }

    /// <summary>Other tabs take the camera along; whoever comes back from a screen that covers them also sees all of the valley.</summary>
    void OnChangeTab(ChangeTabSignal signal)
    {
        // At its goal the view is on the map, which limits it anew. On the way to another tab this has ended already.
        _moving.Complete();
        _zooming.Complete();
        if (signal.targetTab != NavigateBtnEnum.None) return;
        _baseCamera.Transform.KillTweens();
        _baseCamera.Transform.Position = _originPosition;
    }

    Facility3DUI? Find(FacilityType type) => Object.GetAllBelow<Facility3DUI>().Find(each => each.FacilityType == type);

    void Glide(Vector3 to, float size)
    {
        _baseCamera.Transform.KillTweens();
        _zooming.Kill();
        _moving = _baseCamera.Transform.MoveTo(_panZoom.Clamp(to, size), _moveTime).On(Clock.Real);
        _zooming = World.Tweens.To(_baseCamera, _size, size, _moveTime).On(Clock.Real);
    }
}
