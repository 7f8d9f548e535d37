namespace Drellix.Game.Battle.Pools;

public static partial class PoolServices
{
    public static Transform SpawnEnemy(SceneObject template, Vector3 position, Transform? parent = null) => Enemies.Take(template, position, parent).Transform;

    public static Transform SpawnEnemy(SceneObject template, Vector3 position, Quaternion rotation, Transform? parent = null) =>
        Enemies.Take(template, position, rotation, parent).Transform;

    public static Transform SpawnEnemy(string template, Vector3 position, Transform? parent = null) => Enemies.Take(template, position, parent).Transform;

    /// <summary>One that was placed in the scene by hand is destroyed or only switched off.</summary>
    public static void DeSpawnEnemy(SceneObject instance, bool destroyIfNotPooled = false) => Enemies.Return(instance, Otherwise(destroyIfNotPooled));

    /// <summary>Takes in an enemy that was placed by hand, so that it can be despawned like the others.</summary>
    public static void AddEnemyInstanceToPool(SceneObject instance) => Enemies.Adopt(instance);
}
