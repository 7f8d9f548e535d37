/*
 * Carries friends, requests, gifts and weekly purchases as JSON with short keys. SCFriendData
 * describes other players with name, avatar and country, while NetworkFriendData names them by
 * account code alone. NetworkFriendData.From makes the second out of the first and hands each
 * friend to NetworkFriendItem.From. Gifts stand apart from that path: NetworkFriendGift turns a
 * ResourceRecord into plain numbers and back.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

// Friends, as the server keeps them. Players go by their account codes.

public sealed class SCFriendData
{
    [JsonPropertyName("f1")] public int FriendPoint;
    /// <summary>
    /// Begins with an empty table, so a payload without this key still has one to look products up
    /// in.
    /// </summary>
    [JsonPropertyName("s1")] public NetworkShopFriend? ShopFriendData = new() { ProductBoughtInWeek = [] };

    /// <summary>-1 for none.</summary>
    [JsonPropertyName("s2")] public int SupportVehicle = -1;
    [JsonPropertyName("l")] public long LastViewTimeStamp;

    /// <summary>Gifts sent today.</summary>
    [JsonPropertyName("d")] public int DailyLimit;
    [JsonPropertyName("f2")] public List<SCFriendListItem>? FriendList = [];

    /// <summary>Whom this player has asked.</summary>
    [JsonPropertyName("p")] public List<SCFriendItem>? PendingFriend = [];

    /// <summary>Who has asked this player.</summary>
    [JsonPropertyName("i")] public List<SCFriendItem>? IncomingFriendRequest = [];

    /// <summary>Received and not yet claimed.</summary>
    [JsonPropertyName("g")] public List<NetworkFriendGift>? Gifts;
}

[Gapless]
public class SCFriendItem
{
    [JsonPropertyName("c1")] public int CodePlayer;
    [JsonPropertyName("n")] public string? Name;
    [JsonPropertyName("a")] public int AvatarID;
    [JsonPropertyName("c2")] public string? CountryCode;
}

/// <summary>
/// Its keys g and l are written into the same JSON object as the inherited c1, n, a and c2, so a
/// new key in either class must differ from all of these.
/// </summary>
public sealed class SCFriendListItem : SCFriendItem
{
    [JsonPropertyName("g")] public bool GiftSent;
    [JsonPropertyName("l")] public long LastOnlineTimeStamp;
}

public sealed class NWFriendGiftInfo
{
    /// <summary>Who gets it.</summary>
    [JsonPropertyName("c")] public int CodePlayer;
    [JsonPropertyName("p")] public int PointReceived;
    [JsonPropertyName("g")] public NetworkFriendGift? Gift;
}

/// <summary>A resource that comes with a gift or a mail.</summary>
[Gapless]
public sealed class NetworkFriendGift
{
    /// <summary>
    /// Type and ItemID stay -1 when the payload lacks them, so a gap does not read as type 0 or
    /// item 0.
    /// </summary>
    [JsonPropertyName("t")] public int Type = -1;
    [JsonPropertyName("i")] public int ItemID = -1;
    [JsonPropertyName("a")] public int Amount;
    [JsonPropertyName("l")] public int Level;

    /// <summary>
    /// The type travels as the number of its enum member, and ConvertToResource casts it back. The
    /// numbers of ResourceType are therefore part of the format: renumbering them changes what an
    /// older gift means.
    /// </summary>
    public static NetworkFriendGift From(ResourceRecord local) =>
        new() { Type = (int)local.Type, ItemID = local.ItemID, Amount = local.Amount, Level = local.Level };

    public bool ConvertToResource(out ResourceRecord resource)
    {
        resource = new((ResourceType)Type, ItemID, Amount, Level);
        return true;
    }
}

public sealed class NetworkShopFriend
{
    /// <summary>By product.</summary>
    [JsonPropertyName("p")] public Dictionary<int, int>? ProductBoughtInWeek;
}

/// <summary>What the server would need to take over the friends of a player.</summary>
public sealed class NetworkFriendData
{
    [JsonPropertyName("f1")] public int FriendPoint;
    /// <summary>
    /// From passes on the reference, so this is the same object as in the SCFriendData, and a
    /// change to one shows in the other.
    /// </summary>
    [JsonPropertyName("s1")] public NetworkShopFriend? ShopFriendData;
    /// <summary>
    /// Has no initial -1 as in SCFriendData: From brings the -1 along, but an object made without
    /// From says 0.
    /// </summary>
    [JsonPropertyName("s2")] public int SupportVehicle;
    [JsonPropertyName("l")] public long LastViewTimeStamp;
    [JsonPropertyName("d")] public int DailyLimit;
    [JsonPropertyName("f2")] public List<NetworkFriendItem>? FriendList;
    /// <summary>
    /// Holds bare account codes: a request with CodePlayer 1234 and a name becomes just 1234.
    /// </summary>
    [JsonPropertyName("p")] public List<int>? PendingFriend;
    [JsonPropertyName("i")] public List<int>? IncomingFriendRequest;

    /// <summary>
    /// Each field of SCFriendData except Gifts has its counterpart here.
    /// </summary>
    public static NetworkFriendData From(SCFriendData data) => new()
    {
        FriendPoint = data.FriendPoint,
        ShopFriendData = data.ShopFriendData,
        SupportVehicle = data.SupportVehicle,
        LastViewTimeStamp = data.LastViewTimeStamp,
        DailyLimit = data.DailyLimit,
        FriendList = data.FriendList.Each(NetworkFriendItem.From),
        PendingFriend = data.PendingFriend.Each(player => player.CodePlayer),
        IncomingFriendRequest = data.IncomingFriendRequest.Each(player => player.CodePlayer),
    };
}

public sealed class NetworkFriendItem
{
    [JsonPropertyName("c")] public int CodePlayer;
    [JsonPropertyName("g")] public bool GiftSent;

    public static NetworkFriendItem From(SCFriendListItem friend) => new() { CodePlayer = friend.CodePlayer, GiftSent = friend.GiftSent };
}
