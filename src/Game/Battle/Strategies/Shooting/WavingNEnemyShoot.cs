namespace Drellix.Game.Battle.Strategies;

/// <summary>One way after the other of a fan that sways.</summary>
public sealed class WavingNEnemyShoot : ASingleShootStrategy<VlyWavingNwayLockOnShot>;
