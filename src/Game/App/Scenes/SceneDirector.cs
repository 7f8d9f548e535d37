namespace Drellix.Game.App.Scenes;

/// <summary>
/// Changes scenes. Around each load it tells the screens, releases what the scene left behind had loaded and saves the player.
/// When a scene cannot be loaded, the player is brought home.
/// </summary>
public sealed class SceneDirector(World world, SignalBus signalBus, ILocalDataServices localDataServices)
{
    const string GamingScene = "Level";

    sealed class Names
    {
        public string Current = SceneNames.Loading, Combined = SceneNames.Loading;
    }

    string _nextScene = "";

    /// <summary>Changes so far. One that a later one has overtaken no longer says where the player is.</summary>
    int _changes;

    /// <summary>The last change has not ended yet.</summary>
    bool _isChanging;

    /// <summary>The scene that was loaded last, or is being loaded.</summary>
    public static string CurrentSceneName => World.Current.Part<Names>().Current;

    /// <summary>The same, with one name for all battles.</summary>
    public static string CurrentSceneNameCombined => World.Current.Part<Names>().Combined;

    public static void SetCurrentScene(string sceneName)
    {
        var names = World.Current.Part<Names>();
        (names.Current, names.Combined) = (sceneName, GetCombinedSceneName(sceneName));
        World.Current.Input.TakesTurns = !IsGamingScene(sceneName);
    }

    public static bool IsGamingScene(string sceneName) => sceneName.StartsWith(GamingScene, StringComparison.Ordinal);

    public static string GetCombinedSceneName(string sceneName) => IsGamingScene(sceneName) ? GamingScene : sceneName;

    /// <summary>Loads a scene through the asset library.</summary>
    public Task LoadSingleSceneAsync(string sceneName, bool additive = false) => Load(sceneName, () => LoadFromLibrary(sceneName, additive), saves: true);

    public Task LoadSingleSceneInBuildAsync(string sceneName, bool additive = false) => Load(sceneName, () => LoadFromBuild(sceneName, additive), saves: true);

    /// <summary>Loads scenes beside each other; the last one becomes the active one.</summary>
    public Task LoadMultipleSceneAsync(params string[] sceneNames) => Load(sceneNames[0], () => LoadAll(sceneNames, LoadFromLibrary), saves: false);

    public Task LoadMultipleSceneInBuildAsync(params string[] sceneNames) => Load(sceneNames[0], () => LoadAll(sceneNames, LoadFromBuild), saves: false);

    public Task UnloadSceneAsync(string sceneName)
    {
        GameAssets.UnloadScene(sceneName);
        return Sweep(sceneName);
    }

    public Task UnloadSceneInBuildAsync(string sceneName)
    {
        if (world.Scenes.Find(sceneName) is { } scene) world.Scenes.Unload(scene);
        return Sweep(sceneName);
    }

    public void LoadLoadingScene() => Change(SceneNames.Loading);

    public void LoadReconnectScene() => Change(SceneNames.Reconnect);

    public void LoadHomeMenuScene() => Change(SceneNames.Home);

    /// <summary>Goes to a scene by way of the one with the bar.</summary>
    public void LoadInnerLoadingScene(string targetScene)
    {
        _nextScene = targetScene;
        Change(SceneNames.InnerLoading);
    }

    /// <summary>Loads the scene for which the one with the bar was opened, unless another change is about to end that one.</summary>
    public void LoadNextScene(bool additive)
    {
        if (_nextScene.Length == 0 || _isChanging) return;
        if (_nextScene == SceneNames.Home) GameBooster.SetNormal();
        else if (IsGamingScene(_nextScene)) GameBooster.SetGaming();
        Change(_nextScene, additive);
    }

    void Change(string sceneName, bool additive = false) => ChangeOrGoHome(sceneName, additive).Forget(this);

    async Task ChangeOrGoHome(string sceneName, bool additive)
    {
        try
        {
            await LoadSingleSceneInBuildAsync(sceneName, additive);
        }
        catch (Exception error) when (error is not OperationCanceledException && sceneName != SceneNames.Home)
        {
            GameBooster.SetNormal();
            await LoadSingleSceneInBuildAsync(SceneNames.Home);
            var toasts = ToastManager.Instance;
            toasts.ShowToast(ScriptLocalization.scene_failed, toasts.WarningColor, 0.4f, 3);
        }
    }

    /// <param name="saves">Writes the player's records, also when the load fails.</param>
    async Task Load(string sceneName, Func<Task<Scene>> load, bool saves)
    {
        signalBus.Fire<StartLoadingNewSceneSignal>();
        var (previous, combined) = (CurrentSceneName, CurrentSceneNameCombined);
        // The new scene may have the same name, so the list of the old one is taken away first.
        var assets = GameAssets.Detach(combined);
        SetCurrentScene(sceneName);
        int change = ++_changes;
        _isChanging = true;
        try
        {
            world.Scenes.Activate(await load());
            GameAssets.UnloadUnusedAssets(assets);
            world.Assets.Sweep(isStill: sceneName == SceneNames.InnerLoading).Forget(this);
        }
        catch
        {
            if (change == _changes) SetCurrentScene(previous);
            GameAssets.Attach(combined, assets);
            throw;
        }
        finally
        {
            if (change == _changes) _isChanging = false;
            if (saves) localDataServices.StoreAllToLocal();
        }
        signalBus.Fire<FinishLoadingNewSceneSignal>();
    }

    static async Task<Scene> LoadAll(string[] sceneNames, Func<string, bool, Task<Scene>> load)
    {
        var last = await load(sceneNames[0], false);
        foreach (string name in sceneNames[1..]) last = await load(name, true);
        return last;
    }

    Task Sweep(string sceneName)
    {
        GameAssets.UnloadUnusedAssets(sceneName);
        return world.Assets.Sweep();
    }

    static Task<Scene> LoadFromLibrary(string sceneName, bool additive) => GameAssets.LoadSceneAsync(sceneName, additive).Task;

    Task<Scene> LoadFromBuild(string sceneName, bool additive) => world.Scenes.Load(sceneName, additive).Task;
}
