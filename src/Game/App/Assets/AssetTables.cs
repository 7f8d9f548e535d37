namespace Drellix.Game.App.Assets;

/// <summary>What the asset library holds: one entry for each key, whoever asked for it.</summary>
sealed class AssetTables
{
    /// <summary>Loads that have not ended.</summary>
    public Dictionary<string, AssetHandle> LoadingAssets { get; } = new(20);

    public Dictionary<string, AssetHandle> LoadedAssets { get; } = new(100);

    public Dictionary<string, AssetHandle> LoadedScenes { get; } = [];

    /// <summary>Things found by path, and the paths where nothing was.</summary>
    public Dictionary<string, object?> LoadedResourceAssets { get; } = [];

    /// <summary>What is released when a scene is left, in the order in which its loads ended.</summary>
    public Dictionary<string, List<string>> AssetsAutoUnloadByScene { get; } = [];

    public Dictionary<string, List<SceneObject>> InstantiatedObjects { get; } = new(10);

    public bool TryRemove(string key, out AssetHandle handle) =>
        LoadingAssets.Remove(key, out handle!) || LoadedAssets.Remove(key, out handle!) || LoadedScenes.Remove(key, out handle!);
}
