namespace Drellix.Game.PlayerData;

/// <summary>Counts the progress of tasks and achievements.</summary>
[Coming]
public sealed class PlayerTaskTracker;
