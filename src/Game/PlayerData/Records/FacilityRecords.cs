using System.Text.Json.Serialization;

namespace Drellix.Game.PlayerData.Records;

// The saved state of the facilities. Times are Unix seconds, -1 for not set.

public enum DeploymentState { PENDING, PROCESSING, COMPLETE, CLAIMED }

public enum CraftItemState { LOCK, PENDING, CRAFTING, CRAFTED }

public enum SupplementItemState { LOCK, PENDING, UNLOCKED }

/// <summary>A facility in which staff work.</summary>
public interface IFacilityRecord
{
    /// <summary>Its size, which is paid for.</summary>
    int Rank { get; set; }

    /// <summary>What its staff can do.</summary>
    int Level { get; set; }

    /// <summary>When the work for the next rank began.</summary>
    long StartExpandTime { get; set; }
}

public sealed class BarrackRecord : IFacilityRecord
{
    [JsonPropertyName("i")] public int ID { get; set; } = 0;
    [JsonPropertyName("r")] public int Rank { get; set; } = 1;
    [JsonPropertyName("l1")] public int Level { get; set; } = 1;
    [JsonPropertyName("d")] public List<DeploymentRecord>? Deployments { get; set; }
    [JsonPropertyName("s")] public long StartExpandTime { get; set; } = -1;

    /// <summary>1 lies in the first day of all, so that the first look finds a new day.</summary>
    [JsonPropertyName("l2")] public long LastTimeGenDeployment { get; set; } = 1;

    [JsonPropertyName("d2")] public int DeploymentTimesLeft { get; set; }
    [JsonPropertyName("t")] public int TimesCanBuyLeft { get; set; }
    [JsonPropertyName("a")] public int AdWatched { get; set; }

    public void Validate()
    {
        Deployments = StoredList.Mend(Deployments);
        foreach (var deployment in Deployments)
        {
            if (deployment.StaffIDs is null) deployment.Init();
            deployment.State = StoredList.KnownOrFirst(deployment.State);
        }
    }

    public List<DeploymentRecord> GetListDeployment() => Deployments ??= [];

    public void AddDeployment(DeploymentRecord record) => Deployments?.Add(record);
}

public sealed class DeploymentRecord
{
    [JsonPropertyName("i")] public int ID { get; set; }

    /// <summary>Row of the table of deployments.</summary>
    [JsonPropertyName("t")] public int TypeID { get; set; }

    [JsonPropertyName("s1")] public long StartTime { get; set; } = -1;
    [JsonPropertyName("s2")] public DeploymentState State { get; set; }

    /// <summary>None on a fresh offer.</summary>
    [JsonPropertyName("s3")] public List<int>? StaffIDs { get; set; }

    /// <summary>Percent, fixed when the staff leave.</summary>
    [JsonPropertyName("s4")] public float SuccessRate { get; set; }

    /// <summary>Chance in percent that a member is lost.</summary>
    [JsonPropertyName("p")] public int PredictLoss { get; set; }

    public void Init()
    {
        StartTime = -1;
        StaffIDs = [];
    }
}

public sealed class TechLabRecord : IFacilityRecord
{
    [JsonPropertyName("i")] public int ID { get; set; } = 1;
    [JsonPropertyName("r")] public int Rank { get; set; } = 1;
    [JsonPropertyName("l")] public int Level { get; set; } = 1;
    [JsonPropertyName("c")] public List<CraftItemRecord>? CraftItems { get; set; }
    [JsonPropertyName("s")] public long StartExpandTime { get; set; } = -1;

    /// <summary>A bit for each craft tab that is still new: attachment, drone, weapon, vehicle.</summary>
    [JsonPropertyName("n")] public short NotifyTabs { get; set; } = 15;

    public void Validate()
    {
        CraftItems = StoredList.Mend(CraftItems);
        foreach (var item in CraftItems) (item.IsReveal, item.State) = (false, StoredList.KnownOrFirst(item.State));
    }

    public List<CraftItemRecord> GetCraftItemList() => CraftItems ??= [];
}

/// <summary>A node of a craft tree.</summary>
public sealed class CraftItemRecord
{
    /// <summary>Its place in the list.</summary>
    [JsonPropertyName("i1")] public int ID { get; set; }

    /// <summary>An <see cref="ItemType"/> as a number.</summary>
    [JsonPropertyName("i2")] public int ItemTypeID { get; set; }

    [JsonPropertyName("i3")] public int ItemNodeID { get; set; }
    [JsonPropertyName("s1")] public long StartTime { get; set; } = -1;
    [JsonPropertyName("s2")] public CraftItemState State { get; set; }
    [JsonPropertyName("i4")] public bool IsCraftedBefore { get; set; }

    /// <summary>Nodes that lead here, from the table.</summary>
    [JsonIgnore] public List<int> RequireNodeID { get; set; } = [];

    [JsonIgnore] public bool IsReveal { get; set; }

    public void Init() => (State, StartTime, IsCraftedBefore) = (CraftItemState.LOCK, -1, false);
}

public sealed class FactoryRecord : IFacilityRecord
{
    [JsonPropertyName("i")] public int ID { get; set; } = 2;
    [JsonPropertyName("r")] public int Rank { get; set; } = 1;
    [JsonPropertyName("l1")] public int Level { get; set; } = 1;
    [JsonPropertyName("s1")] public List<SupplementItemRecord> SupplementRecords { get; set; }
    [JsonPropertyName("l2")] public long LastTimeUpdateClaim { get; set; } = -1;
    [JsonPropertyName("s2")] public long StartExpandTime { get; set; } = -1;

    public void Validate() => SupplementRecords = SupplementItemRecord.Mend(SupplementRecords);
}

public sealed class ServiceCenterRecord : IFacilityRecord
{
    [JsonPropertyName("i")] public int ID { get; set; } = 3;
    [JsonPropertyName("r")] public int Rank { get; set; } = 1;
    [JsonPropertyName("l")] public int Level { get; set; } = 1;
    [JsonPropertyName("s1")] public List<SupplementItemRecord> SupplementRecords { get; set; }
    [JsonPropertyName("s2")] public long StartExpandTime { get; set; } = -1;

    public void Validate() => SupplementRecords = SupplementItemRecord.Mend(SupplementRecords);
}

public sealed class SupplementItemRecord
{
    /// <summary>Its place in the list.</summary>
    [JsonPropertyName("i")] public int ID { get; set; }

    [JsonPropertyName("d")] public int DataNodeID { get; set; }
    [JsonPropertyName("s")] public SupplementItemState State { get; set; }

    public void Init() => State = SupplementItemState.LOCK;

    internal static List<SupplementItemRecord> Mend(List<SupplementItemRecord>? items)
    {
        items = StoredList.Mend(items);
        foreach (var item in items) item.State = StoredList.KnownOrFirst(item.State);
        return items;
    }
}

public sealed class MedicalBayRecord
{
    [JsonPropertyName("i1")] public int ID { get; set; } = 4;
    [JsonPropertyName("i2")] public List<MedicalRecord> InjuredStaffList { get; set; }

    /// <summary>Until when illness was rolled.</summary>
    [JsonPropertyName("l")] public long LastTimeCalIllnessStaff { get; set; } = -1;

    public void Validate() => InjuredStaffList = StoredList.Mend(InjuredStaffList);
}

public sealed class MedicalRecord
{
    public int ID { get; set; }
    [JsonPropertyName("s")] public int StaffID { get; set; }
    [JsonPropertyName("a")] public long AdmissionTime { get; set; }

    /// <summary>Seconds from the admission.</summary>
    [JsonPropertyName("t")] public long TimeToRecover { get; set; }
}
