namespace Drellix.Game.App.Time;

/// <summary>A new day of the game clock began.</summary>
public sealed class DayChangedSignal;

public sealed class TimeScaleChangeSignal
{
    /// <summary>0 while the game stands still, 1 at its usual speed.</summary>
    public float scaleValue;
}
