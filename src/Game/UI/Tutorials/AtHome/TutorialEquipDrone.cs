using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Tutorials;

public sealed class TutorialEquipDrone : EquipStep
{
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
        await GoToBattle();
    }
}
