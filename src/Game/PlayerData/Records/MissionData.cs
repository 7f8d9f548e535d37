using System.Text.Json.Serialization;

namespace Drellix.Game.PlayerData.Records;

/// <summary>The kinds of resource missions.</summary>
public enum MissionType { Defense, Interception, Timed }

/// <summary>Progress in the resource missions, one entry a kind.</summary>
public sealed class MissionData : IData
{
    public const int KindCount = 3;

    public List<Mission> Missions { get; set; }

    /// <summary>The last ticket used or the last visit; free tickets come back on a later day.</summary>
    public long LastViewTimestamp { get; set; }

    /// <summary>End of the season, as the server last said.</summary>
    public long TimeEnd { get; set; }

    public void Init()
    {
        Missions = [];
        AddMissing();
        for (int i = 0; i < KindCount; i++) Missions[i].MissionID = i;
    }

    /// <summary>A newer game may have more kinds. They stay until a copy of them is kept.</summary>
    public void Validate()
    {
        Missions = StoredList.Fill(Missions);
        AddMissing();
        for (int i = 0; i < Missions.Count; i++)
        {
            Missions[i].MissionID = i;
            Missions[i].Validate(1);
        }
    }

    /// <summary>A new day's tickets.</summary>
    public void ResetTimes()
    {
        foreach (var mission in Missions) mission.ResetTimes();
    }

    void AddMissing()
    {
        while (Missions.Count < KindCount)
        {
            var mission = new Mission();
            mission.Init(1);
            Missions.Add(mission);
        }
    }
}

public sealed class Mission
{
    [Lenient] public int MissionID { get; set; }

    [Lenient] public int UsedTickets { get; set; }

    [Lenient] public int BuyTicketTimes { get; set; }

    [Lenient] public bool FreeTicketWithAds { get; set; }

    /// <summary>One list of levels, or one for each day of the week.</summary>
    public List<MissionLevel> MissionLevels { get; set; }

    /// <summary>Something new to look at.</summary>
    public bool IsNewPhase { get; set; }

    public int[] MissionCup { get; set; }

    public void Init(int days)
    {
        MissionLevels = [];
        MissionCup = new int[3];
        AddLevels(days);
    }

    public void Validate(int days)
    {
        MissionLevels = StoredList.Fill(MissionLevels);
        MissionCup ??= new int[3];
        AddLevels(days);
        foreach (var levels in MissionLevels) levels.Validate();
    }

    public void MinusTicket() => UsedTickets++;

    public void BuyTicketWithAds() => FreeTicketWithAds = true;

    public void BuyTicketWithCash() => BuyTicketTimes++;

    public void ResetTimes() => (UsedTickets, BuyTicketTimes, FreeTicketWithAds) = (0, 0, false);

    void AddLevels(int days)
    {
        while (MissionLevels.Count < days) MissionLevels.Add(new MissionLevel { Levels = [] });
    }
}

public sealed class MissionLevel
{
    [JsonPropertyName("l")] public List<LevelNode> Levels { get; set; }

    public void Init() => Levels = [];

    public void Validate()
    {
        Levels = StoredList.Fill(Levels);
        foreach (var node in Levels)
            if (node.Stars is null) (node.Stars, node.DestroyedPrisons) = ([1], []);
    }
}
