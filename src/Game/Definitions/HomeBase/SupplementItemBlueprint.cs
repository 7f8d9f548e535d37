namespace Drellix.Game.Definitions.HomeBase;

/// <summary>The supplements of the factory and the service center. Node ids are unique over the whole table.</summary>
[BlueprintReader("SupplementFacility"), KeysFromZero]
public sealed class SupplementItemBlueprint : GenericBlueprintByRow<int, SupplementItemData>
{
    public SupplementItemData? GetSupplementItemData(int nodeID) => this.FirstOrDefault(item => item.NodeID == nodeID);

    /// <summary>The nodes that must be unlocked before this one.</summary>
    public int[]? GetRequirementsWithNodeID(int nodeID) => GetSupplementItemData(nodeID)?.SupplementRequired;
}

public sealed class SupplementItemData
{
    public int ID { get; init; }

    /// <summary>A <see cref="SupplementItemType"/>.</summary>
    public int TypeID { get; init; }

    public int NodeID { get; init; }

    /// <summary>Place among the nodes of its type.</summary>
    public int Level { get; init; }

    /// <summary>A <see cref="FacilityType"/>.</summary>
    public int FacilityID { get; init; }

    public int FacilityLevelReq { get; init; }

    /// <summary>The value of the effect, a percent or an amount.</summary>
    public int Info { get; init; }

    public int[] SupplementRequired { get; init; }

    /// <summary>A passive of staff, negative for none, and how many must have it.</summary>
    [AtLeast(2)]
    public int[] StaffSkillRequired { get; init; }

    public ResourceRecord[] RequireResources { get; init; }
}
