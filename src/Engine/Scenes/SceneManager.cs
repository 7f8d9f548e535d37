namespace Drellix.Engine.Scenes;

/// <summary>Where scenes come from; the content library in the game, small stand-ins in tests.</summary>
public interface ISceneSource
{
    bool Has(string scene);

    /// <summary>Reads what the scene needs, possibly on worker threads.</summary>
    Task Prepare(string scene, CancellationToken token);

    /// <summary>The scene's root with all its objects, asleep and not injected. Runs on the loop's thread.</summary>
    SceneObject Build(string scene);
}

/// <summary>
/// Loads and unloads scenes. A failed load is reported and leaves the old scene usable. When a scene replaces all others,
/// loads that were asked for before it are dropped.
/// </summary>
public sealed class SceneManager
{
    readonly World _world;
    readonly List<Scene> _loaded = [];
    int _lastAsked, _lastReplaced;

    internal SceneManager(World world)
    {
        _world = world;
        Survivors = Empty("Survivors");
        Active = Survivors;
    }

    public ISceneSource? Source { get; set; }

    /// <summary>Objects that stay through all loads.</summary>
    public Scene Survivors { get; }

    /// <summary>New objects without a parent go here.</summary>
    public Scene Active { get; private set; }

    public IReadOnlyList<Scene> Loaded => _loaded;

    /// <summary>Called after a scene's start hooks have run.</summary>
    public event Action<Scene>? Opened;

    public Scene? Find(string name) => _loaded.Find(scene => scene.Name == name);

    public void Activate(Scene scene) => Active = scene;

    /// <summary>An empty, awake scene; tests start from one.</summary>
    public Scene Open(string name)
    {
        var scene = Empty(name);
        _loaded.Add(scene);
        Active = scene;
        return scene;
    }

    public SceneLoad Load(string name, bool additive = false)
    {
        var load = new SceneLoad(name);
        Run(load, additive).Forget("scene load");
        return load;
    }

    public void Unload(Scene scene)
    {
        if (!_loaded.Remove(scene)) return;
        // While it ends it stays the active one: what its last hooks still make goes with it.
        scene.End();
        _world.Project.Signals.ForgetGone();
        if (Active == scene) Active = _loaded.Count > 0 ? _loaded[^1] : Survivors;
    }

    /// <summary>All components of a class in the loaded scenes and among the survivors.</summary>
    public List<T> FindAll<T>(bool withInactive = false) where T : class
    {
        var all = new List<T>();
        foreach (var scene in _loaded) scene.Root.GetAllBelow(all, withInactive);
        Survivors.Root.GetAllBelow(all, withInactive);
        return all;
    }

    public T? FindFirst<T>(bool withInactive = false) where T : class
    {
        foreach (var scene in _loaded)
            if (scene.Root.GetBelow<T>(withInactive) is { } found) return found;
        return Survivors.Root.GetBelow<T>(withInactive);
    }

    internal void CloseAll()
    {
        foreach (var scene in _loaded.ToArray()) Unload(scene);
        Survivors.End();
    }

    async Task Run(SceneLoad load, bool additive)
    {
        int turn = ++_lastAsked;
        try
        {
            var source = Source ?? throw new InvalidOperationException("No scene source is set.");
            if (!source.Has(load.Name)) throw new InvalidOperationException($"There is no scene \"{load.Name}\".");
            await source.Prepare(load.Name, _world.LifeToken);
            load.Progress = 0.9f;
            // The load ends a frame later even when everything was there already.
            await Delay.For(Wait.Until(() => load.AllowActivation || turn < _lastReplaced), _world.LifeToken);
            if (turn < _lastReplaced) throw new OperationCanceledException($"Another scene opened before \"{load.Name}\".");
            var root = source.Build(load.Name);
            if (!additive) _lastReplaced = turn;
            Open(load, root, additive);
        }
        catch (Exception error)
        {
            load.Fail(error);
            if (error is not OperationCanceledException) Log.Error(error, $"scene \"{load.Name}\"");
        }
    }

    void Open(SceneLoad load, SceneObject root, bool additive)
    {
        if (!additive)
            foreach (var old in _loaded.ToArray()) Unload(old);
        var scene = new Scene(load.Name, root);
        _loaded.Add(scene);
        // What a scene makes and waits for while it opens belongs to it.
        var before = Active;
        Active = scene;
        _world.StartProject();
        Assembly.Inject(root, _world.Project);
        scene.Wake();
        _world.Project.Start();
        Assembly.Start(root);
        if (additive && _loaded.Count > 1) Active = before;
        load.Complete(scene);
        Opened?.Invoke(scene);
    }

    Scene Empty(string name)
    {
        var scene = new Scene(name, new SceneObject(_world, name, new Transform()));
        scene.Wake();
        return scene;
    }
}

/// <summary>One scene on its way.</summary>
public sealed class SceneLoad(string name) : IFlow
{
    readonly TaskCompletionSource<Scene> _done = new();

    public string Name { get; } = name;

    /// <summary>0 to 1; stays at 0.9 while activation is not allowed.</summary>
    public float Progress { get; internal set; }

    public bool AllowActivation { get; set; } = true;

    public bool IsDone => _done.Task.IsCompleted;

    public Exception? Error { get; private set; }

    public Task<Scene> Task => _done.Task;

    internal void Complete(Scene scene)
    {
        Progress = 1;
        _done.TrySetResult(scene);
    }

    internal void Fail(Exception error)
    {
        Error = error;
        _done.TrySetException(error);
        _ = _done.Task.Exception;
    }
}
