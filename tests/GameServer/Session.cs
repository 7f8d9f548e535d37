using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>One conversation with a game, over as many connections as it takes.</summary>
sealed class Session
{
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
        if (answer is not null) Send("s" + name[1..], answer);
    }

    public void Send(string name, JsonObject payload)
    {
        payload["_id"] = null;
        payload["csSequence"] = _received;
        payload["scSequence"] = name.StartsWith('z') ? _sent : ++_sent;
        payload["ts"] = Realm.Clock.GetUtcNow().ToUnixTimeMilliseconds();
        payload["tc"] = 0;
        payload["response"] = 0;
        Line?.Send(name, payload);
    }
}
