using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

/// <summary>The player's record as the server keeps it. It lives for one message.</summary>
public sealed class NetworkUserRecord
{
    [JsonPropertyName("i")] public NetworkUserInfo? Info;
    [JsonPropertyName("d")] public NetworkUserData? Data;
    [JsonPropertyName("a")] public NetworkAuthData? Auth;
    [JsonPropertyName("o")] public NetworkOtherData? Other;

    /// <summary>Takes the player's own copy, to send it.</summary>
    public NetworkUserRecord FetchLocal(UserRecord record)
    {
        Info = NetworkUserInfo.From(record.Info);
        Data = NetworkUserData.From(record.Data);
        Auth = NetworkAuthData.From(record.AuthInfo);
        Other = NetworkOtherData.From(record.Other);
        return this;
    }

    /// <summary>A record of its own.</summary>
    public UserRecord ToRecord()
    {
        var record = new UserRecord();
        record.InitMissing();
        ToLocal(record);
        return record;
    }

    /// <summary>
    /// Puts this copy in the place of the player's own. Parts that are missing are those of a new player; when one cannot be
    /// used, nothing changes.
    /// </summary>
    public void ToLocal(UserRecord record)
    {
        var copy = new UserRecord { Info = Info?.ToLocal()!, Data = Data?.ToLocal()!, AuthInfo = Auth?.ToLocal()!, Other = Other?.ToLocal()! };
        copy.InitMissing();
        copy.Validate();
        // The server tells VIP points apart. Until then the same player keeps those that he had.
        if (copy.AuthInfo.Code == record.AuthInfo.Code) copy.Data.MustGetServerData = record.Data.MustGetServerData;
        (record.Info, record.Data, record.AuthInfo, record.Other) = (copy.Info, copy.Data, copy.AuthInfo, copy.Other);
    }
}

public sealed class NetworkUserInfo
{
    [JsonPropertyName("a")] public int AvtID;
    [JsonPropertyName("d")] public string? DpName;
    [JsonPropertyName("p")] public int PromotedLevel;

    /// <summary>The picture of a linked account.</summary>
    [JsonPropertyName("a2")] public string? AvatarFBURL;

    public static NetworkUserInfo From(UserInfo local) =>
        new() { AvtID = local.AvatarID, DpName = local.DisplayName, PromotedLevel = local.PromotedLevel, AvatarFBURL = local.AvatarURL };

    public UserInfo ToLocal() => new() { AvatarID = AvtID, DisplayName = DpName!, PromotedLevel = PromotedLevel, AvatarURL = AvatarFBURL };
}

/// <summary>Who the player is to the server and to linked accounts.</summary>
public sealed class NetworkAuthData
{
    /// <summary>The account's own number; 1 before the server has given it one.</summary>
    [JsonPropertyName("c")] public int Code;
    [JsonPropertyName("u")] public string? UID;
    [JsonPropertyName("d")] public string? DvcID;
    [JsonPropertyName("f")] public string? FBID;
    [JsonPropertyName("g")] public string? GPGID;
    [JsonPropertyName("a")] public string? ASID;

    public static NetworkAuthData From(UserAuthInfo local) =>
        new() { Code = local.Code, UID = local.UID, DvcID = local.DeviceID, FBID = local.FBID, GPGID = local.GPGID, ASID = local.ASID };

    public UserAuthInfo ToLocal() => new() { Code = Code, UID = UID, DeviceID = DvcID, FBID = FBID, GPGID = GPGID, ASID = ASID };
}

public sealed class NetworkOtherData
{
    /// <summary>Counts the changes; the copy with the higher number wins.</summary>
    [JsonPropertyName("s")] public long Sequence;
    [JsonPropertyName("m")] public bool Marked;

    public static NetworkOtherData From(OtherData local) => new() { Sequence = local.Sequence, Marked = local.Marked };

    public OtherData ToLocal() => new() { Sequence = Sequence, Marked = Marked };
}
