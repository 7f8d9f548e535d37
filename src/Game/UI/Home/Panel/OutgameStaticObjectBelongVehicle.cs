/*
 * Shows a set of objects while the vehicle in question is theirs, and hides them otherwise. It
 * begins with the vehicle in slot 0, then follows signals: a chosen car brings its vehicle id, an
 * equipped car only a slot, which is looked up in the user's record.
 */
using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Home;

/// <summary>Things around the turntable that belong to one vehicle and come and go with it.</summary>
public sealed class OutgameStaticObjectBelongVehicle : Component
{
    [Setting("What is shown and hidden.")] SceneObject[] _objects = [];
    [Setting("Key of its vehicle.")] int _vehicleIDBelongTo;

    [Inject] readonly UserRecordManager _userRecordManager;

    protected override void OnCreated()
    {
        Show(SlotVehicle(0));
        Listen<ChooseCarSignal>(signal => Show(signal.id));
        Listen<EquipmentCarSignal>(signal => Show(SlotVehicle(signal.slotCar)));
        Listen<ChangeTabSignal>(signal =>
        {
            // Going to one of these tabs drops a car that was only chosen and returns to slot 0.
            if (signal.targetTab is NavigateBtnEnum.Home or NavigateBtnEnum.Garage) Show(SlotVehicle(0));
        });
    }

    int SlotVehicle(int slot) => _userRecordManager.GetVehicleIDAtSlot(slot);

    void Show(int vehicle)
    {
        foreach (var each in _objects) each.SetActive(vehicle == _vehicleIDBelongTo);
    }
}
