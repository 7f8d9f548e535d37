namespace Drellix.Game.UI.Shop;

/// <summary>The equipment pack, with how often it can still be had and when there is more.</summary>
public sealed class SpecialPackageProduct : PackageProduct
{
    [Setting] TextWidget _boughtTimesTMP;
    [Setting] RestockTimer _restock;

    protected override OfferKind Kind => OfferKind.EquipmentEnhancePack;

    protected override bool IsShown => true;

    public override void Init()
    {
        base.Init();
        // Looking at what is left may begin a new period, so it comes first.
        bool isForSale = _specialIAPHandler.IsSpecialPackAvailableForSale();
        int most = _specialIAPHandler.GetMaxTimesOfPackage((int)Kind);
        _boughtTimesTMP.Text = $"{most - _userRecordManager.GetBoughtTimesCurrentPeriodOfSpecialPack()}/{most}";
        _restock.Show((int)Kind, isForSale, Init);
    }
}
