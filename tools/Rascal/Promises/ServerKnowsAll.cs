using System.Text.Json.Nodes;
using Drellix.Game.Net.Data;

namespace Drellix.Rascal.Promises;

/// <summary>When the line has been good for a while, the player is logged in, and the server's copy of him is what stands here.</summary>
sealed class ServerKnowsAll : APromise
{
    /// <summary>What may differ, each with its reason.</summary>
    static readonly string[] _free =
    [
    ];

    public override string? Ask(Career career)
    {
        if (!Accord.IsDue(career)) return null;
        if (!Accord.Await(career, () => Accord.IsReached(career)))
            return $"no accord in {career.Device.Scene}: here {career.Device.Get<UserRecord>().Other.Sequence}, there {Accord.CopyOf(career)?.Sequence}";
        if (!Accord.IsDue(career) || Accord.CopyOf(career) is not { } copy) return null;
        return Compare(JsonNode.Parse(Json.Write(new NetworkUserRecord().FetchLocal(career.Device.Get<UserRecord>()))), copy.Record, "player")
            ?? Compare(JsonNode.Parse(Json.Write(career.Device.Get<BasementRecord>())), copy.Base, "base");
    }

    /// <summary>The first part that is another one here and there.</summary>
    static string? Compare(JsonNode? here, JsonNode? there, string path)
    {
        if (JsonNode.DeepEquals(here, there) || _free.Contains(path)) return null;
        if (here is JsonObject parts && there is JsonObject others)
        {
            foreach (string name in parts.Select(static part => part.Key).Union(others.Select(static part => part.Key)))
                if (Compare(parts[name], others[name], $"{path}.{name}") is { } difference) return difference;
            return null;
        }
        return $"{path} differs\nhere  {here?.ToJsonString()}\nthere {there?.ToJsonString()}";
    }
}
