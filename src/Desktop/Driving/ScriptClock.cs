namespace Drellix.Desktop.Driving;

/// <summary>
/// The date for the rules of the game under a script: each start is at noon of the same Wednesday, or a script that runs over
/// midnight would meet the rewards of a new day.
/// </summary>
sealed class ScriptClock(World world) : TimeProvider
{
    static readonly DateTimeOffset _start = new(2026, 12, 16, 12, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => _start.AddSeconds(world.Time.RealNow);
}
