/*
 * Fills the purchase popup for one drone, while ItemShopPresenter handles price and payment. Show
 * lets a DroneOffer work out the DPS and the stat rows as ranges, since the rolls are not known
 * before the purchase.
 */
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>Sells a drone, or lets the player try it first.</summary>
[PopupInfo("InfoShop", isCloseWhenTapOutside: true)]
public sealed class InfoShopPresenter(
    SignalBus signalBus, Till till, ReceiveResourceManager receiver, PlayerDroneBlueprint playerDroneBlueprint, StatsBlueprint statsBlueprint,
    DroneSO droneSo, TestDrive testDrive)
    : ItemShopPresenter<InfoShopView>(signalBus, till, receiver)
{
    protected override ResourceRecord Goods => new(ResourceType.Drone, Model!.ID, 1);

    protected override string Where => "buy_drone";

    protected override void Show(int id)
    {
        var drone = playerDroneBlueprint[id];
        var offer = new DroneOffer(drone, statsBlueprint);
        View.TmpName.Text = LocalizationManager.GetTranslation(drone.Name);
        View.VisualImg.Icon = droneSo.GetItemWithID(id);
        // Level and star are fixed at 1, which matches level record 0 that DroneOffer takes its
        // damage from.
        View.TmpLevel.Text = Figures.Level(1);
        View.TmpDPS.Text = offer.Dps;
        View.StarView.ShowStar(1);
        View.StatScrollView.LoadData(offer.Rows());
    }

    /// <summary>
    /// The second button of the confirm window starts a test drive with this drone instead of
    /// declining.
    /// </summary>
    protected override void OnClick_No() => testDrive.Begin(drone: Model!.ID);
}

public sealed class InfoShopView : ItemShopView
{
    [Setting] public TextWidget TmpLevel { get; private set; }
    [Setting] public TextWidget TmpDPS { get; private set; }
    [Setting] public StarView StarView { get; private set; }
    [Setting] public RollStatScrollView StatScrollView { get; private set; }
}
