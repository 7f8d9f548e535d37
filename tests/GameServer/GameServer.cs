using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.Logging;

namespace Drellix.GameServer;

/// <summary>A small game server that forgets everything when it ends.</summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>Milliseconds from one look at what comes late to the next.</summary>
    const int Pulse = 100;

    readonly WebApplication _host;
    readonly Lock _lock = new();
    readonly List<Connection> _connections = [];

    GameServer(WebApplication host) => _host = host;

    /// <summary>Where a game finds it.</summary>
    public Uri Address { get; private set; } = null!;

    public Faults Faults { get; } = new();

    public Collector Collector { get; } = new();

    /// <summary>For what games tell about how they are played.</summary>
    public Uri CollectorAddress => new(Address, "/collector");

    public Realm Realm { get; } = new();

    /// <param name="port">0 for any that is free.</param>
    public static async Task<GameServer> Start(int port = 0)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.ConfigureKestrel(options => options.Listen(IPAddress.Loopback, port, listen => listen.Protocols = HttpProtocols.Http1));
        var host = builder.Build();
        var server = new GameServer(host);
        host.UseWebSockets();
        host.Run(server.Serve);
        await host.StartAsync();
        server.Address = new Uri($"{host.Urls.First().Replace("127.0.0.1", "localhost")}/drellix/");
        return server;
    }

    /// <summary>Ends all connections without a word. The sessions stay.</summary>
    public void Drop()
    {
        lock (_lock)
            foreach (var connection in _connections) connection.Abort();
    }

    public void SendRubbish()
    {
        lock (_lock)
            foreach (var connection in _connections)
                foreach (string text in Rubbish.Texts) connection.Send(text);
    }

    public async ValueTask DisposeAsync()
    {
        Drop();
        await _host.DisposeAsync();
    }

    /// <summary>A game connects; any other request only learns that somebody is here.</summary>
    async Task Serve(HttpContext context)
    {
        if (Faults.Refuses) context.Response.StatusCode = StatusCodes.Status503ServiceUnavailable;
        if (Faults.Refuses) return;
        if (context.Request.Path.StartsWithSegments("/collector")) await Collector.Serve(context);
        if (!context.WebSockets.IsWebSocketRequest) return;
        using var socket = await context.WebSockets.AcceptWebSocketAsync();
        var connection = new Connection(socket, isOld: context.Request.Query["EIO"] == "3", Faults);
        using var pulse = new Timer(_ => Realm.SendLate(connection), null, Pulse, Pulse);
        lock (_lock) _connections.Add(connection);
        try
        {
            await connection.Run((name, message) => Realm.Take(connection, name, message));
        }
        finally
        {
            lock (_lock) _connections.Remove(connection);
        }
    }
}
