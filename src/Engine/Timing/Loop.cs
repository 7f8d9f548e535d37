namespace Drellix.Engine.Timing;

/// <summary>What happens in a frame, in this order. The physics steps that are due run between MainQueue and Frame.</summary>
public enum FramePhase { Input, MainQueue, Frame, Waits, Animators, Tweens, Late, LateWaits, Layout, Particles, Cameras, End }

/// <summary>What happens in a physics step, in this order.</summary>
public enum StepPhase { Begin, PathAgents, Hooks, Streams, Tweens, Bodies, Contacts, Waits, End }

/// <summary>Owns the order of all work. The areas of the engine join the phases; the host or a test calls <see cref="Advance"/>.</summary>
public sealed class Loop
{
    /// <summary>A longer frame counts as this long, so that a hitch does not become a leap.</summary>
    public const float LongestFrame = 0.1f;

    readonly GameTime _time;
    readonly List<Action>[] _frameWork = MakeLists(Enum.GetValues<FramePhase>().Length);
    readonly List<Action>[] _stepWork = MakeLists(Enum.GetValues<StepPhase>().Length);
    double _due;

    public Loop(GameTime time) => _time = time;

    /// <summary>Frames a second that the host aims for.</summary>
    public int FrameRate
    {
        get;
        set => field = Math.Clamp(value, 10, 120);
    } = 60;

    /// <summary>Frames a second when the player has only looked on for a while.</summary>
    public int RestRate { get; set; } = 60;

    /// <summary>How far the time of this frame reaches into the next physics step, 0 to 1; what is drawn glides by it.</summary>
    public float StepShare => Math.Clamp((float)(_due / GameTime.StepLength), 0, 1);

    /// <summary>The same things happen in the same frames each time, however busy the machine is: no frame passes a worker by.</summary>
    public bool Repeats { get; set; }

    /// <summary>Pictures a second that the display can show.</summary>
    public int DisplayRate { get; set; } = 60;

    public void During(FramePhase phase, Action work) => _frameWork[(int)phase].Add(work);

    public void During(StepPhase phase, Action work) => _stepWork[(int)phase].Add(work);

    /// <summary>One frame that took the given real time.</summary>
    /// <param name="unseen">Seconds more in which no picture could be shown. Only streams and timers on the real clock count them.</param>
    public void Advance(float seconds, float unseen = 0)
    {
        float scaled = MathF.Min(seconds, LongestFrame) * _time.Scale;
        _time.BeginFrame(scaled, seconds, unseen);
        Run(FramePhase.Input);
        Run(FramePhase.MainQueue);
        _due += scaled;
        // What a pause cuts off follows after it: the clock of the steps must not fall behind a little further each time.
        while (_time.Scale > 0 && _due >= GameTime.StepLength - 1e-6)
        {
            _due -= GameTime.StepLength;
            Step();
        }
        for (var phase = FramePhase.Frame; phase <= FramePhase.End; phase++) Run(phase);
    }

    /// <summary>Frames of a sixtieth of a second each.</summary>
    public void Frames(int count)
    {
        for (int i = 0; i < count; i++) Advance(1 / 60f);
    }

    /// <summary>Single physics steps without frames, for tests.</summary>
    public void Steps(int count)
    {
        for (int i = 0; i < count; i++) Step();
    }

    void Step()
    {
        _time.BeginStep();
        foreach (var phase in _stepWork)
            for (int i = 0; i < phase.Count; i++) Guard.Run(phase[i]);
        _time.IsInStep = false;
    }

    void Run(FramePhase phase)
    {
        var work = _frameWork[(int)phase];
        for (int i = 0; i < work.Count; i++) Guard.Run(work[i]);
    }

    static List<Action>[] MakeLists(int count)
    {
        var lists = new List<Action>[count];
        for (int i = 0; i < count; i++) lists[i] = [];
        return lists;
    }
}
