/*
 * Runs the screen on which a weapon or a drone is enhanced, starting with the tab for its options.
 * Tabs set IsUpgrade and, if the list of items is concerned, ReloadData. On closing, the base
 * class calls TellUpgrade, which passes both the item and that wish on in one signal.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

public enum EnhanceEquipmentTab { LockOption = 0, LimitBreak = 1, StrengThening = 2 }

[ScreenInfo("EnhanceEquipmentPanel")]
public sealed class EnhanceEquipmentPanelPresenter(SignalBus signalBus, IScreenManager screenManager, Till till)
    : EnhancePanelPresenter<EnhanceEquipmentPanelView, EnhanceEquipmentTab>(signalBus, screenManager, till, EnhanceEquipmentTab.LockOption), IRehearsing
{
    bool _reloadData;

    /// <summary>Set by a tab whose change concerns the list of items.</summary>
    public bool ReloadData { set => _reloadData = value; }

    public override string Detail => (Model!.itemType == ItemType.Weapon ? "weapon_" : "drone_") + Model.mapId;

    /// <summary>The first drone stands for all; without one the screen stays empty.</summary>
    public void Rehearse()
    {
        View.EquipmentChangeOption.BindData(new EnhanceModel { itemType = ItemType.Drone }, this);
        View.EquipmentChangeOption.Refresh();
    }

    protected override void BindData(EnhanceModel screenModel)
    {
        // Bound before the base class refreshes the tab, or it would draw the former item.
        View.EquipmentChangeOption.BindData(screenModel, this);
        base.BindData(screenModel);
    }

    protected override void TellUpgrade()
    {
        SignalBus.Fire(new BackToEquipmentPanel { mapID = Model!.mapId, reloadData = _reloadData });
        // Cleared so that the next item does not inherit the wish to reload.
        _reloadData = false;
    }
}
