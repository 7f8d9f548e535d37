namespace Drellix.Game.Battle.Projectiles;

/// <summary>Bursts into a fan after some time.</summary>
public sealed class Boss25SpawnBullet : EnemyBulletBaseVly
{
    [Setting("Seconds since the shot.")] float _spawnAfterSecond = 0.6f;
    [Setting("Template of the children.", Required = true)] SceneObject _subBullet;
    [Setting] int _subBulletNumber = 4;
    [Setting("Degrees from the first to the last.")] float _totalAngle = 50;

    protected override bool ResolveRelease()
    {
        if (_selfTimeCount < _spawnAfterSecond) return false;
        ShowHit();
        BulletServices.SpawnFan(_subBullet, Transform.Position, _subBulletNumber, MAngle, _totalAngle / Math.Max(1, _subBulletNumber - 1));
        PoolServices.DeSpawnBullet(this);
        return true;
    }
}

/// <summary>Hurts the squad; at anything else it bursts in all directions.</summary>
public sealed class BossExplodeNWayBullet : EnemyBulletBaseVly
{
    [Setting("Template of the children.", Required = true)] SceneObject _subBullet;
    [Setting("Degrees from one to the next.")] float _angleBetweenSubBullet = 20;
    [Setting] int _subBulletNum = 18;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag != "Player") BulletServices.SpawnFan(_subBullet, Transform.Position, _subBulletNum, MAngle, _angleBetweenSubBullet);
        World.Shakes.Short3D(0.12f, 15, 3);
        AudioManager.Play2DSfx("general_explode");
        base.OnTriggerEnter(contact);
    }
}

/// <summary>Leaves pairs to both sides on its way, again and again. They slow down.</summary>
public sealed class Boss20Phase3BigBullet : EnemyBulletBaseVly
{
    const float Opposite = 180;

    [Setting("Seconds from one pair to the next.")] float _deltaSpawnTime = 0.5f;
    [Setting("Change of their speed in a second.")] float _accelerationSubBullet = -8;
    [Setting("Template of the children.", Required = true)] SceneObject _subBullet;

    int _pairs;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _pairs = 0;
    }

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        if (!_shooting || _selfTimeCount < _deltaSpawnTime * (_pairs + 1)) return;
        _pairs++;
        var slowing = new VlyFlight { speed = 1, accelSpeed = _accelerationSubBullet, useMinSpeed = true };
        BulletServices.SpawnFan(_subBullet, Transform.Position, 2, MAngle, Opposite, slowing);
    }
}

/// <summary>Goes out after a time of its own.</summary>
public sealed class Boss20Phase3SubBullet : EnemyBulletBaseVly
{
    [Setting("Seconds.")] float _lifeTime = 1.6f;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        AutoReleaseTime = _lifeTime;
    }
}
