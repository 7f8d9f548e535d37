using Drellix.Game.UI.Base;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Leads through the valley and its buildings.</summary>
public abstract class BaseStep : HomeStep
{
    [Setting("Lies over the building to tap.")] UIRect _building;
    [Inject] protected readonly BasementRecordManager _basement;

    protected PanelBase Base => Home.GetBasePanel().Object.Get<PanelBase>()!;

    protected async Task LookAt(FacilityType building)
    {
        // A second finger may have left the base just before the dark came.
        if (Home.GetCurrentTab() != NavigateBtnEnum.Base) _signalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Base });
        Base.Tutorial_GetFocusFacility?.FocusTo(building);
        await Rest();
    }

    /// <summary>Until the player has tapped a building, and then the way into it.</summary>
    protected async Task Visit(FacilityType building)
    {
        Uncover();
        await LookAt(building);
        await Rest();
        _building.Position = Base.Tutorial_GetFocusFacility!.PlaceOf(building).At(_building.Position.Z);
        await Tap(_building, () => Base.Tutorial_OpenFacilityInfo(building));
        Dim(CanvasTutorials.LIGHTDARK_HOVER);
        await Rest();
        await TapInBox(building, Base.Tutorial_GetInfoBtn);
        Dim(CanvasTutorials.DARK_HOVER);
    }

    /// <summary>Until the player has tapped a button in the box of a building.</summary>
    protected async Task TapInBox(FacilityType building, Button button)
    {
        // A finger that lay on the valley before the dark came closes the box when it lifts.
        Base.Tutorial_OpenFacilityInfo(building);
        // A second finger may close it later, or choose another building.
        await Tap(button.Rect, static () => { });
        Base.Tutorial_OpenFacilityInfo(building);
        button.Click();
    }
}
