namespace Drellix.Game.UI.Home.Icons;

/// <summary>The sections of the special shop.</summary>
public sealed class SpecialShopSO : CollectionIconImgSO;
