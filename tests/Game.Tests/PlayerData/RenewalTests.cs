/*
 * Moves the player's clock ahead and back and checks that gifts renewed by the day, week or month
 * are neither given twice nor lost. SetClock shifts the time while the game stands still, has the
 * game check it, and lets two seconds run. Take then tries to use up one kind of gift through the
 * calls on the player and tells whether there was any. Each test works on its own PlayerRun, so a
 * clock set wrong in one does not reach the next.
 */
namespace Drellix.Game.Tests.PlayerData;

/// <summary>What comes back each day, week or month, when the player sets his clock.</summary>
public sealed class RenewalTests : IDisposable
{
    const int Day = 86400;

    readonly PlayerRun _run = new();

    UserRecordManager Player => _run.Player;

    SpecialIAPHandler Offers => _run.World.Project.Resolve<SpecialIAPHandler>();

    public void Dispose() => _run.Dispose();

    /// <summary>The days to which the clock is set, and how often the player has had everything by then.</summary>
    [Theory]
    [InlineData("ads", "0 1 0 1 2", "1 2 2 2 3")]
    [InlineData("ads of the day", "0 1 0 1 2", "1 2 2 2 3")]
    [InlineData("energy", "0 1 0 1 2", "1 2 2 2 3")]
    [InlineData("tickets", "0 1 0 1 2", "1 2 2 2 3")]
    [InlineData("tickets", "0 -1 0", "1 1 1")]
    [InlineData("ads", "0 400 0 1", "1 2 2 3")]
    [InlineData("energy", "0 400 0 1", "1 2 2 3")]
    [InlineData("tickets", "0 400 0 1", "1 2 2 3")]
    [InlineData("end of the calendar", "0 -1 0 1", "1 1 1 2")]
    [InlineData("pack of the week", "0 7 0 7 14", "1 2 2 2 3")]
    [InlineData("pack of the week", "0 400 0 7", "1 2 2 3")]
    [InlineData("pack of the month", "0 31 62 0 31 62 90", "1 2 3 3 3 3 4")]
    public void A_clock_that_goes_ahead_and_back_gives_nothing_twice(string gift, string days, string expected)
    {
        // Days count from the start, so each step moves the clock by the difference. For "0 1 0 1
        // 2" the gift is had on days 0 and 1, not on the way back or on day 1 again, and once more
        // on day 2: "1 2 2 2 3".
        int today = 0, times = 0;
        var had = new List<int>();
        foreach (int day in days.Split(' ').Select(int.Parse))
        {
            SetClock(day - today);
            today = day;
            if (Take(gift)) times++;
            had.Add(times);
        }
        Assert.Equal(expected, string.Join(' ', had));
    }

    [Theory]
    [InlineData("pack of the month")]
    [InlineData("attendance pack")]
    public void A_mere_look_at_another_month_renews_nothing(string gift)
    {
        // Used up in the first month. The clock then shows another month for a moment, but nothing
        // is taken there, so after the return there must still be none.
        Assert.True(Take(gift));
        SetClock(40);
        SetClock(-40);
        Assert.False(Take(gift));
    }

    /// <summary>His clock was wrong for a moment, and he has played on since.</summary>
    [Theory]
    [InlineData("ads")]
    [InlineData("ads of the day")]
    [InlineData("energy")]
    [InlineData("tickets")]
    public void Whoever_saw_tomorrow_too_early_still_has_it_tomorrow(string gift)
    {
        // Tomorrow is seen but nothing is taken. Both today's gift and tomorrow's must still be
        // there afterwards.
        SetClock(1);
        SetClock(-1);
        Assert.True(Take(gift));
        SetClock(1);
        Assert.True(Take(gift));
    }

    void SetClock(int days)
    {
        // Takes negative days too. The two seconds of Run add up over the calls, but starting from
        // noon they do not come near another day.
        _run.Sleep(days * Day);
        _run.World.Project.Resolve<TimeUpdater>().ValidateTimerOffline();
        _run.Run(2);
    }

    /// <summary>All of it that there is; false when there is nothing.</summary>
    bool Take(string gift)
    {
        switch (gift)
        {
            case "ads":
                // A count above zero means that this day's gift is gone, so only a renewal that
                // sets it back to zero makes Take succeed again.
                if (Player.GetViewedTodayAdsPack() > 0) return false;
                Player.IncreaseAdsPackView(0);
                return true;
            case "ads of the day":
                if (Player.GetViewedTodayDailyAdsPack() > 0) return false;
                Player.IncreaseDailyAdsPackView(0);
                return true;
            case "energy":
                if (_run.Data.Mix.EnergyBoughtTimesThisDay > 0) return false;
                Player.IncreaseEnergyBoughtTimes();
                // Stamped with the clock as it is set, even when that is 400 days ahead. Such a
                // stamp must not keep the next real day from renewing.
                Player.SetLastBoughtEnergyTimestamp(_run.Now);
                return true;
            case "tickets":
                // The renewal of tickets is asked for here, as well as by the time that passes.
                Player.RefreshFreeTickets();
                if (_run.Data.Mission.Missions[0].UsedTickets > 0) return false;
                Player.MinusMissionTicket(0);
                return true;
            case "end of the calendar":
                if (!Player.CanCheckMonthlyLogin()) return false;
                Player.CheckMonthlyLogin();
                // Makes the calendar full, so the next reward needs both another day and a new
                // start of the calendar.
                Player.GetMonthlyLoginReward().RewardTimes = 99;
                return true;
            case "pack of the week":
                if (!Offers.IsSpecialPackAvailableForSale()) return false;
                while (Offers.IsSpecialPackAvailableForSale()) Player.BuySpecialPack();
                return true;
            case "pack of the month":
                if (!Offers.IsMonthlyPackAvailableForSale()) return false;
                Player.BuyMonthlyPack();
                return true;
            case "attendance pack": return Offers.IsAttendancePackAvailableForSale() && Player.BuyAttendancePack(_run.Now);
            // A misspelt gift fails the test instead of counting as one that is used up.
            default: throw new ArgumentException(gift);
        }
    }
}
