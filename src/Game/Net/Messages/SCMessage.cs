using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

/// <summary>What the game server sends.</summary>
[Coming]
public abstract class SCMessage
{
    public const int Code_Success = 200, Code_LoginFail = 401;

    /// <summary>Unix milliseconds of the server's clock.</summary>
    [JsonPropertyName("ts")] public long TimeStamp;

    /// <summary>The name under which it travels.</summary>
    public abstract string GetEvent();
}
