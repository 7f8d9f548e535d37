namespace Drellix.Game.Net.Session;

/// <summary>
/// Watches whether the internet can be reached, by asking for the page at the server's own address: any answer will do.
/// Without a server there is nothing to watch, and the game sends nothing.
/// </summary>
public sealed class NetworkConnection(World world, SignalBus signalBus, ServerSettings server) : IConnection, IInitializable, IDisposable
{
    /// <summary>Seconds for an answer, and from one to the next question.</summary>
    const float LongestAnswer = 1, Pause = 3;

    readonly InternetConnectionChangedSignal _changedSignal = new();
    HttpClient? _client;
    bool _connected;

    public bool IsNetworkConnected() => _connected;

    public void Initialize() => Watch().Forget(this);

    public void Dispose() => _client?.Dispose();

    async Task Watch()
    {
        Tell(await SendRequest());
        Log.Info($"First get network connection is {_connected}");
        while (server.HasServer)
        {
            await Delay.RealSeconds(Pause, world.LifeToken);
            bool answer = await SendRequest();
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

    async Task<bool> SendRequest()
    {
        if (!server.HasServer) return false;
        // An answer that leads elsewhere is one too; following it could leave the web.
        _client ??= new(new SocketsHttpHandler { AllowAutoRedirect = false }) { Timeout = TimeSpan.FromSeconds(LongestAnswer) };
        try
        {
            using var answer = await _client.GetAsync(server.Address, HttpCompletionOption.ResponseHeadersRead, world.LifeToken);
            return true;
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException)
        {
            return false;
        }
    }
}
