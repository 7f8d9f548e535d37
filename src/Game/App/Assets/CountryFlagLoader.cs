namespace Drellix.Game.App.Assets;

/// <summary>Flags by country code. Codes come from other players, so anything but letters is no code.</summary>
public static class CountryFlagLoader
{
    const string Unknown = "unknown";

    public static Icon? GetFlagFromResource(string? countryCode) => PathOf(countryCode) is { } path ? GameAssets.LoadResourceAsset<Icon>(path) : null;

    public static async Task<Icon?> GetFlagFromResourceAsync(string? countryCode) =>
        PathOf(countryCode) is { } path ? await GameAssets.LoadResourceAssetAsync<Icon>(path) : null;

    static string? PathOf(string? countryCode)
    {
        string code = countryCode?.Trim().ToLowerInvariant() ?? "";
        if (code.Length == 0 || !code.All(char.IsAsciiLetterLower)) return null;
        return "Flag/" + (code == Unknown ? "world_flag" : code);
    }
}
