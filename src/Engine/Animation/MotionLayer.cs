namespace Drellix.Engine.Animation;

/// <summary>States of which one plays at a time. The first is where it starts.</summary>
[ContentName("Layer")]
public sealed class MotionLayer
{
    [Setting("How strongly it plays on top of the others, 0 to 1")] internal float Weight { get; private set; } = 1;

    [Setting] internal MotionState[] States { get; private set; } = [];

    [Setting] AnyState[] _any = [];

    /// <summary>Ways out of every other state.</summary>
    internal MotionWay[] Exits { get; private set; } = [];

    internal static MotionLayer Of(MotionClip[] clips) => new() { States = Array.ConvertAll(clips, MotionState.Of) };

    internal int StateOf(string name) => Array.FindIndex(States, state => state.Name == name);

    internal void Prepare(Motions motions)
    {
        Exits = [.. _any.SelectMany(any => any.Ways)];
        foreach (var state in States) state.Prepare(motions);
        foreach (var way in Exits.Concat(States.SelectMany(state => state.Ways))) way.Prepare(motions, this);
    }
}

/// <summary>One or several clips and the ways that lead on from them.</summary>
[ContentName("State")]
public sealed class MotionState
{
    [Setting] public string Name { get; private set; } = "";

    [Setting("A clip, or several that a number blends: 0 is the first")]
    string[] _clip = [];

    [Setting("The number that blends the clips")]
    string _by = "";

    [Setting("How fast it plays: a factor, or the name of the number that holds it")]
    string _speed = "";

    [Setting] internal MotionWay[] Ways { get; private set; } = [];

    [Setting] internal StateBehaviour[] Behaviours { get; private set; } = [];

    internal MotionClip[] Clips { get; private set; } = [];

    /// <summary>Slot of the blending number, or -1.</summary>
    internal int By { get; private set; } = -1;

    /// <summary>Slot of the number that holds its speed, or -1 for the same speed always.</summary>
    internal int SpeedBy { get; private set; } = -1;

    internal float Speed { get; private set; } = 1;

    internal static MotionState Of(MotionClip clip) => new() { Name = clip.Name, _clip = [clip.Name] };

    internal void Prepare(Motions motions)
    {
        var clips = new List<MotionClip>();
        foreach (var name in _clip)
        {
            int clip = motions.ClipOf(name);
            if (clip >= 0) clips.Add(motions.Clips[clip]);
            else motions.Report($"state \"{Name}\" plays the clip \"{name}\", which is missing.");
        }
        Clips = [.. clips];
        if (Numbers.TryRead(_speed, out float speed)) Speed = speed;
        else if (_speed.Length > 0 && (SpeedBy = motions.SlotOf(Animator.IdOf(_speed))) < 0) motions.Report($"there is no number \"{_speed}\".");
        if (_by.Length > 0 && (By = motions.SlotOf(Animator.IdOf(_by))) < 0) motions.Report($"there is no number \"{_by}\".");
    }
}

/// <summary>Holds the ways out of every other state.</summary>
[ContentName("Any")]
public sealed class AnyState
{
    [Setting] internal MotionWay[] Ways { get; private set; } = [];
}

/// <summary>Leads to another state when all its conditions hold.</summary>
[ContentName("Go")]
public sealed class MotionWay
{
    [Setting("A state of the same layer", Required = true)]
    string _to = "";

    [Setting("Such as Move=1, Move above 0, Move below 3, IsAim, !IsAim, a trigger, end")]
    string[] _when = [];

    [Setting("Seconds in which the clips cross")] public float Blend { get; private set; } = 0.1f;

    MotionCondition[] _conditions = [];

    /// <summary>Number of the state, or -1 when there is none.</summary>
    internal int To { get; private set; } = -1;

    internal void Prepare(Motions motions, MotionLayer layer)
    {
        To = layer.StateOf(_to);
        if (To < 0) motions.Report($"there is no state \"{_to}\" to go to.");
        _conditions = new MotionCondition[_when.Length];
        for (int i = 0; i < _when.Length; i++)
        {
            if (MotionCondition.TryParse(_when[i], motions, out _conditions[i])) continue;
            motions.Report($"the condition \"{_when[i]}\" cannot be read.");
            To = -1;
        }
    }

    internal bool IsOpen(float[] values, bool isOver)
    {
        foreach (ref readonly var condition in _conditions.AsSpan())
            if (!condition.Holds(values, isOver)) return false;
        return true;
    }

    /// <summary>Switches off the triggers that opened this way.</summary>
    internal void Take(float[] values, Motions motions)
    {
        foreach (ref readonly var condition in _conditions.AsSpan())
            if (condition.Slot >= 0 && motions.IsTrigger(condition.Slot)) values[condition.Slot] = 0;
    }
}
