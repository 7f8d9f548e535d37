namespace Drellix.Game.UI.Shop;

/// <summary>The cash of the month. Once it is bought it makes way for the others.</summary>
public sealed class MonthlySpecialCashPackageProduct : PackageProduct
{
    protected override OfferKind Kind => OfferKind.MonthlySpecialCashPack;

    protected override bool IsShown => true;

    public override void Init()
    {
        base.Init();
        bool isForSale = _specialIAPHandler.IsMonthlyPackAvailableForSale();
        _btnShopProduct.IsOff = !isForSale;
        if (!isForSale) MoveTo(isFirst: false);
    }
}
