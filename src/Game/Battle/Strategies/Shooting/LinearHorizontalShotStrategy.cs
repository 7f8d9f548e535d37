namespace Drellix.Game.Battle.Strategies;

/// <summary>Rows of bullets side by side.</summary>
public sealed class LinearHorizontalShotStrategy : AEmitterShootStrategy<VlyHorizontalNLinearShot>;
