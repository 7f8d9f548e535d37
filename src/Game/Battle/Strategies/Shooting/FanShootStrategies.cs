namespace Drellix.Game.Battle.Strategies;

/// <summary>A fan around the target, or ahead of the gun with a pattern that looks there.</summary>
public sealed class NWayLockOnShootStrategy : AEmitterShootStrategy<VlyNwayLockOnShot>;

/// <summary>A spray at the target.</summary>
public sealed class SpreadRandomShoot : AEmitterShootStrategy<VlyRandomLockOnShot>;

/// <summary>A spray ahead of the gun.</summary>
public sealed class MGTroopShoot : AEmitterShootStrategy<VlyRandomLockOnBarrelShot>;

/// <summary>One way after the other of a fan that sways.</summary>
public sealed class WavingNEnemyShoot : ASingleShootStrategy<VlyWavingNwayLockOnShot>;

/// <summary>Several fans at once, always the same way.</summary>
public sealed class SpreadNShot : AEmitterShootStrategy<VlySpreadNwayShot>;

/// <summary>Several fans at once around the target.</summary>
public sealed class SpreadNLockOnShot : AEmitterShootStrategy<VlySpreadNwayLockOnShot>;

/// <summary>Small fans all around a gun that turns.</summary>
public class SpiralGunShotStrategy : ASingleShootStrategy<VlySpiralMultiCustomAngleShot>;
