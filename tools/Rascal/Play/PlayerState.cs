using System.Text.Json.Nodes;
using Drellix.Game.Net.Data;
using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Play;

/// <param name="Count">Of changes.</param>
/// <summary>
/// All that a player has and has done, at one moment, as his server hears of it. The game keeps some notes of its own beside that, which
/// nobody counts.
/// </summary>
sealed record PlayerState(string Player, string Base, long Count)
{
    /// <summary>
    /// What the game finds out anew: the device's own name, in which period an offer is, what is new in the workshop, and that a new player's
    /// base needs no compensation.
    /// </summary>
    static readonly string[] _free = [".a.d", ".d.s.s2.c", ".d.s.m.c", "Base.t.c", "Base.t.n", "Base.i"];

    public static PlayerState Of(Device device) => Of(device.Get<UserRecord>(), device.Get<BasementRecord>());

    /// <summary>What a start finds, before the game also does what was due while it was off.</summary>
    public static PlayerState Read(ILocalDataServices store)
    {
        store.Init();
        var player = store.LoadWithoutAddToCached<UserRecord>(LocalLoadData.UserKey);
        player.InitMissing();
        player.Validate();
        var basement = store.LoadWithoutAddToCached<BasementRecord>(LocalLoadData.BasementKey);
        basement.InitMissing();
        return Of(player, basement);
    }

    static PlayerState Of(UserRecord player, BasementRecord basement) =>
        new(Json.Write(new NetworkUserRecord().FetchLocal(player)), Json.Write(basement), player.Other.Sequence);

    /// <summary>Each part that is not the same there, with both values.</summary>
    public List<string> Compare(PlayerState other)
    {
        var found = new List<string>();
        if (Player != other.Player) Compare("", JsonNode.Parse(Player), JsonNode.Parse(other.Player), found);
        if (Base != other.Base) Compare("Base", JsonNode.Parse(Base), JsonNode.Parse(other.Base), found);
        return found;
    }

    static void Compare(string path, JsonNode? here, JsonNode? there, List<string> found)
    {
        if (JsonNode.DeepEquals(here, there) || (IsEmpty(here) && IsEmpty(there)) || _free.Contains(path)) return;
        if (here is JsonObject left && there is JsonObject right)
        {
            foreach (string name in left.Select(static each => each.Key).Union(right.Select(static each => each.Key)))
                Compare($"{path}.{name}", left[name], right[name], found);
        }
        else if (here is JsonArray first && there is JsonArray second && first.Count == second.Count)
        {
            for (int i = 0; i < first.Count; i++) Compare($"{path}[{i}]", first[i], second[i], found);
        }
        else
        {
            found.Add($"{path} {Shorten(here)} > {Shorten(there)}");
        }
    }

    /// <summary>A list may be missing until something comes into it.</summary>
    static bool IsEmpty(JsonNode? node) => node is null or JsonArray { Count: 0 };

    static string Shorten(JsonNode? node)
    {
        const int most = 60;
        string text = node?.ToJsonString() ?? "nothing";
        return text.Length > most ? text[..most] + "..." : text;
    }
}
