namespace Drellix.Game.Net.Flows;

/// <summary>What has become of the two copies of a player that were compared.</summary>
public enum Settlement
{
    /// <summary>Nothing has changed.</summary>
    Unanswered,

    /// <summary>The player goes on as he is here, which the server does not know yet.</summary>
    Stays,

    /// <summary>The server's copy has taken the place of the one here.</summary>
    Replaced,
}
