namespace Drellix.Game.UI.Home.Icons;

/// <summary>Hammers that raise the limits of items.</summary>
public sealed class LimitBreakHammerSO : ItemResourceSO;
