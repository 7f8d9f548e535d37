/*
 * Opens a ring of drones around the squad and keeps it turning until its own countdown ends. The
 * countdown starts at the full time, runs in every world step, and is cut short when the vehicle
 * is disabled. Closing the ring goes through CallDroneBack, both at the end and before a new ring
 * opens.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Releases drones that circle the squad and burn lines across their targets.</summary>
public sealed class RogueAbility : NewVehicleAbility
{
    /// <summary>World units above the ground are below 0.</summary>
    const float Height = -1.5f;

    [Setting("Template of a drone.")] SceneObject _dronePrefab;
    [Setting("Where a drone goes.", PlaysOnce = true)] SceneObject? _endEffect;
    [Setting("World units from the squad to the drones.")] float _radius = 3;
    [Setting("Degrees a second.")] float _turnSpeed = 50;
    [Inject] readonly PlayerTransform _playerTransform;

    readonly SpinningRing _spawnedDrones = new();
    float _timeRemaining, _angle;
    int _droneQuantity;

    public override int VehicleID => VehicleConstants.ROGUE;

    /// <summary>
    /// Taken from the squad and not from this object, so the ring keeps following when the vehicle
    /// is gone.
    /// </summary>
    Vector3 Centre => _playerTransform.Squad.Position.WithZ(Height);

    /// <param name="amount">Seconds.</param>
    public void AddTimeDroneExist(float amount) => FullTime += amount;

    public void AddDroneQuantity(int number) => _droneQuantity += number;

    protected override void SetUpConfigAbility()
    {
        // Both lines assign, so they have to run before the passives add their time and drones.
        FullTime = _skillStaticConfigs.RogueTimeDroneExist;
        _droneQuantity = _skillStaticConfigs.RogueDroneInitQuantity;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Drones stay a while when their vehicle has left the field.
        World.Streams.EveryStep.Listen(this, _ => LeadDrones());
    }

    protected override void OnAbilityActive()
    {
        CallDroneBack();
        _timeRemaining = FullTime;
        // The angle is not reset, so a new ring starts where the last one stopped turning.
        _spawnedDrones.Open(_dronePrefab, _droneQuantity, Centre, _radius, _angle);
        foreach (var drone in _spawnedDrones.Things) drone.Object.Get<BaseDrone>()!.SetActive(true);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // With a full time of 10 and 8 left, 3 remain. With 4 left it falls to -1, and the next
        // step calls the drones back.
        _timeRemaining -= FullTime / 2;
    }

    void LeadDrones()
    {
        // Both have to hold: drones whose time is already below 0 still need the pass that closes
        // them.
        if (_timeRemaining <= 0 && _spawnedDrones.Things.Count == 0) return;
        _timeRemaining -= GameTime.StepLength;
        _angle += _turnSpeed * GameTime.StepLength;
        if (_timeRemaining <= 0) CallDroneBack();
        else _spawnedDrones.Place(Centre, _radius, _angle);
    }

    void CallDroneBack() => _spawnedDrones.Close(_endEffect);
}
