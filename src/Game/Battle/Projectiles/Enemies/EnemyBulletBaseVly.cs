namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet with the numbers of the enemy that it belongs to. It hurts the squad, and ends at whatever it touches.</summary>
public class EnemyBulletBaseVly : VlyBullet
{
    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] protected int _enemyId;
    [Setting("What is seen of it; its own object stays on.")] protected SceneObject? _bullet;
    [Setting(PlaysOnce = true)] protected SceneObject? _hitEffect;
    [Setting("Size of the effect.")] protected float _scaleFactor = 1;
    [Setting("When it hits the squad.")] protected Calls _onContactEvent = new();

    protected float _bulletDamage;
    float _cachedSpeed;
    bool _isActive;

    [Inject]
    void Init(EnemyBlueprint enemies)
    {
        _bulletDamage = enemies.GetDamage(_enemyId);
        _cachedSpeed = enemies.GetShotSpeed(_enemyId);
        _useAutoRelease = true;
        AutoReleaseTime = enemies[_enemyId].LifeTime;
    }

    public override bool IsActive => _isActive;

    /// <summary>One that was faster or slower at its end begins anew.</summary>
    public override void SetActive(bool isActive)
    {
        _isActive = isActive;
        _speed = _cachedSpeed;
        _bullet?.SetActive(isActive);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (contact.Other.IsSquad()) HitPlayer(contact.Other);
        PoolServices.DeSpawnBullet(this);
    }

    protected virtual void HitPlayer(Collider player)
    {
        BulletServices.DealDamageSingle(player, _bulletDamage);
        _onContactEvent.Run();
    }

    /// <summary>Where it is seen.</summary>
    protected virtual Vector3 SeenPlace => Transform.Position;

    protected virtual void ShowHit()
    {
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, SeenPlace, GameServices.RotIdentity, _scaleFactor);
    }
}
