namespace Drellix.Game.UI.Shop;

/// <summary>Knows which special offers are on sale.</summary>
[Coming]
public sealed class SpecialIAPHandler;
