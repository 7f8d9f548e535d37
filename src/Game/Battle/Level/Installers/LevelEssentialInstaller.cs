/*
 * Registers the level's stat, timing and gas services in the battle's container and declares the
 * signals of a running level; BattleInstaller installs it between the projectiles and the player.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>What the level tells a battle.</summary>
public sealed class LevelEssentialInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<InGamePlayerStatModifier>().AtStart();
        container.BindAll<LevelStatsHandler>().AtStart();
        container.BindComponent<LevelTiming>("LevelTiming").AtStart();
        // Each ToxicGas has it injected and tells it when squad colliders come and go. Unlike the
        // services above, it is not bound with AtStart.
        container.BindComponent<GasPoisoning>("GasPoisoning");
        var signals = container.Signals;
        signals.Declare<LevelStateChangedSignal>();
        signals.Declare<ChangeCameraTargetSignal>(optional: true);
        // LevelManager fires this and the next two as prisons are numbered and opened.
        signals.Declare<GotPOWSignal>(optional: true);
        signals.Declare<PrisonsAheadSignal>(optional: true);
        signals.Declare<RescuedPOWSignal>(optional: true);
        signals.Declare<LevelTimingSignal>(optional: true);
        signals.Declare<TriggerPowerUpSignal>(optional: true);
        signals.Declare<SpawnCoinSignal>(optional: true);
        signals.Declare<ChangeSideButtonSignal>(optional: true);
        signals.Declare<AllWantedQuestClearSignal>(optional: true);
        signals.Declare<PlayerDetectRangeChangedSignal>(optional: true);
        signals.Declare<PlayerObjectiveAlertSignal>(optional: true);
        signals.Declare<PlayerComboSignal>(optional: true);
        signals.Declare<UpdateDeBuffSignal>(optional: true);
    }
}
