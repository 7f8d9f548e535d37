namespace Drellix.Engine.Tweens;

/// <summary>
/// One run of a tween. Settings are chained right after its start. Once it has ended, everything done to it is harmless,
/// also for an empty one, so a field may hold it for ever. Routines can wait for it.
/// </summary>
public readonly struct TweenRun : IFlow, IDisposable
{
    readonly Tweens? _tweens;
    readonly TweenState? _state;
    readonly int _life;

    internal TweenRun(Tweens tweens, TweenState state) => (_tweens, _state, _life) = (tweens, state, state.Life);

    internal TweenState? State => _state is { IsEnded: false } state && state.Life == _life ? state : null;

    /// <summary>Neither ended nor completed.</summary>
    public bool IsActive => State is { IsCompleted: false };

    bool IFlow.IsDone => !IsActive;

    /// <summary>Scaled time unless set.</summary>
    public TweenRun On(Clock clock)
    {
        if (State is { } state) (state.Clock, state.Joined) = (clock, _tweens!.PassOf(clock));
        return this;
    }

    public TweenRun WithEase(Easing easing)
    {
        if (State is { } state) state.Easing = easing;
        return this;
    }

    public TweenRun After(float delay)
    {
        if (State is { } state) state.Delay = MathF.Max(0, delay);
        return this;
    }

    /// <summary>Starts at this value, which shows at once.</summary>
    public TweenRun From<TValue>(TValue value) where TValue : struct
    {
        var start = TweenValue.Of(value);
        // One number stands for whichever side the tween moves.
        StartAt(typeof(TValue) == typeof(float) ? new TweenValue(start.X, start.X, start.X) : start);
        return this;
    }

    internal void StartAt(in TweenValue value)
    {
        if (State is not { } state) return;
        (state.Start, state.HasFrom) = (value, true);
        state.ShowFrom();
    }

    /// <summary>The end is counted from the start value.</summary>
    public TweenRun Relative()
    {
        if (State is { } state) state.IsRelative = true;
        return this;
    }

    /// <param name="count">Legs in all; -1 goes on until it is stopped.</param>
    public TweenRun Loop(int count, LoopKind kind = LoopKind.Restart)
    {
        if (State is { } state) (state.Loops, state.LoopKind) = (count < 0 ? -1 : Math.Max(1, count), kind);
        return this;
    }

    public TweenRun OnComplete(Action call)
    {
        if (State is { } state) state.Completed += call;
        return this;
    }

    /// <summary>Jumps to the end, with its completion call.</summary>
    public void Complete()
    {
        if (State is { } state) _tweens!.Kill(state, complete: true);
    }

    /// <summary>Stops where it is, without a completion call.</summary>
    public void Kill()
    {
        if (State is { } state) _tweens!.Kill(state, complete: false);
    }

    void IDisposable.Dispose() => Kill();
}
