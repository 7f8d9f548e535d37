namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>The train: an engine and its wagons, from the first to the last. It waits out of sight until the squad has landed.</summary>
public sealed class TrainConfigurator : Component
{
    [Setting] LocomotiveWagon _headWagon;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>From the first to the last.</summary>
    List<ObjectiveWagonTarget> _tailWagons;

    /// <summary>Wagons that count and are still whole.</summary>
    public int WagonsLeft => _tailWagons.Count(static wagon => wagon.IsLeft);

    /// <summary>Sends it on its way.</summary>
    public void Execute() => StartRoutine(SetOut());

    /// <summary>It got away.</summary>
    public void Leave()
    {
        _headWagon.Object.Hide();
        foreach (var wagon in _tailWagons) wagon.Object.Hide();
    }

    protected override void OnCreated()
    {
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _tailWagons = Object.GetAllBelow<ObjectiveWagonTarget>(withInactive: true);
        var front = _headWagon.TailPivot;
        foreach (var wagon in _tailWagons)
        {
            var follower = wagon.Object.Get<TrainWagonFollower>()!;
            follower.ConnectedTail = front;
            front = follower.TailPivot;
        }
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) Execute();
    }

    IEnumerator<Wait> SetOut()
    {
        yield return Wait.NextPlayedFrame;
        _headWagon.Object.Show();
        _headWagon.StartActions();
        foreach (var wagon in _tailWagons) wagon.SetOut();
    }
}
