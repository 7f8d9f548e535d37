using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Base;

/// <summary>A node of the base's maps: what can be crafted or improved.</summary>
public abstract class NodeBaseUI : NodeUI
{
    [Setting] public Button SelfBtn { get; private set; }
    [Setting("Number of the node in its table.")] int _nodeID;

    public int NodeID
    {
        get => _nodeID;
        set => _nodeID = value;
    }
}
