namespace Drellix.Game.Battle.Strategies;

/// <summary>Fans of bullets that turn after the target.</summary>
public sealed class MultiHomingShotStrategy : AEmitterShootStrategy<VlyNWayHomingShot>;
