namespace Drellix.Game.App.Time;

/// <summary>The one way to slow, stop and resume the game; tells everyone.</summary>
public sealed class TimeWrapper
{
    readonly TimeScaleChangeSignal _timeScaleChangeSignal = new();
    readonly HashSet<IScreenPresenter> _pausingPopups = [];
    readonly World _world;
    readonly SignalBus _signalBus;

    public TimeWrapper(World world, SignalBus signalBus)
    {
        (_world, _signalBus) = (world, signalBus);
        signalBus.Subscribe<StartLoadingNewSceneSignal>(ForgetPopups);
    }

    public void ScaleTime(float timeScale)
    {
        _world.Time.Scale = timeScale;
        _timeScaleChangeSignal.scaleValue = timeScale;
        _signalBus.Fire(_timeScaleChangeSignal);
    }

    public void PauseTime() => ScaleTime(0);

    public void UnpauseTime() => ScaleTime(1);

    /// <summary>Stops the game for as long as the popup is open.</summary>
    public void PauseFor(IScreenPresenter popup)
    {
        _pausingPopups.Add(popup);
        PauseTime();
    }

    /// <summary>The popup has closed. The game goes on, unless another one still stops it.</summary>
    public void UnpauseFor(IScreenPresenter popup)
    {
        if (_pausingPopups.Remove(popup) && _pausingPopups.Count == 0) UnpauseTime();
    }

    /// <summary>Popups end with their scene, and do not close then.</summary>
    void ForgetPopups()
    {
        if (_pausingPopups.Count == 0) return;
        _pausingPopups.Clear();
        UnpauseTime();
    }
}
