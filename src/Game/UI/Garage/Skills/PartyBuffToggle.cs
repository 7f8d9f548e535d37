/*
 * Swaps the picture and level text of an ordinary tab for those of the squad bonus, and leaves the
 * rest to the base class.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The tab of what the vehicle gives to the squad.</summary>
public sealed class PartyBuffToggle : PassiveToggle
{
    const string Picture = "flag";

    [Inject] readonly VehiclePartyBuffBlueprint _vehiclePartyBuffBlueprint;

    protected override string PictureOf(AbilitySO pictures) => Picture;

    protected override string LevelText()
    {
        if (_userRecordManager.GetVehicleItemByID(VehicleID) is not { } vehicle) return "";
        int level = _vehiclePartyBuffBlueprint.GetLevelPartyBuff(VehicleID, vehicle.Level);
        // Levels count from 0, so level 1 of 5 reads "2/5"; a negative level leaves the tab
        // locked.
        return level < 0 ? "" : $"{level + 1}/{_vehiclePartyBuffBlueprint.GetMaxLevelPartyBuff(VehicleID)}";
    }
}
