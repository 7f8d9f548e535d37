/*
 * Fetches the mailbox, marks mails as read and deletes them, with answers paired by number.
 * SCBroadcastNewMail comes unasked and brings no mail, just the news that there is one.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

public sealed class CSGetAllMails : RCSMessage
{
    /// <summary>
    /// Switched on for this request; marking and deleting keep the inherited value.
    /// </summary>
    internal override bool TakesNextAnswer => true;

    public override string GetEvent() => "c16.0";
}

public sealed class SCGetAllMails : SCMessage
{
    [JsonPropertyName("d")] public NetworkMailBoxData? Data;

    public override string GetEvent() => "s16.0";
}

public sealed class SCBroadcastNewMail : SCMessage
{
    public override string GetEvent() => "s16.1";

    /// <summary>
    /// Passes on no content, so the mail itself has to come from elsewhere, such as CSGetAllMails.
    /// </summary>
    public override void OnData() => NetworkMessageManager.Instance?.BroadCast_NewMail();
}

public sealed class CSMarkReadMail(string? idMail) : RCSMessage
{
    [JsonPropertyName("i")] public string? IDMail = idMail;

    public override string GetEvent() => "c16.2";
}

public sealed class SCMarkReadMail : SCMessage
{
    [JsonPropertyName("s")] public int StatusCode;

    public override string GetEvent() => "s16.2";
}

public sealed class CSDeleteMail(string? idMail) : RCSMessage
{
    [JsonPropertyName("i")] public string? IDMail = idMail;

    public override string GetEvent() => "c16.3";
}

public sealed class SCDeleteMail : SCMessage
{
    [JsonPropertyName("s")] public int StatusCode;

    public override string GetEvent() => "s16.3";
}
