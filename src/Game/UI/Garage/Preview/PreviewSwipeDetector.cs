namespace Drellix.Game.UI.Garage;

/// <summary>The area in which a finger turns the vehicle. A while after it has gone, the vehicle turns by itself again.</summary>
public sealed class PreviewSwipeDetector : Component, IPointerDown, IPointerUp, IPointerDrag
{
    [Setting("Seconds until the vehicle turns by itself again.")] float _timerWait = 1.2f;
    [Setting("Smaller movements are gathered, in canvas units.")] float _threshold = 2;
    [Setting] Calls _beginDragEvent = new();
    [Setting] Calls _endDragEvent = new();

    [Inject] readonly SignalBus _signalBus;

    readonly SwipePreview _swipePreview = new();
    readonly ChangeRotatePreviewState _changeRotatePreviewState = new();

    /// <summary>How often it was stopped or let go, also by a finger in another area.</summary>
    int _changes;

    float _gathered;

    public void OnPointerDown(PointerEvent pointer)
    {
        _gathered = 0;
        Fire(isRotate: false);
    }

    public bool OnDragBegin(PointerEvent pointer)
    {
        _beginDragEvent.Run();
        return true;
    }

    public void OnDrag(PointerEvent pointer)
    {
        _gathered += pointer.Delta.X;
        if (MathF.Abs(_gathered) < _threshold) return;
        Swipe(_gathered);
        _gathered = 0;
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        Swipe(0);
        _endDragEvent.Run();
    }

    public void OnPointerUp(PointerEvent pointer) => TurnAgain(_changes).Forget(this);

    protected override void OnCreated() => Listen<ChangeRotatePreviewState>(() => _changes++);

    /// <summary>Also when the area has closed meanwhile: the vehicle is seen behind it.</summary>
    async Task TurnAgain(int changes)
    {
        await Delay.Seconds(_timerWait);
        if (changes == _changes) Fire(isRotate: true);
    }

    void Swipe(float force)
    {
        _swipePreview.force = force;
        _signalBus.Fire(_swipePreview);
    }

    void Fire(bool isRotate)
    {
        _changeRotatePreviewState.isRotate = isRotate;
        _signalBus.Fire(_changeRotatePreviewState);
    }
}
