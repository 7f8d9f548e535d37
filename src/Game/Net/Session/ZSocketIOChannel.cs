namespace Drellix.Game.Net.Session;

/// <summary>The wire to the game server.</summary>
[Coming]
public sealed class ZSocketIOChannel(ServerSettings server)
{
    public ServerSettings Server { get; } = server;
}
