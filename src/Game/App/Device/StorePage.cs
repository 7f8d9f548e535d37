namespace Drellix.Game.App.Device;

/// <summary>Where players get the game, update and rate it. Whoever publishes the game names the page in the environment.</summary>
public static class StorePage
{
    const string AddressSetting = "DRELLIX_STORE_PAGE";

    /// <summary>null when none is named, or no address.</summary>
    public static Uri? Address => Uri.TryCreate(Environment.GetEnvironmentVariable(AddressSetting), UriKind.Absolute, out var address) ? address : null;

    public static void Open()
    {
        if (Address is { } address) World.Current.OpenAddress(address);
    }
}
