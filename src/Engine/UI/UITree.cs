namespace Drellix.Engine.UI;

/// <summary>
/// All canvases of a world. Each frame it lays out the nodes and writes down their order; the host then draws them, and
/// taps find them, by that same order.
/// </summary>
public sealed class UITree
{
    readonly List<UIRect> _canvases = [];
    readonly DrawList _drawn = new();
    readonly List<Hit> _hits = [];

    internal UITree(World world)
    {
        Styles = new StyleBook(world);
        world.Loop.During(FramePhase.Layout, Update);
        world.Texts.Changed += () => TextVersion++;
    }

    /// <summary>Used again by each search of a group.</summary>
    internal List<Toggle> Toggles { get; } = [];

    internal List<FollowPoint> Followers { get; } = [];

    public StyleBook Styles { get; }

    /// <summary>The host measures with its typefaces.</summary>
    public ITextMeasure Measure { get; set; } = new EvenMeasure();

    /// <summary>Canvas units from the lower left corner, as pointers and cameras count them, to the canvas.</summary>
    public static Vector2 FromScreen(Vector2 screen) => screen - UIRect.Screen / 2;

    public static Vector2 ToScreen(Vector2 canvas) => canvas + UIRect.Screen / 2;

    /// <summary>Real time at which a list last moved, under a finger or by itself.</summary>
    public float ScrolledAt { get; internal set; } = float.NegativeInfinity;

    /// <summary>Raised by a change of language; texts with terms then ask again.</summary>
    internal int TextVersion { get; private set; } = 1;

    public void Draw(IPainter painter) => _drawn.Draw(painter);

    /// <summary>Lays out and sorts everything now instead of at the end of the frame.</summary>
    public void Update()
    {
        _canvases.RemoveAll(static canvas => canvas.Object.IsGone || canvas.Parent is null);
        foreach (var follower in Followers) follower.Follow();
        foreach (var canvas in _canvases) Layout(canvas);
        _drawn.Build(_canvases);
    }

    /// <summary>Lays out one node and all below it now.</summary>
    public void Layout(UIRect node)
    {
        if (!node.Object.IsActive) return;
        var widget = node.Widget;
        if (widget is not null && !node.IsSizeGiven) node.TakeNatural(widget.NaturalSize);
        var children = node.ChildList;
        for (int i = 0; i < children.Count; i++)
            if (children[i] is UIRect child) Layout(child);
        if (widget is not null) Guard.Run(widget, static each => each.Arrange());
    }

    /// <summary>All nodes that take taps at a point of the canvas, topmost first.</summary>
    public void FindAll(Vector2 point, List<UIRect> into)
    {
        foreach (var hit in HitsAt(point)) into.Add(hit.Node);
    }

    internal void Find(Vector2 point, float reach, List<Hit> hits) => _drawn.Find(point, reach, hits);

    /// <summary>Who would receive a tap at a point of the canvas.</summary>
    public UIRect? TopAt(Vector2 point) => HitsAt(point) is [var top, ..] ? top.Node : null;

    internal void Join(UIRect canvas)
    {
        if (!_canvases.Contains(canvas)) _canvases.Add(canvas);
    }

    internal void Leave(UIRect rect) => _canvases.Remove(rect);

    List<Hit> HitsAt(Vector2 point)
    {
        _hits.Clear();
        _drawn.Find(point, 0, _hits);
        return _hits;
    }
}
