namespace Drellix.Game.Battle.Strategies;

/// <summary>Rows in several ways.</summary>
public sealed class NWayLinearNWaySpreadShotStrategy : AEmitterShootStrategy<VlyNWayLinearNWaySpreadShot>;
