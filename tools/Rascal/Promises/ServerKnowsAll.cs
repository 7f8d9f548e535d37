using System.Text.Json.Nodes;
using Drellix.Game.Net.Data;

namespace Drellix.Rascal.Promises;

/// <summary>When the line has been good for a while, the player is logged in, and the server's copy of him is what stands here.</summary>
sealed class ServerKnowsAll : APromise
{
    /// <summary>Packs that can be bought again in each period. Every device begins those by itself.</summary>
    static readonly string[] _periodic = ["player.d.s.s2", "player.d.s.m"];

    /// <summary>What every device finds out by itself: which crafts could begin, which tabs of the lab have news, and that nobody is owed staff.</summary>
    static readonly string[] _free = ["base.t.c.s2", "base.t.n", "base.i"];

    /// <summary>The best stand first here, the oldest there.</summary>
    const string Staff = "base.s1";

    public override string? Ask(Career career)
    {
        if (!Accord.IsDue(career)) return null;
        // What comes by itself does not count, so the counts may be the same some frames earlier than the rest.
        string? wrong = null;
        return Accord.Await(career, () => (wrong = Compare(career)) is null) ? null : wrong;
    }

    static string? Compare(Career career)
    {
        if (!Accord.IsReached(career) || Accord.CopyOf(career) is not { } copy)
            return $"no accord in {career.Device.Scene}: here {career.Device.Get<UserRecord>().Other.Sequence}, there {Accord.CopyOf(career)?.Sequence}";
        return Compare(JsonNode.Parse(Json.Write(new NetworkUserRecord().FetchLocal(career.Device.Get<UserRecord>()))), copy.Record, "player")
            ?? Compare(JsonNode.Parse(Json.Write(career.Device.Get<BasementRecord>())), copy.Base, "base");
    }

    /// <summary>The first part that is another one here and there.</summary>
    static string? Compare(JsonNode? here, JsonNode? there, string path)
    {
        if (JsonNode.DeepEquals(here, there) || _free.Contains(path)) return null;
        if (_periodic.Contains(path) && !JsonNode.DeepEquals(here?["c"], there?["c"])) return null;
        if (here is JsonObject parts && there is JsonObject others)
        {
            foreach (string name in parts.Select(static part => part.Key).Union(others.Select(static part => part.Key)))
                if (Compare(parts[name], others[name], $"{path}.{name}") is { } difference) return difference;
            return null;
        }
        if (here is JsonArray list && there is JsonArray other && list.Count == other.Count)
            return Order(list, path).Zip(Order(other, path)).Select(pair => Compare(pair.First, pair.Second, path))
                .FirstOrDefault(static difference => difference is not null);
        return $"{path} differs\nhere  {here?.ToJsonString()}\nthere {there?.ToJsonString()}";
    }

    static IEnumerable<JsonNode?> Order(JsonArray list, string path) => path == Staff ? list.OrderBy(static each => (int)each!["i1"]!) : list;
}
