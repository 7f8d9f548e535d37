namespace Drellix.Game.App.Time;

/// <summary>The one way to slow, stop and resume the game; tells everyone.</summary>
public sealed class TimeWrapper(World world, SignalBus signalBus)
{
    readonly TimeScaleChangeSignal _timeScaleChangeSignal = new();

    public void ScaleTime(float timeScale)
    {
        world.Time.Scale = timeScale;
        _timeScaleChangeSignal.scaleValue = timeScale;
        signalBus.Fire(_timeScaleChangeSignal);
    }

    public void PauseTime() => ScaleTime(0);

    public void UnpauseTime() => ScaleTime(1);
}
