/*
 * Speaks Engine.IO and Socket.IO by hand over one accepted WebSocket. Run greets the game, then
 * reads texts and hands each event to its callback, while SendAll writes out what the queue holds.
 * Both Send methods only fill that queue. One cancellation source ends both loops, so Abort stops
 * them together and the end of reading stops the writing.
 */
using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Threading.Channels;

namespace Drellix.GameServer;

/// <summary>One game's connection: Socket.IO over Engine.IO, in the third and the fourth revision.</summary>
sealed class Connection(WebSocket socket, bool isOld, Faults faults) : Line
{
    /// <summary>Milliseconds.</summary>
    const int PingInterval = 25_000, PingTimeout = 20_000;

    /// <summary>
    /// A WebSocket allows one send at a time, so texts from several threads wait here in order.
    /// </summary>
    readonly Channel<string> _outgoing = Channel.CreateUnbounded<string>();
    readonly CancellationTokenSource _end = new();

    public override Spoiler? Spoiler => faults.Spoiler;

    public void Abort()
    {
        _end.Cancel();
        socket.Abort();
    }

    public void Send(string text) => _outgoing.Writer.TryWrite(text);

    public async Task Run(Action<string, JsonObject> take)
    {
        Send($$"""0{"sid":"{{Guid.NewGuid():N}}","upgrades":[],"pingInterval":{{PingInterval}},"pingTimeout":{{PingTimeout}},"maxPayload":1000000}""");
        // Since the fourth revision the game asks for its place, and the server whether the game is there.
        if (isOld) Send("40");
        using var pings = isOld ? null : new Timer(_ => Send("2"), null, PingInterval, PingInterval);
        var sending = SendAll();
        try
        {
            while (await Receive() is { } text) Take(text, take);
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException)
        {
        }
        // Without this, SendAll would go on waiting for texts and the next await would not return.
        await _end.CancelAsync();
        await sending;
    }

    void Take(string text, Action<string, JsonObject> take)
    {
        if (text.StartsWith("42", StringComparison.Ordinal))
        {
            var arguments = JsonNode.Parse(text[2..])!.AsArray();
            take((string)arguments[0]!, arguments[1]!.AsObject());
        }
        else if (text.StartsWith("40", StringComparison.Ordinal)) Send($$"""40{"sid":"{{Guid.NewGuid():N}}"}""");
        else if (text.StartsWith('2')) Send("3" + text[1..]);
    }

    async Task<string?> Receive()
    {
        using var text = new MemoryStream();
        byte[] buffer = new byte[16 << 10];
        while (true)
        {
            var part = await socket.ReceiveAsync(buffer.AsMemory(), _end.Token);
            if (part.MessageType == WebSocketMessageType.Close) return null;
            text.Write(buffer, 0, part.Count);
            // Decoded only when all parts are in, since a character of several bytes may be split
            // between two of them.
            if (part.EndOfMessage) return Encoding.UTF8.GetString(text.ToArray());
        }
    }

    async Task SendAll()
    {
        try
        {
            await foreach (string text in _outgoing.Reader.ReadAllAsync(_end.Token))
            {
                bool isEvent = text.StartsWith("42", StringComparison.Ordinal);
                // Only events fall silent; handshakes, pings and pongs still pass.
                if (isEvent && faults.IsMute) continue;
                // The wait holds up the whole queue, so delays add up: with 500, three events
                // queued together leave after about 500, 1000 and 1500 milliseconds.
                if (isEvent && faults.Delay > 0) await Task.Delay(faults.Delay, _end.Token);
                await socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, endOfMessage: true, _end.Token);
            }
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException)
        {
        }
    }

    /// <summary>
    /// The array becomes the parent of the message, and a node can have only one, so each call
    /// needs a message of its own.
    /// </summary>
    public override void Send(string name, JsonObject message) => Send($"42{new JsonArray(name, message).ToJsonString(JsonSerializerOptions.Default)}");
}
