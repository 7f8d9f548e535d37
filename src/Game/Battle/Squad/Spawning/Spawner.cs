namespace Drellix.Game.Battle.Squad;

/// <summary>Makes the vehicles and drones of the squad, one for each slot, and drops the squad in.</summary>
[Coming, Partner]
public abstract class Spawner : Component
{
    [Setting("By id.", Required = true)] SceneObject[] _vehicles = [];
    [Setting("By id.")] SceneObject[] _drones = [];
    [Setting("Seconds in which the helicopter comes in.")] float _duration = 1;
    [Inject] protected readonly DrellixPlayer _player;

    /// <summary>The slots that have been used so far.</summary>
    public List<SlotObject> Cache { get; } = [];

    /// <summary>Hides the squad until it touches down.</summary>
    public virtual void PreSetup() => _player.SetEnableExtension(false);

    /// <summary>The vehicle of a slot, shown. Only the first one asked for counts.</summary>
    public SceneObject SpawnVehicle(int slot, int vehicleId)
    {
        var place = SlotOf(slot);
        if (place.V is null)
        {
            place.V = World.Content.Make(_vehicles[Math.Clamp(vehicleId, 0, _vehicles.Length - 1)], _player.ModelTrans);
            place.V.Transform.PlaceLocal(default, Quaternion.Identity);
        }
        place.V.Show();
        return place.V;
    }

    /// <summary>Brings a vehicle onto the field in the place of another.</summary>
    /// <param name="forceHideGun">It comes without a gun, and does not fire.</param>
    public void SpawnNextVehicle(int slot, int vehicleId, bool forceHideGun)
    {
        Link(SpawnVehicle(slot, vehicleId));
        if (forceHideGun) _player.Get<PlayerShooter>()!.Enabled = false;
    }

    /// <returns>Null when there is no such drone. It is still to be switched on.</returns>
    public SceneObject? SpawnNextDrone(int slot, int droneId, Vector3 playerPosition)
    {
        if (droneId < 0 || droneId >= _drones.Length) return null;
        var place = SlotOf(slot);
        place.D ??= World.Content.Make(_drones[droneId]);
        place.D.Show();
        place.D.Transform.Position = playerPosition;
        return place.D;
    }

    /// <summary>Takes a slot off the field.</summary>
    public void Destroy(int slot) => Find(slot)?.SetActive(false);

    /// <summary>Puts a slot back onto the field.</summary>
    public void ReopenSlot(int slot)
    {
        if (Find(slot) is not { V: { } vehicle } place) return;
        place.SetActive(true);
        Link(vehicle);
    }

    /// <summary>The way in. The level starts when the first vehicle touches the ground.</summary>
    protected IEnumerator<Wait> TakingOff(SceneObject? drone)
    {
        yield return Wait.Seconds(_duration);
        _player.SetEnableExtension(true);
        drone?.Get<BaseDrone>()?.SetActive(true);
        LevelManager.Instance.State = LevelState.Started;
    }

    protected static void Link(SceneObject vehicle)
    {
        if (vehicle.Get<PlayerRefMapper>() is not { } mapper) return;
        mapper.OnOffVisual(true);
        mapper.Link();
    }

    SlotObject? Find(int slot) => Cache.Find(place => place.I == slot);

    SlotObject SlotOf(int slot)
    {
        if (Find(slot) is { } known) return known;
        var place = new SlotObject(slot);
        Cache.Add(place);
        return place;
    }
}

/// <summary>Drops the squad of the garage into a campaign level.</summary>
[Coming]
public sealed class PlayerSpawner : Spawner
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
            yield return Wait.NextFrame;
        }
        var drone = SpawnNextDrone(first, _userRecord.GetDroneIDAtSlot(first), Transform.Position);
        yield return Wait.For(StartRoutine(TakingOff(drone)));
    }
}
