namespace Drellix.Game.Battle.Strategies;

/// <summary>A wall that moves on.</summary>
public sealed class SpreadNLinearShotStrategy : AEmitterShootStrategy<VlySpreadNLinearShot>;
