namespace Drellix.Game.App.Device;

/// <summary>Where players get the game, update and rate it.</summary>
public static class StorePage
{
    const string ApplicationId = "drellix.blitz";

    public static void Open() => World.Current.OpenAddress(new Uri($"market://details?id={ApplicationId}"));
}
