namespace Drellix.Engine.Tweens;

/// <summary>Puts tweens and calls one after another or side by side. A part obeys its sequence from then on.</summary>
public static class TweenSequences
{
    /// <summary>After all that is in the sequence so far.</summary>
    public static TweenRun Append(this TweenRun sequence, TweenRun part) =>
        sequence.State is { } state ? sequence.Insert((float)state.Duration, part) : sequence;

    /// <summary>Together with the part that was added last.</summary>
    public static TweenRun Join(this TweenRun sequence, TweenRun part) =>
        sequence.State is { } state ? sequence.Insert((float)state.LastStepAt, part) : sequence;

    public static TweenRun Insert(this TweenRun sequence, float seconds, TweenRun part)
    {
        if (sequence.State is not { } state || part.State is not { } added) return sequence;
        if (added.Loops < 0) throw new ArgumentException("An endless tween cannot be part of a sequence.");
        added.IsInSequence = true;
        return Add(sequence, state, new TweenStep(seconds, added, null), added.Length);
    }

    public static TweenRun Call(this TweenRun sequence, Action call) =>
        sequence.State is { } state ? sequence.CallAt((float)state.Duration, call) : sequence;

    public static TweenRun CallAt(this TweenRun sequence, float seconds, Action call) =>
        sequence.State is { } state ? Add(sequence, state, new TweenStep(seconds, null, call), 0) : sequence;

    /// <summary>Nothing happens for some time.</summary>
    public static TweenRun Interval(this TweenRun sequence, float seconds)
    {
        if (sequence.State is { } state) state.Duration += MathF.Max(0, seconds);
        return sequence;
    }

    static TweenRun Add(TweenRun sequence, TweenState state, in TweenStep step, double length)
    {
        if (state.Kind != TweenKind.Sequence) throw new InvalidOperationException("Only a sequence takes parts.");
        int at = state.Steps.Count;
        while (at > 0 && state.Steps[at - 1].At > step.At) at--;
        state.Steps.Insert(at, step);
        state.LastStepAt = step.At;
        state.Duration = Math.Max(state.Duration, step.At + length);
        return sequence;
    }
}
