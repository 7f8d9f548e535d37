namespace Drellix.Game.Battle.Projectiles;

/// <summary>Sends bullets to all sides from another one. Its first gap lies ahead.</summary>
public sealed class RoundedBulletSpawner : Component
{
    [Setting] VlyBullet _parent;
    [Setting("Template of the bullets.")] SceneObject _toSpawnBullet;
    [Setting("How many.")] int _totalSpawn = 3;

    public void SpawnBullet()
    {
        float between = 360f / Math.Max(1, _totalSpawn);
        BulletServices.SpawnFan(_toSpawnBullet, Transform.Position, _totalSpawn, _parent.MAngle + 180, between);
    }
}
