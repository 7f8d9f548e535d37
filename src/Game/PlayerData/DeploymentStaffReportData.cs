namespace Drellix.Game.PlayerData;

public sealed class DeploymentStaffReportData : Data, IComparable<DeploymentStaffReportData>
{
    public string name = "";
    public FacilityType type;
    public RankType rank;
    public int quantity;
    public StaffState state;

    /// <summary>Came along, and found no place in the base.</summary>
    public bool hasLeft;

    /// <summary>Whoever is worst off comes first, then the highest rank.</summary>
    public int CompareTo(DeploymentStaffReportData? other) => other is null ? -1 : (other.state, other.rank).CompareTo((state, rank));
}
