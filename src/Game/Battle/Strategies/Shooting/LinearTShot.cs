namespace Drellix.Game.Battle.Strategies;

/// <summary>Two bullets at the target, and one to each side.</summary>
public sealed class LinearTShot : ASingleShootStrategy<VlyLinearTShot>;
