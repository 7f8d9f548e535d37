/*
 * Prepares a battle's container for abilities: it binds KitValues, then declares the signal types
 * on the container's own signals. It only registers; nothing is subscribed or fired here.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>What skills, passives, drones and powers tell a battle.</summary>
public sealed class AbilityInstaller : IInstaller
{
    public void Install(Container container)
    {
        // Bound by type alone, with no instance handed over.
        container.Bind<KitValues>();
        var signals = container.Signals;
        // The type argument is all that tells one declaration from the next, so each signal type
        // has its own line. All of them pass optional as true, and none depends on the result of
        // another.
        signals.Declare<ActiveAbilitySignal>(optional: true);
        signals.Declare<AbilityCountDownSignal>(optional: true);
        signals.Declare<AbilityEndSignal>(optional: true);
        signals.Declare<ActiveVehicleAbilitySignal>(optional: true);
        signals.Declare<DeActiveVehicleAbilitySignal>(optional: true);
        signals.Declare<OnVehicleAliveSignal>(optional: true);
        signals.Declare<PlayerCooldownAbilitySignal>(optional: true);
        signals.Declare<PlayerSkillActiveSignal>(optional: true);
        signals.Declare<PlayerImmortalSignal>(optional: true);
        signals.Declare<PlayerTransChangeSignal>(optional: true);
        signals.Declare<PowerActiveSignal>(optional: true);
        signals.Declare<PowerCountDownSignal>(optional: true);
        signals.Declare<UpdateShieldSignal>(optional: true);
        signals.Declare<PlayerExecuteSignal>(optional: true);
        signals.Declare<PlayerCloneDroneSignal>(optional: true);
        signals.Declare<DroneLockTargetSignal>(optional: true);
        signals.Declare<DroneReleaseTargetSignal>(optional: true);
    }
}
