using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// The cups of a player in the resource missions.

public sealed class CSGetMissionCup(int playerID) : RCSMessage
{
    [JsonPropertyName("i")] public int PlayerID = playerID;

    public override string GetEvent() => "c15.4";
}

public sealed class SCGetMissionCup : SCMessage
{
    /// <summary>By mission, then by kind of cup.</summary>
    [JsonPropertyName("c")] public int[][] CupCount = [];

    public override string GetEvent() => "s15.4";
}
