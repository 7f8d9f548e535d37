using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>Who plays on which line. He is known by his device, or by an account elsewhere to which he has linked himself.</summary>
public sealed partial class Realm
{
    const int Success = Answers.Success, Switched = 201, IsNew = 202, Unknown = 100, IsOwn = 101, IsTaken = 110, IsFree = 111;

    readonly Dictionary<string, Player> _accounts = [];

    static string AccountOf(JsonObject message) => $"{message["t"]} {message["a"]}";

    void LogIn(Session session, string name, JsonObject message)
    {
        bool isGuest = name == "c0.12";
        string key = isGuest ? (string?)message["d"] ?? "" : AccountOf(message);
        bool isKnown = (isGuest ? _players : _accounts).TryGetValue(key, out var player);
        if (player is null && isGuest) _players.Add(key, player = Welcome(1000 + _players.Count));
        Seat(session, player);
        session.Answer(name, isGuest ? new() { ["s"] = true, ["c"] = isKnown ? Success : IsNew, ["m"] = "" } : new() { ["c"] = isKnown ? Success : Unknown });
    }

    /// <summary>Who links himself to an account that has a player is that one from then on, also if he never hears of it.</summary>
    JsonObject? AboutLinks(Session session, Player player, string name, JsonObject message)
    {
        var owner = _accounts.GetValueOrDefault(AccountOf(message));
        switch (name)
        {
            case "c0.5":
                foreach (var (account, linked) in _accounts)
                    if (linked == player && account.StartsWith($"{message["t"]} ", StringComparison.Ordinal)) _accounts.Remove(account);
                return new() { ["n"] = player.Copy.Sequence, ["c"] = Success };
            case "c0.7":
                return new() { ["c"] = owner is null ? IsFree : owner == player ? IsOwn : IsTaken, ["t"] = (int)message["t"]!, ["k"] = (string?)message["a"] };
            case "c0.3" when owner is null || owner == player:
                _accounts[AccountOf(message)] = player;
                return new() { ["c"] = Success, ["n"] = null, ["b"] = null };
            case "c0.3":
                Seat(session, owner);
                return new() { ["c"] = Switched, ["n"] = owner.Copy.Record?.DeepClone(), ["b"] = owner.Copy.Base?.DeepClone() };
            default: return null;
        }
    }

    /// <summary>One player is on one device at a time.</summary>
    void Seat(Session session, Player? player)
    {
        foreach (var other in _sessions.Values)
            if (player is not null && other != session && other.Player == player)
            {
                other.Send("s0.6", []);
                other.Player = null;
            }
        session.Player = player;
    }
}
