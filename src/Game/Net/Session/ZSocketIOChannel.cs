namespace Drellix.Game.Net.Session;

/// <summary>
/// The wire to the game server. A task of its own keeps it connected and turns texts into messages, so the game never waits for
/// the network; it hears of everything at the start of a frame.
/// </summary>
public sealed class ZSocketIOChannel(ServerSettings server) : ZChannel
{
    /// <summary>Seconds until a new try after a drop, and the most after several.</summary>
    const double FirstPause = 1, LongestPause = 5;

    readonly CancellationTokenSource _life = new();
    volatile SocketIOConnection? _connection;
    World _world;
    EventReader _reader;

    public override void Start()
    {
        _world = World.Current;
        _reader = new EventReader(_world.Log);
        _world.LifeToken.Register(Disconnect);
        if (server.Address is { } address) Task.Run(() => KeepConnected(address, _life.Token)).Forget(this);
    }

    public override void Send(ZMessage message) => _connection?.Send(message.GetEvent(), Json.Write(message));

    public override void Disconnect()
    {
        _connection = null;
        _life.Cancel();
    }

    async Task KeepConnected(Uri address, CancellationToken token)
    {
        bool wasConnected = false;
        double pause = FirstPause;
        while (!token.IsCancellationRequested)
        {
            using var connection = new SocketIOConnection(address, server.Revision) { OnConnected = Connect, OnEvent = Take };
            try
            {
                await connection.Run(token).ConfigureAwait(false);
            }
            catch (Exception error) when (!token.IsCancellationRequested)
            {
                // The first line is enough: what follows may name the whole address.
                if (pause == FirstPause) _world.Log.Write(LogLevel.Info, $"No connection to the game server: {error.GetType().Name}");
            }
            if (_connection == connection)
            {
                _connection = null;
                Tell(session => session.OnChannelDisconnected());
            }
            await Task.Delay(TimeSpan.FromSeconds(pause * (0.5 + Random.Shared.NextDouble())), token).ConfigureAwait(false);
            pause = Math.Min(pause * 2, LongestPause);

            void Connect(SocketIOConnection opened)
            {
                _connection = opened;
                pause = FirstPause;
                bool isBack = wasConnected;
                wasConnected = true;
                Tell(session =>
                {
                    if (isBack) session.OnChannelReconnected();
                    session.OnChannelConnected();
                });
            }
        }
    }

    void Take(ReadOnlySpan<byte> arguments)
    {
        if (_reader.Read(arguments) is { } message) Tell(session => session.OnMessage(message));
    }

    void Tell(Action<ZSession> tell) => _world.Queue.Post(() =>
    {
        if (Session is { } session && !_life.IsCancellationRequested) tell(session);
    });
}
