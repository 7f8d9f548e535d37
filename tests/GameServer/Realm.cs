using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>
/// All that a game server knows and says, whatever the lines to its games are made of. It is written from what the game should say, not
/// with the game's own classes, so that a mistake in those shows here.
/// </summary>
public sealed partial class Realm
{
    [ThreadStatic] static TimeProvider? _clock;

    readonly Lock _lock = new();
    readonly Dictionary<string, Session> _sessions = [];
    readonly Dictionary<string, Player> _players = [];
    readonly List<JsonObject> _said = [World.Others[3].Say("Anyone for the harbour?"), World.Others[6].Say("On my way.")];
    readonly List<string> _received = [];

    /// <summary>Of the servers on this thread, if they are not to have that of the machine.</summary>
    [AllowNull]
    public static TimeProvider Clock
    {
        get => _clock ?? TimeProvider.System;
        set => _clock = value;
    }

    /// <summary>The names of all game messages so far, in order.</summary>
    public string[] Received
    {
        get { lock (_lock) return [.. _received]; }
    }

    public Player[] Players
    {
        get { lock (_lock) return [.. _players.Values]; }
    }

    /// <summary>What players have said in the rooms, in order.</summary>
    public string[] Said
    {
        get { lock (_lock) return [.. _said.Select(static line => (string)line["c2"]![0]!)]; }
    }

    /// <summary>How often it has lost everybody.</summary>
    public int Losses { get; private set; }

    /// <summary>Whether somebody is logged in there.</summary>
    public bool IsPlayed(string session)
    {
        lock (_lock) return _sessions.GetValueOrDefault(session)?.Player is not null;
    }

    /// <summary>Another server, which knows the same players by their records alone.</summary>
    public Realm MakeOther()
    {
        var other = new Realm();
        lock (_lock)
            foreach (var (key, player) in _players)
            {
                var known = other.Welcome(player.Code);
                known.Copy.Take(player.Copy);
                other._players.Add(key, known);
                foreach (string account in _accounts.Keys.Where(each => _accounts[each] == player)) other._accounts.Add(account, known);
            }
        return other;
    }

    /// <summary>Forgets all sessions, as after a restart.</summary>
    public void ForgetSessions()
    {
        lock (_lock) EndSessions();
    }

    /// <summary>Loses everybody's records, as one that is set up anew.</summary>
    public void ForgetPlayers()
    {
        lock (_lock)
        {
            EndSessions();
            _players.Clear();
            _accounts.Clear();
            Losses++;
        }
    }

    /// <summary>Writes down the records of all players as they are now.</summary>
    public void Keep()
    {
        lock (_lock)
            foreach (var player in _players.Values) player.Copy.Keep();
    }

    /// <summary>Ends in the middle of its work, and starts with the records that it wrote down last.</summary>
    public void Crash()
    {
        lock (_lock)
        {
            EndSessions();
            foreach (var player in _players.Values) player.Copy.Return();
        }
    }

    public void Broadcast(string name, JsonObject? payload = null)
    {
        lock (_lock)
            foreach (var session in _sessions.Values) session.Send(name, (JsonObject?)payload?.DeepClone() ?? []);
    }

    /// <summary>A game says something.</summary>
    public void Take(Line line, string name, JsonObject message)
    {
        lock (_lock)
        {
            if (name == "z_cs_init_session") OpenSession(line, (string)message["sessionId"]!);
            else if (line.Session is not { } session) return;
            else if (name == "z_ping") session.Send("z_pong", []);
            else if (session.TakesNext(message))
            {
                _received.Add(name);
                Answer(session, name, message);
            }
        }
    }

    /// <summary>Time passes on a line: what comes late may be due now.</summary>
    public void SendLate(Line line)
    {
        lock (_lock) line.Session?.SendLate();
    }

    /// <summary>Nobody is logged in any more.</summary>
    void EndSessions()
    {
        foreach (var session in _sessions.Values) session.Player = null;
        _sessions.Clear();
    }

    void OpenSession(Line line, string id)
    {
        bool isKnown = _sessions.TryGetValue(id, out var session);
        if (session is null) _sessions.Add(id, session = new Session());
        (line.Session, session.Line) = (session, line);
        session.Send("z_sc_init_session", new() { ["state"] = isKnown ? 1 : 0 });
    }

    void Answer(Session session, string name, JsonObject message)
    {
        if (name is "c0.12" or "c0.2") LogIn(session, name, message);
        else if (session.Player is not { } player) session.Answer(name, Answers.ToAnybody(name) ?? Answers.Fail(name, Answers.NotLoggedIn));
        else if (AboutLinks(session, player, name, message) is { } link) session.Answer(name, link);
        else if (player.Copy.Refuses(name, message)) session.Answer(name, Answers.Fail(name, Answers.Invalid));
        else if (!player.Copy.Apply(name, message))
        {
            session.Answer(name, Answers.To(name, message, player));
            Meet(player, name, message);
            if (Answers.Aftermath(name, message) is { } said) session.Send(said.Name, said.Payload);
        }
    }

    /// <summary>What one player does reaches the others.</summary>
    void Meet(Player player, string name, JsonObject message)
    {
        switch (name)
        {
            case "c10.2":
                player.Said.Add(player.AsOther().Say((string)message["c"]!));
                foreach (var session in _sessions.Values)
                    if (session.Player is { } listener && listener != player)
                        session.Send("s10.3", new() { ["m"] = player.AsOther().Say((string)message["c"]!) });
                break;
            case "c10.4" when FindPlayer(message["r"]) is { } receiver:
                var line = player.AsOther().Say((string)message["m"]!);
                if (!receiver.Talks.TryGetValue(player.Code, out var talk)) receiver.Talks[player.Code] = talk = [];
                talk.Add(line);
                Tell(receiver, "s10.10", new() { ["m"] = line.DeepClone(), ["c"] = $"talk-{player.Code}" });
                break;
            case "c13.2":
                foreach (var gift in message["a"]!.AsArray()) FindPlayer(gift!["c"])?.Gifts.Add(Fields.Keep("Gift", gift["g"])!.DeepClone());
                break;
            case "c13.3":
                FindPlayer(message["c"])?.Friends.RemoveAll(friend => (int)friend["c1"]! == player.Code);
                break;
            case "c13.4" when FindPlayer(message["c"]) is { } asking:
                asking.Asked.RemoveAll(asked => (int)asked["c1"]! == player.Code);
                if ((int)message["a"]! == 1) asking.Friends.Add(player.AsOther().AsFriend());
                break;
            case "c13.7" when FindPlayer(message["p"]) is { } asked:
                asked.AskedBy.Add(player.AsOther().AsFriend());
                Tell(asked, "s13.71", new() { ["c"] = player.Code });
                break;
            case "c13.9":
                FindPlayer(message["p"])?.AskedBy.RemoveAll(asking => (int)asking["c1"]! == player.Code);
                break;
        }
    }

    Player Welcome(int code)
    {
        var player = new Player(code) { Said = _said };
        player.Town = () => _players.Values.Where(other => other != player).Select(other => other.AsOther()).Concat(World.Others);
        return player;
    }

    Player? FindPlayer(JsonNode? code) => _players.Values.FirstOrDefault(player => player.Code == (int?)code);

    void Tell(Player player, string name, JsonObject payload)
    {
        foreach (var session in _sessions.Values)
            if (session.Player == player) session.Send(name, payload.DeepClone().AsObject());
    }
}
