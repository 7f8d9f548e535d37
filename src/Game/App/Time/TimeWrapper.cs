namespace Drellix.Game.App.Time;

/// <summary>The one way to slow, stop and resume the game; tells everyone.</summary>
public sealed class TimeWrapper
{
    readonly TimeScaleChangeSignal _timeScaleChangeSignal = new();
    readonly HashSet<object> _holders = [];
    readonly World _world;
    readonly SignalBus _signalBus;

    public TimeWrapper(World world, SignalBus signalBus)
    {
        (_world, _signalBus) = (world, signalBus);
        signalBus.Subscribe<StartLoadingNewSceneSignal>(ForgetHolders);
    }

    public void ScaleTime(float timeScale)
    {
        _world.Time.Scale = timeScale;
        _timeScaleChangeSignal.scaleValue = timeScale;
        _signalBus.Fire(_timeScaleChangeSignal);
    }

    public void PauseTime() => ScaleTime(0);

    public void UnpauseTime() => ScaleTime(1);

    /// <summary>Stops the game for as long as a popup is open or a tutorial speaks.</summary>
    public void PauseFor(object holder)
    {
        _holders.Add(holder);
        PauseTime();
    }

    /// <summary>The game goes on, unless another holder still stops it.</summary>
    public void UnpauseFor(object holder)
    {
        if (_holders.Remove(holder) && _holders.Count == 0) UnpauseTime();
    }

    /// <summary>They end with their scene, and do not let go then.</summary>
    void ForgetHolders()
    {
        if (_holders.Count == 0) return;
        _holders.Clear();
        UnpauseTime();
    }
}
