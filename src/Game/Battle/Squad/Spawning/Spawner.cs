namespace Drellix.Game.Battle.Squad;

/// <summary>Makes the vehicles and drones of the squad, one for each slot, and drops the squad in. The level starts with its touchdown.</summary>
[Partner]
public abstract class Spawner : Component
{
    /// <summary>Where a drone joins its vehicle.</summary>
    static readonly Vector3 _besideVehicle = new(3, 0, -3);

    [Setting] SquadHelicopter? _helicopter;
    [Setting("Seconds in which the helicopter comes in.")] float _duration = 1;
    [Setting("By id. The first one serves those that are missing.", Required = true)] SceneObject[] _vehicles = [];
    [Setting("By id.")] SceneObject[] _drones = [];
    [Inject] protected readonly DrellixPlayer _player;

    /// <summary>The slots that have been used so far.</summary>
    public List<SlotObject> Cache { get; } = [];

    /// <summary>Hides the squad until it touches down.</summary>
    public virtual void PreSetup()
    {
        _player.SetEnableExtension(false);
        _player.ModelTrans.Object.Hide();
    }

    /// <summary>The vehicle of a slot, shown. Only the id that is asked for first counts.</summary>
    public SceneObject SpawnVehicle(int slot, int vehicleId)
    {
        var place = SlotOf(slot);
        if (place.V is null)
        {
            place.V = World.Content.Make(TemplateOf(_vehicles, vehicleId), _player.ModelTrans);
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
        MakeRoomForExtension();
    }

    /// <returns>Null when there is no such drone. It is still to be switched on.</returns>
    public SceneObject? SpawnNextDrone(int slot, int droneId, Vector3 playerPosition)
    {
        if (droneId < 0 || droneId >= _drones.Length) return null;
        var place = SlotOf(slot);
        place.D ??= World.Content.Make(TemplateOf(_drones, droneId));
        place.D.Show();
        place.D.Transform.Position = playerPosition.WithZ(0) + _besideVehicle;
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

    protected static void Link(SceneObject vehicle)
    {
        if (vehicle.Get<PlayerRefMapper>() is not { } mapper) return;
        mapper.OnOffVisual(true);
        mapper.Link();
    }

    /// <summary>The way in. A routine that ends when the first vehicle stands on the ground.</summary>
    protected IEnumerator<Wait> TakingOff(SceneObject? drone)
    {
        if (_helicopter is not null)
        {
            if (Cache.Count > 0 && Cache[0].V?.Get<PlayerRefMapper>() is { } first) _helicopter.Carry(first.Body);
            _helicopter.Object.Show();
            yield return Wait.For(_helicopter.StartRoutine(_helicopter.Bring(_duration)));
        }
        _player.SetEnableExtension(true);
        _player.ModelTrans.Object.Show();
        MakeRoomForExtension();
        drone?.Get<BaseDrone>()?.SetActive(true);
        LevelManager.Instance.State = LevelState.Started;
    }

    /// <summary>An attachment brings a collider of its own.</summary>
    void MakeRoomForExtension()
    {
        if (_player.HavingExtension && _player.ModelTrans.Object.GetBelow<Collider>() is { } collider) collider.Enabled = false;
    }

    static SceneObject TemplateOf(SceneObject[] templates, int id) => templates[id > 0 && id < templates.Length ? id : 0];

    SlotObject? Find(int slot) => Cache.Find(place => place.I == slot);

    SlotObject SlotOf(int slot)
    {
        if (Find(slot) is { } known) return known;
        var place = new SlotObject(slot);
        Cache.Add(place);
        return place;
    }
}
