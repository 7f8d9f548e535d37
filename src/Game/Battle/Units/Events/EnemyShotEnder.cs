namespace Drellix.Game.Battle.Units;

/// <summary>Clears the air when a boss goes over to its next phase.</summary>
public sealed class EnemyShotEnder : Component
{
    public void EndShots() => BulletServices.EndEnemyShots();
}
