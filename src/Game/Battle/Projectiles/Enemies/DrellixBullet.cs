namespace Drellix.Game.Battle.Projectiles;

/// <summary>An enemy's bullet that moves itself, in physics steps, with the numbers of its tables.</summary>
public class DrellixBullet : DrellixBaseBullet
{
    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] protected int _enemyId;
    [Setting] protected SceneObject? _hitEffect;
    [Setting("Size of the effect.")] protected float _scaleFactor = 1;

    protected float _bulletDamage;

    /// <summary>World units in a physics step.</summary>
    protected float _speed;

    /// <summary>Seconds.</summary>
    protected float _autoReleaseTime;

    [Inject]
    void Init(EnemyBlueprint enemies)
    {
        _bulletDamage = enemies.GetDamage(_enemyId);
        _autoReleaseTime = enemies[_enemyId].LifeTime;
        _speed = enemies.GetShotSpeed(_enemyId) * GameTime.StepLength;
    }
}
