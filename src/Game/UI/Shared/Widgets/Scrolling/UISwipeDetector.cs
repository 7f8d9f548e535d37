namespace Drellix.Game.UI.Shared;

/// <summary>Tells a swipe to the left or right from all other movements of a finger.</summary>
public sealed class UISwipeDetector : Component, IPointerDrag
{
    [Setting("Canvas units that a finger must move.")] float _swipeThreshold = 40;

    Vector2 _way;

    public Action? OnSwipeLeft { get; set; }

    public Action? OnSwipeRight { get; set; }

    public void OnDragPossible(PointerEvent pointer) => _way = default;

    public void OnDrag(PointerEvent pointer) => _way += pointer.Delta;

    public void OnDragEnd(PointerEvent pointer)
    {
        if (MathF.Abs(_way.X) <= MathF.Max(_swipeThreshold, MathF.Abs(_way.Y))) return;
        (_way.X > 0 ? OnSwipeRight : OnSwipeLeft)?.Invoke();
    }
}
