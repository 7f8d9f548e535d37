/*
 * Opens the garage window of a random vehicle and tells the base class which button there starts
 * the drive.
 */
using Drellix.Game.Definitions.Equipment;
using Drellix.Game.UI.Garage;

namespace Drellix.Rascal.Mischief;

/// <summary>Any vehicle, from its window in the garage.</summary>
sealed class GoOnTestDrive : AWayToBattle
{
    protected override string Open(Career career, Random chance)
    {
        // Drawn from all blueprints, from 0 to Count - 1, without asking whether the player has
        // the vehicle.
        int vehicle = chance.Next(career.Device.Get<PlayerVehicleBlueprint>().Count);
        career.Device.Screens.OpenScreen<InfoCarPresenter, InfoCarModel>(new InfoCarModel { vehicleID = vehicle });
        return $"test drive of {vehicle}";
    }

    protected override Button? FindStart(Device device) => device.Screens.GetPresenterByType<InfoCarPresenter>()?.View.TryBtn;
}
