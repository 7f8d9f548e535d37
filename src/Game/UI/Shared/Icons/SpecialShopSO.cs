namespace Drellix.Game.UI.Shared;

/// <summary>The sections of the special shop.</summary>
public sealed class SpecialShopSO : CollectionIconImgSO;
