namespace Drellix.Game.UI.Shop;

/// <summary>The cash of the month. Once it is bought it makes way for the others.</summary>
public sealed class MonthlySpecialCashPackageProduct : PackageProduct
{
    protected override OfferKind Kind => OfferKind.MonthlySpecialCashPack;

    protected override bool IsShown => true;

    public override void Init()
    {
        base.Init();
        if (_specialIAPHandler.IsMonthlyPackAvailableForSale()) return;
        ShowState(ScriptLocalization.claimed, "check", isOff: true);
        MoveTo(isFirst: false);
    }
}
