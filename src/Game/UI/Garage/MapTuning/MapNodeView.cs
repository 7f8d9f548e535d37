using Drellix.Engine.Tweens;
using Drellix.Game.UI.Garage.NodeMaps;
using Drellix.Game.UI.Home.Icons;

namespace Drellix.Game.UI.Garage.MapTuning;

/// <summary>Draws the map of one vehicle. Its nodes stand in its template, in the order of their numbers.</summary>
public sealed class MapNodeView : Component
{
    /// <summary>How far above the middle a chosen node stands, so that the panel below leaves it free.</summary>
    const float ChosenHeight = 300;

    /// <summary>The same without the panel: the way goes on upwards.</summary>
    const float StartHeight = -300;

    /// <summary>Seconds.</summary>
    const float FocusTime = 0.3f, UnlockStep = 0.2f;

    [Setting("Looks of nodes and lines.")] NodeItemSO _nodeItemSo = null!;
    [Setting("Holds nodes and lines.")] UIRect _centerTrans = null!;
    [Setting("Added to the width and height that the nodes take.")] Vector2 _padding = new(350);

    TuningNode[]? _mapNodes;
    LineConnection[]? _lineConnections;
    TuningNode? _currentNode;
    Map? _map;

    public UIRect RectTransform => (UIRect)Transform;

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
        SetAttainableNodes();
        SetLineColors();
        _currentNode?.UnChoose();
        _currentNode = null;
        RefreshMapSize();
    }

    public void SetAttainableNodes()
    {
        foreach (var node in Nodes) node.SetState(NodeStates.Locked);
        bool isNew = _map!.unlockNodes.Count == 0;
        if (isNew) _map.AddCanUnlockNode(0);
        foreach (int node in _map.canUnlockNodes) GetNode(node)?.SetState(NodeStates.Attainable);
        if (isNew) GetNode(0)?.SetFirstNode();
        foreach (int node in _map.unlockNodes) GetNode(node)?.SetState(NodeStates.Visited);
    }

    public void SetLineColors()
    {
        foreach (var line in Lines)
        {
            line.ShowFX(false);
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
        if (GetNode(0) is { } first) ShowWayFrom(first, 0);
    }

    /// <summary>Shows a node and what comes after it.</summary>
    /// <param name="duration">Seconds; 0 jumps there.</param>
    public void ShowWayFrom(TuningNode node, float duration) => Focus(node, StartHeight, duration);

    /// <summary>The button of a node.</summary>
    public TuningNode? GetNode(int node) => node >= 0 && node < Nodes.Length && Nodes[node].Node is not null ? Nodes[node] : null;

    /// <param name="way">From the chosen node back to one that can be unlocked now.</param>
    public void HighlightUnlockWay(List<int> way)
    {
        if (way.Count == 0) return;
        foreach (var node in Nodes)
            if (node.Node is { } shown) node.ShowFXAttainable(way.Contains(shown.nodeID));
        // The line that leads from the open part into the way belongs to it.
        int open = _map!.GetListNodeHaveSameOutgoingNodeID(way[^1]).Find(_map.unlockNodes.Contains);
        bool hasOpen = _map.unlockNodes.Count > 0;
        foreach (var line in Lines)
        {
            if (line.From.Node is not { nodeID: var from } || line.To.Node is not { nodeID: var to }) continue;
            int at = way.IndexOf(to);
            line.ShowFX(at >= 0 && (at == way.Count - 1 ? hasOpen && from == open : from == way[at + 1]));
        }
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

    /// <param name="height">Canvas units above the middle of the view.</param>
    void Focus(TuningNode node, float height, float seconds)
    {
        var place = RectTransform.FromCanvas(node.RectTrans.Centre) * RectTransform.LocalScale.Flat();
        var target = (new Vector2(0, height) - place).At(0);
        RectTransform.KillTweens();
        if (seconds > 0) RectTransform.MoveLocalTo(target, seconds);
        else RectTransform.LocalPosition = target;
    }
}
