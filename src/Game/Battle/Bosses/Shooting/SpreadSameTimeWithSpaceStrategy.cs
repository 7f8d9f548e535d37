namespace Drellix.Game.Battle.Bosses;

/// <summary>Fans with a gap.</summary>
public sealed class SpreadSameTimeWithSpaceStrategy : AEmitterShootStrategy<SpreadWithSpaceShot>;
