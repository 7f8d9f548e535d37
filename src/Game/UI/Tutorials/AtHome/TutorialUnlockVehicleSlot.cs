/*
 * Lead first settles what the player owns, saves it, and only then shows it. After that he is led
 * to the garage to open the slot, meets both vehicles and fits the first, unless the slot is
 * already filled. The overrides at the end choose the level and prepare its fight for the lesson
 * on swapping.
 */
using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// Hands over two vehicles and opens the second slot of the squad for them. Then it leads into a level that teaches how to swap.
/// It counts as done with the gifts, so that nobody gets them twice.
/// </summary>
public sealed class TutorialUnlockVehicleSlot : EquipStep
{
    const int NewSlot = 1;
    const string Where = "tut_unlock_car";

    [Setting("Table rows of the gifts.")] int[] _vehicles = [];
    [Inject] readonly PlayerVehicleBlueprint _playerVehicleBlueprint;

    protected override async Task Lead()
    {
        // Vehicles already owned are left out: if he has one of two, only the other is added and
        // revealed.
        int[] gifts = Array.FindAll(_vehicles, id => !_recordManager.IsVehicleInInventory(id));
        foreach (int id in gifts) _recordManager.AddVehicleToInventory(id, _playerVehicleBlueprint[id].StartingLevel, Where);
        // Saved before the first popup, so that leaving the game during the reveals costs him no
        // gift.
        _recordManager.SetCompleteStep((int)IndexOfTutorial);
        _recordManager.Save();
        foreach (int id in gifts) await Reveal(id);
        _signalBus.Fire(new ChooseCarSignal { id = _recordManager.GetVehicleIDAtSlot(0) });
        Dim(CanvasTutorials.DARK_HOVER);
        await Talk(0);
        await GoToGarage();
        var slot = Garage.Slots.Buttons[NewSlot].Button;
        await Tap(slot.Rect, () =>
        {
            _recordManager.UnlockSlot(NewSlot);
            Garage.GaragePanel.Tutorial_ForceRefreshUI();
            Garage.CelebrateSlot(NewSlot);
        });
        await Rest();
        // The tap above was spent on unlocking, so the code itself clicks the slot, now open.
        slot.Click();
        await Talk(1);
        // A negative ID means an empty slot. If it is filled, or fewer than two rows are set, he
        // goes straight to battle.
        if (_recordManager.GetVehicleIDAtSlot(NewSlot) < 0 && _vehicles is [var first, var second, ..])
        {
            // Takes the full setting, not the gifts, so a vehicle he owned before is introduced
            // too.
            Garage.GaragePanel.Tutorial_ShowPreFixScrollView(first, second);
            await Rest();
            await Introduce(first, second);
            await Fit(Garage, first);
        }
        await GoToBattle();
    }

    protected override SelectLevelButton ChooseLevel(SelectLevelPresenter map) => map.GetLevel20Button();

    protected override void PrepareFight(UILevelInfoPresenter info)
    {
        info.TutorialSetEasyMode();
        TutorialSceneCommunicator.Instance.TargetTutorialAsInt = (int)TutorialIndex.SlotSwap;
    }

    /// <summary>One after the other, as they stand in the list.</summary>
    async Task Introduce(int first, int second)
    {
        await Talk(2, lines: 1);
        await Talk(2, lines: 1, CellOf(first));
        await Talk(2, lines: 1, CellOf(second));
        Ask(2);
    }

    /// <summary>
    /// Null if the list has no cell for the vehicle.
    /// </summary>
    UIRect? CellOf(int vehicle) => Garage.GetItemWithMapID(vehicle)?.GetSelectButton.Rect;

    async Task Reveal(int vehicle)
    {
        _signalBus.Fire(new UnlockSuccessSignal { vehicleID = vehicle });
        await _screenManager.OpenScreen<ReceiveVehiclePresenter, VehicleModel>(new VehicleModel { vehicleID = vehicle });
        var popup = await Screen<ReceiveVehiclePresenter>();
        // The button may appear later than its popup, so the tap waits for it; the token ends the
        // wait.
        await Delay.Until(() => popup.Tutorial_GetOkBtn().Object.IsActive, token: LifeToken);
        await Tap(popup.Tutorial_GetOkBtn());
    }
}
