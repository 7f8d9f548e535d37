using R3;

namespace Drellix.Engine.Timing;

/// <summary>The clock of a stream, delay or tween.</summary>
public enum Clock { Scaled, Real, Step }

/// <summary>Sources of streams on the clocks and passes of a world. Never use the library's defaults: they are static.</summary>
public sealed class Streams
{
    readonly FramePass _frames, _steps;
    readonly LoopClock _scaled = new(), _real = new(), _step = new();

    internal Streams(GameTime time, Loop loop)
    {
        _frames = new FramePass(() => time.Frame);
        _steps = new FramePass(() => time.Step);
        loop.During(FramePhase.Waits, () =>
        {
            _frames.Run();
            _scaled.Run(time.Delta);
            _real.Run(time.RealDelta + time.Unseen);
        });
        loop.During(StepPhase.Streams, () =>
        {
            _steps.Run();
            _step.Run(GameTime.StepLength);
        });
    }

    public TimeProvider ClockOf(Clock clock) => clock switch { Clock.Scaled => _scaled, Clock.Real => _real, _ => _step };

    public Observable<Unit> EveryFrame => Observable.EveryUpdate(_frames);

    /// <summary>Each physics step, in the order of subscription.</summary>
    public Observable<Unit> EveryStep => Observable.EveryUpdate(_steps);

    /// <summary>Ticks first after one period; a period of 0 ticks every frame.</summary>
    public Observable<Unit> Interval(float seconds, Clock clock) =>
        seconds <= 0 ? (clock == Clock.Step ? EveryStep : EveryFrame) : Observable.Interval(TimeSpan.FromSeconds(seconds), ClockOf(clock));

    /// <summary>A first delay, then a period.</summary>
    public Observable<Unit> Timer(float delay, float period, Clock clock) =>
        Observable.Timer(TimeSpan.FromSeconds(delay), TimeSpan.FromSeconds(period), ClockOf(clock));
}

public static class StreamExtensions
{
    /// <summary>Listens for as long as the component lives, also while it is hidden. Errors are logged with it.</summary>
    public static IDisposable Listen<T>(this Observable<T> source, Component owner, Action<T> onNext)
    {
        var subscription = source.Subscribe((onNext, owner),
            static (value, state) =>
            {
                // Until the end of its frame a destroyed component still has its subscriptions.
                if (!state.owner.IsGone) state.onNext(value);
            },
            static (error, state) => Log.Error(error, state.owner),
            static (result, state) =>
            {
                if (result.IsFailure) Log.Error(result.Exception, state.owner);
            });
        owner.Own(subscription);
        return subscription;
    }
}
