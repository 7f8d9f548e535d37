using System.Text.Json.Nodes;

namespace Drellix.GameServer;

/// <summary>The way from the server to one game, as long as it lasts.</summary>
public abstract class Line
{
    internal Session? Session { get; set; }

    /// <summary>What befalls the answers, if anything does.</summary>
    public abstract Spoiler? Spoiler { get; }

    public abstract void Send(string name, JsonObject message);
}
