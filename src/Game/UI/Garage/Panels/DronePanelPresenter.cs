/*
 * Shows the player's drones through BaseEquipmentPresenter and adds a button that opens the
 * options of the current one. It also finds the newest drone not yet looked at, and marks a drone
 * as inspected when the player uses the select button on it.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

[ScreenInfo("DronePanel")]
public sealed class DronePanelPresenter(
    SignalBus signalBus, IScreenManager screenManager, Till till, UserRecordManager userRecordManager, EquipmentInfos infos,
    PlayerVehicleBlueprint playerVehicleBlueprint)
    : BaseEquipmentPresenter<DronePanelView>(signalBus, userRecordManager, till, playerVehicleBlueprint)
{
    protected override ItemType Kind => ItemType.Drone;

    protected override IItemInfo ItemInfo { get; } = infos.MakeDrones();

    /// <summary>The newest drone that the player has not looked at; -1 when there is none.</summary>
    public int GetNewDroneMapID() => UserRecordManager.GetDrones().FindLast(static drone => drone.IsNew)?.MapID ?? -1;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.EnhanceBtn.OnClick.Add(OnClick_EnhanceBtn);
    }

    protected override void ShowInfoUpdate(int mapID)
    {
        base.ShowInfoUpdate(mapID);
        // Follows the card on each change, because options belong to a drone and -1 means there is
        // none.
        View.EnhanceBtn.IsOff = mapID < 0;
    }

    /// <summary>
    /// The base class calls this just before it fits or removes the drone.
    /// </summary>
    protected override void Inspect(int mapID) => UserRecordManager.SetNewDroneInspectedByMapID(mapID);

    void OnClick_EnhanceBtn()
    {
        // Repeats the check behind IsOff, so that a click without a drone gives a message and
        // opens nothing.
        if (CurrentID < 0) ToastManager.Warn(ScriptLocalization.none);
        else
            screenManager.OpenScreen<EnhanceEquipmentPanelPresenter, EnhanceModel>(
                new EnhanceModel { mapId = CurrentID, itemType = ItemType.Drone, resetTab = true });
    }
}
