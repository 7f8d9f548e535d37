/*
 * Registers PlayerItemReceiver and declares the signal types through which the squad's health,
 * swaps, coins and buffs are announced, each as optional.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>What the squad and its buffs tell a battle.</summary>
public sealed class PlayerInstaller : IInstaller
{
    public void Install(Container container)
    {
        // PlayerItemReceiver subscribes in Initialize to PlayerNoMoreSignal and
        // PlayerReviveSignal, both declared below, and to LevelStateChangedSignal, which is not
        // declared here. It also fires PlayerReceiveCoinSignal.
        container.BindAll<PlayerItemReceiver>().AtStart();
        var signals = container.Signals;
        signals.Declare<LoadPlayerHealthSignal>(optional: true);
        // PlayerHitVisual listens to this one, to LoadPlayerHealthSignal and to PlayerHitSignal
        // for its warning frame and its flash.
        signals.Declare<PlayerHealthChangeSignal>(optional: true);
        signals.Declare<PlayerVirtualHealthChangeSignal>(optional: true);
        signals.Declare<HealingPlayerSignal>(optional: true);
        signals.Declare<ExcessHealingPlayerSignal>(optional: true);
        signals.Declare<DyingTriggerSignal>(optional: true);
        signals.Declare<PlayerHitSignal>(optional: true);
        signals.Declare<PlayerDieSignal>(optional: true);
        signals.Declare<PlayerRespawnSignal>(optional: true);
        signals.Declare<PlayerNoMoreSignal>(optional: true);
        signals.Declare<PlayerReviveSignal>(optional: true);
        signals.Declare<BeforeSwapPlayerSignal>(optional: true);
        signals.Declare<SwapPlayerSignal>(optional: true);
        signals.Declare<RammedEnemySignal>(optional: true);
        signals.Declare<PlayerSpeedChangedSignal>(optional: true);
        signals.Declare<PlayerReceiveCoinSignal>(optional: true);
        signals.Declare<ActiveBuffSignal>(optional: true);
        signals.Declare<BuffCountDownSignal>(optional: true);
        signals.Declare<DeActiveBuffSignal>(optional: true);
    }
}
