namespace Drellix.Game.Net.Session;

/// <summary>Which game server this copy of the game speaks to. Without an address it speaks to nobody.</summary>
public sealed record ServerSettings
{
    const string AddressSetting = "DRELLIX_SERVER_ADDRESS", TokenSetting = "DRELLIX_SERVER_TOKEN", RevisionSetting = "DRELLIX_SERVER_REVISION";
    const string TranslationSetting = "DRELLIX_TRANSLATION_ADDRESS", DatagramSetting = "DRELLIX_DATAGRAM_ADDRESS";

    /// <summary>With scheme, port and path. It may hold a secret, so only its host is ever logged.</summary>
    public Uri? Address { get; init; }

    /// <summary>By which the server recognises a build that may play; empty for the version. Never log it.</summary>
    public string Token { get; init; } = "";

    /// <summary>Of the protocol below the messages; 0 leaves it to the client.</summary>
    public int Revision { get; init; }

    /// <summary>The page that translates lines of the chat when the server leaves that to the game.</summary>
    public Uri? TranslationAddress { get; init; }

    /// <summary>Where the server takes datagrams: udp://HOST:PORT. None leaves them all unsent.</summary>
    public Uri? DatagramAddress { get; init; }

    public bool HasServer => Address is not null;

    /// <summary>Everything is empty unless the environment says otherwise.</summary>
    public static ServerSettings FromEnvironment() => Read(Environment.GetEnvironmentVariable);

    public static ServerSettings Read(Func<string, string?> valueOf)
    {
        var address = ReadAddress(AddressSetting, valueOf);
        if (address is { IsLoopback: false } && address.Scheme == Uri.UriSchemeHttp)
            Log.Warning($"{AddressSetting} is no https address: whoever is on the way to the server can read the token and what the player owns.");
        return new()
        {
            Address = address,
            Token = valueOf(TokenSetting)?.Trim() ?? "",
            Revision = int.TryParse(valueOf(RevisionSetting), out int revision) ? revision : 0,
            TranslationAddress = ReadAddress(TranslationSetting, valueOf),
            DatagramAddress = ReadAddress(DatagramSetting, valueOf, "udp"),
        };
    }

    static Uri? ReadAddress(string setting, Func<string, string?> valueOf, params ReadOnlySpan<string> schemes)
    {
        if (schemes.IsEmpty) schemes = ["http", "https"];
        string address = valueOf(setting)?.Trim() ?? "";
        if (Uri.TryCreate(address, UriKind.Absolute, out var read) && schemes.Contains(read.Scheme)) return read;
        if (address.Length > 0) Log.Warning($"{setting} is no address of this kind, so the game plays without it.");
        return null;
    }
}
