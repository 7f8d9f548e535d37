namespace Drellix.Game.UI.Home.Icons;

/// <summary>Pieces of drones.</summary>
public sealed class DroneShardSO : ItemResourceSO;
