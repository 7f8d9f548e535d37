namespace Drellix.Game.Battle.Combat.BuffSystem.Effects;

/// <summary>Brings the vehicle's skill back sooner. FloatValue1: seconds. FloatValue2: percent of its cooldown.</summary>
public sealed class DecreaseCooldownSkill(BuffEffectRecord record, BuffCast cast, SquadStats squad, SignalBus signalBus, PlayerVehicleBlueprint vehicles)
    : ABuffEffect(record, cast)
{
    readonly PlayerCooldownAbilitySignal _signal = new()
    {
        timeDecrease = record.FloatValue1 + record.FloatValue2 * vehicles.GetDataById(squad.GetCurrentVehicleId()).Cooldown / 100,
    };

    protected override void OnTrigger() => signalBus.Fire(_signal);
}
