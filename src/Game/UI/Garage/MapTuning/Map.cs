namespace Drellix.Game.UI.Garage;

/// <summary>
/// Which nodes of a vehicle are unlocked, which can be unlocked next, and the way to the others. A node is never in both
/// lists.
/// </summary>
public sealed class Map
{
    /// <param name="unlockNodes">Numbers of the unlocked nodes; the map changes this list.</param>
    public Map(Node[] nodes, List<int> unlockNodes)
    {
        this.nodes = [.. nodes];
        this.unlockNodes = unlockNodes;
        foreach (int unlocked in unlockNodes) OpenWaysFrom(unlocked);
    }

    /// <summary>By their numbers.</summary>
    public Node[] nodes { get; }

    /// <summary>In the order in which they were unlocked.</summary>
    public List<int> unlockNodes { get; }

    public List<int> canUnlockNodes { get; } = [];

    /// <summary>What can be unlocked now; a vehicle without a node begins with the first.</summary>
    public IEnumerable<int> NextNodes => unlockNodes.Count > 0 ? canUnlockNodes : nodes.Take(1).Select(static node => node.nodeID);

    public Node? GetNode(int nodeID) => nodeID >= 0 && nodeID < nodes.Length ? nodes[nodeID] : null;

    public void AddCanUnlockNode(int node)
    {
        if (!canUnlockNodes.Contains(node) && !unlockNodes.Contains(node)) canUnlockNodes.Add(node);
    }

    public void AddUnlockNode(int node)
    {
        if (!unlockNodes.Contains(node) && !canUnlockNodes.Contains(node)) unlockNodes.Add(node);
    }

    public void RemoveCanUnlockNode(int node) => canUnlockNodes.RemoveAll(each => each == node);

    public void MoveNodeToUnlockList(int node)
    {
        RemoveCanUnlockNode(node);
        AddUnlockNode(node);
    }

    /// <summary>What a node leads to can be unlocked next.</summary>
    public void OpenWaysFrom(int node)
    {
        foreach (int next in GetNode(node)?.outgoing ?? [])
            if (next != node && GetNode(next) is not null) AddCanUnlockNode(next);
    }

    /// <summary>The nodes that open this one.</summary>
    public List<int> GetListNodeHaveSameOutgoingNodeID(int nodeID) =>
        [.. nodes.Where(node => node.outgoing?.Contains(nodeID) == true).Select(node => node.nodeID)];

    /// <summary>
    /// The shortest way of locked nodes to this one, from it back to one that can be unlocked now. Of equally short ones the
    /// first in the order of the nodes; none for an unlocked node.
    /// </summary>
    public List<int> GetNearestListLockedNodeToUnlockNodeID(int nodeID)
    {
        if (unlockNodes.Contains(nodeID)) return [];
        var parents = GetListNodeHaveSameOutgoingNodeID(nodeID);
        if (parents.Exists(unlockNodes.Contains)) return [nodeID];
        List<int>? best = null;
        foreach (int parent in parents)
        {
            var way = GetNearestListLockedNodeToUnlockNodeID(parent);
            if (best is null || way.Count < best.Count) best = way;
        }
        return [nodeID, .. best ?? []];
    }
}
