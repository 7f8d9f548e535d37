namespace Drellix.Game.Battle.Strategies;

/// <summary>Several fans at once around the target.</summary>
public sealed class SpreadNLockOnShot : AEmitterShootStrategy<VlySpreadNwayLockOnShot>;
