/*
 * Keeps a ring of saws around the vehicle while the skill runs. Activation restarts the clock and
 * opens the ring, each update advances the clock and places the saws again, and the end closes it.
 * Radius and Angle both follow from _elapsed alone, so it has to be zeroed before the ring opens.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Sends out saws that circle the vehicle: near it at first, then further out.</summary>
public sealed class LaceratorAbility : NewVehicleAbility
{
    [Setting("Template of a saw.")] SceneObject _dronePrefab;
    [Setting("Where a saw goes.", PlaysOnce = true)] SceneObject? _endEffect;

    readonly SpinningRing _drones = new();
    float _elapsed;

    public override int VehicleID => VehicleConstants.LACERATOR;

    public int TotalDrones { get; set; }

    float Radius
    {
        get
        {
            // With a wait of 1 second and a move of 2, the share is 0 up to second 1, 0.5 at
            // second 2 and 1 from second 3.
            float wayOut = Math.Clamp((_elapsed - _skillStaticConfigs.LaceratorDroneWaitTime) / _skillStaticConfigs.LaceratorDroneMoveTime1, 0, 1);
            return float.Lerp(_skillStaticConfigs.LaceratorRangeSpawn, _skillStaticConfigs.LaceratorDroneLargeRange, wayOut);
        }
    }

    float Angle => _skillStaticConfigs.LaceratorRotateSpeed * _elapsed;

    /// <param name="amount">Seconds.</param>
    public void AddTimeAbility(float amount) => FullTime += amount;

    protected override void SetUpConfigAbility() => TotalDrones = _skillStaticConfigs.LaceratorDroneAtStart;

    protected override void OnAbilityActive()
    {
        base.OnAbilityActive();
        _elapsed = 0;
        _drones.Open(_dronePrefab, TotalDrones, Transform.Position, Radius, Angle);
    }

    protected override void UpdateAbility(float fixedDeltaTime)
    {
        _elapsed += fixedDeltaTime;
        _drones.Place(Transform.Position, Radius, Angle);
    }

    protected override void OnDeActiveAbility()
    {
        base.OnDeActiveAbility();
        _drones.Close(_endEffect);
    }
}
