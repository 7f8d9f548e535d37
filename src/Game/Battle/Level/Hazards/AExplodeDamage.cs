namespace Drellix.Game.Battle.Level;

/// <summary>Hurts the squad when something goes off beside it.</summary>
public abstract class AExplodeDamage : Component
{
    [Inject] readonly PlayerTransform _playerTransform;

    /// <summary>Squared world units.</summary>
    protected abstract float SquaredRange { get; }

    protected abstract float Damage { get; }

    protected void GoOff()
    {
        if (Vector3.DistanceSquared(Transform.Position, _playerTransform.Squad.Position) >= SquaredRange) return;
        _playerTransform.Squad.Object.Get<PlayerCombat>()?.TakeDamage(Damage);
    }
}

/// <summary>Whenever it is switched on.</summary>
public sealed class ExplodeDamage : AExplodeDamage
{
    [Setting] float _explodeDamage = 5;
    [Setting("Squared world units.")] float _sqrRange = 4;

    protected override float SquaredRange => _sqrRange;

    protected override float Damage => _explodeDamage;

    protected override void OnEnabled() => GoOff();
}

/// <summary>When it is called, with the damage of a table.</summary>
public sealed class ExplodeDamageEvent : AExplodeDamage
{
    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] int enemyID;
    [Setting("Squared world units.")] float _sqrRange = 4;
    [Inject] readonly EnemyBlueprint _enemies;

    protected override float SquaredRange => _sqrRange;

    protected override float Damage => _enemies.GetDamage(enemyID);

    public void Explode() => GoOff();
}

/// <summary>Whenever it is switched on, with a share of a table's damage that no difficulty changes.</summary>
public sealed class InjectExplodeDamage : AExplodeDamage
{
    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] int _enemyId;
    [Setting("Factor on its damage.")] float _damageMultiply = 0.5f;
    [Setting("Squared world units, besides the size of the squad.")] float _range = 2;
    [Inject] readonly EnemyBlueprint _enemies;

    protected override float SquaredRange => _range + GameServices.PlayerSize;

    protected override float Damage => _enemies[_enemyId].Damage * _damageMultiply;

    protected override void OnEnabled() => GoOff();
}
