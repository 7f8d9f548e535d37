namespace Drellix.Game.UI.Garage;

/// <summary>Gives a mesh the shapes of a template, all in one piece.</summary>
public sealed class MeshAttacher : BaseAttacher
{
    [Setting] Mesh? _meshFilter;

    protected override AssetHandle Load(string asset, bool isAutoUnload) => GameAssets.LoadAssetAsync<SceneObject>(asset, isAutoUnload);

    protected override void Place(AssetHandle asset)
    {
        if (_meshFilter is not null) _meshFilter.Of = asset.As<SceneObject>();
    }
}
