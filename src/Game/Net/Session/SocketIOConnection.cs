using System.Buffers;
using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;

namespace Drellix.Game.Net.Session;

/// <summary>
/// One connection that speaks Socket.IO over Engine.IO, from its opening to its end. Both put a digit before each text: the first
/// says what the transport does with it, the second what the packet is.
/// </summary>
sealed class SocketIOConnection(Uri address, int revision) : IDisposable
{
    /// <summary>Of the transport, when the settings name none.</summary>
    const int NewestRevision = 4;

    /// <summary>Bytes of one message. A whole player takes a tenth of it.</summary>
    const int LongestMessage = 4 << 20;

    /// <summary>Milliseconds until the server has to say how long it may be silent.</summary>
    const int LongestOpening = 20_000;

    const byte Open = (byte)'0', Close = (byte)'1', Ping = (byte)'2', Pong = (byte)'3', Message = (byte)'4';
    const byte Connected = (byte)'0', Disconnected = (byte)'1', Event = (byte)'2', Refused = (byte)'4';

    readonly int _revision = revision > 0 ? revision : NewestRevision;
    readonly ClientWebSocket _socket = new();
    readonly Channel<string> _outgoing = Channel.CreateUnbounded<string>(new() { SingleReader = true });
    readonly ArrayBufferWriter<byte> _incoming = new(16 << 10);
    CancellationTokenSource? _silence;
    TimeSpan _longestSilence = TimeSpan.FromMilliseconds(LongestOpening);

    /// <summary>Messages pass.</summary>
    public required Action<SocketIOConnection> OnConnected { get; init; }

    /// <summary>The arguments of an event, whose name is the first: a JSON array. It is gone when this returns.</summary>
    public required Action<ReadOnlySpan<byte>> OnEvent { get; init; }

    /// <summary>An event with its one argument.</summary>
    /// <param name="json">An object.</param>
    public void Send(string name, string json) => _outgoing.Writer.TryWrite($"42[\"{name}\",{json}]");

    /// <summary>Ends when either side ends the connection, with an exception that says why.</summary>
    public async Task Run(CancellationToken token)
    {
        using var end = _silence = CancellationTokenSource.CreateLinkedTokenSource(token);
        end.CancelAfter(_longestSilence);
        await _socket.ConnectAsync(Locate(), end.Token).ConfigureAwait(false);
        var sending = SendAll(end.Token);
        try
        {
            while (await Receive(end.Token).ConfigureAwait(false)) Take(_incoming.WrittenSpan);
        }
        finally
        {
            await end.CancelAsync().ConfigureAwait(false);
            await sending.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }
    }

    public void Dispose() => _socket.Dispose();

    Uri Locate()
    {
        var target = new UriBuilder(address) { Scheme = address.Scheme == Uri.UriSchemeHttps ? Uri.UriSchemeWss : Uri.UriSchemeWs };
        target.Query = $"{(target.Query.Length > 1 ? target.Query + "&" : "")}EIO={_revision}&transport=websocket";
        return target.Uri;
    }

    /// <summary>Reads one whole message; false at the end of the connection.</summary>
    async Task<bool> Receive(CancellationToken token)
    {
        _incoming.ResetWrittenCount();
        while (true)
        {
            var part = await _socket.ReceiveAsync(_incoming.GetMemory(4 << 10), token).ConfigureAwait(false);
            if (part.MessageType == WebSocketMessageType.Close) return false;
            _incoming.Advance(part.Count);
            if (_incoming.WrittenCount > LongestMessage) throw new InvalidDataException("The server sent more in one message than the game takes.");
            if (part.EndOfMessage) return true;
        }
    }

    async Task SendAll(CancellationToken token)
    {
        await foreach (string text in _outgoing.Reader.ReadAllAsync(token).ConfigureAwait(false))
            await _socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, endOfMessage: true, token).ConfigureAwait(false);
    }

    void Take(ReadOnlySpan<byte> packet)
    {
        _silence!.CancelAfter(_longestSilence);
        if (packet.IsEmpty) return;
        switch (packet[0])
        {
            case Open: Greet(packet[1..]); break;
            case Close: throw new WebSocketException("The server closed the connection.");
            case Ping: _outgoing.Writer.TryWrite("3" + Encoding.UTF8.GetString(packet[1..])); break;
            case Pong: break;
            case Message when packet.Length > 1: TakeMessage(packet[1], packet[2..]); break;
        }
    }

    /// <summary>
    /// Until the third revision the game has to ask whether the server lives; since then the server asks, and the game has to
    /// ask for its place.
    /// </summary>
    void Greet(ReadOnlySpan<byte> json)
    {
        var greeting = Json.Read<Greeting>(json);
        _longestSilence = TimeSpan.FromMilliseconds(Math.Clamp((long)greeting.pingInterval + greeting.pingTimeout, 1000, 600_000));
        _silence!.CancelAfter(_longestSilence);
        if (_revision >= NewestRevision) _outgoing.Writer.TryWrite("40");
        else KeepAsking(TimeSpan.FromMilliseconds(Math.Clamp(greeting.pingInterval, 500, 300_000)), _silence.Token).Forget(this);
    }

    async Task KeepAsking(TimeSpan interval, CancellationToken token)
    {
        while (_outgoing.Writer.TryWrite("2")) await Task.Delay(interval, token).ConfigureAwait(false);
    }

    void TakeMessage(byte kind, ReadOnlySpan<byte> rest)
    {
        switch (kind)
        {
            case Connected: OnConnected(this); break;
            case Disconnected: throw new WebSocketException("The server ended the conversation.");
            case Refused: throw new WebSocketException("The server refused the game.");
            // A number before the arguments asks for a receipt, which no message of the game does.
            case Event when rest.IndexOf((byte)'[') is >= 0 and var start: OnEvent(rest[start..]); break;
        }
    }

    /// <summary>Milliseconds.</summary>
    sealed class Greeting
    {
        public int pingInterval = 25_000, pingTimeout = 20_000;
    }
}
