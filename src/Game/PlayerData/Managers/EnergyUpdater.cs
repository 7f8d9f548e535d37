using R3;

namespace Drellix.Game.PlayerData.Managers;

/// <summary>
/// Gives energy back: a point for each interval by the game clock, also for the time in which the game was closed or the machine slept.
/// The saved record always says when the running interval began, so however a run ends, no time is lost or counted twice.
/// </summary>
public sealed class EnergyUpdater(
    World world, SignalBus signalBus, UserRecordManager player, GameDataManager values,
    StaticConfigsBlueprint configs, PushNotificationBlueprint notifications) : IInitializable, IDisposable
{
    /// <summary>Seconds for a point when the table has none.</summary>
    const int TIME_GAIN_PER_ONE = 360;

    const int SecondsPerHour = 3600;
    const string Reason = "energy_updater", FullNotification = "energy_full";

    int _timeGainOne = TIME_GAIN_PER_ONE;

    /// <summary>Seconds since the interval began.</summary>
    int _internalCounter;

    IDisposable? _loop;

    /// <summary>0 while the energy is full.</summary>
    long IntervalStart
    {
        get => player.GetLastUpdateEnergyTimestamp();
        set
        {
            if (value != IntervalStart) player.SetLastUpdateEnergyTimestamp(value);
        }
    }

    int Missing => values.GetEnergyCapacity() - player.GetEnergy();

    public void Initialize()
    {
        signalBus.Subscribe<ApplicationPauseSignal>(OnPause);
        signalBus.Subscribe<LoadBlueprintDataSucceededSignal>(OnLoadedBlueprint);
        signalBus.Subscribe<PlayerReplacedSignal>(OnPlayerReplaced);
        signalBus.Subscribe<VipPointUpdateSignal>(UpdateTimeGainOne);
    }

    public void Dispose() => _loop?.Dispose();

    /// <summary>When the next point comes; 0 while the energy is full.</summary>
    public long GetNextTimestampAddEnergy() => IntervalStart == 0 ? 0 : IntervalStart + _timeGainOne;

    void OnLoadedBlueprint()
    {
        Prepare();
        // The tables load again after a reconnect, while time goes on being counted.
        if (_loop is not null) return;
        AddEnergyOfTimeAway();
        _loop = world.Streams.Interval(1, Clock.Real).Subscribe(_ => OnSecond());
    }

    /// <summary>He was away as long as his own record says.</summary>
    void OnPlayerReplaced()
    {
        Prepare();
        AddEnergyOfTimeAway();
    }

    void Prepare()
    {
        values.UpdateEnergyCapacity();
        UpdateTimeGainOne();
    }

    void UpdateTimeGainOne()
    {
        int time = configs.TimeGainEnergyInSeconds < 1 ? TIME_GAIN_PER_ONE : configs.TimeGainEnergyInSeconds;
        float bonus = values.GetVipBonus(GameBuffType.RegenEnergy, StatModType.PercentAdd) / 100;
        int perHour = SecondsPerHour / time;
        _timeGainOne = Math.Max(1, perHour > 0 ? SecondsPerHour / (perHour + (int)(bonus * perHour)) : (int)(time / (1 + bonus)));
    }

    void AddEnergyOfTimeAway()
    {
        using var passage = Meanwhile.Begin();
        _internalCounter = 0;
        if (Missing <= 0) IntervalStart = 0;
        if (IntervalStart == 0) return;
        long now = TimeUtils.GetCurrentTimestampInSeconds(), away = Math.Max(0, now - IntervalStart);
        int points = (int)Math.Min(away / _timeGainOne, Missing);
        _internalCounter = (int)(away % _timeGainOne);
        IntervalStart = points == Missing ? 0 : now - _internalCounter;
        player.AddEnergy(points, Reason);
    }

    void OnSecond()
    {
        using var passage = Meanwhile.Begin();
        if (Missing <= 0)
        {
            IntervalStart = 0;
            return;
        }
        _internalCounter++;
        BeginInterval();
        AddEnergyOfTimeAway();
    }

    /// <summary>Energy was spent since it was full.</summary>
    void BeginInterval()
    {
        using var passage = Meanwhile.Begin();
        if (IntervalStart == 0) IntervalStart = TimeUtils.GetCurrentTimestampInSeconds() - _internalCounter;
    }

    /// <summary>The player may be leaving: tell them when the energy is full.</summary>
    void OnPause(ApplicationPauseSignal signal)
    {
        if (!signal.PauseStatus) return;
        if (Missing <= 0)
        {
            ClientNotification.DeleteScheduledNotification(NotificationCategory.EnergyUpdate);
            return;
        }
        BeginInterval();
        notifications.GetLocalizeNotificationContent(FullNotification, out string title, out string body);
        long fullAt = IntervalStart + (long)_timeGainOne * Missing;
        ClientNotification.CreateNotification(NotificationCategory.EnergyUpdate, title, body, fullAt);
    }
}
