namespace Drellix.Game.UI.Garage;

/// <summary>Loads the drone that is shown, which stays visible meanwhile.</summary>
public sealed class DroneOutgameAttacher : AttachManager
{
    [Setting("One for each drone, by id.")] BaseAttacher[] _drones = [];

    public Task LoadDrone(int id)
    {
        AddAttacher(_drones[id]);
        return Load();
    }

    protected override void OnStarted()
    {
    }
}
