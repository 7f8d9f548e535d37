using R3;

namespace Drellix.Game.App.Time;

/// <summary>
/// Counts down for a text on the screen, in real time. It ticks by days, hours or minutes while much is left, and by seconds
/// below that.
/// </summary>
/// <param name="minDays">From so many days on it ticks once a day; the others likewise.</param>
public sealed class AutoCountdownTimer(int minDays, int minHours, int minMinutes) : IDisposable
{
    const int Minute = 60, Hour = 3600, Day = 86400;

    IDisposable? _disposable;

    /// <summary>Seconds until the next tick.</summary>
    public int GetCycle(long seconds)
    {
        if (seconds < 1) return 0;
        if (seconds >= (long)minDays * Day) return Day;
        if (seconds >= (long)minHours * Hour) return Hour;
        return seconds >= (long)minMinutes * Minute ? Minute : 1;
    }

    /// <param name="callback">Gets the seconds left at each tick, the last time 0 or less; not called at the start.</param>
    public void StartCountDown(long seconds, Action<long>? callback) => Start(seconds, cycle => seconds -= cycle, callback);

    /// <summary>Counts to a time of the game clock and follows its corrections.</summary>
    public void StartCountDownFromTimestamp(long timestamp, Action<long>? callback)
    {
        long Left() => timestamp - TimeUtils.GetCurrentTimestampInSeconds();
        Start(Left(), _ => Left(), callback);
    }

    public void Dispose()
    {
        _disposable?.Dispose();
        _disposable = null;
    }

    void Start(long seconds, Func<int, long> next, Action<long>? callback)
    {
        Dispose();
        if (seconds < 0) return;
        int cycle = GetCycle(seconds);
        // Each run knows its own handle: the callback may start the timer anew or end it.
        var run = new SerialDisposable();
        _disposable = run;
        run.Disposable = World.Current.Streams.Interval(cycle, Clock.Real).Subscribe(_ =>
        {
            long left = next(cycle);
            callback?.Invoke(left);
            if (_disposable != run) return;
            if (left < 1) Dispose();
            else if (GetCycle(left) != cycle) Start(left, next, callback);
        });
    }
}
