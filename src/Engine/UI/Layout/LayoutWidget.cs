namespace Drellix.Engine.UI.Layout;

/// <summary>
/// Places its children by itself. It does so only when a size, a child or a setting has changed, so that children can be
/// moved by tweens meanwhile; switched off and on again it lays out anew.
/// </summary>
public abstract class LayoutWidget : Widget
{
    int _seen;

    [Setting("Space between neighbours, one number or across and down.")] public Vector2 Gap { get; set; }

    [Setting("Grows with its content, also where it has a size.")] public bool Fit { get; set; }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        _seen = 0;
    }

    protected internal override void Arrange()
    {
        if (Sign() == _seen) return;
        var content = Place(Rect.Area.Inside(Look.Pad)) + Look.Pad.Size;
        var size = Rect.Size;
        Rect.TakeNatural(content);
        if (Fit) Rect.TakeSize(FitSize(content));
        if (Rect.Size != size) Place(Rect.Area.Inside(Look.Pad));
        _seen = Sign();
    }

    /// <summary>Puts the children into an area and returns the size that they need.</summary>
    protected abstract Vector2 Place(in Area area);

    /// <summary>The size of a node that grows with its content.</summary>
    protected abstract Vector2 FitSize(Vector2 content);

    /// <summary>The next child from a place on that takes part; null after the last.</summary>
    protected UIRect? Next(ref int at)
    {
        var children = Rect.ChildList;
        while (at < children.Count)
            if (children[at++] is UIRect child && child.Object.IsActive && !child.Object.IsGone) return child;
        return null;
    }

    int Sign()
    {
        var hash = new HashCode();
        hash.Add(Rect.Size);
        hash.Add(Gap);
        hash.Add(Look.Pad);
        hash.Add(Look.Align);
        for (int at = 0; Next(ref at) is { } child;)
        {
            hash.Add(child.Object.Id);
            hash.Add(child.Size);
        }
        return hash.ToHashCode() | 1;
    }
}
