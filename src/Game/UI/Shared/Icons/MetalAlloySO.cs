namespace Drellix.Game.UI.Shared;

/// <summary>Alloys.</summary>
public sealed class MetalAlloySO : ItemResourceSO;
