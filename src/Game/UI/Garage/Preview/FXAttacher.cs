namespace Drellix.Game.UI.Garage;

/// <summary>Puts a copy of a template below its own object: a model with all that moves on it, or an effect.</summary>
public sealed class FXAttacher : BaseAttacher
{
    protected override AssetHandle Load(string asset, bool isAutoUnload) => GameAssets.LoadAssetAsync<SceneObject>(asset, isAutoUnload);

    protected override void Place(AssetHandle asset)
    {
        var copy = World.Content.Make(asset.As<SceneObject>()!, Transform).Transform;
        copy.PlaceLocal(default, Quaternion.Identity);
        copy.LocalScale = Vector3.One;
    }
}
