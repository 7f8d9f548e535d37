namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>
/// What becomes of wagons that are shot. Whoever draws no whole wagon any more tears loose and stays behind; when none is left at all, the
/// train breaks apart from the first to the last while it coasts to a stop.
/// </summary>
public sealed class TrainBreakOffManager : Component
{
    /// <summary>Seconds for which the train keeps its speed, and after which its first wagon tears loose.</summary>
    const float FullSpeedTime = 1;

    /// <summary>Seconds that it coasts beyond the time of slowing down.</summary>
    const float Coasting = 5;

    /// <summary>Share of its speed that the train keeps from one physics step to the next as it coasts.</summary>
    const float Slowing = 0.98f;

    [Setting("Moves the train.")] SplineFollower _splineFollower;
    [Setting("Seconds of slowing down.")] float _breakTime;
    [Setting("Seconds from one wagon that tears loose to the next.")] float _delayBreakEach = 0.3f;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>From the first to the last.</summary>
    List<TrainBreakOff> _trainBreakOff;

    bool _isBroken;

    public void BreakAll()
    {
        _isBroken = true;
        StartRoutine(TearLoose());
        StartRoutine(SlowDown());
    }

    protected override void OnCreated()
    {
        _trainBreakOff = Object.GetAllBelow<TrainBreakOff>(withInactive: true);
        _signalBus.Subscribe<EnemyDieSignal>(OnEnemyDie);
    }

    IEnumerator<Wait> TearLoose()
    {
        yield return Wait.Seconds(FullSpeedTime);
        for (int i = 0; i < _trainBreakOff.Count; i++)
        {
            _trainBreakOff[i].Break(_delayBreakEach * i);
            yield return Wait.NextPlayedFrame;
        }
    }

    IEnumerator<Wait> SlowDown()
    {
        _splineFollower.IsFollowing = false;
        float distance = _splineFollower.FollowSpeed * GameTime.StepLength;
        for (float time = 0; time < _breakTime + Coasting; time += GameTime.StepLength)
        {
            _splineFollower.Move(distance);
            if (time >= FullSpeedTime) distance *= Slowing;
            yield return Wait.Step;
        }
    }

    void OnEnemyDie(EnemyDieSignal signal)
    {
        int at = _trainBreakOff.FindIndex(wagon => wagon.Object == signal.enemy.Object);
        if (at < 0) return;
        if (!_isBroken) DropTail();
        if (!_trainBreakOff[at].IsLoose) _trainBreakOff[at].BurnOut();
    }

    /// <summary>The last wagon first, then all burnt ones up to the last whole one.</summary>
    void DropTail()
    {
        float delay = 0;
        for (int i = _trainBreakOff.Count - 1; i >= 0 && _trainBreakOff[i].IsBurnt; i--)
        {
            if (_trainBreakOff[i].IsLoose) continue;
            _trainBreakOff[i].Break(delay);
            delay += _delayBreakEach;
        }
    }
}
