namespace Drellix.Game.App.Screens.Lists;

/// <summary>
/// Tells where to scroll so that a node comes into view. Positions go from 0 to 1 on each axis, (1, 1) is the top; an axis on
/// which everything fits keeps its value.
/// </summary>
public sealed class ScrollRectEnsureVisible : Component
{
    Scroll Scroll => field ??= Get<Scroll>()!;

    /// <summary>The node's middle comes to the middle of the view.</summary>
    public Vector2 GetNormalizedPosition(UIRect target) => PositionFor(Scroll.Rect.FromCanvas(target.Centre));

    /// <summary>The node's middle comes as far from the middle of the view as it is from the anchor's now.</summary>
    public Vector2 GetNormalizedPosition(UIRect target, UIRect anchor) => PositionFor(anchor.FromCanvas(target.Centre));

    /// <summary>The node's upper edge comes into the upper half of the view.</summary>
    /// <param name="offset">Canvas units that it then lies higher.</param>
    public Vector2 GetNormalizedPositionForItemOnTop(UIRect target, float offset)
    {
        float up = Scroll.Viewport.Min.Y * 0.5f - target.Area.Min.Y + offset;
        return PositionFor(Scroll.Rect.FromCanvas(target.Centre + new Vector2(0, up * target.Parent!.Scale.Y)));
    }

    public void ForceScrollNormalizedToTarget(UIRect target) => Scroll.NormalPosition = GetNormalizedPosition(target);

    /// <summary>Whether all of the node lies in the view. Where both axes scroll, one of them is enough.</summary>
    public bool CheckTargetVisibility(UIRect target)
    {
        Area view = Scroll.Viewport, item = target.AreaIn(Scroll.Rect);
        bool isAcross = view.Min.X <= item.Min.X && item.Max.X <= view.Max.X, isUp = view.Min.Y <= item.Min.Y && item.Max.Y <= view.Max.Y;
        return Scroll.Axis switch
        {
            ScrollAxis.Horizontal => isAcross,
            ScrollAxis.Vertical => isUp,
            _ => isAcross || isUp,
        };
    }

    Vector2 PositionFor(Vector2 item)
    {
        Vector2 range = Scroll.Range, way = item - Scroll.Viewport.Centre, now = Scroll.NormalPosition;
        var position = now + new Vector2(range.X > 0 ? way.X / range.X : 0, range.Y > 0 ? way.Y / range.Y : 0);
        return Scroll.Ends == ScrollEnds.Free ? position : Vector2.Clamp(position, Vector2.Zero, Vector2.One);
    }
}
