namespace Drellix.Game.DevTools;

/// <summary>Opens a scene that needs the tables and the player's record, without the way through the start of the game.</summary>
public sealed class TablesFirst : Component
{
    [Setting("The scene to open then.")] string _scene = "";

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerVehicleBlueprint _vehicles;

    protected override void OnStarted()
    {
        if (_vehicles.Count > 0)
        {
            Open();
            return;
        }
        _signalBus.Subscribe<LoadBlueprintDataSucceededSignal>(Open);
        _signalBus.Fire<LoadBlueprintDataSignal>();
    }

    void Open() => World.Scenes.Load(_scene);
}
