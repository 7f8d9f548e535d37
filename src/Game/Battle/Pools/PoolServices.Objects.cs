namespace Drellix.Game.Battle.Pools;

public static partial class PoolServices
{
    public static Transform SpawnObject(SceneObject template, Vector3 position, Transform? parent = null) => Objects.Take(template, position, parent).Transform;

    public static Transform SpawnObject(SceneObject template, Vector3 position, Quaternion rotation) => Objects.Take(template, position, rotation).Transform;

    public static Transform SpawnObject(string objectName, Vector3 position) => Objects.Take(objectName, position).Transform;

    public static Transform SpawnAndInjectObject(SceneObject template, Vector3 position) => SpawnObject(template, position);

    public static Transform SpawnInjectedObject(string objectName, Vector3 position) => SpawnObject(objectName, position);

    public static T? SpawnInjectedObject<T>(string objectName, Vector3 position) where T : class => SpawnObject(objectName, position).Object.Get<T>();

    /// <summary>Loads the template first if the pool does not know it. Ends with the scene that asked.</summary>
    /// <param name="labelObject">The template's name, which is its address too.</param>
    public static async Task<Transform> SpawnObjectAsync(string labelObject, Vector3 position, Quaternion rotation)
    {
        var (pool, life) = (Objects, World.Current.Scenes.Active.LifeToken);
        if (!pool.Knows(labelObject))
        {
            var loaded = await GameAssets.LoadAssetAsync<SceneObject>(labelObject).Task;
            life.ThrowIfCancellationRequested();
            pool.Preload(loaded, 1);
        }
        return pool.Take(labelObject, position, rotation).Transform;
    }

    public static void DeSpawnObject(SceneObject instance) => Objects.Return(instance);

    /// <summary>One that was placed in the scene by hand is destroyed or only switched off.</summary>
    public static void DeSpawnObject(SceneObject instance, bool destroyIfNotPooled) => Objects.Return(instance, Otherwise(destroyIfNotPooled));

    public static void DeSpawnObjectAtParent(SceneObject instance, Transform parent) => Objects.ReturnUnder(instance, parent);

    /// <param name="seconds">Game time.</param>
    public static void DeSpawnObjectAfter(SceneObject instance, float seconds) => Objects.ReturnAfter(instance, seconds);

    /// <summary>Makes so many numbers before they are needed.</summary>
    public static void AddPreloadTextDamageToPool(SceneObject template, int count)
    {
        if (count > 0) Texts.Preload(template, count);
    }

    public static UITextDamage? SpawnTextDamage(SceneObject template, Vector3 position) => Texts.Take(template, position).Get<UITextDamage>();

    public static void DeSpawnTextDamage(Transform instance) => Texts.Return(instance.Object);
}
