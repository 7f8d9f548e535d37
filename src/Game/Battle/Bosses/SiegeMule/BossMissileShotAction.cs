namespace Drellix.Game.Battle.Bosses;

/// <summary>Missiles that rise high and come down steeply, from its tubes in any order.</summary>
public sealed class BossMissileShotAction : AMissileSalvo;
