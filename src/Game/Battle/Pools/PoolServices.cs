namespace Drellix.Game.Battle.Pools;

/// <summary>
/// Where every short-lived thing of a battle comes from and goes back to. Each kind has a pool of its own in the scene. A new
/// object is injected once; what changes at each use belongs in its enabled hook.
/// </summary>
public static partial class PoolServices
{
    public const string ENEMY_POOL = "EnemyPool", BULLET_POOL = "BulletPool", EFFECT_POOL = "EffectPool", OBJECT_POOL = "ObjectPool";
    public const string TEXT_DAMAGE_POOL = "TextDamagePool";

    static readonly string[] _all = [ENEMY_POOL, BULLET_POOL, EFFECT_POOL, OBJECT_POOL, TEXT_DAMAGE_POOL];

    static PoolBook Pools => World.Current.Pools;

    static Pool Enemies => Pools[ENEMY_POOL];

    static Pool Bullets => Pools[BULLET_POOL];

    static Pool Effects => Pools[EFFECT_POOL];

    static Pool Objects => Pools[OBJECT_POOL];

    static Pool Texts => Pools[TEXT_DAMAGE_POOL];

    public static Transform EnemyPoolTransform => Enemies.Transform;

    public static Transform BulletPoolTransform => Bullets.Transform;

    public static Transform? GetPoolTransform(string? poolName) => Find(poolName)?.Transform;

    /// <summary>Whether an effect can be taken by its name.</summary>
    public static bool IsPoolContainsFX(string? poolName, string fx) => Find(poolName)?.Knows(fx) == true;

    /// <summary>Hides everything that came from pools, and forgets all that was to return later.</summary>
    public static void DisableAllPools()
    {
        foreach (string name in _all)
        {
            if (Find(name) is not { } pool) continue;
            pool.StopWaiting();
            pool.Object.SetActive(false);
        }
    }

    static Pool? Find(string? name) => !string.IsNullOrEmpty(name) && Pools.Has(name) ? Pools[name] : null;

    static Foreign Otherwise(bool destroyIfNotPooled) => destroyIfNotPooled ? Foreign.Destroy : Foreign.Deactivate;
}
