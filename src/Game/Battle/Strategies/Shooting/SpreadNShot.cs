namespace Drellix.Game.Battle.Strategies;

/// <summary>Several fans at once, always the same way.</summary>
public sealed class SpreadNShot : AEmitterShootStrategy<VlySpreadNwayShot>;
