namespace Drellix.Game.Sdk;

/// <summary>Counts what the player does for the first time.</summary>
[Coming]
public sealed class InsecureAnalytic;
