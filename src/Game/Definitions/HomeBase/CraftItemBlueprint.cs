namespace Drellix.Game.Definitions.HomeBase;

/// <summary>The craft trees of the tech lab, by <see cref="ItemType"/>.</summary>
[BlueprintReader("CraftItem")]
public sealed class CraftItemBlueprint : GenericBlueprintByRow<int, CraftItemData>;

public sealed class CraftItemData
{
    public int ID { get; init; }
    public CraftItemNodeCollection CraftItemNodeCollection { get; init; }
}

[KeysFromZero]
public sealed class CraftItemNodeCollection : SubBlueprintByRow<int, CraftItemNodeData>
{
    public CraftItemNodeData? GetCraftItemData(int nodeID) => GetValueOrDefault(nodeID);

    /// <summary>The nodes that lead to this one.</summary>
    public List<int> GetRequirementsWithNodeID(int nodeID) => [.. this.Where(node => node.OutgoingNode.Contains(nodeID)).Select(node => node.NodeID)];
}

public sealed class CraftItemNodeData
{
    public int NodeID { get; init; }

    /// <summary>What the node makes.</summary>
    public int ItemID { get; init; }

    /// <summary>The <see cref="ItemType"/> of the tree.</summary>
    public int TypeID { get; init; }

    /// <summary>The nodes that this one leads to.</summary>
    public int[] OutgoingNode { get; init; }

    /// <summary>Seconds.</summary>
    public int TimeRequired { get; init; }

    public ResourceRecord[] RequireResources { get; init; }

    /// <summary>Level of the tech lab.</summary>
    public int LevelReq { get; init; }

    /// <summary>A passive of staff, negative for none, and how many must have it.</summary>
    [AtLeast(2)]
    public int[] StaffSkillReq { get; init; }
}
