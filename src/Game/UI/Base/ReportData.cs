/*
 * Plain rows that lists of the base show. They share the base type Data, so one list can mix
 * several kinds and tell them apart by type.
 */
namespace Drellix.Game.UI.Base;

// Rows of the reports and requirements of the base.

public sealed class DataResourceConversion : Data
{
    public ResourceType type;
    public float amount;
}

public sealed class ResourceReportData : Data
{
    public ResourceType type;
    public int itemId;
    public int amount;
    public int status;
    public string missionName = "";
}

public sealed class FacilityReportData : Data
{
    public FacilityType type;
}

public sealed class StaffReportData : Data
{
    /// <summary>
    /// May hold fewer people than a row has cards; the cards left over are given null.
    /// </summary>
    public List<StaffRecord> Staffs = [];
}

public sealed class FacilityLevelRequiredData : Data
{
    public FacilityType type;
    /// <summary>
    /// Compared with the facility's level, not its rank.
    /// </summary>
    public int levelRequired;
}

public sealed class StaffSkillRequiredData : Data
{
    public int skillId;
    public int requireAmount;
}

public sealed class CompleteDeploymentData : Data
{
    public bool isSuccess;
    public string name = "";
    public RankType rank;

    /// <summary>Rows below it that belong to the same deployment.</summary>
    public int rewardQuantity;
}
