namespace Drellix.Game.UI.Shop;

/// <summary>Cash alone, in a popup.</summary>
public sealed class GemShop : CashShop;
