/*
 * Adds strength, possible stats and a test drive to the common craft popup, for drones and
 * weapons. Refresh picks the CraftPreview that fits the item type, and the other methods read the
 * item through it.
 */
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Base;

/// <summary>For drones and weapons. They can be tried before they are built.</summary>
[PopupInfo("InfoCraftItem", isCloseWhenTapOutside: true)]
public sealed class InfoCraftItemPresenter(
    SignalBus signalBus, PlayerDroneBlueprint drones, PlayerGunBlueprint guns, StatsBlueprint stats, TestDrive testDrive)
    : AbstractInfoCraftItemPresenter<InfoCraftItemView>(signalBus)
{
    CraftPreview _itemInfo = null!;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.TryBtn.OnClick.Add(Try);
    }

    protected override void Refresh()
    {
        // Must come before base.Refresh, which calls LoadGeneralInfo and, for a locked node,
        // NameOf: both read this field and would meet null. Anything that is not a drone is taken
        // for a weapon.
        _itemInfo = Type == ItemType.Drone ? new DroneCraftItem(drones, stats) : new WeaponCraftItem(guns);
        base.Refresh();
    }

    protected override void LoadGeneralInfo()
    {
        View.GeneralCraftItemInfo.SetData(_data.ItemID, Type, _itemInfo);
        View.SubOptionStat.LoadData([.. _itemInfo.GetRollStatData(_data.ItemID)]);
    }

    protected override string NameOf(int itemID) => _itemInfo.GetName(itemID);

    /// <summary>
    /// Does not look at the state or at CanCraft, so locked items and weapons, which cannot be
    /// built here, can be tried as well.
    /// </summary>
    void Try()
    {
        if (Type == ItemType.Drone) testDrive.Begin(drone: _data.ItemID);
        else testDrive.Begin(gun: _data.ItemID);
    }
}

public sealed class InfoCraftItemView : AbstractInfoCraftItemView
{
    [Setting] public GeneralCraftItemInfoView GeneralCraftItemInfo { get; private set; }
    [Setting("What it can do, from the worst to the best.")] public RollStatScrollView SubOptionStat { get; private set; }
    [Setting] public Button TryBtn { get; private set; }
}
