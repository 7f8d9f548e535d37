namespace Drellix.Game.Battle.Strategies;

/// <summary>Rows whose outer bullets turn away after some time.</summary>
public sealed class LinearHorizontalShootSplitEdgeStrategy : AEmitterShootStrategy<VlyHorizontalNLinearSplitEdgeShot>;
