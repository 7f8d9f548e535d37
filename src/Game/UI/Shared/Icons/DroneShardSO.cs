namespace Drellix.Game.UI.Shared;

/// <summary>Pieces of drones.</summary>
public sealed class DroneShardSO : ItemResourceSO;
