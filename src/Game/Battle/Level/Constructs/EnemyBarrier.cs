/*
 * Once its health is gone, spawns the explosion where one is set and wanted, then removes the
 * object, so no wreck stays.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>A barrier of stone.</summary>
public sealed class EnemyBarrier : ADestroyableConstruct
{
    [Setting("It goes with an explosion.")] bool _explode = true;
    [Setting("The explosion.", PlaysOnce = true)] SceneObject? _particlePrefab;

    protected override void OnExploded(KilledBy killedBy)
    {
        if (_explode && _particlePrefab is not null) PoolServices.SpawnEffect(_particlePrefab, Transform.Position, GameServices.RotIdentity);
        Object.Destroy();
    }
}
