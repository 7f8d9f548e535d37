namespace Drellix.Game.Battle.Bosses;

/// <summary>Fans whose ways are left to chance.</summary>
public sealed class RandomWithRuleStrategy : AEmitterShootStrategy<Boss40A4RandomWithRule>;
