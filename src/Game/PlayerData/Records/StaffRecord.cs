using System.ComponentModel;
using System.Text.Json.Serialization;

namespace Drellix.Game.PlayerData.Records;

/// <summary>Their descriptions are the terms for what has become of somebody on a deployment.</summary>
public enum StaffState
{
    [Description("recruited")] AVAILABLE,
    ON_MISSION,
    LOCK,
    [Description("injured")] INJURED,
    ILL,
    [Description("kia")] DEATH,
}

/// <summary>What the entries of <see cref="StaffRecord.Info"/> mean.</summary>
public enum StaffInfoType { FirstName, SecondName, Avatar, Nationality, AvatarType }

/// <summary>A member of staff.</summary>
public sealed class StaffRecord : IComparable<StaffRecord>
{
    const int StatCount = 4, InfoCount = 5, LowestRandomPoint = 20, RandomPointEnd = 200;

    List<(int Stat, int Value)>? _bestStats;

    public StaffRecord()
    {
    }

    public StaffRecord(bool isRandomStat, IReadOnlyList<int> statPoints, int rank)
    {
        (Rank, State, Facility, IsNew) = (rank, StaffState.AVAILABLE, FacilityType.WaitingRoom, true);
        Info = [.. new int[InfoCount]];
        StatPoints = [];
        for (int i = 0; i < StatCount; i++) StatPoints.Add(isRandomStat ? World.Current.Random.Range(LowestRandomPoint, RandomPointEnd) : statPoints[i]);
        Validate();
    }

    [JsonPropertyName("i1")] public int ID { get; set; }
    [JsonPropertyName("i2")] public List<int> Info { get; set; }

    /// <summary>One for each working facility: barrack, tech lab, factory, service center.</summary>
    [JsonPropertyName("s1")] public List<int> StatPoints { get; set; }

    /// <summary>A <see cref="RankType"/> as a number.</summary>
    [JsonPropertyName("r")] public int Rank { get; set; }

    [JsonPropertyName("s2")] public StaffState State { get; set; }
    [JsonPropertyName("f")] public FacilityType Facility { get; set; }

    /// <summary>-1 for none.</summary>
    [JsonPropertyName("p")] public int Passive { get; set; }

    [JsonPropertyName("i3")] public bool IsNew { get; set; }

    /// <summary>What the member brings to the place of work.</summary>
    [JsonIgnore] public int UsingPoint => Facility.IsWorkplace() ? StatPoints[(int)Facility] : 0;

    [JsonIgnore] public int FirstNameID => Info[(int)StaffInfoType.FirstName];

    [JsonIgnore] public int SecondNameID => Info[(int)StaffInfoType.SecondName];

    [JsonIgnore] public int AvatarID => Info[(int)StaffInfoType.Avatar];

    [JsonIgnore] public int NationalID => Info[(int)StaffInfoType.Nationality];

    [JsonIgnore] public int AvatarTypeID => Info[(int)StaffInfoType.AvatarType];

    public void SetInfo(StaffInfoType infoType, int id) => Info[(int)infoType] = id;

    public void Validate()
    {
        Pad(Info ??= [], InfoCount);
        Pad(StatPoints ??= [], StatCount);
        SortStats();
        if (!Enum.IsDefined(Facility)) Facility = FacilityType.WaitingRoom;
        if (Facility != FacilityType.MedicalBay && State is not (StaffState.ON_MISSION or StaffState.LOCK)) State = StaffState.AVAILABLE;
    }

    /// <summary>The index of a stat by how good it is, the best at 0.</summary>
    public int GetUsePointIdWithPriority(int priority) => SortedStats[Math.Max(priority, 0)].Stat;

    /// <summary>The better member first.</summary>
    public int CompareTo(StaffRecord? other) => other is null ? -1 : other.SortedStats[0].Value.CompareTo(SortedStats[0].Value);

    public static int CompareSameRankStaff(StaffRecord a, StaffRecord b) =>
        a.Rank != b.Rank ? 0 : a.SortedStats[0].Value.CompareTo(b.SortedStats[0].Value);

    List<(int Stat, int Value)> SortedStats => _bestStats ?? SortStats();

    /// <summary>An exchange sort: the order of equals follows from its swaps, and assignments rely on it.</summary>
    List<(int Stat, int Value)> SortStats()
    {
        var stats = StatPoints.Select((value, stat) => (Stat: stat, Value: value)).ToList();
        for (int i = 0; i < stats.Count; i++)
            for (int j = i + 1; j < stats.Count; j++)
                if (stats[i].Value < stats[j].Value) (stats[i], stats[j]) = (stats[j], stats[i]);
        return _bestStats = stats;
    }

    static void Pad(List<int> values, int count)
    {
        while (values.Count < count) values.Add(0);
    }
}
