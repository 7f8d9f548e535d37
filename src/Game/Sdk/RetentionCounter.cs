namespace Drellix.Game.Sdk;

/// <summary>Knows how long the player has been with the game.</summary>
[Coming]
public static class RetentionCounter
{
    public static DateTime FirstLoginDate => TimeUpdater.Now.Date;
}
