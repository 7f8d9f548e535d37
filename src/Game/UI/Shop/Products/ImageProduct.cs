namespace Drellix.Game.UI.Shop;

/// <summary>The picture of one of several products.</summary>
public sealed class ImageProduct : Component
{
    [Setting("Left out, the one on its own node.")] Image? _iconImage;
    [Setting("By product.", Names = "Icon")] string[] _sprites = [];

    public void ShowProductWithId(int id) => (_iconImage ??= Get<Image>()!).Icon = _sprites[id];
}
