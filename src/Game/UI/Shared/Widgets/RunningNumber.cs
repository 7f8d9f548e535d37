using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>A number that runs to its new value, so that one sees it change.</summary>
public sealed class RunningNumber : Component
{
    /// <summary>Seconds, and how much it grows meanwhile.</summary>
    const float RunTime = 0.6f, Punch = 0.25f;

    TweenRun _run;
    long? _value;

    Label Label => field ??= Get<Label>()!;

    /// <summary>The next value stands there at once.</summary>
    public void Reset() => _value = null;

    public void Show(long value)
    {
        if (_value == value) return;
        _run.Kill();
        if (_value is { } before && IsOn)
        {
            _run = Label.CountTo(before, value, RunTime).On(Clock.Real);
            Transform.PunchOnce(Punch, RunTime);
        }
        else Label.Write(value);
        _value = value;
    }

    protected override void OnDisabled()
    {
        _run.Kill();
        if (_value is { } value) Label.Write(value);
    }
}
