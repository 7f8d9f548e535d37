namespace Drellix.Game.UI.Shared;

/// <summary>The guns of the vehicles.</summary>
public sealed class WeaponSO : CollectionIconImgSO;
