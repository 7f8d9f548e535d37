/*
 * Checks who is told about connections, and when. The internet tests bind the watcher to a small
 * local web page and let the loop run; the session tests call a ServerListener directly, in the
 * order a socket would. Both collect the signals in _heard, whose order and repetitions are what
 * is compared. The last tests read the settings through a lookup function in place of the real
 * environment.
 */
using System.Net;
using System.Net.Sockets;

namespace Drellix.Game.Tests.Net;

public sealed class WatcherTests : IDisposable
{
    readonly World _world = new();
    readonly List<bool> _heard = [];

    public void Dispose() => _world.Dispose();

    [Fact]
    public void The_internet_is_told_at_the_start_and_then_when_it_changes()
    {
        // Port 0 lets the system pick a free one, so the number is known only after Start and the
        // address must be built from it.
        using var page = new TcpListener(IPAddress.Loopback, 0);
        page.Start();
        int port = ((IPEndPoint)page.LocalEndpoint).Port;
        Answer(page).Forget();
        Watch(new ServerSettings { Address = new Uri($"http://127.0.0.1:{port}/drellix/") });
        // On a busy machine the first answer may come too late.
        WaitFor(true);
        // Stopping the listener makes the pending accept fail, which ends the endless loop in
        // Answer. From then on nobody replies at that port.
        page.Stop();
        WaitFor(false);
        // Each value is paired with its successor, and no pair may be equal: false, true, false
        // passes, while true, true would mean a signal without a change.
        Assert.DoesNotContain(_heard.Zip(_heard.Skip(1)), static pair => pair.First == pair.Second);
    }

    /// <summary>
    /// Without an address the answer is false, and it is told a single time however long the loop
    /// runs on.
    /// </summary>
    [Fact]
    public void Without_a_server_nothing_is_asked()
    {
        Watch(new ServerSettings());
        _world.Loop.Advance(10);
        Assert.Equal([false], _heard);
    }

    [Fact]
    public void The_server_is_told_when_it_comes_goes_and_whenever_the_wire_was_mended()
    {
        _world.Project.Signals.Declare<ServerConnectionChangedSignal>();
        _world.Project.Signals.Subscribe<ServerConnectionChangedSignal>(signal => _heard.Add(signal.IsConnected));
        var listener = _world.Project.Create<ServerListener>();
        var session = new ScriptedServer();
        // Of the five calls three are heard. A disconnect before any connection and a second
        // connect change nothing, but a reconnect is told as true even though the line already
        // counted as connected.
        listener.OnChannelDisconnected(session);
        listener.OnChannelConnected(session);
        listener.OnChannelConnected(session);
        listener.OnChannelReconnected(session);
        listener.OnChannelDisconnected(session);
        Assert.Equal([true, true, false], _heard);

        // A connected channel alone is no active session; OnNewSession makes it one.
        Assert.False(SocketClient.IsSessionActive);
        listener.OnNewSession(session);
        Assert.True(SocketClient.IsSessionActive);
    }

    [Fact]
    public void A_further_session_ends_the_one_before()
    {
        _world.Project.Signals.Declare<ServerConnectionChangedSignal>();
        _world.Project.Signals.Subscribe<ServerConnectionChangedSignal>(signal => _heard.Add(signal.IsConnected));
        var listener = _world.Project.Create<ServerListener>();
        var first = new ScriptedServer();
        SocketClient.Open(first, listener);
        listener.OnChannelConnected(first);
        listener.OnNewSession(first);
        // Opening the second session must end the first, whose listener reports false. The new one
        // has not connected yet, so no further true follows and no session is active.
        SocketClient.Open(new ScriptedServer(), _world.Project.Create<ServerListener>());
        Assert.Equal([true, false], _heard);
        Assert.False(SocketClient.IsSessionActive);
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData(" https://play.example:11111/drellix/ ", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("play.example", false)]
    public void Only_a_web_address_is_a_server(string? address, bool isServer)
    {
        // The lookup knows a single name and returns null for the rest, so token and revision show
        // what they are when unset. Spaces around an address are tolerated; a file scheme or a
        // missing scheme is not.
        var settings = ServerSettings.Read(name => name == "DRELLIX_SERVER_ADDRESS" ? address : null);
        Assert.Equal((isServer, "", 0), (settings.HasServer, settings.Token, settings.Revision));
    }

    [Theory]
    [InlineData("http://play.example/drellix/", 1)]
    [InlineData("https://play.example/drellix/", 0)]
    [InlineData("http://127.0.0.1:11111/drellix/", 0)]
    public void An_address_at_which_others_can_read_along_is_warned_of(string address, int warnings)
    {
        // The settings themselves are not needed here, just the log. Plain http to another machine
        // gives one warning, while https, or http that stays on this machine, gives none.
        ServerSettings.Read(name => name == "DRELLIX_SERVER_ADDRESS" ? address : null);
        Assert.Equal(warnings, _world.Log.Lines.Count(line => line.Text.Contains("DRELLIX_SERVER_ADDRESS", StringComparison.Ordinal)));
    }

    /// <summary>
    /// Signal, subscription and settings are in place before Project.Start, so that the first
    /// report is not missed.
    /// </summary>
    void Watch(ServerSettings settings)
    {
        var signals = _world.Project.Signals;
        signals.Declare<InternetConnectionChangedSignal>();
        signals.Subscribe<InternetConnectionChangedSignal>(signal => _heard.Add(signal.IsConnected));
        _world.Project.BindInstance(settings);
        _world.Project.BindAll<WebLine>();
        _world.Project.BindAll<NetworkConnection>();
        _world.Project.Start();
    }

    void WaitFor(bool expected) => Assert.True(SpinWait.SpinUntil(() =>
    {
        // Two clocks have to move: the loop advances the game's time by 0.05, and the sleep gives
        // the real network a moment to reply. Just the last value heard is compared, so earlier
        // ones may differ.
        _world.Loop.Advance(0.05f);
        Thread.Sleep(1);
        return _heard.Count > 0 && _heard[^1] == expected;
    }, 60_000));

    /// <summary>Any answer shows that there is a network, also one that leads nowhere.</summary>
    static async Task Answer(TcpListener page)
    {
        while (true)
        {
            using var asked = await page.AcceptTcpClientAsync().ConfigureAwait(false);
            var stream = asked.GetStream();
            // One byte is enough to know that a request has arrived; its content does not matter.
            await stream.ReadAtLeastAsync(new byte[4096], 1).ConfigureAwait(false);
            // The reply closes the connection, because the loop serves one request per connection
            // and the next must come as a new one.
            const string Reply = "HTTP/1.1 302 Found\r\nLocation: file:///\r\nContent-Length: 0\r\nConnection: close\r\n\r\n";
            await stream.WriteAsync(System.Text.Encoding.ASCII.GetBytes(Reply)).ConfigureAwait(false);
        }
    }
}
