namespace Drellix.Game.Battle.Combat;

/// <summary>
/// Says when it is time again for what comes in intervals. What a step brings too much counts for the next interval, so that ten quarters of a
/// second take two and a half.
/// </summary>
public struct IntervalTimer
{
    const float HalfStep = GameTime.StepLength / 2;

    float _elapsed;

    /// <summary>A physics step has passed.</summary>
    public void Step() => _elapsed += GameTime.StepLength;

    /// <summary>Begins the next interval if this one is over. One that nobody asked for in time is over once, not several times.</summary>
    /// <param name="interval">Seconds.</param>
    public bool IsDue(float interval)
    {
        float rest = _elapsed - interval;
        if (rest < -HalfStep) return false;
        _elapsed = rest < HalfStep ? rest : 0;
        return true;
    }

    public void Restart() => _elapsed = 0;

    /// <summary>The next interval is over at once.</summary>
    public void Finish() => _elapsed = float.MaxValue;
}
