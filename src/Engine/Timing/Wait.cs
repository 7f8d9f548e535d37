namespace Drellix.Engine.Timing;

/// <summary>Something that ends by itself and that routines and tasks can wait for.</summary>
public interface IFlow
{
    bool IsDone { get; }

    /// <summary>Why it failed, if it did; whoever waits fails with it.</summary>
    Exception? Error => null;
}

enum WaitKind { Frames, PlayedFrames, Seconds, RealSeconds, Until, For, Late, End, Step, StepSeconds }

/// <summary>What a routine or a task waits for. Each one names its clock.</summary>
public readonly struct Wait
{
    internal readonly WaitKind Kind;
    internal readonly float Amount;
    internal readonly object? Target;

    Wait(WaitKind kind, float amount = 0, object? target = null) => (Kind, Amount, Target) = (kind, amount, target);

    public static Wait NextFrame => new(WaitKind.Frames, 1);

    /// <summary>What takes part in a battle waits like this: a pause then changes nothing.</summary>
    public static Wait NextPlayedFrame => new(WaitKind.PlayedFrames, 1);

    /// <summary>Exact, whichever phase asks; goes on at time scale 0.</summary>
    public static Wait Frames(int count) => new(WaitKind.Frames, count);

    /// <summary>Counts only frames in which game time passes.</summary>
    public static Wait PlayedFrames(int count) => new(WaitKind.PlayedFrames, count);

    /// <summary>Continues after the contacts of the next physics step.</summary>
    public static Wait Step => new(WaitKind.Step);

    /// <summary>Scaled time in whole milliseconds; 0 or less does not wait, more lasts until the next frame at least.</summary>
    public static Wait Seconds(float seconds) => new(WaitKind.Seconds, Whole(seconds));

    public static Wait RealSeconds(float seconds) => new(WaitKind.RealSeconds, Whole(seconds));

    /// <summary>Counts physics steps.</summary>
    public static Wait StepSeconds(float seconds) => new(WaitKind.StepSeconds, Whole(seconds));

    public static Wait EndOfFrame => new(WaitKind.End);

    public static Wait Until(Func<bool> condition) => new(WaitKind.Until, 0, condition);

    /// <summary>Tested at the late phase of each frame.</summary>
    public static Wait UntilLate(Func<bool> condition) => new(WaitKind.Late, 0, condition);

    /// <summary>For a routine, a tween or a load; its failure fails the one who waits.</summary>
    public static Wait For(IFlow flow) => new(WaitKind.For, 0, flow);

    public static Wait For(Task task) => new(WaitKind.For, 0, new TaskFlow(task));

    public static Wait ForAll(params IFlow[] flows) => new(WaitKind.For, 0, new AllFlows(flows));

    internal bool IsOver => Kind is WaitKind.Seconds or WaitKind.RealSeconds or WaitKind.StepSeconds or WaitKind.Frames or WaitKind.PlayedFrames && Amount <= 0;

    static float Whole(float seconds) => float.IsPositiveInfinity(seconds) ? seconds : MathF.Truncate(seconds * 1000 + 1e-3f) / 1000;

    sealed class TaskFlow(Task task) : IFlow
    {
        public bool IsDone => task.IsCompleted;

        public Exception? Error => task.Exception?.InnerException;
    }

    sealed class AllFlows(IFlow[] flows) : IFlow
    {
        public bool IsDone => Array.TrueForAll(flows, flow => flow.IsDone) || Error is not null;

        public Exception? Error => Array.Find(flows, flow => flow.Error is not null)?.Error;
    }
}
