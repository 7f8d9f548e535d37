namespace Drellix.Game.App.Time;

/// <summary>
/// The game clock, in UTC. It starts from a trusted source, goes on by seconds of real time and follows the server.
/// Every rule of the game asks it, never the device.
/// </summary>
public sealed class TimeUpdater(World world, SignalBus signalBus, TimeProvider? source = null) : IInitializable, IDisposable
{
    [ThreadStatic] static DateTime? _now;

    readonly TimeProvider _source = source ?? TimeProvider.System;
    TimeSpan _ahead;
    DateTime _loginDay;

    public static DateTime Now
    {
        get => _now ?? DateTime.UtcNow;
        internal set => _now = value;
    }

    public void Initialize()
    {
        ValidateTimerOffline();
        _loginDay = Now.Date;
        StartUpdate().Forget(this);
    }

    /// <summary>Takes over the server's time.</summary>
    /// <param name="time">Unix milliseconds.</param>
    public void ValidateTimer(long time) => Now = DateTimeOffset.FromUnixTimeMilliseconds(time).UtcDateTime;

    /// <summary>Without a server the trusted source corrects the clock.</summary>
    public void ValidateTimerOffline() => Now = _source.GetUtcNow().UtcDateTime + _ahead;

    /// <summary>Goes ahead of the source from now on, to try out other days.</summary>
    public void Skip(TimeSpan time)
    {
        _ahead += time;
        Now += time;
    }

    public void Dispose() => _now = null;

    async Task StartUpdate()
    {
        while (true)
        {
            await Delay.RealSeconds(1, world.LifeToken);
            Now = Now.AddSeconds(1);
            if (Now.Date == _loginDay) continue;
            _loginDay = Now.Date;
            signalBus.Fire<DayChangedSignal>();
        }
    }
}
