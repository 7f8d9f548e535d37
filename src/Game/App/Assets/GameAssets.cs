namespace Drellix.Game.App.Assets;

/// <summary>
/// The asset library of the game. Everyone who asks for a key shares one load, and what was loaded for a scene goes when that
/// scene is left.
/// </summary>
public static class GameAssets
{
    static AssetTables Tables => World.Current.Part<AssetTables>();

    static AssetCatalogue Catalogue => World.Current.Assets;

    /// <param name="isAutoUnload">Released when the scene is left in which the load ended; else it stays for the whole run.</param>
    public static AssetHandle<T> LoadAssetAsync<T>(string key, bool isAutoUnload = true) where T : class
    {
        var handle = Load<T>(key, Tables.LoadedAssets, isAutoUnload, () => Catalogue.Load<T>(key));
        if (handle.Status != AssetStatus.Succeeded || handle.Result is not null) return handle;
        Log.Error($"[GameAssets] {key} is no {typeof(T).Name}");
        return new AssetHandle<T>(AssetHandle.None);
    }

    public static AssetHandle<T> LoadAssetAsync<T>(AssetReference assetReference, bool isAutoUnload = true) where T : class =>
        LoadAssetAsync<T>(CheckRuntimeKey(assetReference), isAutoUnload);

    /// <summary>Loads in place.</summary>
    public static T? ForceLoadAsset<T>(string key, bool isAutoUnload = true) where T : class
    {
        var handle = LoadAssetAsync<T>(key, isAutoUnload);
        return handle.IsDone ? handle.Result : handle.Wait();
    }

    /// <summary>The result is the open scene.</summary>
    public static AssetHandle<Scene> LoadSceneAsync(string key, bool additive, bool activeOnLoad = true) =>
        Load<Scene>(key, Tables.LoadedScenes, isAutoUnload: true, () => Catalogue.LoadScene(key, additive, activeOnLoad));

    /// <summary>False when the library did not load this scene.</summary>
    public static bool UnloadScene(string key)
    {
        if (!Tables.TryRemove(key, out var handle)) return false;
        if (handle.Result is Scene scene) World.Current.Scenes.Unload(scene);
        handle.Release();
        return true;
    }

    /// <summary>Forgets a key and destroys the objects made from it.</summary>
    public static void ReleaseAsset(string key)
    {
        if (Tables.TryRemove(key, out var handle)) handle.Release();
        DestroyAllInstances(key);
    }

    public static void ReleaseAsset(AssetReference assetReference) => ReleaseAsset(CheckRuntimeKey(assetReference));

    /// <summary>Releases all that was loaded for a scene, and everything found by path.</summary>
    public static void UnloadUnusedAssets(string sceneName) => UnloadUnusedAssets(Detach(sceneName));

    /// <summary>All things with a label; later requests by their references are answered at once.</summary>
    public static Task<List<AssetHandle>> LoadAssetsByLabelAsync(string label) =>
        new LoadAssetsByLabelOperation(Tables.LoadedAssets, Tables.LoadingAssets, label).Execute();

    /// <summary>A new object. All that were made from one asset live and die together.</summary>
    public static async Task<SceneObject> InstantiateFromReference(AssetReference assetReference)
    {
        var template = await LoadAssetAsync<SceneObject>(assetReference).Task;
        string key = assetReference.RuntimeKey;
        var made = World.Current.Content.Make(template);
        if (!Tables.InstantiatedObjects.TryGetValue(key, out var objects)) Tables.InstantiatedObjects.Add(key, objects = new(10));
        objects.Add(made);
        made.Add<AddressableLink>().Link(assetReference);
        return made;
    }

    public static void DestroyAllInstances(string key)
    {
        if (!Tables.InstantiatedObjects.Remove(key, out var objects)) return;
        foreach (var each in objects) each.Destroy();
    }

    /// <summary>By path, at once; null when there is nothing, which is remembered as well.</summary>
    public static T? LoadResourceAsset<T>(string key) where T : class
    {
        if (!Tables.LoadedResourceAssets.TryGetValue(key, out var found)) Tables.LoadedResourceAssets[key] = found = Catalogue.Resource<T>(key);
        return found as T;
    }

    public static async Task<T?> LoadResourceAssetAsync<T>(string key) where T : class
    {
        if (!Tables.LoadedResourceAssets.ContainsKey(key)) Tables.LoadedResourceAssets[key] = await Catalogue.ResourceAsync<T>(key);
        return LoadResourceAsset<T>(key);
    }

    /// <summary>Takes away the list of what a scene loaded, so that a new scene of the same name begins another.</summary>
    internal static List<string> Detach(string sceneName) => Tables.AssetsAutoUnloadByScene.Remove(sceneName, out var keys) ? keys : [];

    /// <summary>Gives a list back when its scene stays after all.</summary>
    internal static void Attach(string sceneName, List<string> keys)
    {
        if (keys.Count > 0) ListOf(sceneName).InsertRange(0, keys);
    }

    internal static void UnloadUnusedAssets(List<string> keys)
    {
        Tables.LoadedResourceAssets.Clear();
        foreach (string key in keys)
            if (!Tables.LoadedScenes.ContainsKey(key) || !UnloadScene(key)) ReleaseAsset(key);
    }

    static AssetHandle<T> Load<T>(string key, Dictionary<string, AssetHandle> loaded, bool isAutoUnload, Func<AssetHandle<T>> start) where T : class
    {
        if (loaded.TryGetValue(key, out var known) || Tables.LoadingAssets.TryGetValue(key, out known)) return new AssetHandle<T>(known);
        var handle = start();
        Tables.LoadingAssets.Add(key, handle);
        handle.Completed += ended =>
        {
            // Released while it was on its way: nobody wants it any more.
            if (Tables.LoadingAssets.GetValueOrDefault(key) != ended) return;
            Tables.LoadingAssets.Remove(key);
            loaded[key] = ended;
            if (isAutoUnload) ListOf(SceneDirector.CurrentSceneNameCombined).Add(key);
        };
        return handle;
    }

    static List<string> ListOf(string sceneName)
    {
        if (!Tables.AssetsAutoUnloadByScene.TryGetValue(sceneName, out var keys)) Tables.AssetsAutoUnloadByScene.Add(sceneName, keys = []);
        return keys;
    }

    static string CheckRuntimeKey(AssetReference reference) => Catalogue.IsValid(reference.RuntimeKey) ? reference.RuntimeKey
        : throw new KeyNotFoundException($"RuntimeKey is not valid for '{reference}'.");
}
