namespace Drellix.Game.App.Time;

/// <summary>
/// The game clock, in UTC. It starts from a trusted source, goes on by seconds of real time and follows the server.
/// Every rule of the game asks it, never the device.
/// </summary>
public sealed class TimeUpdater(World world, SignalBus signalBus, TimeProvider? source = null) : IInitializable, IDisposable
{
    /// <summary>Unix milliseconds: the beginnings of 2020 and 2100.</summary>
    const long EarliestTime = 1_577_836_800_000, LatestTime = 4_102_444_800_000;

    static readonly TimeSpan _second = TimeSpan.FromSeconds(1);

    readonly TimeProvider _source = source ?? TimeProvider.System;
    TimeSpan _ahead;
    DateTime _loginDay;
    ITimer? _ticks;

    public static DateTime Now
    {
        get => World.HasCurrent && World.Current.Part<GameClock>().Now is { } now ? now : DateTime.UtcNow;
        internal set => World.Current.Part<GameClock>().Now = value;
    }

    public void Initialize()
    {
        ValidateTimerOffline();
        _loginDay = Now.Date;
        _ticks = world.Streams.ClockOf(Clock.Real).CreateTimer(static clock => ((TimeUpdater)clock!).OnSecond(), this, _second, _second);
    }

    /// <summary>Takes over the server's time, if it can be true: a clock that jumps would begin days and missions that never were.</summary>
    /// <param name="time">Unix milliseconds.</param>
    public void ValidateTimer(long time)
    {
        if (time is <= EarliestTime or >= LatestTime)
        {
            Log.Warning("The game server sent no time that can be true.");
            return;
        }
        var told = DateTimeOffset.FromUnixTimeMilliseconds(time).UtcDateTime;
        _ahead = told - _source.GetUtcNow().UtcDateTime;
        Correct(told);
    }

    /// <summary>Without a server the trusted source corrects the clock. By how much that runs wrong, the server may have told before.</summary>
    public void ValidateTimerOffline() => Correct(_source.GetUtcNow().UtcDateTime + _ahead);

    /// <summary>Goes ahead of the source from now on, to try out other days.</summary>
    public void Skip(TimeSpan time)
    {
        _ahead += time;
        Now += time;
    }

    public void Dispose() => _ticks?.Dispose();

    /// <summary>The next second counts from here, or the clock would run up to one ahead.</summary>
    void Correct(DateTime time)
    {
        Now = time;
        _ticks?.Change(_second, _second);
    }

    void OnSecond()
    {
        Now = Now.AddSeconds(1);
        if (Now.Date == _loginDay) return;
        _loginDay = Now.Date;
        using var passage = Meanwhile.Begin();
        signalBus.Fire<DayChangedSignal>();
    }

    sealed class GameClock
    {
        public DateTime? Now;
    }
}
