namespace Drellix.Game.UI.Home.Icons;

/// <summary>Alloys.</summary>
public sealed class MetalAlloySO : ItemResourceSO;
