/*
 * Has an icon loaded, then gives the image its key rather than the asset; without an image nothing
 * is set.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>Gives an image its icon.</summary>
public sealed class ImageAttacher : BaseAttacher
{
    [Setting] Image? _image;

    protected override AssetHandle Load(string asset, bool isAutoUnload) => GameAssets.LoadAssetAsync<Icon>(asset, isAutoUnload);

    protected override void Place(AssetHandle asset)
    {
        if (_image is not null) _image.Icon = asset.Key;
    }
}
