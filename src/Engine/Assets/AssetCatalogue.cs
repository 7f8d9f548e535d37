namespace Drellix.Engine.Assets;

/// <summary>
/// Everything that content holds, by address, GUID or label. Loads end a frame later, however small the thing is. Resources
/// are the same things at once, by path.
/// </summary>
public sealed class AssetCatalogue(World world)
{
    readonly Dictionary<(string Key, Type Type), AssetHandle> _handles = [];
    ContentLibrary? _from;
    Dictionary<string, List<AssetLocation>> _byKey = [];

    Dictionary<string, List<AssetLocation>> Places
    {
        get
        {
            if (_from != world.Content) (_from, _byKey) = (world.Content, Index(world.Content));
            return _byKey;
        }
    }

    public bool IsValid(string key) => Places.ContainsKey(key);

    /// <summary>What a key stands for; several places for a label, none for an unknown key.</summary>
    public IReadOnlyList<AssetLocation> Locate(string key) => Places.GetValueOrDefault(key) ?? [];

    /// <summary>A template for scene objects and components, else a thing of the class.</summary>
    public AssetHandle<T> Load<T>(string key) where T : class
    {
        if (_handles.TryGetValue((key, typeof(T)), out var shared))
        {
            shared.Holders++;
            return new AssetHandle<T>(shared);
        }
        var handle = new AssetHandle(key, () => Find<T>(key), released => _handles.Remove((key, typeof(T))));
        _handles.Add((key, typeof(T)), handle);
        world.Queue.Post(handle.Load);
        return new AssetHandle<T>(handle);
    }

    public AssetHandle<T> Load<T>(AssetReference reference) where T : class => Load<T>(reference.RuntimeKey);

    /// <summary>The result is the open <see cref="Scene"/>. Releasing the handle does not close it.</summary>
    public AssetHandle<Scene> LoadScene(string key, bool additive, bool activateOnLoad = true)
    {
        var handle = new AssetHandle(key, null, null);
        var load = world.Scenes.Load(Locate(key) is [{ } place] ? place.Address : key, additive);
        load.AllowActivation = activateOnLoad;
        Follow().Forget(key);
        return new AssetHandle<Scene>(handle);

        async Task Follow()
        {
            try
            {
                handle.Complete(await load.Task);
            }
            catch (Exception error)
            {
                handle.Fail(error);
            }
        }
    }

    /// <summary>At once, by path such as "Flag/vn"; null when there is none, for a template with a line in the log.</summary>
    public T? Resource<T>(string path) where T : class
    {
        var found = Find<T>(path);
        if (found is null && IsTemplate(typeof(T))) Log.Error($"There is no template \"{path}\".");
        return found as T ?? (found as SceneObject)?.Get<T>();
    }

    public async Task<T?> ResourceAsync<T>(string path) where T : class
    {
        await Delay.NextFrame(world.LifeToken);
        return Resource<T>(path);
    }

    /// <summary>Gives back the memory of what nothing uses any more; for loading screens.</summary>
    /// <param name="isStill">Nobody minds if the picture stands for a tenth of a second. The gaps between what is left then go back to the system, too.</param>
    public async Task Sweep(bool isStill = false)
    {
        await Delay.NextFrame(world.LifeToken);
        world.Meshes.Sweep(world.Scenes);
        if (isStill) await Workers.Run(static () => GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true));
        else await Workers.Run(static () => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false));
    }

    static bool IsTemplate(Type type) => type == typeof(SceneObject) || typeof(Component).IsAssignableFrom(type) || type.IsInterface;

    object? Find<T>(string key) where T : class
    {
        var address = Locate(key) is [{ } place, ..] ? place.Address : key;
        if (world.Content.Has(address) && (IsTemplate(typeof(T)) || typeof(T) == typeof(object))) return world.Content.Template(address);
        return IsTemplate(typeof(T)) ? null : world.Content.Find(typeof(T), address);
    }

    static Dictionary<string, List<AssetLocation>> Index(ContentLibrary content)
    {
        var places = new Dictionary<string, List<AssetLocation>>();
        foreach (var place in content.Places)
        {
            Add(place.Address, place);
            Add(place.Guid.ToString(), place);
        }
        foreach (var label in content.All<AssetLabel>())
        {
            places.Remove(label.Name);
            foreach (var asset in label.Assets)
                foreach (var place in places.GetValueOrDefault(asset)?.ToArray() ?? []) Add(label.Name, place);
        }
        return places;

        void Add(string key, AssetLocation place)
        {
            if (!places.TryGetValue(key, out var list)) places.Add(key, list = []);
            list.Add(place);
        }
    }
}
