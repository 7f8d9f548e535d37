/*
 * Checks the game clock that follows the server: day changes, refused times, countdowns and
 * calendar arithmetic. The constructor puts the clock just before midnight at the end of January
 * 2027, and a subscription counts day changes in _newDays. Tests move time either by a new server
 * time through Set or by running frames through Pass. Much of what they read, such as TimeUtils,
 * depends on the clock that was set last.
 */
namespace Drellix.Game.Tests.App.Time;

public sealed class TimeUpdaterTests : IDisposable
{
    readonly GameRun _game = new("""<Scene name="Start"/>""");
    readonly TimeUpdater _clock;
    int _newDays;

    public TimeUpdaterTests()
    {
        _game.Open("Start");
        _clock = _game.Get<TimeUpdater>();
        _game.Signals.Subscribe<DayChangedSignal>(() => _newDays++);
        Set("2027-01-31 23:59:57");
        // Leaves about two seconds until midnight. Jumping to this date may itself count as a new
        // day, so the counter is cleared afterwards.
        Pass(1);
        _newDays = 0;
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The text is read as UTC, since the offset is zero, and handed over in milliseconds.
    /// </summary>
    void Set(string time) => _clock.ValidateTimer(new DateTimeOffset(DateTime.Parse(time), TimeSpan.Zero).ToUnixTimeMilliseconds());

    /// <summary>Real seconds, a little more so that rounding does not matter.</summary>
    void Pass(int seconds) => _game.World.Loop.Frames(seconds * 61);

    [Fact]
    public void A_new_day_is_told_once_even_while_the_game_stands_still()
    {
        _game.Get<TimeWrapper>().PauseTime();
        // One second brings the clock to about 23:59:59, still the old day; three more cross
        // midnight once, although the game is paused.
        Pass(1);
        Assert.Equal(0, _newDays);
        Pass(3);
        Assert.Equal(1, _newDays);
    }

    [Fact]
    public void A_month_asleep_is_a_new_day_too()
    {
        // From the 31st to the 31st: comparing only the day of the month would miss this change.
        Set("2027-03-31 12:00:00");
        Pass(1);
        Assert.Equal(1, _newDays);
    }

    /// <summary>Where the device is days wrong, each drop of the line would else begin the tasks of the day and the week anew.</summary>
    [Fact]
    public void What_the_server_has_told_holds_while_the_line_is_down()
    {
        _clock.ValidateTimerOffline();
        // The upper bound allows for the ten minutes after midnight; the time of the device would
        // normally fall far outside the range.
        Assert.InRange(TimeUpdater.Now, new DateTime(2027, 1, 31), new DateTime(2027, 2, 1, 0, 10, 0));
    }

    /// <summary>
    /// 1,800,000,000 would be a fitting time in seconds, but as milliseconds it lies in January
    /// 1970. 9,000,000,000,000 lies past the year 2200, and the last is beyond what a date can
    /// hold.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1_800_000_000)]
    [InlineData(9_000_000_000_000)]
    [InlineData(long.MaxValue)]
    public void A_time_of_the_server_that_cannot_be_true_changes_nothing(long time)
    {
        var before = TimeUpdater.Now;
        _clock.ValidateTimer(time);
        Assert.Equal(before, TimeUpdater.Now);
    }

    [Fact]
    public void Seconds_do_not_wait_for_frames()
    {
        Set("2027-03-01 00:00:00");
        long start = TimeUtils.GetCurrentTimestampInSeconds();
        // Three steps of 0.9 s make 2.7 s, so two whole seconds. Cutting each step on its own
        // would give 0 and rounding each would give 3.
        for (int i = 0; i < 3; i++) _game.World.Loop.Advance(0.9f);
        Assert.Equal(2, TimeUtils.GetCurrentTimestampInSeconds() - start);
    }

    [Fact]
    public void A_countdown_may_be_started_anew_by_its_own_callback()
    {
        var left = new List<long>();
        using var timer = new AutoCountdownTimer(999, 99999, 9999999);
        timer.StartCountDown(1, seconds =>
        {
            left.Add(seconds);
            // The countdown of 1 reports 0 and restarts from inside that call; the new one of 2
            // then reports 1 and 0. Ending the timer after the callback would kill the restart.
            if (left.Count == 1) timer.StartCountDown(2, left.Add);
        });
        Pass(5);
        Assert.Equal([0, 1, 0], left);
    }

    [Fact]
    public void A_countdown_ticks_faster_towards_its_end()
    {
        var left = new List<long>();
        using var timer = new AutoCountdownTimer(1, 1, 1);
        timer.StartCountDown(121, left.Add);
        Pass(122);
        // A minute at a time while more than one is left, 121 to 61 to 1, and then the last
        // second.
        Assert.Equal([61L, 1L, 0L], left);
    }

    /// <summary>The start may wait for an answer of the player, or the server may know better what day it is.</summary>
    [Fact]
    public void A_new_day_that_comes_before_the_tables_takes_nothing()
    {
        var data = _game.Get<UserRecord>().Data;
        data.Reward.MonthlyLogin.RewardTimes = 12;
        data.Shop.AddDynamicPack(7, 0, TimeUtils.GetCurrentTimestampInSeconds());
        // Crosses midnight. The signal comes, but the rewards and the pack stay untouched, and the
        // change is still there for CheckDayChange to find.
        Pass(3);
        Assert.Equal((1, 12, false), (_newDays, data.Reward.MonthlyLogin.RewardTimes, data.Shop.DynamicPackages[0].Overdue));
        Assert.True(_game.Get<UserRecordManager>().CheckDayChange());
    }

    /// <summary>
    /// 28 February 2027 is a Sunday, so day, week and month all end in the same hour. On the
    /// boundary itself a full period is left, not zero.
    /// </summary>
    [Theory]
    [InlineData("2027-02-28 23:00:00", 3600, 3600, 3600)]
    [InlineData("2027-03-01 00:00:00", 86400, 604800, 31 * 86400)]
    public void Time_left_counts_to_midnight_monday_and_the_first(string now, int day, int week, int month)
    {
        Set(now);
        Assert.Equal((day, week, month), (TimeUtils.GetSecondLeftInDay(), (int)TimeUtils.GetSecondLeftInWeek(), (int)TimeUtils.GetSecondLeftInMonth()));
    }

    [Fact]
    public void Weeks_change_on_monday_and_far_times_do_not_overflow()
    {
        Set("2027-03-01 00:00:00");
        long monday = TimeUtils.GetCurrentTimestampInSeconds();
        Assert.False(TimeUtils.IsSameWeekAsNow(monday - 1));
        Assert.True(TimeUtils.IsSameWeekAsNow(monday + 6 * 86400));
        // 364 days are exactly 52 weeks, and both Mondays fall in week 9 of their years, so a week
        // number alone would call them the same.
        Assert.False(TimeUtils.IsSameWeek(monday, monday + 364 * 86400L));
        // 30000 days are 2,592,000,000 seconds, more than an int can hold.
        Assert.Equal(monday + 30000L * 86400, TimeUtils.GetFutureTimestamp(monday, 30000, 0, 0, 0));
    }
}
