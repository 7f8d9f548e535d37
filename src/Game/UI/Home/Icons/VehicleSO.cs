namespace Drellix.Game.UI.Home.Icons;

/// <summary>The vehicles.</summary>
public sealed class VehicleSO : CollectionIconImgSO;
