namespace Drellix.Engine.Tweens;

/// <summary>
/// All tweens of a world. A tween belongs to its target: it ends when the target is destroyed, not when it is hidden.
/// What ended is used again, so tweens over static properties allocate nothing.
/// </summary>
public sealed class Tweens
{
    readonly GameTime _time;
    readonly List<TweenState> _running = [], _ended = [];
    readonly Stack<TweenState> _spare = [];

    internal Tweens(World world)
    {
        _time = world.Time;
        world.Loop.During(FramePhase.Tweens, () => Run(isStep: false));
        world.Loop.During(StepPhase.Tweens, () => Run(isStep: true));
    }

    /// <summary>From the value at its start to the given one, over scaled time and with an out-quad ease unless told otherwise.</summary>
    public TweenRun To<TTarget, TValue>(TTarget target, TweenProperty<TTarget, TValue> property, TValue to, float seconds)
        where TTarget : class where TValue : struct =>
        Start(typeof(TValue) == typeof(Quaternion) ? TweenKind.Turn : TweenKind.To, target, property, TweenValue.Of(to), seconds);

    /// <summary>The same for any value that can be read and written; it ends with its owner.</summary>
    public TweenRun To<TValue>(object owner, Func<TValue> get, Action<TValue> set, TValue to, float seconds) where TValue : struct =>
        To(owner, new TweenProperty<object, TValue>(_ => get(), (_, value) => set(value)), to, seconds);

    /// <summary>Hits a value, which swings about its place and comes to rest there.</summary>
    /// <param name="vibrato">Half swings a second.</param>
    /// <param name="elasticity">How far it swings to the other side, 0 to 1.</param>
    public TweenRun Punch<TTarget, TValue>(TTarget target, TweenProperty<TTarget, TValue> property,
        TValue amount, float seconds, float vibrato = 10, float elasticity = 1)
        where TTarget : class where TValue : struct
    {
        var run = Start(TweenKind.Punch, target, property, default, seconds);
        run.State!.Amount = TweenValue.Of(amount);
        (run.State.Frequency, run.State.Wildness) = (vibrato, elasticity);
        return run.WithEase(Ease.Linear);
    }

    /// <summary>Throws a value about its place.</summary>
    /// <param name="vibrato">Throws a second.</param>
    /// <param name="randomness">Degrees by which a throw may miss the opposite side.</param>
    public TweenRun Shake<TTarget, TValue>(TTarget target, TweenProperty<TTarget, TValue> property, float seconds,
        TValue strength, float vibrato = 10, float randomness = 90)
        where TTarget : class where TValue : struct
    {
        var run = Start(TweenKind.Shake, target, property, default, seconds);
        run.State!.Amount = TweenValue.Of(strength);
        (run.State.Frequency, run.State.Wildness) = (vibrato, randomness);
        return run.WithEase(Ease.Linear);
    }

    /// <summary>Moves to a value in so many arcs of the given height.</summary>
    public TweenRun Jump<TTarget, TValue>(TTarget target, TweenProperty<TTarget, TValue> property, TValue to, TValue height, int count, float seconds)
        where TTarget : class where TValue : struct
    {
        var run = Start(TweenKind.Jump, target, property, TweenValue.Of(to), seconds);
        run.State!.Amount = TweenValue.Of(height);
        run.State.Frequency = count;
        return run.WithEase(Ease.Linear);
    }

    /// <summary>An empty sequence; see <see cref="TweenSequences"/>. Its clock is that of all its parts.</summary>
    public TweenRun Sequence(object owner) => Start(TweenKind.Sequence, owner, null, default, 0).WithEase(Ease.Linear);

    /// <summary>Ends all tweens of a target, also inside sequences. Only with <paramref name="complete"/> do they jump to their end and make their
    /// completion calls.</summary>
    public void KillAll(object target, bool complete = false)
    {
        target = Normalise(target);
        // What completion calls begin goes on.
        int end = _running.Count;
        for (int i = 0; i < end; i++) KillAll(_running[i], target, complete);
    }

    internal void Kill(TweenState state, bool complete)
    {
        if (state.IsEnded) return;
        if (complete && !state.IsCompleted && state.Target.IsAlive())
        {
            state.CloseLoops();
            Seek(state, state.Length);
        }
        state.IsEnded = true;
    }

    internal long PassOf(Clock clock) => clock == Clock.Step ? _time.Step : _time.Frame;

    void KillAll(TweenState state, object target, bool complete)
    {
        if (state.IsEnded) return;
        if (state.Target == target) Kill(state, complete);
        else
            foreach (var step in state.Steps)
                if (step.Tween is { } part) KillAll(part, target, complete);
    }

    internal TweenRun Start(TweenKind kind, object target, TweenProperty? property, in TweenValue end, float seconds)
    {
        var state = _spare.TryPop(out var spare) ? spare : new TweenState();
        state.Reset();
        state.Kind = kind;
        state.Target = Normalise(target);
        state.Property = property;
        state.End = end;
        state.Duration = MathF.Max(0, seconds);
        state.Joined = PassOf(Clock.Scaled);
        _running.Add(state);
        return new TweenRun(this, state);
    }

    void Run(bool isStep)
    {
        // What starts during a pass waits for the next one.
        int end = _running.Count;
        for (int i = 0; i < end; i++)
        {
            var state = _running[i];
            if (state.Clock == Clock.Step != isStep || state.IsEnded || state.IsCompleted || state.IsInSequence) continue;
            if (!state.Target.IsAlive())
            {
                state.IsEnded = true;
                continue;
            }
            // Time counts from the moment of the call, so nothing has passed in the same frame.
            bool isNew = state.Joined == PassOf(state.Clock);
            float passed = isNew ? 0 : state.Clock == Clock.Real ? _time.RealDelta : _time.Delta;
            if (passed == 0 && !isNew) continue;
            Seek(state, state.Elapsed + passed);
            if (state.IsCompleted) state.IsEnded = true;
        }
        Sweep();
    }

    void Seek(TweenState state, double time)
    {
        state.Elapsed = time;
        try
        {
            state.Seek(time);
        }
        catch (Exception error)
        {
            Log.Error(error, state.Target);
            state.IsEnded = true;
        }
    }

    void Sweep()
    {
        int kept = 0;
        for (int i = 0; i < _running.Count; i++)
        {
            var state = _running[i];
            if (!state.IsEnded && !state.IsCompleted && !state.IsInSequence)
            {
                _running[kept++] = state;
                continue;
            }
            if (state.IsEnded && !state.IsInSequence) _ended.Add(state);
        }
        _running.RemoveRange(kept, _running.Count - kept);
        foreach (var state in _ended) GiveBack(state);
        _ended.Clear();
    }

    void GiveBack(TweenState state)
    {
        foreach (var step in state.Steps)
            if (step.Tween is { } part) GiveBack(part);
        state.Reset();
        state.IsEnded = true;
        _spare.Push(state);
    }

    /// <summary>An object and its transform are one target.</summary>
    static object Normalise(object target) => target is SceneObject scene ? scene.Transform : target;
}
