namespace Drellix.Game.Battle.Strategies;

/// <summary>A spray ahead of the gun.</summary>
public sealed class MGTroopShoot : AEmitterShootStrategy<VlyRandomLockOnBarrelShot>;
