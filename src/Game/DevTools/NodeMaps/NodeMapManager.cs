using Drellix.Game.UI.Garage;

namespace Drellix.Game.DevTools.NodeMaps;

/// <summary>Lays the rows of the table over the tuning map of a vehicle, and names the lines that the map lacks or has too many.</summary>
public sealed class NodeMapManager : Component
{
    [Setting("Lies over a node and shows its row.")] TuningNodeInfo _record;

    [Inject] readonly VehicleTuningBlueprint _tuning;

    public MapGenerateType Type => MapGenerateType.TUNING;

    public List<NodeInfo> NodeInfos { get; } = [];

    public IReadOnlyList<LineConnection> NodeLines => Transform.Parent!.Object.GetAllBelow<LineConnection>(withInactive: true);

    public IReadOnlyList<TuningNode> NodeUIs => Transform.Parent!.Object.GetAllBelow<TuningNode>(withInactive: true);

    /// <summary>Writes a record on each node of the map on which it lies.</summary>
    public void ShowRecords(int vehicleID)
    {
        foreach (var row in _tuning[vehicleID].TuningCollection)
        {
            var info = World.Content.Make(_record.Object, NodeUIs[row.NodeID].Transform).Get<TuningNodeInfo>()!;
            info.Init(this);
            info.SetUp(row);
            NodeInfos.Add(info);
        }
        foreach (var row in _tuning[vehicleID].TuningCollection)
            foreach (int next in row.OutgoingNode ?? []) NodeInfos[row.NodeID].AddOutgoing(NodeInfos[next]);
        CheckLineConnection();
    }

    /// <summary>Names each line after its two nodes.</summary>
    void CheckLineConnection()
    {
        var expected = NodeInfos.SelectMany(node => node.OutGoing.Select(next => $"Line {node.ID} - {next}")).ToHashSet();
        foreach (var line in NodeLines)
        {
            if (line.From.Node is not { } from || line.To.Node is not { } to) continue;
            line.Object.Name = $"Line {from.nodeID} - {to.nodeID}";
            if (!expected.Remove(line.Object.Name)) Log.Warning($"{line.Object.Name} is on the map, but not in the table.");
        }
        foreach (string missing in expected) Log.Warning($"{missing} is in the table, but not on the map.");
    }

    protected override void OnDestroyed()
    {
        foreach (var info in NodeInfos)
            if (info.IsAlive()) info.Object.Destroy();
    }
}
