/*
 * Turns the skill's start and end signals into one Active and one DeActive call, with IsActive
 * guarding against repeats.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Is on while the skill of its vehicle runs.</summary>
public abstract class ASkillActivePassive(int vehicleID, int passiveID) : APassiveAbility(vehicleID, passiveID)
{
    protected bool IsActive { get; private set; }

    protected virtual void Active()
    {
    }

    protected virtual void DeActive()
    {
    }

    protected override void SubscribeSignals()
    {
        _signalBus.Subscribe<ActiveVehicleAbilitySignal>(OnSkillStart);
        _signalBus.Subscribe<DeActiveVehicleAbilitySignal>(OnSkillEnd);
    }

    void OnSkillStart(ActiveVehicleAbilitySignal signal)
    {
        if (IsActive || signal.vehicleID != VehicleID || !IsPassiveAvailable) return;
        IsActive = true;
        Active();
    }

    void OnSkillEnd(DeActiveVehicleAbilitySignal signal)
    {
        // Unlike the start, the end does not ask for IsPassiveAvailable, so the passive also goes
        // off if another vehicle has become the current one meanwhile.
        if (!IsActive || signal.vehicleID != VehicleID) return;
        IsActive = false;
        DeActive();
    }
}
