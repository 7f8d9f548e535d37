namespace Drellix.Game.Battle.Level;

/// <summary>Counts the seconds of play, from the start of the level to its end. Pauses do not count.</summary>
public sealed class LevelTiming : Component
{
    [Inject] readonly SignalBus _bus;

    readonly LevelTimingSignal _signal = new();

    protected override void OnCreated() => _bus.Subscribe<LevelStateChangedSignal>(OnLevelState);

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) StartRoutine(Tick());
        else if (signal.State is LevelState.Victory or LevelState.Defeat) StopRoutines();
    }

    IEnumerator<Wait> Tick()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            _signal.Duration++;
            _bus.Fire(_signal);
        }
    }
}

/// <summary>Each second of play, from the start of the level to its end.</summary>
public sealed class LevelTimingSignal
{
    /// <summary>Seconds; the first one is 1.</summary>
    public int Duration;
}
