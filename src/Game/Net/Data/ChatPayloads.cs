using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

// Times are Unix milliseconds.

/// <summary>One message of a room or a conversation.</summary>
[Gapless]
public sealed class ChatMessage
{
    [JsonPropertyName("i")] public string? Id;

    /// <summary>Who wrote it.</summary>
    [JsonPropertyName("c")] public int Code;
    [JsonPropertyName("n")] public string? Name;
    [JsonPropertyName("a")] public long AvatarID;

    /// <summary>Its pieces in order: each a text or the key of a picture.</summary>
    [JsonPropertyName("c2")] public List<string>? Contents;
    [JsonPropertyName("d")] public long DateCreated;
    [JsonPropertyName("d2")] public long DateLastUpdated;
}

/// <summary>A private conversation in the player's list.</summary>
[Gapless]
public sealed class SimpleConversationInfo
{
    [JsonPropertyName("i")] public string? IdConversation;

    /// <summary>The other player.</summary>
    [JsonPropertyName("c")] public int CodePlayer;
    [JsonPropertyName("c2")] public string? CountryCode;
    [JsonPropertyName("a")] public int AvatarID;
    [JsonPropertyName("n")] public string? Name;
    [JsonPropertyName("l")] public string? LastMessage;
    [JsonPropertyName("l2")] public long LastUpdated;
}
