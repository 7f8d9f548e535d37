/*
 * Declares the signals for tasks and achievements and binds PlayerTaskTracker, whose Initialize
 * subscribes to many of them and also to some that are not declared here, such as DayChangedSignal
 * and CoinChangedSignal.
 */
namespace Drellix.Game.PlayerData;

/// <summary>Everything that tasks and achievements count, and the one who counts.</summary>
public sealed class PlayerTaskInstaller : IInstaller
{
    public void Install(Container container)
    {
        var signals = container.Signals;
        signals.Declare<CompleteMissionSignal>();
        signals.Declare<CheckAttendanceSignal>();
        signals.Declare<EnhanceWMToMaxLvSignal>();
        signals.Declare<HitCountSignal>();
        signals.Declare<CheckComboSignal>();
        signals.Declare<ReceiveAchievementSignal>();
        signals.Declare<ReceivePlayerTaskSignal>();
        signals.Declare<CompleteDeploymentSignal>();
        signals.Declare<EnemyDieSignal>();
        signals.Declare<ClearLevelSignal>();
        signals.Declare<KillEnemySignal>();
        signals.Declare<CompleteTaskSignal>(optional: true);
        // The tracker fires this one itself and does not listen to it.
        signals.Declare<NewTasksSignal>(optional: true);
        signals.Declare<UpgradeSuccessPassiveSignal>();
        signals.Declare<UpgradeSuccessfulSignal>();
        signals.Declare<CompleteUpRankFacility>();
        signals.Declare<ClaimAllAchievementSignal>();
        container.BindAll<PlayerTaskTracker>().AtStart();
    }
}
