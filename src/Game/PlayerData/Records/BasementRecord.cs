/*
 * Holds what is saved of the home base and keeps it complete: a list of staff and a record for
 * each of five facilities. Validate is the way in after loading: it makes the missing parts,
 * mends, checks and sorts the staff, then lets the facility records check themselves. ToLocal
 * replaces another BasementRecord's contents with this one's and runs the same check there. The
 * lists and facility records start out null, so Init, InitMissing or Validate has to run before
 * they are used.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.PlayerData.Records;

/// <summary>The saved state of the home base: its staff and one record for each facility.</summary>
public sealed class BasementRecord
{
    [JsonPropertyName("s1")] public List<StaffRecord> Staffs { get; set; }

    [JsonPropertyName("b")] public BarrackRecord BarrackRecord { get; set; }

    [JsonPropertyName("t")] public TechLabRecord TechLabRecord { get; set; }

    [JsonPropertyName("f")] public FactoryRecord FactoryRecord { get; set; }

    [JsonPropertyName("s2")] public ServiceCenterRecord ServiceCenterRecord { get; set; }

    [JsonPropertyName("m")] public MedicalBayRecord MedicalBayRecord { get; set; }

    [JsonPropertyName("i")] public bool IsCompensatedStaff { get; set; }

    public void Init()
    {
        Staffs = [];
        InitBarrack();
        InitTechLab();
        InitFactory();
        InitServiceCenter();
        InitMedicalBay();
    }

    /// <summary>
    /// Clears the compensation flag together with the list, so InitMissing resets both when a
    /// stored copy has no staff list.
    /// </summary>
    public void InitStaff()
    {
        Staffs = [];
        IsCompensatedStaff = false;
    }

    public void InitBarrack() => BarrackRecord = new() { Deployments = [] };

    public void InitTechLab() => TechLabRecord = new() { CraftItems = [] };

    public void InitFactory() => FactoryRecord = new() { SupplementRecords = [] };

    public void InitServiceCenter() => ServiceCenterRecord = new() { SupplementRecords = [] };

    public void InitMedicalBay() => MedicalBayRecord = new() { InjuredStaffList = [] };

    /// <summary>Makes the parts that a stored copy lacks.</summary>
    public void InitMissing()
    {
        if (Staffs is null) InitStaff();
        if (BarrackRecord is null) InitBarrack();
        if (TechLabRecord is null) InitTechLab();
        if (FactoryRecord is null) InitFactory();
        if (ServiceCenterRecord is null) InitServiceCenter();
        if (MedicalBayRecord is null) InitMedicalBay();
    }

    public void Validate()
    {
        // Has to come first: the calls below use the facility records without a null check.
        InitMissing();
        Staffs = StoredList.Mend(Staffs);
        foreach (var staff in Staffs) staff.Validate();
        SortStaffs();
        BarrackRecord!.Validate();
        TechLabRecord!.Validate();
        FactoryRecord!.Validate();
        ServiceCenterRecord!.Validate();
        MedicalBayRecord!.Validate();
    }

    /// <summary>The best first; equals keep their order. Screens hold the list, so it stays the same one.</summary>
    public void SortStaffs()
    {
        // Order is lazy, so its result is copied to an array first; once cleared, the list would
        // have nothing left to sort.
        StaffRecord[] sorted = [.. Staffs.Order()];
        Staffs.Clear();
        Staffs.AddRange(sorted);
    }

    /// <summary>Puts this copy, which came from elsewhere, in the place of the player's own.</summary>
    public void ToLocal(BasementRecord target)
    {
        target.Take(this);
        target.Validate();
    }

    /// <summary>
    /// Hands over references, not copies: both records then share the same staff list and facility
    /// records.
    /// </summary>
    internal void Take(BasementRecord other)
    {
        (Staffs, BarrackRecord, TechLabRecord, FactoryRecord) = (other.Staffs, other.BarrackRecord, other.TechLabRecord, other.FactoryRecord);
        (ServiceCenterRecord, MedicalBayRecord, IsCompensatedStaff) = (other.ServiceCenterRecord, other.MedicalBayRecord, other.IsCompensatedStaff);
    }
}
