using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>What the people of <see cref="World"/> do by themselves, to everybody who plays.</summary>
public sealed partial class Realm
{
    int _mails;

    /// <summary>In the rooms, where it stays.</summary>
    /// <param name="who">Counts through all of them.</param>
    public void Say(int who, string text)
    {
        lock (_lock)
        {
            var line = OtherAt(who).Say(text);
            _said.Add(line);
            foreach (var player in _players.Values) Tell(player, "s10.3", new() { ["m"] = line.DeepClone() });
        }
    }

    /// <summary>To each player alone.</summary>
    /// <inheritdoc cref="Say"/>
    public void Write(int who, string text) => ToAll(player =>
    {
        var other = OtherAt(who);
        var line = other.Say(text);
        if (!player.Talks.TryGetValue(other.Code, out var talk)) player.Talks[other.Code] = talk = [];
        talk.Add(line);
        Tell(player, "s10.10", new() { ["m"] = line.DeepClone(), ["c"] = $"talk-{other.Code}" });
    });

    /// <summary>Whoever was asked says yes; others ask themselves.</summary>
    /// <inheritdoc cref="Say"/>
    public void SeekFriendship(int who) => ToAll(player =>
    {
        var other = OtherAt(who);
        if (player.Friends.Concat(player.AskedBy).Any(each => (int)each["c1"]! == other.Code)) return;
        bool wasAsked = player.Asked.RemoveAll(asked => (int)asked["c1"]! == other.Code) > 0;
        (wasAsked ? player.Friends : player.AskedBy).Add(other.AsFriend());
        if (!wasAsked) Tell(player, "s13.71", new() { ["c"] = other.Code });
    });

    /// <inheritdoc cref="Say"/>
    public void EndFriendship(int who) => ToAll(player => player.Friends.RemoveAll(friend => (int)friend["c1"]! == OtherAt(who).Code));

    /// <summary>From a friend. The game finds it when it asks for the friends.</summary>
    public void Give(JsonObject gift) => ToAll(player => player.Gifts.Add(gift.DeepClone()));

    public void SendMail(JsonObject gift) => ToAll(player =>
    {
        player.Receive($"mail{++_mails}", gift);
        Tell(player, "s16.1", []);
    });

    /// <summary>The player goes on elsewhere, and the game here is told so. It can change nothing there before it has compared both copies.</summary>
    /// <param name="name">Of the message by which a game would tell what he does.</param>
    public void GoOnElsewhere(Player player, string name, JsonObject change)
    {
        lock (_lock)
        {
            player.Copy.ApplyElsewhere(name, change);
            Tell(player, "s0.8", []);
        }
    }

    /// <summary>The friends' shop has everything again.</summary>
    public void BeginWeek() => ToAll(static player => player.BeginWeek());

    static Other OtherAt(int who) => World.Others[who % World.Others.Length];

    void ToAll(Action<Player> act)
    {
        lock (_lock)
            foreach (var player in _players.Values) act(player);
    }
}
