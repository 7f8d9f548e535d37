namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// A skill that lives with its vehicle. It hears the button while the vehicle is on the field, reads its numbers anew with each
/// life of the vehicle, and tells the passives when they are on.
/// </summary>
public abstract class NewVehicleAbility : VehicleAbility
{
    [Inject] protected readonly PlayerSkillStaticConfigsBlueprint _skillStaticConfigs;
    [Inject] readonly IndexDriver _driver;

    readonly ActiveVehicleAbilitySignal _activeVehicleAbilitySignal = new();
    readonly DeActiveVehicleAbilitySignal _deActiveVehicleAbilitySignal = new();
    readonly OnVehicleAliveSignal _vehicleAliveSignal = new();

    protected int SlotInSquad => _driver.TryGetSlotByVehicleMapID(VehicleID);

    /// <summary>The kit's numbers from the tables; passives change them afterwards.</summary>
    protected abstract void SetUpConfigAbility();

    protected override void OnAbilityActive()
    {
        _activeVehicleAbilitySignal.vehicleID = VehicleID;
        _signalBus.Fire(_activeVehicleAbilitySignal);
    }

    protected override void OnDeActiveAbility()
    {
        _deActiveVehicleAbilitySignal.vehicleID = VehicleID;
        _signalBus.Fire(_deActiveVehicleAbilitySignal);
    }

    protected override void OnCreated()
    {
        OnVehicleAlive();
        _signalBus.Subscribe<PlayerReviveSignal>(OnPlayerRevive);
        ListenWhileOn<ActiveAbilitySignal>(ActiveAbility);
        ListenWhileOn<PlayerDieSignal>(OnVehicleDie);
    }

    /// <summary>The vehicle is lost, whether the skill ran or not.</summary>
    protected virtual void OnVehicleDie()
    {
        ForceStopAbility();
        OnDeActiveAbility();
    }

    void OnVehicleAlive()
    {
        FullTime = _abilityTime;
        SetUpConfigAbility();
        _vehicleAliveSignal.vehicleID = VehicleID;
        _signalBus.Fire(_vehicleAliveSignal);
    }

    void OnPlayerRevive(PlayerReviveSignal signal)
    {
        if (signal.Slot == SlotInSquad) OnVehicleAlive();
    }
}

public sealed class ActiveVehicleAbilitySignal
{
    public int vehicleID;
}

public sealed class DeActiveVehicleAbilitySignal
{
    public int vehicleID;
}

/// <summary>A vehicle is on the field for the first time, or was revived.</summary>
public sealed class OnVehicleAliveSignal
{
    public int vehicleID;
}
