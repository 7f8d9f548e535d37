using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// Parts of the home base for the server's copy.

public sealed class CSUpdateBasementData(BasementRecord basement) : CSMessage
{
    [JsonPropertyName("b")] public BasementRecord BasementRecord = basement;

    public override string GetEvent() => "c4.1";
}
