using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Draws the map of one vehicle. Its nodes stand in its template, in the order of their numbers.</summary>
public sealed class MapNodeView : Component
{
    /// <summary>How far above the middle the sheet of a chosen node hangs, so that the panel below leaves it free.</summary>
    const float ChosenHeight = 278;

    /// <summary>The same without the panel: the way goes on upwards.</summary>
    const float StartHeight = -530;

    /// <summary>A higher panel would cut through whoever stands at the bench.</summary>
    const float RoomBelowBench = 584;

    /// <summary>An even higher one would leave only the tops of her tools.</summary>
    const float RoomBelowTools = 700;

    /// <summary>Seconds.</summary>
    const float FocusTime = 0.3f, UnlockStep = 0.2f;

    [Setting("Looks of nodes and lines.")] NodeItemSO _nodeItemSo;
    [Setting("Holds nodes and lines.")] UIRect _centerTrans;
    [Setting("Added to the width and height that the nodes take.")] Vector2 _padding = new(350);

    [Setting("Stands below the first sheet.")] UIRect _bench;
    [Setting("Takes its place above a high panel.")] UIRect _lowBench;

    TuningNode[]? _mapNodes;
    LineConnection[]? _lineConnections;
    TuningGround[]? _grounds;
    TuningNode? _currentNode;
    Map? _map;

    public UIRect RectTransform => (UIRect)Transform;

    TuningGround[] Grounds => _grounds ??= [.. Object.GetAllBelow<TuningGround>(withInactive: true)];

    TuningNode[] Nodes => _mapNodes ??= [.. Object.GetAllBelow<TuningNode>(withInactive: true)];

    LineConnection[] Lines => _lineConnections ??= [.. Object.GetAllBelow<LineConnection>(withInactive: true)];

    public void ShowMap(Map? map)
    {
        if (map is null)
        {
            Log.Warning("Map was null in MapView.ShowMap()");
            return;
        }
        StopRoutines();
        RectTransform.KillTweens();
        _map = map;
        for (int i = 0; i < Nodes.Length; i++) Nodes[i].SetUp(map.GetNode(i), _nodeItemSo);
        foreach (var ground in Grounds) ground.Refresh();
        SetAttainableNodes();
        SetLineColors();
        UnHighlight();
        _currentNode?.UnChoose();
        _currentNode = null;
        RefreshMapSize();
    }

    /// <param name="picture">The vehicle on all sheets; null for none.</param>
    public void Draw(object? picture)
    {
        foreach (var ground in Grounds) ground.Draw(picture);
    }

    /// <summary>A high panel leaves room for the tools alone.</summary>
    /// <param name="covered">Height of the panel that lies over the map.</param>
    public void LeaveRoom(float covered)
    {
        _bench.Object.SetActive(covered < RoomBelowBench);
        _lowBench.Object.SetActive(covered is >= RoomBelowBench and < RoomBelowTools);
    }

    /// <summary>The vehicle is better by this node.</summary>
    public void Celebrate(TuningNode node) => SheetOf(node).Celebrate();

    public void SetAttainableNodes()
    {
        bool isNew = _map!.unlockNodes.Count == 0;
        if (isNew) _map.AddCanUnlockNode(0);
        foreach (var node in Nodes)
            if (node.Node is { } shown) node.SetState(StateOf(shown.nodeID));
        if (isNew) GetNode(0)?.SetFirstNode();
    }

    public void SetLineColors()
    {
        foreach (var line in Lines)
        {
            line.Object.SetActive(line.From.Node is not null && line.To.Node is not null);
            line.SetState(line.From.CheckUnlocked() && line.To.CheckUnlocked() ? _nodeItemSo.LineVisitedImage : _nodeItemSo.LineLockedImage);
        }
    }

    public void ChooseNode(TuningNode node)
    {
        if (_currentNode != node) _currentNode?.UnChoose();
        _currentNode = node;
        node.Choose();
        FocusOnItem(node, FocusTime);
    }

    /// <param name="duration">Seconds; 0 jumps there.</param>
    public void FocusOnItem(TuningNode node, float duration) => Focus(node, ChosenHeight, duration);

    public void FocusOnFirstItem()
    {
        if (GetNode(0) is { } first) Focus(first, ChosenHeight, 0);
    }

    /// <summary>Shows a node and what comes after it.</summary>
    /// <param name="duration">Seconds; 0 jumps there.</param>
    public void ShowWayFrom(TuningNode node, float duration) => Focus(node, StartHeight, duration);

    /// <summary>The button of a node.</summary>
    public TuningNode? GetNode(int node) => node >= 0 && node < Nodes.Length && Nodes[node].Node is not null ? Nodes[node] : null;

    /// <summary>The line from a node to one that it opens.</summary>
    public LineConnection? FindLine(int fromNodeID, int toNodeID) =>
        Array.Find(Lines, line => line.From.Node?.nodeID == fromNodeID && line.To.Node?.nodeID == toNodeID);

    /// <param name="way">From the chosen node back to one that can be unlocked now.</param>
    public void HighlightUnlockWay(List<int> way)
    {
        if (way.Count == 0) return;
        foreach (var node in Nodes)
            if (node.Node is { } shown) node.ShowFXAttainable(way.Contains(shown.nodeID));
        foreach (var line in Lines) line.ShowFX(false);
        for (int i = 1; i < way.Count; i++) FindLine(way[i], way[i - 1])?.ShowFX(true);
        // The line that leads from the open part into the way belongs to it.
        var entrances = _map!.GetListNodeHaveSameOutgoingNodeID(way[^1]).FindAll(_map.unlockNodes.Contains);
        if (entrances.Count > 0) FindLine(entrances[0], way[^1])?.ShowFX(true);
    }

    public void UnHighlight()
    {
        foreach (var node in Nodes)
            if (!node.CheckUnlocked()) node.ShowFXAttainable(false);
        foreach (var line in Lines) line.ShowFX(false);
    }

    /// <summary>Opens the nodes of a way one after the other, from the open part to the chosen one.</summary>
    public IEnumerator<Wait> UnlockWay(List<int> way)
    {
        foreach (int node in way)
        {
            GetNode(node)?.SetState(NodeStates.Attainable);
            GetNode(node)?.ShowFXAttainable(false);
        }
        for (int i = way.Count - 1; i >= 0; i--)
        {
            yield return Wait.Seconds(UnlockStep);
            GetNode(way[i])?.UnlockNode();
            GetNode(way[i])?.SetState(NodeStates.Visited);
            SetLineColors();
        }
    }

    NodeStates StateOf(int node)
    {
        if (_map!.unlockNodes.Contains(node)) return NodeStates.Visited;
        return _map.canUnlockNodes.Contains(node) ? NodeStates.Attainable : NodeStates.Locked;
    }

    void RefreshMapSize()
    {
        Vector2 low = new(float.PositiveInfinity), high = new(float.NegativeInfinity);
        foreach (var node in Nodes)
        {
            if (node.Node is null) continue;
            (low, high) = (Vector2.Min(low, node.Pos), Vector2.Max(high, node.Pos));
        }
        if (low.X > high.X) return;
        _centerTrans.AnchoredPosition = -(low + high) / 2;
        RectTransform.Size = high - low + _padding;
    }

    TuningGround SheetOf(TuningNode node) =>
        Grounds.MinBy(ground => MathF.Abs(ground.Transform.LocalPosition.Y - node.RectTrans.LocalPosition.Y))!;

    /// <summary>Shows the whole sheet of a node.</summary>
    /// <param name="height">Canvas units above the middle of the view.</param>
    void Focus(TuningNode node, float height, float seconds)
    {
        var sheet = SheetOf(node);
        foreach (var ground in Grounds) ground.Light(ground == sheet);
        var place = RectTransform.FromCanvas(((UIRect)sheet.Transform).Centre) * RectTransform.LocalScale.Flat();
        var target = (new Vector2(0, height) - place).At(0);
        RectTransform.KillTweens();
        if (seconds > 0) RectTransform.MoveLocalTo(target, seconds);
        else RectTransform.LocalPosition = target;
    }
}
