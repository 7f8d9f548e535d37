namespace Drellix.Game.Battle.Strategies;

/// <summary>A spray at the target.</summary>
public sealed class SpreadRandomShoot : AEmitterShootStrategy<VlyRandomLockOnShot>;
