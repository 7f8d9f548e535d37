namespace Drellix.Game.Battle.Level;

/// <summary>Each second of play, from the start of the level to its end.</summary>
public sealed class LevelTimingSignal
{
    /// <summary>Seconds; the first one is 1.</summary>
    public int Duration;
}
