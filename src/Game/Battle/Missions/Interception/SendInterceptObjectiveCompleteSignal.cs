/*
 * Two actions that report an escape through the same signal, which carries how many objectives got
 * away: a fixed 1 for the single target, a count for the train.
 */
namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>The single target got away.</summary>
public sealed class SendInterceptObjectiveCompleteSignal : AInstantAction
{
    [Inject] readonly SignalBus _signalBus;

    protected override void Do() => _signalBus.Fire(new InterceptObjectiveMoveComplete { aliveObjective = 1 });
}

/// <summary>What is left of the train got away.</summary>
public sealed class SendWagonObjectiveCompleteSignal : AInstantAction
{
    [Setting] TrainConfigurator _trainConfig;
    [Inject] readonly SignalBus _signalBus;

    protected override void Do()
    {
        // Destroyed and uncounted wagons are left out: with five counted wagons, two of them
        // destroyed, 3 is sent.
        int left = _trainConfig.WagonsLeft;
        _trainConfig.Leave();
        _signalBus.Fire(new InterceptObjectiveMoveComplete { aliveObjective = left });
    }
}
