/*
 * Keeps at most one drone model in view and flies it from the start point to the end point of the
 * current place. OnChangeTab, OnEquipmentCar and OnChooseCar find the drone's id in their own ways
 * and pass it to ChangeDroneVisual, which clears the former drone before it starts the new one.
 * SetPlace has to run before that, as the flight uses its two points; OnCreated does so for the
 * home tab.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

/// <summary>Flies in the drone of the vehicle that is shown. It hovers and looks around now and then.</summary>
public sealed class DroneOutgameManager : Component
{
    /// <summary>Seconds of its way, between two looks around, and of a look to one side.</summary>
    const float FlyTime = 1, RestTime = 10, LookTime = 2;

    /// <summary>Degrees to each side.</summary>
    const int WidestLook = 70;

    [Setting("All models, by the ids of their drones.")] Transform[] _visualDrones = [];
    [Setting] Transform _lookAtPointInHome;
    [Setting] Transform _lookAtPointInGarage;
    [Setting] Transform _droneStartPoint;
    [Setting] Transform _droneEndPointInHome;
    [Setting] Transform _droneEndPointInGarage;
    [Setting] DroneOutgameAttacher? _droneOutgameAttacher;

    [Inject] readonly UserRecordManager _userRecordManager;

    /// <summary>
    /// Also tells a finished flight whether its drone is still the current one.
    /// </summary>
    Transform? _shown;
    Transform _currentEndPoint, _currentLookAtPoint;
    Routine? _idling;

    /// <param name="id">-1 shows none.</param>
    public void ChangeDroneVisual(int id)
    {
        // Comes before the range check, so that an id without a model empties the view.
        HideDrone();
        if (id < 0 || id >= _visualDrones.Length) return;
        var drone = _shown = _visualDrones[id];
        drone.Object.Show();
        _droneOutgameAttacher?.LoadDrone(id).Forget(this);
        // Measured from the end point, so the drone faces its target once it has arrived.
        drone.Rotation = Rotations.Look(_currentLookAtPoint.Position - _currentEndPoint.Position, -Vector3.UnitZ);
        drone.Position = _droneStartPoint.Position;
        drone.MoveTo(_currentEndPoint.Position, FlyTime).OnComplete(() =>
        {
            // A drone that was replaced or hidden during its flight must not start to look around.
            if (Object.IsActive && drone == _shown) _idling = StartRoutine(LookAround(drone));
        });
    }

    public void OnChangeTab(NavigateBtnEnum tab)
    {
        SetPlace(tab);
        ChangeDroneVisual(_userRecordManager.GetDroneIDAtSlot(GarageSelection.SlotToShow(_userRecordManager)));
    }

    public void OnEquipmentCar(EquipmentCarSignal signal)
    {
        // A slot without a vehicle leaves the drone in view as it is.
        if (_userRecordManager.GetVehicleMapIDAtSlot(signal.slotCar) >= 0) ChangeDroneVisual(_userRecordManager.GetDroneIDAtSlot(signal.slotCar));
    }

    /// <summary>Only vehicles that the player owns have a drone.</summary>
    public void OnChooseCar(int id)
    {
        if (id >= 0) ChangeDroneVisual(_userRecordManager.GetDroneIDByMapID(_userRecordManager.GetDroneMapIDConstrainOfVehicle(id)));
    }

    public void HideDrone()
    {
        _idling?.Stop();
        _shown?.KillTweens();
        _shown?.Object.Hide();
        _shown = null;
    }

    protected override void OnCreated()
    {
        foreach (var drone in _visualDrones) drone.Object.Hide();
        SetPlace(NavigateBtnEnum.Home);
    }

    protected override void OnStarted() => OnChangeTab(NavigateBtnEnum.Home);

    /// <summary>
    /// Any tab but Home gets the points of the garage.
    /// </summary>
    void SetPlace(NavigateBtnEnum tab) => (_currentEndPoint, _currentLookAtPoint) =
        tab == NavigateBtnEnum.Home ? (_droneEndPointInHome, _lookAtPointInHome) : (_droneEndPointInGarage, _lookAtPointInGarage);

    IEnumerator<Wait> LookAround(Transform drone)
    {
        while (true)
        {
            yield return Wait.Seconds(RestTime);
            float turn = World.Random.Range(-WidestLook, WidestLook);
            // Two loops lead out and back, so the looks don't add up: a turn of 40 goes to -40
            // degrees and returns.
            yield return Wait.For(drone.SpinBy(new Vector3(0, -turn, 0), LookTime).Loop(2, LoopKind.BackAndForth).WithEase(Ease.InOutQuart));
        }
    }
}
