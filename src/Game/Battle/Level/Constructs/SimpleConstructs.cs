namespace Drellix.Game.Battle.Level;

// Things that only stand there until they are broken. Their wrecks are up to what stands beside them.

/// <summary>A wooden gate.</summary>
public sealed class Gate : ADestroyableConstruct;

/// <summary>A tent in which nobody is.</summary>
public sealed class EmptyTent : ADestroyableConstruct;

/// <summary>A post against aircraft. Nothing is left of it.</summary>
public sealed class EnemyAntiAirConstruct : ADestroyableConstruct
{
    protected override void OnExploded(KilledBy killedBy) => Object.Destroy();
}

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
