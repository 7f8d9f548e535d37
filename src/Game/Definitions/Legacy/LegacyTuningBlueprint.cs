/*
 * Answers what tuning nodes cost, for one node or for a set of them. The overload for a set asks
 * the other one for each node and hands all the costs to UIServices.Combine. A null set counts as
 * empty, and a node listed twice is charged twice.
 */
namespace Drellix.Game.Definitions.Legacy;

/// <summary>What tuning nodes cost under the earlier equipment system.</summary>
[BlueprintReader("LegacyTuning"), KeysFromZero]
public sealed class LegacyTuningBlueprint : GenericBlueprintByRow<int, LegacyTuningRecord>
{
    /// <summary>
    /// An unknown vehicle gives an empty cost, but the node is read without a check and must exist
    /// for that vehicle.
    /// </summary>
    public ResourceRecord[] GetResourceUnlock(int vehicleID, int nodeID) =>
        TryGetValue(vehicleID, out var vehicle) ? vehicle.TuningLevelCollection[nodeID].ResourceRecord : [];

    /// <summary>The cost of all these nodes, summed by kind.</summary>
    public ResourceRecord[] GetResourceUnlock(int vehicleID, IEnumerable<int>? nodes) =>
        UIServices.Combine((nodes ?? []).SelectMany(node => GetResourceUnlock(vehicleID, node)), showAmount: true, forceStaffFirst: false);
}

public sealed class LegacyTuningRecord
{
    public int ID { get; init; }
    public LegacyTuningLevelCollection TuningLevelCollection { get; init; }
}

public sealed class LegacyTuningLevelCollection : SubBlueprintByRow<int, LegacyTuningNodeRecord>;

public sealed class LegacyTuningNodeRecord
{
    public int NodeID { get; init; }
    public int Rank { get; init; }
    public int[] OutgoingNode { get; init; }
    public int LevelCanUnlock { get; init; }
    public TuningNodeData[] NodeData { get; init; }
    public ResourceRecord[] ResourceRecord { get; init; }
}
