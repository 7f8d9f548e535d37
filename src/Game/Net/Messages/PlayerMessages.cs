/*
 * Sends the player's record whole or as single changes: resources, vehicle slots, inventory,
 * levels and the like. The whole record goes out with c2.02 or c2.03, which have answer types
 * here; the messages for parts have none. Event names are compared as text, so c2.02, c2.2, c2.21
 * and c2.22 are four different messages and a zero must not be dropped.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// The player's record for the server's copy: whole, or the part that changed.

/// <summary>Replaces the server's copy of the player, and counts as a change.</summary>
public sealed class CSUpdateSelfData(NetworkUserRecord record) : RCSMessage
{
    [JsonPropertyName("n")] public NetworkUserRecord NwRecord = record;

    public override string GetEvent() => "c2.02";
}

public sealed class SCUpdateSelfData : SCMessage
{
    /// <summary>
    /// False when the body lacks it, so an incomplete answer reads as a failure.
    /// </summary>
    [JsonPropertyName("s")] public bool Success;
    [JsonPropertyName("c")] public int Code;
    [JsonPropertyName("m")] public string? Message;

    public override string GetEvent() => "s2.02";
}

/// <summary>The same after the two copies were compared: the number of changes stays.</summary>
public sealed class CSUpdateValidatedSelfData(NetworkUserRecord record) : RCSMessage
{
    /// <summary>
    /// Same body as CSUpdateSelfData; the event alone tells the server not to count a change.
    /// </summary>
    [JsonPropertyName("n")] public NetworkUserRecord NwRecord = record;

    public override string GetEvent() => "c2.03";
}

public sealed class SCUpdateValidatedSelfData : SCMessage
{
    [JsonPropertyName("c")] public int Code;

    public override string GetEvent() => "s2.03";
}

public sealed class CSSaveTutorialStep(int step) : CSMessage
{
    [JsonPropertyName("s")] public int Step = step;

    public override string GetEvent() => "c2.1";
}

/// <summary>An amount that comes whole.</summary>
public sealed class CSUpdateIntResource : RCSMessage
{
    /// <summary>
    /// The same enum as in CSUpdateFloatResource, so the key does not show which message fits.
    /// Choose by the type of the amount.
    /// </summary>
    [JsonPropertyName("k")] public NetworkResourceEnum Key;
    [JsonPropertyName("v")] public int Val;

    public override string GetEvent() => "c2.2";
}

/// <summary>All amounts of a resource that comes in kinds.</summary>
public sealed class CSUpdateDictionaryResource : CSMessage
{
    [JsonPropertyName("k")] public NetworkDictionaryResourceEnum Key;

    /// <summary>By item id.</summary>
    [JsonPropertyName("v")] public Dictionary<int, int> Value = [];

    public override string GetEvent() => "c2.21";
}

/// <summary>An amount with fractions.</summary>
public sealed class CSUpdateFloatResource : RCSMessage
{
    [JsonPropertyName("k")] public NetworkResourceEnum Key;
    [JsonPropertyName("v")] public float Val;

    public override string GetEvent() => "c2.22";
}

public sealed class CSUpdateVehicleSlot : RCSMessage
{
    [JsonPropertyName("i")] public int Index;
    [JsonPropertyName("s")] public NetworkVehicleSlot? Slot;

    public override string GetEvent() => "c2.3";
}

public sealed class CSAddInventoryItem<T>(NetworkItemType type, T val) : RCSMessage
{
    /// <summary>
    /// The JSON does not name T, so this has to match the kind of item in Val.
    /// </summary>
    [JsonPropertyName("t")] public NetworkItemType Type = type;
    /// <summary>
    /// System.Text.Json writes the members of the declared type. If T is a base class, what a
    /// derived item adds is left out.
    /// </summary>
    [JsonPropertyName("v")] public T Val = val;

    public override string GetEvent() => "c2.4";
}

public sealed class CSRemoveInventoryItem(NetworkItemType type, int mapID) : RCSMessage
{
    [JsonPropertyName("t")] public NetworkItemType Type = type;
    [JsonPropertyName("m")] public int MID = mapID;

    public override string GetEvent() => "c2.5";
}

public sealed class CSUpdateInventoryItem<T> : RCSMessage
{
    /// <summary>
    /// Set by the caller, with no constructor to ask for it. Forgotten, it is the enum's zero value
    /// and Val is the default of T.
    /// </summary>
    [JsonPropertyName("t")] public NetworkItemType Type;
    [JsonPropertyName("v")] public T? Val;

    public override string GetEvent() => "c2.6";
}

public sealed class CSUpdateLevel(int index, LevelNode node) : RCSMessage
{
    [JsonPropertyName("i")] public int Index = index;
    /// <summary>
    /// Goes with Index, which the caller supplies, since the node is converted without being told
    /// its place.
    /// </summary>
    [JsonPropertyName("n")] public NetworkLevelNode Node = NetworkLevelNode.From(node);

    public override string GetEvent() => "c2.7";
}

public sealed class CSUpdateMixData(MixData mix) : RCSMessage
{
    [JsonPropertyName("m")] public NetworkMixData Mix = NetworkMixData.From(mix);

    public override string GetEvent() => "c2.8";
}

public sealed class CSUpdateRewardData(RewardData reward) : RCSMessage
{
    [JsonPropertyName("r1")] public NetworkRewardData Reward = NetworkRewardData.From(reward);

    public override string GetEvent() => "c2.9";
}

/// <summary>Name and picture of a linked account.</summary>
public sealed class CSUpdateSocialData(string? avatarURL, string? namePlayer) : CSMessage
{
    /// <summary>
    /// Either value may be null. In the initializer the right-hand name is the constructor's
    /// parameter.
    /// </summary>
    [JsonPropertyName("a")] public string? avatarURL = avatarURL;
    [JsonPropertyName("n")] public string? namePlayer = namePlayer;

    public override string GetEvent() => "c2.10";
}
