namespace Drellix.Game.UI.Shared;

/// <summary>Hammers that raise the limits of items.</summary>
public sealed class LimitBreakHammerSO : ItemResourceSO;
