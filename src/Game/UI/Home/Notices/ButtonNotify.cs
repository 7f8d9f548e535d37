/*
 * Counts 1 or 0 for the garage's currently selected vehicle alone, asking the player's records
 * about new skills or EnhanceManager about affordable tuning.
 */
using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Home;

/// <summary>A dot that speaks only of the vehicle in view.</summary>
public sealed class ButtonNotify : NotifyObject
{
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly EnhanceManager _enhanceManager;

    protected override int Count()
    {
        int vehicle = GarageSelection.Current.VehicleID;
        // Every type other than Skill falls through to the tuning check.
        bool isDue = Type == Notify.Skill ? _userRecordManager.HasNewVehicleSkill(vehicle, -1) : _enhanceManager.CanTune(vehicle);
        return isDue ? 1 : 0;
    }
}
