/*
 * Adds up the seconds given to Run and calls the timers whose due tick is reached. CreateTimer and
 * Change arm a timer through Arm, and Run arms periodic ones again; each arming gives a new age,
 * which ties the timer to its one valid queue entry.
 */
namespace Drellix.Engine.Timing;

/// <summary>
/// A clock that only the loop moves. Due timers run on the loop's thread by due time, then by age; periods carry their
/// overshoot. No time passed, no run.
/// </summary>
public sealed class LoopClock : TimeProvider
{
    readonly PriorityQueue<Timer, (long Due, long Age)> _queue = new();
    readonly List<(Timer Timer, long Due)> _later = [];
    double _seconds;
    long _now, _age, _pass;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => _now;

    public override DateTimeOffset GetUtcNow() => new(_now, TimeSpan.Zero);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan due, TimeSpan period)
    {
        var timer = new Timer(this, callback, state);
        timer.Change(due, period);
        return timer;
    }

    public void Run(double seconds)
    {
        if (seconds <= 0) return;
        // The sum is converted, not the parts: adding rounded frame times loses ticks.
        _seconds += seconds;
        _now = (long)Math.Round(_seconds * TimeSpan.TicksPerSecond);
        _pass++;
        while (_queue.TryPeek(out var timer, out var key) && key.Due <= _now)
        {
            _queue.Dequeue();
            // Arming again or disposing leaves the old entry in the queue; its age no longer
            // matches, so it is skipped here.
            if (timer.Age != key.Age) continue;
            // Armed by a callback of this same pass, it waits for the next with its due time kept.
            // Else a timer that arms itself without delay would keep this loop going forever.
            if (timer.Joined == _pass)
            {
                _later.Add((timer, key.Due));
                continue;
            }
            // Armed before the callback, so that a Change or Dispose in there has the last word.
            // Due at 100 with a period of 100, a pass that reaches 350 calls it three times and
            // leaves it due at 400.
            if (timer.Period > 0) Arm(timer, key.Due + timer.Period, joins: false);
            else if (timer.Period == 0) Arm(timer, _now + 1, joins: false);
            else timer.Age = -1;
            try
            {
                timer.Callback!(timer.State);
            }
            catch (Exception error)
            {
                Log.Error(error, "timer");
            }
        }
        foreach (var (timer, due) in _later)
            if (timer.Age >= 0) _queue.Enqueue(timer, (due, timer.Age));
        _later.Clear();
    }

    void Arm(Timer timer, long due, bool joins)
    {
        timer.Age = ++_age;
        if (joins) timer.Joined = _pass;
        _queue.Enqueue(timer, (due, timer.Age));
    }

    sealed class Timer(LoopClock clock, TimerCallback callback, object? state) : ITimer
    {
        public TimerCallback? Callback = callback;
        public object? State = state;
        public long Period = -1, Age = -1, Joined = -1;

        public bool Change(TimeSpan due, TimeSpan period)
        {
            Period = period < TimeSpan.Zero ? -1 : period.Ticks;
            if (due < TimeSpan.Zero) Age = -1;
            else clock.Arm(this, clock._now + due.Ticks, joins: true);
            return true;
        }

        public void Dispose()
        {
            Age = -1;
            Callback = null;
            State = null;
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
