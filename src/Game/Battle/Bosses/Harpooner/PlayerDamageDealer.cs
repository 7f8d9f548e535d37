namespace Drellix.Game.Battle.Bosses;

/// <summary>Hurts the squad when it is called, with the damage of a table.</summary>
public sealed class PlayerDamageDealer : Component
{
    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] int _enemyId;
    [Inject] readonly PlayerCombat _combat;
    [Inject] readonly EnemyBlueprint _enemies;

    public void DealDamage() => _combat.TakeDamage(_enemies.GetDamage(_enemyId));
}
