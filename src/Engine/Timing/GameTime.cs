namespace Drellix.Engine.Timing;

/// <summary>All clocks of a world, in seconds. Only the loop moves them.</summary>
public sealed class GameTime
{
    /// <summary>Length of a physics step.</summary>
    public const float StepLength = 0.02f;

    double _now, _realNow, _stepNow;
    float _delta;

    /// <summary>Scaled length of this frame; inside a physics step, that of the step.</summary>
    public float Delta => IsInStep ? StepLength : _delta;

    public float RealDelta { get; private set; }

    /// <summary>Scaled time since the start.</summary>
    public float Now => (float)(IsInStep ? _stepNow : _now);

    public float RealNow => (float)_realNow;

    public long Frame { get; private set; }

    /// <summary>Those so far in which game time passed.</summary>
    internal long PlayedFrames { get; private set; }

    public long Step { get; private set; }

    public bool IsInStep { get; internal set; }

    /// <summary>0 stops physics steps, scaled time, waits, intervals and tweens; frames, UI and real time go on.</summary>
    public float Scale
    {
        get;
        set => field = MathF.Max(0, value);
    } = 1;

    /// <summary>This frame began in a pause.</summary>
    internal bool IsStill { get; private set; }

    internal double ExactNow => _now;

    internal double ExactRealNow => _realNow;

    internal double ExactStepNow => _stepNow;

    /// <summary>What passed before this frame beside <see cref="RealDelta"/>.</summary>
    public float Unseen { get; private set; }

    internal void BeginFrame(float scaled, float real, float unseen)
    {
        Frame++;
        IsStill = Scale == 0;
        if (scaled > 0) PlayedFrames++;
        _delta = scaled;
        RealDelta = real;
        Unseen = unseen;
        _now += scaled;
        _realNow += real;
    }

    internal void BeginStep()
    {
        Step++;
        _stepNow += StepLength;
        IsInStep = true;
    }

    /// <summary>Whole physics steps, so that nothing is early.</summary>
    public static long StepsIn(float seconds) => (long)MathF.Ceiling(seconds / StepLength - 1e-3f);
}
