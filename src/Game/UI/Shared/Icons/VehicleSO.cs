namespace Drellix.Game.UI.Shared;

/// <summary>The vehicles.</summary>
public sealed class VehicleSO : CollectionIconImgSO;
