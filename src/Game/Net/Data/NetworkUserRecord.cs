using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

/// <summary>The player's record as the server keeps it.</summary>
[Coming]
public sealed class NetworkUserRecord
{
    [JsonPropertyName("a")] public NetworkAuthData? Auth;

    /// <summary>Takes the player's own copy, to send it.</summary>
    public NetworkUserRecord FetchLocal(UserRecord record)
    {
        Auth = new() { Code = record.AuthInfo.Code };
        return this;
    }

    /// <summary>Puts this copy in the place of the player's own.</summary>
    public void ToLocal(UserRecord record)
    {
        if (Auth is { } auth) record.AuthInfo.Code = auth.Code;
    }
}

[Coming]
public sealed class NetworkAuthData
{
    /// <summary>The account's own number; 1 before the server has given it one.</summary>
    [JsonPropertyName("c")] public int Code;
}
