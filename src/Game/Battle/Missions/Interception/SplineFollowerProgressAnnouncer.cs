namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Tells how far the train has come, until it is at the end of its line.</summary>
public sealed class SplineFollowerProgressAnnouncer : ANormalAction
{
    [Setting] SplineFollower _follower;
    [Inject] readonly SignalBus _signalBus;

    readonly InterceptProgressSignal _interceptProgressSignal = new();

    protected override void Step()
    {
        _interceptProgressSignal.progress = _follower.Progress;
        _signalBus.Fire(_interceptProgressSignal);
        if (_follower.Progress >= 1) End();
    }
}
