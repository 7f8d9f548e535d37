namespace Drellix.Game.Battle.Combat.Hits;

/// <summary>Who or what destroyed an enemy.</summary>
public enum KilledBy { PlayerShot, PlayerTackle, EnemyTackle, Other }
