namespace Drellix.Game.PlayerData;

/// <summary>The saved state of a craft node.</summary>
[Coming]
public sealed class CraftItemRecord;
