namespace Drellix.Game.Definitions.Equipment;

/// <summary>One node of a vehicle's tuning graph. <paramref name="outgoing"/> are the nodes that it opens.</summary>
public sealed class Node(int vehicleID, int nodeID, int[] outgoing, int rank)
{
    public readonly int vehicleID = vehicleID;
    public readonly int nodeID = nodeID;
    public readonly int[] outgoing = outgoing;
    public readonly int rank = rank;
}
