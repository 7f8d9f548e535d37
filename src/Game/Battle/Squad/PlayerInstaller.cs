namespace Drellix.Game.Battle.Squad;

/// <summary>What the squad tells a battle.</summary>
[Coming]
public sealed class PlayerInstaller : IInstaller
{
    public void Install(Container container)
    {
        var signals = container.Signals;
        signals.Declare<LoadPlayerHealthSignal>(optional: true);
        signals.Declare<PlayerHealthChangeSignal>(optional: true);
        signals.Declare<PlayerVirtualHealthChangeSignal>(optional: true);
        signals.Declare<HealingPlayerSignal>(optional: true);
        signals.Declare<ExcessHealingPlayerSignal>(optional: true);
        signals.Declare<DyingTriggerSignal>(optional: true);
        signals.Declare<PlayerHitSignal>(optional: true);
        signals.Declare<PlayerImmortalSignal>(optional: true);
        signals.Declare<PlayerDieSignal>(optional: true);
        signals.Declare<PlayerRespawnSignal>(optional: true);
        signals.Declare<PlayerNoMoreSignal>(optional: true);
        signals.Declare<PlayerReviveSignal>(optional: true);
        signals.Declare<BeforeSwapPlayerSignal>(optional: true);
        signals.Declare<PlayerTransChangeSignal>(optional: true);
        signals.Declare<RammedEnemySignal>(optional: true);
        signals.Declare<PlayerSpeedChangedSignal>(optional: true);
        signals.Declare<PlayerSkillActiveSignal>(optional: true);
        signals.Declare<ActiveAbilitySignal>(optional: true);
        signals.Declare<AbilityCountDownSignal>(optional: true);
        signals.Declare<AbilityEndSignal>(optional: true);
        signals.Declare<PlayerCooldownAbilitySignal>(optional: true);
        signals.Declare<PlayerReceiveCoinSignal>(optional: true);
        signals.Declare<PlayerObjectiveAlertSignal>(optional: true);
        signals.Declare<UpdateDeBuffSignal>(optional: true);
        signals.Declare<PowerActiveSignal>(optional: true);
        signals.Declare<ActiveBuffSignal>(optional: true);
        signals.Declare<BuffCountDownSignal>(optional: true);
        signals.Declare<DeActiveBuffSignal>(optional: true);
        signals.Declare<UpdateShieldSignal>(optional: true);
        signals.Declare<PlayerExecuteSignal>(optional: true);
        signals.Declare<PlayerCloneDroneSignal>(optional: true);
        signals.Declare<PlayerComboSignal>(optional: true);
        signals.Declare<PlayerDetectRangeChangedSignal>(optional: true);
        signals.Declare<DroneLockTargetSignal>(optional: true);
        signals.Declare<DroneReleaseTargetSignal>(optional: true);
        signals.Declare<ActiveVehicleAbilitySignal>(optional: true);
        signals.Declare<DeActiveVehicleAbilitySignal>(optional: true);
        signals.Declare<OnVehicleAliveSignal>(optional: true);
    }
}
