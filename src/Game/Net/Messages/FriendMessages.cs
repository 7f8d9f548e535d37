/*
 * Covers the friend list, friend requests, gifts and the shop paid with friend points. Requests
 * and answers are paired by number, from 13.0 to 13.10. Several answers bring back the list that
 * the action changed, so the game can show the result without asking for all friend data again.
 * SCBroadcastFriendRequest is the one message here that comes unasked, and it goes to
 * NetworkMessageManager.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// Friends, their gifts and their shop.

public sealed class CSGetFriendData : RCSMessage
{
    /// <summary>
    /// Of the requests here, this one alone switches it on; the others keep the inherited value.
    /// </summary>
    internal override bool TakesNextAnswer => true;

    public override string GetEvent() => "c13.0";
}

public sealed class SCGetFriendData : SCMessage
{
    [JsonPropertyName("f")] public SCFriendData? FriendData;

    public override string GetEvent() => "s13.0";
}

public sealed class CSUpdateFriendData(SCFriendData data) : RCSMessage
{
    /// <summary>
    /// Sends the network form of the data, made while the message is built. Changes to be saved
    /// must be in the data before that.
    /// </summary>
    [JsonPropertyName("d")] public NetworkFriendData Data = NetworkFriendData.From(data);

    public override string GetEvent() => "c13.1";
}

public sealed class SCUpdateFriendData : SCMessage
{
    [JsonPropertyName("s")] public int Status;

    public override string GetEvent() => "s13.1";
}

public sealed class CSSendGiftToFriend(List<NWFriendGiftInfo> gifts) : RCSMessage
{
    /// <summary>
    /// Keeps the caller's list itself, so leave it alone until the message has been serialized.
    /// </summary>
    [JsonPropertyName("a")] public List<NWFriendGiftInfo> AllGifts = gifts;

    public override string GetEvent() => "c13.2";
}

public sealed class SCSendGiftToFriend : SCMessage
{
    [JsonPropertyName("s")] public int Status;
    /// <summary>
    /// Stays 0 when the body lacks it, just like a real 0. Look at Status before taking it over as
    /// the player's points.
    /// </summary>
    [JsonPropertyName("p")] public int PointUpdated;

    public override string GetEvent() => "s13.2";
}

public sealed class CSDeleteFriend(int codeFriend) : RCSMessage
{
    [JsonPropertyName("c")] public int CodeFriend = codeFriend;

    public override string GetEvent() => "c13.3";
}

public sealed class SCDeleteFriend : SCMessage
{
    [JsonPropertyName("s")] public int Status;
    /// <summary>
    /// Null when the answer brings no list, which is not the same as an empty one: clearing the
    /// shown friends on null would lose them.
    /// </summary>
    [JsonPropertyName("f")] public List<SCFriendListItem>? FriendList;

    public override string GetEvent() => "s13.3";
}

public sealed class CSSolveFriendRequest(int codeFriend, int action) : RCSMessage
{
    /// <summary>
    /// Values for the constructor's action. Accepting the player with code 1234 gives "c" 1234 and
    /// "a" 1; denying gives the same with "a" 2.
    /// </summary>
    public const int ActionAccept = 1, ActionDeny = 2;

    [JsonPropertyName("c")] public int CodeFriend = codeFriend;
    [JsonPropertyName("a")] public int Action = action;

    public override string GetEvent() => "c13.4";
}

public sealed class SCSolveFriendRequest : SCMessage
{
    [JsonPropertyName("s")] public int Status;
    /// <summary>
    /// Solving a request can touch two lists, the requests and the friends, so the answer has room
    /// for both. Either may be null.
    /// </summary>
    [JsonPropertyName("i")] public List<SCFriendItem>? IncomingFriendRequest;
    [JsonPropertyName("f")] public List<SCFriendListItem>? FriendList;

    public override string GetEvent() => "s13.4";
}

/// <param name="type">What the keyword is.</param>
public sealed class CSFindPlayerByKeyword(int type, string keyword) : RCSMessage
{
    /// <summary>
    /// Text whatever the type says, so a player's number has to be turned into a string first.
    /// </summary>
    [JsonPropertyName("k")] public string Keyword = keyword;
    [JsonPropertyName("t")] public int Type = type;

    public override string GetEvent() => "c13.5";
}

public sealed class SCFindPlayerByKeyword : SCMessage
{
    [JsonPropertyName("p")] public List<SCFriendItem>? players;

    public override string GetEvent() => "s13.5";
}

/// <param name="price">In friend points.</param>
public sealed class CSBuyFriendProduct(int idProduct, int price) : RCSMessage
{
    [JsonPropertyName("i")] public int IdProduct = idProduct;
    [JsonPropertyName("p")] public int Price = price;

    public override string GetEvent() => "c13.6";
}

public sealed class SCBuyFriendProduct : SCMessage
{
    [JsonPropertyName("s")] public int Status;
    [JsonPropertyName("p")] public int PointUpdated;
    /// <summary>
    /// "s" is the status, hence "s2". Shop and points come in one answer, so a purchase can update
    /// both together.
    /// </summary>
    [JsonPropertyName("s2")] public NetworkShopFriend? ShopFriendData;

    public override string GetEvent() => "s13.6";
}

public sealed class CSSendFriendRequest(int playerCode) : RCSMessage
{
    [JsonPropertyName("p")] public int PlayerCode = playerCode;

    public override string GetEvent() => "c13.7";
}

public sealed class SCSendFriendRequest : SCMessage
{
    [JsonPropertyName("s")] public int Status;
    /// <summary>
    /// SCRemoveFriendRequest returns the same list, so sending and withdrawing a request can
    /// refresh the game's view in the same way.
    /// </summary>
    [JsonPropertyName("p")] public List<SCFriendItem>? PendingFriend;

    public override string GetEvent() => "s13.7";
}

public sealed class CSGetRandomRecommendFriend : RCSMessage
{
    public override string GetEvent() => "c13.8";
}

public sealed class SCGetRandomRecommendFriend : SCMessage
{
    [JsonPropertyName("r")] public List<SCFriendItem>? RandomFriends;

    public override string GetEvent() => "s13.8";
}

public sealed class CSRemoveFriendRequest(int playerCode) : RCSMessage
{
    [JsonPropertyName("p")] public int PlayerCode = playerCode;

    public override string GetEvent() => "c13.9";
}

public sealed class SCRemoveFriendRequest : SCMessage
{
    [JsonPropertyName("s")] public int Status;
    [JsonPropertyName("p")] public List<SCFriendItem>? PendingFriend;

    public override string GetEvent() => "s13.9";
}

/// <summary>Claims the gifts that were received.</summary>
public sealed class CSUpdateGiftList(int pointReceived, List<NetworkFriendGift> gifts) : RCSMessage
{
    /// <summary>
    /// Given by the caller and not added up from the gifts here, so the two arguments have to
    /// agree.
    /// </summary>
    [JsonPropertyName("p")] public int PointReceived = pointReceived;
    [JsonPropertyName("g")] public List<NetworkFriendGift> Gifts = gifts;

    public override string GetEvent() => "c13.10";
}

public sealed class SCUpdateGiftList : SCMessage
{
    [JsonPropertyName("s")] public int Status;
    [JsonPropertyName("p")] public int PointUpdated;

    public override string GetEvent() => "s13.10";
}

/// <summary>Somebody wants to be a friend.</summary>
public sealed class SCBroadcastFriendRequest : SCMessage
{
    [JsonPropertyName("c")] public int Code;

    /// <summary>
    /// Event names are text: s13.71 has nothing to do with s13.7, the answer to
    /// CSSendFriendRequest.
    /// </summary>
    public override string GetEvent() => "s13.71";

    /// <summary>
    /// Tells the manager just that a request came in; the code is not passed along.
    /// </summary>
    public override void OnData() => NetworkMessageManager.Instance?.BroadCast_FriendRequestInComing();
}
