namespace Drellix.Engine.Tweens;

public enum LoopKind
{
    /// <summary>Each leg starts anew.</summary>
    Restart,

    /// <summary>Every second leg runs backwards.</summary>
    BackAndForth,

    /// <summary>Each leg starts where the last one ended.</summary>
    Incremental,
}

enum TweenKind { To, Turn, Jump, Punch, Shake, Sequence }

/// <summary>All that belongs to one tween. Used again for later tweens; <see cref="Life"/> tells them apart.</summary>
sealed class TweenState
{
    const double Hair = 1e-6;

    public int Life;
    public TweenKind Kind;
    public object Target = null!;
    public TweenProperty? Property;
    public TweenValue Start, End, Amount;
    public Easing Easing;
    public LoopKind LoopKind;
    public Clock Clock;
    public double Delay, Duration, Elapsed;

    /// <summary>Swings or throws a second; for jumps, their number.</summary>
    public float Frequency;

    /// <summary>Elasticity of a punch, randomness of a shake.</summary>
    public float Wildness;

    public int Loops;

    /// <summary>The only part of the value that changes, or -1 for all.</summary>
    public int Axis;

    public bool HasFrom, IsRelative, IsCompleted, IsEnded, IsInSequence;
    public long Joined;
    public Action? Completed;

    /// <summary>Parts of a sequence, by time.</summary>
    public readonly List<TweenStep> Steps = [];

    /// <summary>Where a part joins that plays together with the last one.</summary>
    public double LastStepAt;

    bool _hasStarted;
    int _leg;
    double _stepsAt;

    public double Length => Loops < 0 ? double.PositiveInfinity : Delay + Duration * Loops;

    public void Reset()
    {
        Life++;
        Kind = TweenKind.To;
        Target = null!;
        Property = null;
        Start = End = Amount = default;
        Easing = Ease.OutQuad;
        LoopKind = LoopKind.Restart;
        Clock = Clock.Scaled;
        Delay = Duration = Elapsed = LastStepAt = 0;
        Frequency = Wildness = 0;
        Loops = 1;
        Axis = -1;
        HasFrom = IsRelative = IsCompleted = IsEnded = IsInSequence = false;
        Completed = null;
        Steps.Clear();
        _hasStarted = false;
        _leg = 0;
        _stepsAt = -1;
    }

    /// <summary>Shows the tween as it is at a time since it was made, forwards or backwards.</summary>
    public void Seek(double time)
    {
        double local = time - Delay;
        if (local < -Hair)
        {
            if (_hasStarted) Rewind();
            return;
        }
        if (!_hasStarted) Begin();
        bool isAtEnd = Loops >= 0 && local >= Duration * Loops - Hair;
        int leg = isAtEnd ? Loops - 1 : Duration <= 0 ? 0 : (int)(local / Duration);
        double share = isAtEnd || Duration <= 0 ? 1 : local / Duration - leg;
        if (Kind == TweenKind.Sequence) PlaySteps(leg, share);
        else Write(leg, (float)share);
        if (IsEnded || isAtEnd == IsCompleted) return;
        IsCompleted = isAtEnd;
        if (isAtEnd) Completed?.Invoke();
    }

    /// <summary>Back to the start, without calls.</summary>
    public void Rewind()
    {
        IsCompleted = false;
        _leg = 0;
        if (!_hasStarted) return;
        if (Kind == TweenKind.Sequence) RewindSteps();
        else Write(0, 0);
    }

    /// <summary>An endless tween ends with its present leg.</summary>
    public void CloseLoops()
    {
        if (Loops < 0) Loops = Duration <= 0 ? 1 : (int)(Math.Max(0, Elapsed - Delay) / Duration) + 1;
    }

    public void ShowFrom()
    {
        if (HasFrom && Target.IsAlive()) WriteValue(Start);
    }

    void Begin()
    {
        _hasStarted = true;
        if (Property is not null)
        {
            if (!HasFrom) Start = Property.Read(Target);
            if (IsRelative) End = Start + End;
        }
    }

    void Write(int leg, float share)
    {
        if (LoopKind == LoopKind.BackAndForth && (leg & 1) == 1) share = 1 - share;
        if (Kind == TweenKind.Turn)
        {
            var turn = Quaternion.Slerp(Start.To<Quaternion>(), End.To<Quaternion>(), Easing.At(share));
            Property!.Write(Target, TweenValue.Of(Quaternion.Normalize(turn)));
            return;
        }
        float eased = Easing.At(share);
        var value = Kind switch
        {
            TweenKind.Jump => Start + (End - Start) * eased + Amount * TweenShapes.Jump(share, (int)Frequency),
            TweenKind.Punch => Start + Amount * TweenShapes.Punch(eased, Frequency * (float)Duration, Wildness),
            TweenKind.Shake => Start + TweenShapes.Shake(Amount, eased, Frequency * (float)Duration, Wildness, Life),
            _ => eased == 1 ? End : Start + (End - Start) * eased,
        };
        if (LoopKind == LoopKind.Incremental && leg > 0 && Kind is TweenKind.To or TweenKind.Jump) value += (End - Start) * leg;
        WriteValue(value);
    }

    void WriteValue(TweenValue value)
    {
        if (Axis >= 0)
        {
            var now = Property!.Read(Target);
            value = Axis switch { 0 => now with { X = value.X }, 1 => now with { Y = value.Y }, _ => now with { Z = value.Z } };
        }
        Property!.Write(Target, value);
    }

    void PlaySteps(int leg, double share)
    {
        // Each leg is played out, so that nothing in it is skipped after a long frame.
        while (_leg < leg && !IsEnded)
        {
            MoveSteps(IsBackwards(_leg) ? 0 : Duration);
            _leg++;
            if (LoopKind != LoopKind.BackAndForth) RewindSteps();
        }
        if (!IsEnded) MoveSteps((IsBackwards(leg) ? 1 - share : share) * Duration);
    }

    bool IsBackwards(int leg) => LoopKind == LoopKind.BackAndForth && (leg & 1) == 1;

    void MoveSteps(double to)
    {
        double from = _stepsAt;
        _stepsAt = to;
        if (to >= from)
        {
            for (int i = 0; i < Steps.Count && !IsEnded; i++) Steps[i].PlayForwards(from, to);
        }
        else
        {
            for (int i = Steps.Count - 1; i >= 0 && !IsEnded; i--) Steps[i].PlayBackwards(from, to);
        }
    }

    void RewindSteps()
    {
        for (int i = Steps.Count - 1; i >= 0; i--) Steps[i].Tween?.Rewind();
        _stepsAt = -1;
    }
}

/// <summary>A tween or a call at a time of a sequence.</summary>
readonly struct TweenStep(double at, TweenState? tween, Action? call)
{
    const double Hair = 1e-6;

    public double At => at;

    public TweenState? Tween => tween;

    public void PlayForwards(double from, double to)
    {
        if (to < at - Hair) return;
        if (call is not null)
        {
            if (from < at - Hair) call();
        }
        else if (tween is { IsEnded: false } && tween.Target.IsAlive() && from < at + tween.Length)
        {
            tween.Seek(to - at);
        }
    }

    public void PlayBackwards(double from, double to)
    {
        if (from < at) return;
        if (call is not null)
        {
            if (to < at) call();
        }
        else if (tween is { IsEnded: false } && tween.Target.IsAlive() && to < at + tween.Length)
        {
            tween.Seek(to - at);
        }
    }
}
