namespace Drellix.Game.DevTools.NodeMaps;

/// <summary>What the tables say about a node, written on its place on the map.</summary>
public abstract class NodeInfo : Component
{
    readonly List<NodeInfo> _outGoingNode = [];

    public int ID { get; set; }

    /// <summary>Numbers of the nodes that this one opens.</summary>
    public int[] OutGoing { get; private set; } = [];

    protected NodeMapManager Parent { get; private set; } = null!;

    public void Init(NodeMapManager parent) => Parent = parent;

    /// <summary>Writes down what it holds.</summary>
    public virtual void Validate()
    {
    }

    public void Save()
    {
        Validate();
        OutGoing = [.. _outGoingNode.Select(node => node.ID)];
    }

    public void AddOutgoing(NodeInfo to)
    {
        if (!_outGoingNode.Contains(to)) _outGoingNode.Add(to);
        Save();
    }
}
