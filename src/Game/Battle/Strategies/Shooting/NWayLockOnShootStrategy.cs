namespace Drellix.Game.Battle.Strategies;

/// <summary>A fan around the target, or ahead of the gun with a pattern that looks there.</summary>
public sealed class NWayLockOnShootStrategy : AEmitterShootStrategy<VlyNwayLockOnShot>;
