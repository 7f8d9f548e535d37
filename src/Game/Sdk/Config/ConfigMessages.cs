using System.Text.Json;
using System.Text.Json.Serialization;

namespace Drellix.Game.Sdk;

public sealed class ConfigObject
{
    [JsonPropertyName("name")] public string Name = "";
    [JsonPropertyName("value")] public object? Value;
}

public sealed class ReceiveConfigObject
{
    [JsonPropertyName("name")] public string Name = "";
    [JsonPropertyName("value")] public JsonElement Value;

    /// <summary>It belongs to the test in which the player takes part.</summary>
    [JsonPropertyName("abTesting")] public bool AbTesting;
}

/// <summary>The last answer, which is also kept for runs without a connection.</summary>
public sealed class ReceiveConfig
{
    [JsonPropertyName("runningABTesting")] public string? RunningAbTesting;
    [JsonPropertyName("configs")] public ReceiveConfigObject[]? Configs;
}

/// <summary>By what the service chooses the values of a player.</summary>
public sealed class SendConfig
{
    public int NumberOfVideo;
    public int Level;

    /// <summary>Unix seconds of the first run.</summary>
    [JsonPropertyName("createdDate")] public long CreatedDate;
    [JsonPropertyName("runningABTesting")] public string RunningAbTesting = "";
    [JsonPropertyName("properties")] public ConfigObject[] Properties = [];
    [JsonPropertyName("abTestingConfigs")] public IReadOnlyList<ConfigObject> AbTestingConfigs = [];
}
