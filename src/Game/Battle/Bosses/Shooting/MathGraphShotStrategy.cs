namespace Drellix.Game.Battle.Bosses;

/// <summary>Several guns at once whose bullets follow curves.</summary>
public sealed class MathGraphShotStrategy : MultipleShootStrategy;
