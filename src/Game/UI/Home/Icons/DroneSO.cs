namespace Drellix.Game.UI.Home.Icons;

/// <summary>The drones.</summary>
public sealed class DroneSO : CollectionIconImgSO;
