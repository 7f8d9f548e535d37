namespace Drellix.Game.Battle.Strategies;

/// <summary>Moves a unit beside its brain, for as long as that leaves it alone.</summary>
public sealed class BehaviourEnemyMove : EnemyMovement;
