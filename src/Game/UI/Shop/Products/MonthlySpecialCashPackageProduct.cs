namespace Drellix.Game.UI.Shop;

/// <summary>The cash of the month. Once it is claimed its card says so until the next one.</summary>
public sealed class MonthlySpecialCashPackageProduct : PackageProduct
{
    protected override OfferKind Kind => OfferKind.MonthlySpecialCashPack;

    protected override bool IsShown => true;

    public override void Init()
    {
        base.Init();
        if (!_specialIAPHandler.IsMonthlyPackAvailableForSale()) ShowState(ScriptLocalization.claimed, "check", isOff: true);
    }
}
