namespace Drellix.Game.UI.Shared;

/// <summary>The drones.</summary>
public sealed class DroneSO : CollectionIconImgSO;
