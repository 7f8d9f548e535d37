namespace Drellix.Game.Net.Session;

/// <summary>
/// Watches whether the server's line is there. Without a server there is nothing to watch, and the game sends nothing.
/// </summary>
public sealed class NetworkConnection(World world, SignalBus signalBus, ServerSettings server, IServerLine line) : IConnection, IInitializable
{
    /// <summary>Seconds from one answer to the next question.</summary>
    const float Pause = 3;

    readonly InternetConnectionChangedSignal _changedSignal = new();
    bool _connected;

    public bool IsNetworkConnected() => _connected;

    public void Initialize() => Watch().Forget(this);

    async Task Watch()
    {
        Tell(await line.IsAnswered(world.LifeToken));
        Log.Info($"First get network connection is {_connected}");
        while (server.HasServer)
        {
            await Delay.RealSeconds(Pause, world.LifeToken);
            bool answer = await line.IsAnswered(world.LifeToken);
            if (answer == _connected) continue;
            Log.Info($"Status: {answer}");
            Tell(answer);
        }
    }

    void Tell(bool isConnected)
    {
        _connected = _changedSignal.IsConnected = isConnected;
        signalBus.Fire(_changedSignal);
    }
}
