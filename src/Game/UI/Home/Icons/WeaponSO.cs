namespace Drellix.Game.UI.Home.Icons;

/// <summary>The guns of the vehicles.</summary>
public sealed class WeaponSO : CollectionIconImgSO;
