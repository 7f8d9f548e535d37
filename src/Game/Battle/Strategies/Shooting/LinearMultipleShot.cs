namespace Drellix.Game.Battle.Strategies;

/// <summary>One bullet after the other at the target.</summary>
public sealed class LinearMultipleShot : AEmitterShootStrategy<VlyLinearLockOnShot>;
