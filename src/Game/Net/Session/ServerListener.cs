namespace Drellix.Game.Net.Session;

/// <summary>Tells the game whether the server can be reached, and hands over the session once the server has opened it.</summary>
public sealed class ServerListener(SignalBus signalBus) : ISessionListener
{
    readonly ServerConnectionChangedSignal _changedSignal = new();

    public void OnChannelConnected(ZSession session)
    {
        if (!_changedSignal.IsConnected) Tell(true);
    }

    public void OnChannelDisconnected(ZSession session)
    {
        if (_changedSignal.IsConnected) Tell(false);
    }

    /// <summary>Told in any case: the drop may have gone unnoticed.</summary>
    public void OnChannelReconnected(ZSession session) => Tell(true);

    public void OnTimeout(ZSession session)
    {
    }

    public void OnNewSession(ZSession session) => Open(session, "OnNewSession sent");

    public void OnContinueCurrentSession(ZSession session)
    {
    }

    public void OnFirstSession(ZSession session) => Open(session, "OnFirstSession sent");

    static void Open(ZSession session, string message)
    {
        SocketClient.SetActiveSession(session);
        Log.Info(message);
    }

    void Tell(bool isConnected)
    {
        _changedSignal.IsConnected = isConnected;
        signalBus.Fire(_changedSignal);
    }
}
