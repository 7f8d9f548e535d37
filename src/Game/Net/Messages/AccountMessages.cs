/*
 * Describes the traffic that signs a device in, links or unlinks outside accounts and fetches the
 * server's copy of the player. A request and its answer are paired by the number in their event
 * names, so c0.12 goes with s0.12. SCBroadcastDisconnectDevice and SCBroadcastReloadGame have no
 * request here and act by themselves in OnData, through NetworkMessageManager. Event names and
 * short JSON keys are the contract with the server, so they can't change on one side alone.
 * System.Text.Json skips public fields unless its options include them, so these bodies depend on
 * that setting.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// Who the player is, and which copy of the saved records is the newer one.

public sealed class CSAuthDevice(string? deviceID) : RCSMessage
{
    [JsonPropertyName("d")] public string? DvcID = deviceID;

    public override string GetEvent() => "c0.12";
}

public sealed class SCAuthDevice : SCMessage
{
    /// <summary>
    /// A value of CodeStatus: the sign-in worked and the account is a new one.
    /// </summary>
    public const int Code_Success_With_New_Account = 202;

    [JsonPropertyName("s")] public bool Success;
    [JsonPropertyName("c")] public int CodeStatus;
    [JsonPropertyName("m")] public string? Message;

    public override string GetEvent() => "s0.12";
}

public sealed class CSAuthThirdParty(AuthThirdPartyType type, string key, string? deviceID) : RCSMessage
{
    [JsonPropertyName("t")] public AuthThirdPartyType ThirdPartyType = type;

    /// <summary>Id of the linked account.</summary>
    [JsonPropertyName("a")] public string AuthKey = key;
    [JsonPropertyName("d")] public string? DvcID = deviceID;

    public override string GetEvent() => "c0.2";
}

public sealed class SCAuthThirdParty : SCMessage
{
    [JsonPropertyName("c")] public int CodeStatus;

    public override string GetEvent() => "s0.2";
}

public sealed class CSLinkWithThirdParty(AuthThirdPartyType type, string key) : RCSMessage
{
    [JsonPropertyName("t")] public AuthThirdPartyType ThirdPartyType = type;
    [JsonPropertyName("a")] public string AuthKey = key;

    public override string GetEvent() => "c0.3";
}

public sealed class SCLinkWithThirdParty : SCMessage
{
    /// <summary>
    /// Tells a link to an account that existed already from other outcomes. The two records below
    /// may be null whatever the code, so check them before use.
    /// </summary>
    public const int Code_SuccessBindWithExistAccount = 201;

    [JsonPropertyName("c")] public int CodeStatus;
    [JsonPropertyName("n")] public NetworkUserRecord? NwRecord;
    [JsonPropertyName("b")] public BasementRecord? BasementRecord;

    public override string GetEvent() => "s0.3";
}

public sealed class CSUnBindWithThirdParty(AuthThirdPartyType type) : RCSMessage
{
    [JsonPropertyName("t")] public AuthThirdPartyType ThirdPartyType = type;

    public override string GetEvent() => "c0.5";
}

public sealed class SCUnBindWithThirdParty : SCMessage
{
    [JsonPropertyName("n")] public long NewSequence;
    [JsonPropertyName("c")] public int CodeStatus;

    public override string GetEvent() => "s0.5";
}

/// <summary>Another device plays with this account now.</summary>
public sealed class SCBroadcastDisconnectDevice : SCMessage
{
    public override string GetEvent() => "s0.6";

    /// <summary>
    /// Without a manager instance the call is skipped and the message has no effect.
    /// </summary>
    public override void OnData() => NetworkMessageManager.Instance?.ForceQuitOnDisconnect();
}

/// <summary>Asks whether an account elsewhere belongs to a player already.</summary>
public sealed class CSCheckThirdPartyAccount(AuthThirdPartyType type, string key) : RCSMessage
{
    [JsonPropertyName("t")] public AuthThirdPartyType ThirdPartyType = type;
    [JsonPropertyName("a")] public string AuthKey = key;

    public override string GetEvent() => "c0.7";
}

public sealed class SCCheckThirdPartyAccount : SCMessage
{
    /// <summary>
    /// Both are ordinary outcomes of the question, so a caller compares CodeStatus with these two
    /// instead of looking for a general success code.
    /// </summary>
    public const int CodeStatus_BindingExist = 110, CodeStatus_NotBinding = 111;

    [JsonPropertyName("c")] public int CodeStatus;
    [JsonPropertyName("t")] public AuthThirdPartyType ThirdPartyType;
    [JsonPropertyName("k")] public string? KeyThirdParty;

    public override string GetEvent() => "s0.7";
}

/// <summary>The server may hold a newer copy of the player.</summary>
public sealed class SCBroadcastReloadGame : SCMessage
{
    public override string GetEvent() => "s0.8";

    public override void OnData() => NetworkMessageManager.Instance?.ForceReloadGame();
}

public sealed class CSGetSequence : RCSMessage
{
    public override string GetEvent() => "c1.0";
}

public sealed class SCGetSequence : SCMessage
{
    /// <summary>The number of the server's copy.</summary>
    [JsonPropertyName("s")] public long Seq;
    /// <summary>
    /// IsAnswered reads this together with Seq. Success counts with whatever number came; a login
    /// failure counts with Seq 0 but not with Seq 7; other codes do not count, even with Seq 0.
    /// </summary>
    [JsonPropertyName("c")] public int CodeStatus;

    /// <summary>False when the server is in trouble: then the number says nothing. Of somebody who is new to it there is no copy.</summary>
    [JsonIgnore]
    public bool IsAnswered => CodeStatus == Code_Success || this is { CodeStatus: Code_LoginFail, Seq: 0 };

    public override string GetEvent() => "s1.0";
}

public sealed class CSGetSelfData : RCSMessage
{
    public override string GetEvent() => "c1.1";
}

public sealed class SCGetSelfData : SCMessage
{
    [JsonPropertyName("n")] public NetworkUserRecord? NwRecord;
    /// <summary>
    /// Null when the body has none. ReloadGameModel demands a player record but accepts a null
    /// base, which it takes as a base to start anew.
    /// </summary>
    [JsonPropertyName("b")] public BasementRecord? BasementRecord;
    [JsonPropertyName("c")] public int CodeError;

    public override string GetEvent() => "s1.1";
}

/// <summary>Asks for the number by which players know this account.</summary>
public sealed class CSGetNewCode(string? deviceID) : RCSMessage
{
    [JsonPropertyName("d")] public string? DeviceID = deviceID;

    public override string GetEvent() => "c1.2";
}

public sealed class SCGetNewCode : SCMessage
{
    [JsonPropertyName("c")] public int Code;

    public override string GetEvent() => "s1.2";
}

public sealed class CSUpdatePlayerInfo(UserInfo info) : RCSMessage
{
    /// <summary>
    /// Converted while the message is built, not when it is sent.
    /// </summary>
    [JsonPropertyName("i")] public NetworkUserInfo Infor = NetworkUserInfo.From(info);

    public override string GetEvent() => "c1.3";
}
