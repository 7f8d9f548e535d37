namespace Drellix.Game.Battle.Strategies;

/// <summary>One bullet after the other, always the same way.</summary>
public sealed class NonLockOnLinearShoot : AEmitterShootStrategy<VlyLinearShot>;
