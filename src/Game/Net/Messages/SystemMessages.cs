/*
 * Small questions about the server and this build, each with an answer whose name differs only in
 * its first letter, such as c9.0 and s9.0. Several carry no members of their own, because the
 * arrival of the answer or the inherited ts already says enough.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

/// <summary>Asks for the server's time, which every message of the server brings along.</summary>
public sealed class CSPingTimer : RCSMessage
{
    /// <summary>
    /// Lets a later ping answer for this one; RCSMessage.AnswerAlso can then hand over the
    /// callbacks of the earlier question.
    /// </summary>
    internal override bool TakesNextAnswer => true;

    public override string GetEvent() => "c9.0";
}

public sealed class SCPingTimer : SCMessage
{
    public override string GetEvent() => "s9.0";
}

/// <summary>Asks only whether somebody is there.</summary>
public sealed class CSServerConnected : RCSMessage
{
    public override string GetEvent() => "c9.4";
}

public sealed class SCServerConnected : SCMessage
{
    public override string GetEvent() => "s9.4";
}

public sealed class CSGetClientCountry : RCSMessage
{
    public override string GetEvent() => "c9.5";
}

public sealed class SCGetClientCountry : SCMessage
{
    [JsonPropertyName("c")] public string? CountryCode;

    public override string GetEvent() => "s9.5";
}

/// <summary>Asks whether this build may play.</summary>
public sealed class CSValidateVersion(string version, int platform) : RCSMessage
{
    [JsonPropertyName("v")] public string Ver = version;
    [JsonPropertyName("p")] public int Platform = platform;

    public override string GetEvent() => "c9.12";
}

public sealed class SCValidateVersion : SCMessage
{
    /// <summary>
    /// Nullable, so that an answer without a verdict, null, differs from a refusal, false.
    /// </summary>
    [JsonPropertyName("s")] public bool? Success;
    [JsonPropertyName("c")] public int Code;
    [JsonPropertyName("m")] public string? Message;

    public override string GetEvent() => "s9.12";
}
