using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>One conversation with a game, over as many connections as it takes.</summary>
sealed class Session
{
    readonly List<(DateTimeOffset Due, string Name, JsonObject Payload, long Received)> _late = [];
    long _received, _sent;

    public Line? Line { get; set; }

    /// <summary>Who has logged in.</summary>
    public Player? Player { get; set; }

    /// <summary>False for a message that is here already, because the game was not sure and sent it again.</summary>
    public bool TakesNext(JsonObject message)
    {
        long number = (long)message["csSequence"]!;
        if (number <= _received) return false;
        _received = number;
        return true;
    }

    /// <param name="name">Of the question.</param>
    /// <param name="answer">None where the game only tells something.</param>
    public void Answer(string name, JsonObject? answer)
    {
        if (answer is null) return;
        var (spoilt, delay) = Line?.Spoiler?.Spoil(name, answer) ?? (answer, TimeSpan.Zero);
        if (spoilt is null) return;
        if (delay > TimeSpan.Zero) _late.Add((Realm.Clock.GetUtcNow() + delay, "s" + name[1..], spoilt, _received));
        else Send("s" + name[1..], spoilt);
    }

    /// <summary>They say what the server had received when it made them.</summary>
    public void SendLate()
    {
        if (_late.Count == 0) return;
        var now = Realm.Clock.GetUtcNow();
        foreach (var (_, name, payload, received) in _late.Where(each => each.Due <= now)) Send(name, payload, received);
        _late.RemoveAll(each => each.Due <= now);
    }

    public void Send(string name, JsonObject payload) => Send(name, payload, _received);

    void Send(string name, JsonObject payload, long received)
    {
        payload["_id"] = null;
        payload["csSequence"] = received;
        payload["scSequence"] = name.StartsWith('z') ? _sent : ++_sent;
        payload["ts"] = Realm.Clock.GetUtcNow().ToUnixTimeMilliseconds();
        payload["tc"] = 0;
        payload["response"] = 0;
        Line?.Send(name, payload);
    }
}
