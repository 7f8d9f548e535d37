/*
 * Waits for BaseLock to go, moves the view over four buildings, then explains in the staff screen
 * where somebody works and what he is good at. Lead awaits ShowBuildings and ShowPeople in turn,
 * and both continue their own dialog line by line.
 */
using Drellix.Game.UI.Base;
using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Opens the base to the player, shows its buildings, and what its people are good at.</summary>
public sealed class TutorialStaffManagement : BaseStep
{
    const string PlaceLine = "tut_staff_management_15";

    /// <summary>Seconds after which it goes on even if the gate is still closed.</summary>
    const float GatePatience = 8;

    protected override async Task Lead()
    {
        Dim(CanvasTutorials.LIGHTDARK_HOVER);
        await Rest();
        await Talk(0);
        if (Home.GetCurrentTab() != NavigateBtnEnum.Base) await Tap(Home.GetNavigateButtonBase());
        Uncover();
        await Delay.Until(() => Home.GetBasePanel().Object.GetBelow<BaseLock>() is null, GatePatience, LifeToken);
        await ShowBuildings();
        Dim(CanvasTutorials.LIGHTDARK_HOVER);
        await Tap(Base.Tutorial_GetStaffManagementButton);
        await ShowPeople(await Screen<StaffManagerPresenter>());
        OnSelfFinishTutorial();
        // Reached when all steps ran through; after a timeout Perform ends the lesson without it.
        NotifyManager.Instance.StartNotify();
    }

    async Task ShowBuildings()
    {
        await Talk(1, lines: 2);
        // The order must match dialog 1: after its two opening lines, the third belongs to TechLab
        // and the sixth to ServiceCenter.
        FacilityType[] buildings = [FacilityType.TechLab, FacilityType.Barrack, FacilityType.Factory, FacilityType.ServiceCenter];
        foreach (var building in buildings)
        {
            await LookAt(building);
            await Talk(1, lines: 1);
        }
        Base.Tutorial_GetFocusFacility?.FocusOrigin();
    }

    async Task ShowPeople(StaffManagerPresenter people)
    {
        int tab = people.Tutorial_SwapToTabHaveStaff();
        if (tab < 0) return;
        await Rest();
        // The tab index is used as the building's enum value, so both must keep the same order.
        var place = (FacilityType)tab;
        Speaker(2).AlterDialogLine(PlaceLine, _basement.GetFacilityName(place));
        await Talk(2, lines: 1);
        await Talk(2, lines: 3, people.Tutorial_GetStatTable);
        // Without a highest stat the line is spoken with no frame.
        await Talk(2, lines: 1, people.Tutorial_GetHighestStat()?.Transform as UIRect);
        await Talk(2, lines: 1, people.Tutorial_GetFacilityBtn(place).Rect);
    }
}
