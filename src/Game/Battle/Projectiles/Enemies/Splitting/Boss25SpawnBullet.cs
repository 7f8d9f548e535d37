/*
 * Replaces the usual end of the flight: once its seconds have passed, the bullet gives way to a
 * fan of children.
 */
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
        // Four children have three gaps, so 50 degrees give about 16.7 each; Max keeps a single
        // child from dividing by 0.
        BulletServices.SpawnFan(_subBullet, Transform.Position, _subBulletNumber, MAngle, _totalAngle / Math.Max(1, _subBulletNumber - 1));
        PoolServices.DeSpawnBullet(this);
        return true;
    }
}
