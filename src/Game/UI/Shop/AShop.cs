namespace Drellix.Game.UI.Shop;

/// <summary>A tab panel of the shop.</summary>
[Coming]
public abstract class AShop : Component;
