namespace Drellix.Game.App.Assets;

/// <summary>Stands on an object that was made from a reference, and releases the asset with it.</summary>
public sealed class AddressableLink : Component
{
    AssetReference? _asset;

    public void Link(AssetReference asset) => _asset = asset;

    protected override void OnDestroyed()
    {
        if (_asset is not null) GameAssets.ReleaseAsset(_asset);
    }
}
