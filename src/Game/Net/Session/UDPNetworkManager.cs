using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.Json;

namespace Drellix.Game.Net.Session;

/// <summary>
/// A second way to the game server for messages that may get lost: one datagram each, beside the session and without its order.
/// Only the server that the settings name is heard.
/// </summary>
public sealed class UDPNetworkManager(World world, Uri address)
{
    const char Separator = ':';

    Task<UdpClient>? _line;

    public void Send(ZMessage message)
    {
        _line ??= Task.Run(Open);
        Send($"{message.GetEvent()}{Separator}{SocketClient.GetSessionId()}{Separator}{Json.Write(message)}").Forget(this);
    }

    async Task Send(string text)
    {
        var line = await _line!.ConfigureAwait(false);
        await line.SendAsync(Encoding.UTF8.GetBytes(text), world.LifeToken).ConfigureAwait(false);
    }

    async Task<UdpClient> Open()
    {
        var places = await Dns.GetHostAddressesAsync(address.Host, world.LifeToken).ConfigureAwait(false);
        var line = new UdpClient(places[0].AddressFamily);
        // Connected, the system drops what others send to this port.
        line.Connect(places[0], address.Port);
        Listen(line).Forget(this);
        return line;
    }

    async Task Listen(UdpClient line)
    {
        using var end = line;
        while (true)
        {
            try
            {
                var datagram = await line.ReceiveAsync(world.LifeToken).ConfigureAwait(false);
                if (Read(datagram.Buffer) is { } message) world.Queue.Post(message.OnData);
            }
            catch (SocketException)
            {
                // An earlier datagram found nobody at the other end, which ends nothing.
            }
        }
    }

    /// <summary>None when the game does not know the event, or cannot read what comes with it.</summary>
    static SCMessage? Read(ReadOnlySpan<byte> datagram)
    {
        int end = datagram.IndexOf((byte)Separator);
        if (end < 0 || NetworkEventSO.GetEventType(Encoding.UTF8.GetString(datagram[..end])) is not { } type) return null;
        try
        {
            var reader = new Utf8JsonReader(datagram[(end + 1)..]);
            return Json.Read(ref reader, type) as SCMessage;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
