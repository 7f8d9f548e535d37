namespace Drellix.Game.Tests.Net;

/// <summary>A session whose server answers as the test says, at once; without an answer the request fails.</summary>
sealed class ScriptedServer() : ZSession(new ZSocketIOChannel(new ServerSettings()))
{
    public Dictionary<string, SCMessage> Answers { get; } = [];

    /// <summary>The names of the messages, in order, without the questions for the time.</summary>
    public List<string> Received { get; } = [];

    public CSMessage? Last { get; private set; }

    public override bool IsActive => true;

    public int Pings { get; private set; }

    public override void Send(CSMessage message, bool important)
    {
        Last = message;
        if (message is CSPingTimer) Pings++;
        else Received.Add(message.GetEvent());
        if (message is not RCSMessage request) return;
        if (Answers.TryGetValue(message.GetEvent(), out var answer)) request.Fire(answer);
        else request.ThrowException();
    }

    /// <summary>From now on the game has a connection to this server, which has the same copy of the player.</summary>
    public void Connect(SignalBus signals)
    {
        SocketClient.SetActiveSession(this);
        signals.Fire(new InternetConnectionChangedSignal { IsConnected = true });
        signals.Fire(new ServerConnectionChangedSignal { IsConnected = true });
        NetworkMessageManager.Instance!.IsInStep = true;
    }
}
