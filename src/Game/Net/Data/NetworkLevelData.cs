/*
 * Converts campaign results, resource missions and tutorial progress between the game's classes
 * and their JSON form. The campaign is a flat list of level nodes, while a mission holds days that
 * each hold such nodes. NetworkLevelNode serves both, so a change to its keys alters both formats.
 * The From methods go down these trees, and the ToLocal methods build them up again.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

/// <summary>The results of the campaign.</summary>
public sealed class NetworkLevelData
{
    [JsonPropertyName("l")] public List<NetworkLevelNode>? Lvls;

    public static NetworkLevelData From(LevelData local) => new() { Lvls = local.Levels.Each(NetworkLevelNode.From) };

    public LevelData ToLocal() => new() { Levels = Lvls.Each(node => node.ToLocal()) };
}

public sealed class NetworkLevelNode
{
    /// <summary>By difficulty.</summary>
    [JsonPropertyName("s")] public List<int>? Stars;
    [JsonPropertyName("d")] public List<int>? DestroyedPrisons;

    public static NetworkLevelNode From(LevelNode local) => new() { Stars = local.Stars.Copy(), DestroyedPrisons = local.DestroyedPrisons.Copy() };

    /// <summary>
    /// The ! has no effect at run time: it does not turn missing lists into empty ones.
    /// </summary>
    public LevelNode ToLocal() => new() { Stars = Stars.Copy()!, DestroyedPrisons = DestroyedPrisons.Copy()! };
}

/// <summary>The resource missions. Their end and their cups are known to the server by itself.</summary>
public sealed class NetworkMissionData
{
    [JsonPropertyName("m")] public List<NwMission>? Missions;
    [JsonPropertyName("l")] public long LastViewTimestamp;

    /// <summary>
    /// Carries the missions and the time of the last view and nothing else of MissionData.
    /// </summary>
    public static NetworkMissionData From(MissionData local) =>
        new() { Missions = local.Missions.Each(NwMission.From), LastViewTimestamp = local.LastViewTimestamp };

    public MissionData ToLocal() => new() { Missions = Missions.Each(mission => mission.ToLocal()), LastViewTimestamp = LastViewTimestamp };
}

public sealed class NwMission
{
    [JsonPropertyName("i")] public int MissionID;
    [JsonPropertyName("u")] public int UsedTickets;
    [JsonPropertyName("b")] public int BuyTicketTimes;
    [JsonPropertyName("f")] public bool FreeTicketWithAds;

    /// <summary>By day.</summary>
    [JsonPropertyName("m")] public List<NetworkMissionLevel>? MissionLevels;

    /// <summary>Always false: each copy finds out by itself.</summary>
    [JsonPropertyName("n")] public bool IsNewPhase;

    public static NwMission From(Mission local) => new()
    {
        MissionID = local.MissionID,
        UsedTickets = local.UsedTickets,
        BuyTicketTimes = local.BuyTicketTimes,
        FreeTicketWithAds = local.FreeTicketWithAds,
        MissionLevels = local.MissionLevels.EachIfAny(NetworkMissionLevel.From),
    };

    /// <summary>
    /// IsNewPhase is not read back, so whatever a payload says there has no effect, and the local
    /// mission keeps its own initial value.
    /// </summary>
    public Mission ToLocal() => new()
    {
        MissionID = MissionID,
        UsedTickets = UsedTickets,
        BuyTicketTimes = BuyTicketTimes,
        FreeTicketWithAds = FreeTicketWithAds,
        MissionLevels = MissionLevels.EachIfAny(level => level.ToLocal())!,
    };
}

/// <summary>One day of a mission.</summary>
public sealed class NetworkMissionLevel
{
    /// <summary>
    /// Is the middle step between day and result: MissionLevels[2].Levels[0].Stars[1] belongs to
    /// the day at index 2, its first level, and the difficulty at index 1.
    /// </summary>
    [JsonPropertyName("l")] public List<NetworkLevelNode>? Levels;

    public static NetworkMissionLevel From(MissionLevel local) => new() { Levels = local.Levels.EachIfAny(NetworkLevelNode.From) };

    public MissionLevel ToLocal() => new() { Levels = Levels.EachIfAny(node => node.ToLocal())! };
}

public sealed class NetworkTutorialData
{
    /// <summary>
    /// Is IsComplete in the local class. It travels beside the list of steps and is not worked out
    /// from it, so either can change without the other.
    /// </summary>
    [JsonPropertyName("d1")] public bool Done;
    [JsonPropertyName("d2")] public List<int>? DoneSteps;

    public static NetworkTutorialData From(TutorialData local) => new() { Done = local.IsComplete, DoneSteps = local.CompletedSteps.Copy() };

    public TutorialData ToLocal() => new() { IsComplete = Done, CompletedSteps = DoneSteps.Copy()! };
}
