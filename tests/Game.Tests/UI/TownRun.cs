using System.Diagnostics;

namespace Drellix.Game.Tests.UI;

/// <summary>Home beside a game server on which other people play.</summary>
public abstract class TownRun : HomeRun, IAsyncLifetime
{
    /// <summary>By so much the count is higher once the player has done something on another device.</summary>
    protected const long Elsewhere = 1_000_000;

    /// <summary>Seconds: the longest step of game time, and how long anything may take.</summary>
    const float LongestStep = 0.02f, Patience = 120;

    private protected GameServer.GameServer Server { get; private set; } = null!;

    protected NetworkMessageManager Network => Game.Get<NetworkMessageManager>();

    public async ValueTask InitializeAsync()
    {
        Server = await GameServer.GameServer.Start();
        var channel = new ZSocketIOChannel(new ServerSettings { Address = Server.Address });
        SocketClient.Open(new ZSession(channel), Game.World.Project.Create<ServerListener>());
        // Else it would be known by the first ping only.
        Signals.Fire(new InternetConnectionChangedSignal { IsConnected = true });
        Until(() => Network.Connected);
        Network.LeaveStart();
        Until(() => Network.IsLoggedIn && Server.Realm.Players.Length > 0);
        Game.World.Loop.Frames(5);
    }

    public async ValueTask DisposeAsync()
    {
        Dispose();
        await Server.DisposeAsync();
        GC.SuppressFinalize(this);
    }

    /// <summary>The next line may else be there before the game has had a frame without one.</summary>
    /// <param name="unnoticed">What is done before the game knows.</param>
    protected void DropLine(Action? unnoticed = null)
    {
        Server.Faults.Refuses = true;
        Server.Drop();
        unnoticed?.Invoke();
        Until(() => !Network.Connected);
        Server.Faults.Refuses = false;
    }

    /// <summary>The server does, and has said so. Who goes on elsewhere before that is asked which copy to keep.</summary>
    private protected bool KnowsAll(GameServer.RecordCopy copy) =>
        Network.IsInStep && copy.Base is not null && copy.Sequence == Game.Get<UserRecord>().Other.Sequence && !Game.Get<TwoCopies>().HasNews;

    /// <param name="refresh">Asks the server, and tells when it has answered.</param>
    protected void Refresh(Action<Action<bool>?> refresh)
    {
        bool isDone = false;
        refresh(_ => isDone = true);
        Until(() => isDone);
    }

    /// <summary>The server has its own clock, so game time goes no faster than that.</summary>
    protected void Until(Func<bool> condition)
    {
        var watch = Stopwatch.StartNew();
        double last = 0;
        while (!condition())
        {
            Assert.True(watch.Elapsed.TotalSeconds < Patience, $"It did not happen; heard: {string.Join(" ", Server.Realm.Received)}\n{Game.Errors}");
            // Somebody is here.
            Game.World.Input.TurnWheel(default);
            Thread.Sleep(4);
            double now = watch.Elapsed.TotalSeconds;
            Game.World.Loop.Advance(MathF.Min((float)(now - last), LongestStep));
            last = now;
        }
    }
}
