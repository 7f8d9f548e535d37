namespace Drellix.Game.PlayerData;

/// <summary>Parts of the game that a new player doesn't have yet.</summary>
public enum Feature
{
    /// <summary>And its tech lab.</summary>
    Base,
    BattlePass,

    /// <summary>And the chat.</summary>
    Friends,

    /// <summary>The banners.</summary>
    Gacha,

    /// <summary>The resource missions.</summary>
    Missions,
}
