/*
 * Arms a mine whenever it is enabled and lets two events race to set it off. A touch by the squad
 * hurts at once, while the end of the life time hurts only if the squad is in range. Both lead to
 * one method that spends the mine, shows the blast and gives the object back.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Goes off when the squad touches it, or when its time is over.</summary>
public sealed class Boss45A2Mine : Component
{
    const string Sound = "mine_explode";

    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] int _idEnemy;
    [Setting(PlaysOnce = true)] SceneObject? _explodeEffect;
    [Setting("Size of the effect.")] float _scaleFactor = 1;
    [Setting("World units to the edge of the squad.")] float _rangeExplode = 1;
    [Inject] readonly EnemyBlueprint _enemies;
    [Inject] readonly PlayerTransform _playerTransform;
    [Inject] readonly PlayerCombat _playerCombat;

    bool _explode;

    protected override void OnEnabled()
    {
        // A mine reused from the pool would otherwise still count as spent.
        _explode = false;
        Later(Wait.StepSeconds(_enemies[_idEnemy].LifeTime), TimeOut);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.IsSquad()) Explode(isHurting: true);
    }

    void TimeOut() => Explode(GameServices.IsInSqrtRangeWithPlayerSize(Transform.Position, _playerTransform.Squad.Position, _rangeExplode));

    void Explode(bool isHurting)
    {
        // Touch and timer can both come, and only the first may do harm.
        if (_explode) return;
        _explode = true;
        if (isHurting) _playerCombat.TakeDamage(new DamageInfo(_enemies.GetDamage(_idEnemy), 0, WMGunType.Neutral, KilledBy.Other));
        World.Shakes.Short3D(0.15f, 15, 4);
        if (_explodeEffect is not null) PoolServices.SpawnEffect(_explodeEffect, Transform.Position, _scaleFactor);
        AudioManager.Play2DSfx(Sound);
        PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);
    }
}
