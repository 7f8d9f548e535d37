namespace Drellix.Game.UI.Garage;

/// <summary>Loads the parts of the vehicle that is shown. Meanwhile the vehicle is hidden and a ring may turn.</summary>
public sealed class VehicleAttacher : AttachManager
{
    [Setting("All models, by the ids of their vehicles.")] VisualVehicle[] _visualVehicles = [];
    [Setting("Hidden while something loads.")] SceneObject? _vehicleObj;

    [Inject] readonly SignalBus _signalBus;

    readonly LoadAddressableSignal _signal = new() { type = TypeLoading.Vehicle };
    int _loads;

    /// <summary>Asks for the parts of a model; what it has already is not loaded again.</summary>
    public void LoadVehicle(int id)
    {
        if (id < 0 || id >= _visualVehicles.Length) return;
        foreach (var attacher in _visualVehicles[id].Attachers) AddAttacher(attacher);
    }

    /// <summary>Loads what was asked for.</summary>
    public async Task LoadVehicle(bool isLoading)
    {
        if (!HasAttachers) return;
        _loads++;
        if (isLoading) ShowLoading();
        try
        {
            var load = Load();
            RemoveAttachers();
            await load;
        }
        finally
        {
            if (--_loads == 0 && this.IsAlive()) HideLoading();
        }
    }

    public void ShowLoading()
    {
        _vehicleObj?.Hide();
        Announce(isLoaded: false);
    }

    public void HideLoading()
    {
        _vehicleObj?.Show();
        Announce(isLoaded: true);
    }

    protected override void OnStarted()
    {
    }

    void Announce(bool isLoaded)
    {
        _signal.isSuccess = isLoaded;
        _signalBus.Fire(_signal);
    }
}
