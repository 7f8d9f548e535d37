using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

/// <summary>Shows the model of one vehicle: that of the chosen slot, or another one that the player looks at.</summary>
public sealed class VehicleView : Component
{
    /// <summary>Share of the show after which the vehicle has changed.</summary>
    const float ChangeAt = 1 / 1.5f;

    [Setting("All models, by the ids of their vehicles.")] VisualVehicle[] _visualVehicles = [];
    [Setting("Plays when something has become better.")] Particles? _upgradeFX;
    [Setting] VehicleAttacher? _vehicleAttacher;

    [Inject] readonly UserRecordManager _userRecordManager;

    int _currentVehicleId = -1;

    /// <summary>None when no slot has a vehicle.</summary>
    public VisualVehicle? Current => _currentVehicleId >= 0 && _currentVehicleId < _visualVehicles.Length ? _visualVehicles[_currentVehicleId] : null;

    /// <param name="id">-1 shows none.</param>
    public void ChangeVehicleVisual(int id)
    {
        Current?.Hide();
        _currentVehicleId = id;
        if (Current is not { } shown) return;
        _vehicleAttacher?.LoadVehicle(id);
        LoadParts(isLoading: true);
        shown.Show();
    }

    /// <summary>For a vehicle that the player only looks at; nothing changes when it is shown already.</summary>
    public void ChangeVisualVehicle(int id)
    {
        if (id != _currentVehicleId || Current is not { IsShowing: true }) ChangeVehicleVisual(id);
    }

    /// <summary>Shows the vehicle of the slot, if it has one.</summary>
    public void OnEquipmentCar(EquipmentCarSignal signal)
    {
        int id = _userRecordManager.GetVehicleMapIDAtSlot(signal.slotCar);
        if (id >= 0) ChangeVehicleVisual(id);
        else Current?.Hide();
    }

    public void OnChangeTab() => ChangeVisualVehicle(_userRecordManager.GetVehicleMapIDAtSlot(GarageSelection.SlotToShow(_userRecordManager)));

    public void PlayUpgrade() => _upgradeFX?.Play();

    /// <summary>Spins the vehicle while it changes.</summary>
    public void PerformEnhance(EvolveSignal signal)
    {
        if (!Object.IsActive || Current is not { } shown) return;
        AudioManager.Play2DSfx("vehicle_enhance_start");
        shown.Transform.SpinBy(new Vector3(0, 360 * signal.loops, 0), signal.duration).WithEase(Ease.InSine);
        StartRoutine(FinishEnhance(signal.duration * ChangeAt));
    }

    /// <summary>For a look at all models.</summary>
    public void NextVehicle() => ChangeVehicleVisual((_currentVehicleId + 1) % _visualVehicles.Length);

    protected override void OnCreated()
    {
        foreach (var vehicle in _visualVehicles) vehicle.Hide();
    }

    protected override void OnStarted() => OnChangeTab();

    IEnumerator<Wait> FinishEnhance(float seconds)
    {
        yield return Wait.Seconds(seconds);
        PlayUpgrade();
        _vehicleAttacher?.LoadVehicle(_currentVehicleId);
        LoadParts(isLoading: false);
    }

    void LoadParts(bool isLoading) => _vehicleAttacher?.LoadVehicle(isLoading).Forget(this);
}
