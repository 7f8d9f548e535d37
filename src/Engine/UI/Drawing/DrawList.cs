/*
 * Flattens the trees of active canvases into one array of steps that drawing and tap finding
 * share. Build walks each layer's tree, writes its steps as one unbroken run and then sorts the
 * layers through an index array. Draw plays the runs from back to front, and Find reads them from
 * front to back with the same matrices, so taps land where things were drawn. Both use what the
 * last Build left, so it has to run first.
 */
namespace Drellix.Engine.UI.Drawing;

/// <summary>
/// The nodes in the order in which they are seen, back to front: canvases and lifted nodes by their order, then by their
/// place in the tree. Its arrays grow once and are used again.
/// </summary>
sealed class DrawList
{
    /// <summary>
    /// A canvas or lifted node with its run of steps, From inclusive and To exclusive. The other
    /// values are what its ancestors hand down.
    /// </summary>
    struct Layer
    {
        public UIRect Root;
        public int Order, From, To;
        public Matrix3x2 Around;
        public float Alpha, Grey;
        public bool LetsThrough;
    }

    DrawStep[] _steps = new DrawStep[256];
    Layer[] _layers = new Layer[16];
    int[] _order = new int[16];
    int _stepCount, _layerCount;

    public void Build(List<UIRect> canvases)
    {
        // Lets go of the nodes and widgets of the last build, which slots beyond a shorter new
        // list would otherwise keep alive.
        Array.Clear(_steps, 0, _stepCount);
        _stepCount = _layerCount = 0;
        foreach (var canvas in canvases)
            if (canvas.Object.IsActive) AddLayer(canvas, Matrix3x2.Identity, 1, 0, false);
        // Lifted nodes are found on the way and make layers of their own.
        for (int i = 0; i < _layerCount; i++)
        {
            // A copy, because Add may append layers and so replace the array; From and To are
            // therefore written through the index.
            var layer = _layers[i];
            _layers[i].From = _stepCount;
            Add(layer.Root, layer.Around, layer.Alpha, layer.Grey, -1, layer.LetsThrough, isRoot: true);
            _layers[i].To = _stepCount;
        }
        SortLayers();
    }

    public void Draw(IPainter painter)
    {
        for (int i = 0; i < _layerCount; i++)
        {
            ref var layer = ref _layers[_order[i]];
            for (int at = layer.From; at < layer.To; at++) Draw(_steps[at], painter);
        }
    }

    /// <summary>All nodes at a point that take taps, topmost first.</summary>
    /// <param name="reach">Small controls are felt this far around their middle.</param>
    public void Find(Vector2 point, float reach, List<Hit> hits)
    {
        for (int i = _layerCount - 1; i >= 0; i--)
        {
            var layer = _layers[_order[i]];
            for (int at = layer.To - 1; at >= layer.From; at--)
            {
                ref var step = ref _steps[at];
                if (!step.TakesTaps || !step.Node.Object.IsActive || step.Node.Object.IsGone) continue;
                // A matrix without an inverse, such as one with scale 0, covers no area and cannot
                // be hit.
                if (!Matrix3x2.Invert(step.Matrix, out var back)) continue;
                var local = Vector2.Transform(point, back);
                var area = step.Node.Area;
                bool isExact = area.Contains(local);
                if ((isExact || IsNear(area, local, reach)) && !IsCut(step.Clip, point) && !IsClosed(step.Node)) hits.Add(new Hit(step.Node, isExact));
            }
        }
    }

    /// <summary>Since the list was built; an earlier tap of the same frame may have opened another screen.</summary>
    static bool IsClosed(UIRect node)
    {
        // Walks the real parents, so a lifted node is also closed by an ancestor outside its
        // layer.
        for (Transform? at = node; at is not null; at = at.Parent)
            if (at is UIRect { IsShown: false } or UIRect { Hits: false }) return true;
        return false;
    }

    static bool IsNear(in Area area, Vector2 point, float reach)
    {
        var way = Vector2.Abs(point - area.Centre);
        // Reach only widens small sides: with reach 20, a node 10 wide and 60 high is felt 20 to
        // each side of its centre and 30 up and down.
        return way.X <= MathF.Max(reach, area.Width / 2) && way.Y <= MathF.Max(reach, area.Height / 2);
    }

    bool IsCut(int clip, Vector2 point)
    {
        // Cuts are nested, so the point must lie inside each one up the chain, tested in that
        // cut's own space. Layers start at -1, so cuts around a lifted node don't apply to it.
        for (; clip >= 0; clip = _steps[clip].Clip)
        {
            ref var step = ref _steps[clip];
            if (!Matrix3x2.Invert(step.Matrix, out var back) || !step.Area.Contains(Vector2.Transform(point, back))) return true;
        }
        return false;
    }

    static void Draw(in DrawStep step, IPainter painter)
    {
        if (step.Kind == DrawKind.Unclip)
        {
            painter.PopClip();
            return;
        }
        // Cuts are pushed even when invisible or gone, because their Unclip step pops regardless
        // and the painter's stack must stay balanced.
        if (step.Kind != DrawKind.Clip && (step.Alpha <= 0 || step.Node.Object.IsGone)) return;
        painter.Transform = step.Matrix;
        painter.Alpha = step.Alpha;
        painter.Grey = step.Grey;
        if (step.Kind == DrawKind.Clip)
        {
            painter.PushClip(step.Area.Min, step.Area.Size);
            return;
        }
        if (step.Widget is not { } widget) return;
        widget.Seen = step.Matrix;
        // A widget that throws is logged and the remaining steps still run, including the Unclip
        // of a cut around it.
        try
        {
            if (step.Kind == DrawKind.Node) widget.Draw(painter);
            else widget.DrawAbove(painter);
        }
        catch (Exception error)
        {
            Log.Error(error, widget);
        }
    }

    void AddLayer(UIRect root, in Matrix3x2 around, float alpha, float grey, bool letsThrough)
    {
        if (_layerCount == _layers.Length)
        {
            Array.Resize(ref _layers, _layerCount * 2);
            Array.Resize(ref _order, _layerCount * 2);
        }
        _layers[_layerCount++] = new Layer { Root = root, Order = root.DrawnOrder, Around = around, Alpha = alpha, Grey = grey, LetsThrough = letsThrough };
    }

    /// <param name="around">What pressed or lifted nodes above do to their content, on the canvas.</param>
    void Add(UIRect node, in Matrix3x2 around, float alpha, float grey, int clip, bool letsThrough, bool isRoot = false)
    {
        if (!node.IsShown || !node.Object.IsActive || node.Object.IsGone) return;
        // The root is exempt, or it would queue itself again without end.
        if (node.Order is not null && !isRoot)
        {
            // Alpha and grey are passed on as inherited; the node's own are applied once, when its
            // layer is walked.
            AddLayer(node, around, alpha, grey, letsThrough);
            return;
        }
        // Alpha multiplies down the tree, 0.5 within 0.5 giving 0.25, while grey keeps the
        // strongest value.
        alpha *= node.Alpha;
        grey = MathF.Max(grey, node.Grey);
        // Once a node has Hits false, nothing below it takes taps, whatever its own setting.
        letsThrough |= node.Hits == false;
        var widget = node.Widget;
        var matrix = node.ToCanvas;
        var inner = around;
        int outerClip = clip;
        if (widget is not null)
        {
            ref readonly var look = ref widget.Look;
            // The node's own change stands left of the inherited one, so it is applied first and
            // the ancestors' changes then act on the result.
            if (look.Scale != 1 || look.Lift != 0) inner = Within(matrix, node.Area.Centre, look.Scale, new Vector2(0, look.Lift)) * inner;
            AddStep(DrawKind.Node, node, matrix * inner, alpha, grey, clip, !letsThrough && (node.Hits == true || widget.CatchesTaps));
            // Added after the Node step, so it moves the cut, the children and the Above step but
            // not the widget's own drawing.
            if (widget.Shift != default) inner = Within(matrix, default, 1, widget.Shift) * inner;
            if (widget.Clip is { } area)
            {
                AddStep(DrawKind.Clip, node, matrix * inner, alpha, grey, clip, false);
                // Children refer to this step by index, while the step itself keeps the outer cut,
                // which forms the chain IsCut follows.
                clip = _stepCount - 1;
                _steps[clip].Area = area;
            }
        }
        else if (node.Hits == true) AddStep(DrawKind.Node, node, matrix * inner, alpha, grey, clip, !letsThrough);
        foreach (var child in node.ChildList)
            if (child is UIRect rect) Add(rect, inner, alpha, grey, clip, letsThrough);
        if (widget is null) return;
        // Closes the cut after the children and before the Above step, which is thus not cut by
        // its own node.
        if (clip != outerClip) AddStep(DrawKind.Unclip, node, default, alpha, grey, clip, false);
        AddStep(DrawKind.Above, node, matrix * inner, alpha, grey, clip, false);
    }

    /// <summary>A change in a node's own space, as seen on the canvas.</summary>
    static Matrix3x2 Within(in Matrix3x2 toCanvas, Vector2 centre, float scale, Vector2 shift) =>
        Matrix3x2.Invert(toCanvas, out var back)
            ? back * Matrix3x2.CreateScale(scale, centre) * Matrix3x2.CreateTranslation(shift) * toCanvas
            : Matrix3x2.Identity;

    void AddStep(DrawKind kind, UIRect node, in Matrix3x2 matrix, float alpha, float grey, int clip, bool takesTaps)
    {
        if (_stepCount == _steps.Length) Array.Resize(ref _steps, _stepCount * 2);
        _steps[_stepCount++] = new DrawStep
        {
            Kind = kind, Node = node, Widget = node.Widget, Matrix = matrix,
            Alpha = alpha, Grey = grey, Clip = clip, TakesTaps = takesTaps
        };
    }

    void SortLayers()
    {
        // Insertion sort that moves only indices and leaves equal orders as they were found:
        // orders 0, 5, 0 give the indices 0, 2, 1. A lifted node thus lies over a canvas of the
        // same order.
        for (int i = 0; i < _layerCount; i++)
        {
            int at = i;
            for (; at > 0 && _layers[_order[at - 1]].Order > _layers[i].Order; at--) _order[at] = _order[at - 1];
            _order[at] = i;
        }
    }
}
