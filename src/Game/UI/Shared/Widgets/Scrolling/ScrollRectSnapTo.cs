namespace Drellix.Game.UI.Shared;

/// <summary>Scrolls so far that something inside the content stands at the middle of the view.</summary>
public sealed class ScrollRectSnapTo : Component
{
    [Setting("Left out, the one on its own node.")] Scroll? _scrollRect;
    [Setting("Canvas units from the middle.")] Vector2 _offset = new(0, 1);

    public void SnapTo(UIRect target)
    {
        var scroll = _scrollRect ??= Get<Scroll>()!;
        World.UI.Layout(scroll.Rect);
        var way = scroll.Rect.FromCanvas(target.Position.Flat()) - _offset;
        scroll.StopMoving();
        scroll.Offset += scroll.Axis switch
        {
            ScrollAxis.Vertical => new Vector2(0, -way.Y),
            ScrollAxis.Horizontal => new Vector2(way.X, 0),
            _ => new Vector2(way.X, -way.Y),
        };
    }
}
