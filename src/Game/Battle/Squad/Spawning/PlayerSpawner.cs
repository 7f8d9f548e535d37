namespace Drellix.Game.Battle.Squad;

/// <summary>Drops the squad of the garage into a campaign level.</summary>
public class PlayerSpawner : Spawner
{
    [Inject] readonly UserRecordManager _userRecord;

    protected override void OnStarted()
    {
        _player.Transform.Position = Transform.Position;
        PreSetup();
        StartRoutine(DropIn());
    }

    IEnumerator<Wait> DropIn()
    {
        int first = _userRecord.GetNextSlotAvailable(-1);
        for (int slot = first; slot >= 0; slot = _userRecord.GetNextSlotAvailable(slot))
        {
            var vehicle = SpawnVehicle(slot, _userRecord.GetVehicleIDAtSlot(slot));
            if (slot == first) Link(vehicle);
            else vehicle.Hide();
            yield return Wait.NextPlayedFrame;
        }
        var drone = SpawnNextDrone(first, _userRecord.GetDroneIDAtSlot(first), Transform.Position);
        yield return Wait.For(StartRoutine(TakingOff(drone)));
    }
}

/// <summary>Drops in a squad that was chosen for one run. Missions and test drives lead it.</summary>
public sealed class PlayerSpawnerCustom : PlayerSpawner
{
    /// <summary>Waits to be led.</summary>
    protected override void OnStarted()
    {
    }

    public override void PreSetup()
    {
        _player.Transform.Position = Transform.Position;
        base.PreSetup();
    }

    /// <summary>A routine for each vehicle of the squad, in order.</summary>
    public IEnumerator<Wait> SpawnOne(int slot, int vehicleId, bool forceHideGun)
    {
        SpawnNextVehicle(slot, vehicleId, forceHideGun);
        if (slot > 0) Destroy(slot);
        yield return Wait.NextPlayedFrame;
    }

    /// <summary>A routine that ends when the first vehicle has touched down.</summary>
    public IEnumerator<Wait> Appear(int vehicleId, int droneId)
    {
        Link(SpawnVehicle(0, vehicleId));
        yield return Wait.NextPlayedFrame;
        yield return Wait.For(StartRoutine(TakingOff(SpawnNextDrone(0, droneId, Transform.Position))));
    }
}
