namespace Drellix.Game.Net.Flows.Windows;

/// <summary>The server's copies of the player, which take the place of those here.</summary>
public sealed class ReloadGameModel
{
    public required NetworkUserRecord NwMainRecord;

    /// <summary>None starts the base anew.</summary>
    public BasementRecord? NwBaseRecord;
}
