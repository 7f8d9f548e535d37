namespace Drellix.Rascal.Play;

/// <summary>The one time of a career, for its games and their server. It passes with the frames, whatever the machine has to do.</summary>
sealed class CareerClock : TimeProvider
{
    /// <summary>A Wednesday at noon.</summary>
    DateTimeOffset _now = new(2027, 1, 13, 12, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => _now;

    public void Pass(TimeSpan time) => _now += time;
}
