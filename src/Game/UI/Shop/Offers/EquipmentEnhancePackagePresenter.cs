/*
 * Sells the equipment pack, with the purchases left in this period and, when none are left, a
 * timer that binds the same model again.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>What improves equipment, a few times in each period.</summary>
[PopupInfo("EquipmentEnhancePackage", isCloseWhenTapOutside: true)]
public sealed class EquipmentEnhancePackagePresenter(SignalBus signalBus, UserRecordManager userRecordManager)
    : BasePackagePresenter<BasePackageModel>(signalBus)
{
    protected override Offer Offer => new(OfferKind.EquipmentEnhancePack);

    protected override void BindData(BasePackageModel model)
    {
        base.BindData(model);
        // Asked before the purchases are counted, because it also moves the pack on to the current
        // period.
        bool canBuy = _specialIAPHandler.IsSpecialPackAvailableForSale();
        int most = _specialIAPHandler.GetMaxTimesOfPackage((int)Offer.Kind), bought = userRecordManager.GetBoughtTimesCurrentPeriodOfSpecialPack();
        // With 3 allowed and 1 bought, the text gets 2 and 3.
        View.ContentTMP!.Text = View.World.Texts.Format("special_pack_content", most - bought, most);
        View.Restock!.Show((int)Offer.Kind, canBuy, () =>
        {
            // The next opening fills it anyway.
            if (ScreenStatus == ScreenStatus.Opened) BindData(model);
        });
    }
}
