namespace Drellix.Game.UI.Shop;

/// <summary>The large card of a package, in place of its usual one. The page shows one of them at most.</summary>
public sealed class LeadOffer : Component
{
    [Setting("Its usual card.")] PackageProduct _package;
    [Setting] Button _btnShopProduct;
    [Setting("Does the same, so that the whole card can be tapped.")] Button _2ndBtn;
    [Setting("What the package holds.")] PackageResourceGroup _contents;

    public bool CanLead => _package.IsOnOffer;

    public void Show(bool isLeading)
    {
        Object.SetActive(isLeading);
        if (!isLeading) return;
        _package.Object.Hide();
        _contents.Show(_package.Contents);
    }

    protected override void OnCreated()
    {
        _btnShopProduct.OnClick.Add(_package.Choose);
        _2ndBtn.OnClick.Add(_package.Choose);
    }
}
