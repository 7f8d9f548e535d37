namespace Drellix.Game.PlayerData;

/// <summary>Parts of the game that a new player doesn't have yet.</summary>
public enum Feature
{
    /// <summary>The home base, with its tech lab.</summary>
    Base,

    BattlePass,

    /// <summary>The friends, and the chat with them.</summary>
    Friends,

    /// <summary>The banners.</summary>
    Gacha,

    /// <summary>The resource missions.</summary>
    Missions,
}
