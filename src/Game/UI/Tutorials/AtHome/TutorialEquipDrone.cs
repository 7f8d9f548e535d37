/*
 * Leads from home through the garage to the drone panel, where the new drone is fitted, and then
 * to battle. Lead awaits each step before the next; on the way out, Upgrade has the player
 * strengthen his vehicle if the squad needs it.
 */
using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Tutorials;

public sealed class TutorialEquipDrone : EquipStep
{
    /// <summary>After so many taps everybody knows the button.</summary>
    const int MostUpgrades = 5;

    [Inject] readonly SquadStats _stats;
    [Inject] readonly LevelBlueprint _levels;

    /// <summary>
    /// The index stops at the last row: with 20 levels, a reached level of 20 reads row 19.
    /// </summary>
    bool IsTooWeak => _stats.GetTotalPowerOfSquad() < _levels[Math.Min(_recordManager.GetMaxReachedLevel(), _levels.Count - 1)].PowEasy;

    protected override async Task Lead()
    {
        Dim(CanvasTutorials.DARK_HOVER);
        await Rest();
        await GoToGarage();
        await Tap(Garage.CarInfo.DroneBtn.Button);
        var panel = await Screen<DronePanelPresenter>();
        await Fit(panel, panel.GetNewDroneMapID());
        await Talk(0);
        await Tap(panel.GetBackBtn);
        await Rest();
        await Upgrade();
        await GoToBattle();
    }

    /// <summary>Until the squad is a match for the next level, or the coins are gone.</summary>
    async Task Upgrade()
    {
        for (int i = 0; i < MostUpgrades && IsTooWeak && _recordManager.CanUpgradeVehicle(GaragePanel.CurrentVehicleID); i++)
        {
            // Asked before the first tap only, and not at all if no upgrade is due.
            if (i == 0) Ask(1);
            await Tap(Garage.UpgradeBtn.Button);
            await Rest();
        }
    }
}
