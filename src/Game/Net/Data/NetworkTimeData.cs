using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

/// <summary>When things last happened, in Unix seconds.</summary>
public sealed class NetworkTimeData
{
    [JsonPropertyName("r")] public NetworkResourceTimestamp? Resrc;
    [JsonPropertyName("l")] public long LastLoginTimestamp;

    public static NetworkTimeData From(TimeData local) =>
        new() { Resrc = NetworkResourceTimestamp.From(local.Resource), LastLoginTimestamp = local.LastLoginTimestamp };

    public TimeData ToLocal() => new() { Resource = Resrc?.ToLocal()!, LastLoginTimestamp = LastLoginTimestamp };
}

/// <summary>Of the energy: its last step and its last purchase.</summary>
public sealed class NetworkResourceTimestamp
{
    [JsonPropertyName("l1")] public long LUET;
    [JsonPropertyName("l2")] public long LBET;

    public static NetworkResourceTimestamp From(ResourceTimestamp local) =>
        new() { LUET = local.LastUpdateEnergyTimestamp, LBET = local.LastBoughtEnergyTimestamp };

    public ResourceTimestamp ToLocal() => new() { LastUpdateEnergyTimestamp = LUET, LastBoughtEnergyTimestamp = LBET };
}
