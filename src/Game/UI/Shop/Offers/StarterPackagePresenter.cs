/*
 * Sells the starter pack, then leaves the screen and shows the vehicle that came with it.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A vehicle with some money.</summary>
[PopupInfo("StarterPackage", isCloseWhenTapOutside: true)]
public sealed class StarterPackagePresenter(SignalBus signalBus, UserRecordManager userRecordManager, ReceiveResourceManager receiver)
    : BasePackagePresenter<BasePackageModel>(signalBus)
{
    bool _isCompensate;

    protected override Offer Offer => new(OfferKind.StarterPack);

    /// <summary>
    /// The first vehicle among the contents of the offer, which must hold one for the lookups below
    /// to make sense.
    /// </summary>
    ResourceRecord Vehicle => Array.Find(_iapManager.ContentsOf(Offer), record => record.Type == ResourceType.Vehicle);

    protected override void OnClick_ConfirmBtn()
    {
        // Noted before the purchase, because afterwards the vehicle may be in the inventory either
        // way.
        _isCompensate = userRecordManager.IsVehicleInInventory(Vehicle.ItemID);
        base.OnClick_ConfirmBtn();
    }

    protected override void OnPurchaseSuccess()
    {
        Leave();
        receiver.ShowReceive(Vehicle, default, _isCompensate);
    }
}
