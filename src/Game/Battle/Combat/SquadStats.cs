namespace Drellix.Game.Battle.Combat;

/// <summary>What the squad can do, from everything that is fitted, learned and built.</summary>
[Coming]
public sealed class SquadStats;
