using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

public enum NwMailType { Normal, Link, Share }

public sealed class NetworkMailBoxData
{
    [JsonPropertyName("s")] public List<NetworkMailData>? SystemMails = [];
}

[Gapless]
public sealed class NetworkMailData
{
    [JsonPropertyName("m")] public string? MailID;
    [JsonPropertyName("t1")] public NwMailType Type;

    /// <summary>It has been read.</summary>
    [JsonPropertyName("s1")] public bool Status;
    [JsonPropertyName("t2")] public string? Title;
    [JsonPropertyName("c1")] public string? Content;

    /// <summary>Comes from outside: open nothing but <see cref="WebLink"/>.</summary>
    [JsonPropertyName("h")] public string? HyperLink;
    [JsonPropertyName("s2")] public long SentDate;
    [JsonPropertyName("g")] public List<NetworkFriendGift>? Gifts;

    /// <summary>The mailbox shows it; other kinds are for other places.</summary>
    [JsonIgnore]
    public bool IsListed => Type == NwMailType.Normal;

    /// <summary>The page that the mail links to; none when the link is no web address.</summary>
    [JsonIgnore]
    public Uri? WebLink => Uri.TryCreate(HyperLink, UriKind.Absolute, out var link) && link.Scheme is "http" or "https" ? link : null;
}
