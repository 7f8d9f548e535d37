namespace Drellix.Game.Sdk;

/// <summary>Where this copy of the game reports how it is played and asks for values. Without an address it tells nobody anything.</summary>
public sealed record SdkSettings
{
    const string AnalyticsSetting = "DRELLIX_ANALYTICS_ADDRESS", ConfigSetting = "DRELLIX_CONFIG_ADDRESS";

    /// <summary>Takes the messages, each kind at a path of its own. It may hold a secret, so it is never logged.</summary>
    public Uri? Analytics { get; init; }

    /// <summary>Gives the values that may change without a new build.</summary>
    public Uri? Config { get; init; }

    public bool HasAny => Analytics is not null || Config is not null;

    public static SdkSettings FromEnvironment() => Read(Environment.GetEnvironmentVariable);

    public static SdkSettings Read(Func<string, string?> valueOf) =>
        new() { Analytics = ReadAddress(AnalyticsSetting, valueOf), Config = ReadAddress(ConfigSetting, valueOf) };

    /// <summary>What the game tells about a player travels encrypted, or stays on this machine.</summary>
    static Uri? ReadAddress(string setting, Func<string, string?> valueOf)
    {
        string text = valueOf(setting)?.Trim() ?? "";
        if (text.Length == 0) return null;
        if (Uri.TryCreate(text.TrimEnd('/'), UriKind.Absolute, out var address) && IsSafe(address)) return address;
        Log.Warning($"{setting} is no https address, nor one of this machine, so nothing is sent there.");
        return null;
    }

    static bool IsSafe(Uri address) => address.Scheme == Uri.UriSchemeHttps || (address.Scheme == Uri.UriSchemeHttp && address.IsLoopback);
}
