/*
 * Reports draws to the server and reads them back. CSAddGachaPack sends one pack and is answered
 * with success or not; the state and the history have a request each. CSUpdateGachaData sends the
 * state as a plain CSMessage, with no answer type here.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// Draws.

public sealed class CSAddGachaPack(GachaPack pack) : RCSMessage
{
    [JsonPropertyName("g")] public NwGachaPack GachaPack = NwGachaPack.From(pack);

    public override string GetEvent() => "c7.0";
}

public sealed class SCAddGachaPack : SCMessage
{
    [JsonPropertyName("s")] public bool Success;

    public override string GetEvent() => "s7.0";
}

public sealed class CSGetGachaData : RCSMessage
{
    public override string GetEvent() => "c7.1";
}

public sealed class SCGetGachaData : SCMessage
{
    [JsonPropertyName("n")] public NetworkGachaData? Data;

    public override string GetEvent() => "s7.1";
}

public sealed class CSGetGachaHistory : RCSMessage
{
    public override string GetEvent() => "c7.2";
}

public sealed class SCGetGachaHistory : SCMessage
{
    [JsonPropertyName("g")] public List<NwGachaPack>? gachaHistoryPacks;

    public override string GetEvent() => "s7.2";
}

public sealed class CSUpdateGachaData(GachaData gacha) : CSMessage
{
    /// <summary>
    /// The network form is made in the constructor, so build the message after the draw has changed
    /// the data.
    /// </summary>
    [JsonPropertyName("g")] public NetworkGachaData GachaData = NetworkGachaData.From(gacha);

    public override string GetEvent() => "c7.3";
}
