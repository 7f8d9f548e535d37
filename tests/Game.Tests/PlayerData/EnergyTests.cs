/*
 * Checks how energy grows with time: during a run, between runs, while the machine sleeps and at
 * different VIP levels. Start writes energy, the last update and VIP points into the record before
 * a run begins, and Run then moves the game's time on by seconds. Expected times are multiples of
 * _interval, which is read from the game's own table, so the tests follow a change of that value.
 * Tests that span several runs share _folder, from which the next run reads what the one before it
 * left.
 */
using Drellix.Game.Tests.Definitions;

namespace Drellix.Game.Tests.PlayerData;

/// <summary>The table gives room for 100 points.</summary>
public sealed class EnergyTests : IDisposable
{
    /// <summary>Seconds for a point.</summary>
    static readonly int _interval = ReadInterval();

    static readonly DateTime _now = new(2026, 12, 23, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>For tests that go on after a run ended.</summary>
    readonly string _folder = Directory.CreateTempSubdirectory("drellix-energy").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    static int ReadInterval()
    {
        // This runs while the static fields get their values, in the order of the text. _now is
        // still unset at that point, so it must not be used here.
        using var run = new PlayerRun();
        return run.World.Project.Resolve<StaticConfigsBlueprint>().TimeGainEnergyInSeconds;
    }

    static PlayerRun Start(int energy, int secondsAway, int vipPoints = 0) => new(now: _now, before: record =>
    {
        record.Data.Resource.Energy = energy;
        // A negative time away stores 0, which stands for no known update, instead of a moment in
        // the future.
        record.Data.Time.Resource.LastUpdateEnergyTimestamp = secondsAway < 0 ? 0 : new DateTimeOffset(_now).ToUnixTimeSeconds() - secondsAway;
        record.Data.MustGetServerData.VIPPoint = vipPoints;
    });

    [Theory]
    [InlineData(90, 0, 0, 90)]
    [InlineData(10, 12, 0, 22)]
    [InlineData(10, 0, 50, 10)]
    [InlineData(10, 12, 100, 22)]
    [InlineData(10, -1, 0, 10)]
    [InlineData(95, 12, 0, 100)]
    [InlineData(250, 12, 0, 250)]
    public void Time_away_counts_to_the_second(int before, int intervalsAway, int secondsMore, int after)
    {
        // The row with -1 intervals becomes a negative number of seconds, so Start stores 0 and no
        // time away is paid: 10 stays 10.
        using var run = Start(before, intervalsAway * _interval + secondsMore);
        // Seconds beyond the whole intervals already count towards the next point: with 12
        // intervals and 100 seconds away, 10 becomes 22 and the next point is due after _interval
        // - 100 seconds. At 100 or more nothing is due, hence 0.
        int untilNext = after < 100 ? _interval - secondsMore : 0;
        Assert.Equal(after, run.Player.GetEnergy());
        if (untilNext == 0)
        {
            run.Run(2 * _interval);
            // With 95 and 12 points due, energy stops at 100, while 250 stays above the limit. In
            // both cases two more intervals add nothing and the timestamp is 0.
            Assert.Equal((after, 0), (run.Player.GetEnergy(), run.Player.GetLastUpdateEnergyTimestamp()));
            return;
        }
        // Stops one second early, so that a point given too soon is noticed as well as one given
        // too late.
        run.Run(untilNext - 1);
        Assert.Equal(after, run.Player.GetEnergy());
        run.Run(1);
        Assert.Equal(after + 1, run.Player.GetEnergy());
    }

    [Fact]
    public void Tables_that_load_again_give_nothing_twice()
    {
        using var run = Start(10, 12 * _interval);
        run.LoadTables();
        run.LoadTables();
        Assert.Equal(22, run.Player.GetEnergy());
        // 22 would also hold if loading had stopped the growth, so two more intervals must give
        // two more points.
        run.Run(2 * _interval);
        Assert.Equal(24, run.Player.GetEnergy());
    }

    /// <summary>However a run ends, the next one goes on where it was.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Time_is_neither_lost_nor_counted_twice_between_runs(bool isClosed)
    {
        DateTime now = _now;
        for (int i = 0; i < 3; i++)
        {
            using var run = new PlayerRun(_folder, now, record =>
            {
                // Just the first run sets the energy. The later ones must take it from the folder,
                // or the loop would prove nothing about saving.
                if (i == 0) record.Data.Resource.Energy = 10;
            });
            run.Run(_interval + 100);
            if (isClosed) run.World.Quit();
            else run.Player.Save();
            // The next run starts after the time played here and one more interval away, so a
            // round lasts 2 * _interval + 100 seconds.
            now = now.AddSeconds(_interval + 100 + _interval);
        }
        using var last = new PlayerRun(_folder, now);
        int seconds = 3 * (2 * _interval + 100);
        // Three rounds hold six whole intervals and 300 spare seconds, which gives 10 + 6 + 300 /
        // _interval. If the interval is 300 seconds or less, spare seconds lost between runs would
        // show as a missing point.
        Assert.Equal(10 + seconds / _interval, last.Player.GetEnergy());
    }

    [Fact]
    public void Time_with_full_energy_gives_nothing_once_that_is_spent()
    {
        using var run = Start(10, 0);
        // 210 points are above the limit, so the three intervals that follow must not be saved up
        // and paid out once the 200 are spent.
        run.Player.AddEnergy(200, "test");
        run.Run(3 * _interval);
        run.Player.MinusEnergy(200, "test");
        run.Run(2);
        Assert.Equal(10, run.Player.GetEnergy());
    }

    [Fact]
    public void A_night_in_which_the_machine_slept_counts_too()
    {
        using var run = Start(10, 0);
        run.Sleep(12 * _interval);
        // The game looks at the clock again and again.
        run.Run(_interval / 2);
        Assert.Equal(22, run.Player.GetEnergy());
    }

    /// <summary>Who spends energy and leaves within the same second gets it back all the same.</summary>
    [Fact]
    public void Energy_spent_just_before_the_end_comes_back()
    {
        using (var run = new PlayerRun(_folder, _now))
        {
            // Leaves exactly 50 whatever the run began with. No time passes before Quit, so the
            // start of the count has to be stored without another look at the clock. Two intervals
            // later that makes 52.
            run.Player.MinusEnergy(run.Player.GetEnergy() - 50, "test");
            run.World.Quit();
        }
        using var next = new PlayerRun(_folder, _now.AddSeconds(2 * _interval));
        Assert.Equal(52, next.Player.GetEnergy());
    }

    /// <summary>Only whole points an hour count, so a small bonus can come to nothing.</summary>
    [Fact]
    public void Energy_returns_as_much_faster_as_each_VIP_level_says()
    {
        using var run = Start(10, 0);
        var levels = run.World.Project.Resolve<VIPBlueprint>();
        var energy = run.World.Project.Resolve<EnergyUpdater>();
        foreach (var level in levels)
        {
            run.Data.MustGetServerData.VIPPoint = level.PointToReached;
            run.World.Project.Signals.Fire<VipPointUpdateSignal>();
            // Turns the wait for the next point into percent of speed: with an interval of 500
            // seconds and a point due in 400, 100 * 500 / 400 - 100 is 25. The last update was at
            // the start and no time has passed, so the wait is a whole period.
            double faster = 100.0 * _interval / (energy.GetNextTimestampAddEnergy() - run.Now) - 100;
            // The level's ID stands on both sides, so that a failure tells which level is wrong.
            Assert.Equal((level.ID, levels.GetGameBuffValue(level.ID, GameBuffType.RegenEnergy, StatModType.PercentAdd)), (level.ID, Math.Round(faster)));
        }
    }

    [Fact]
    public void The_VIP_level_gives_more_room_and_more_speed()
    {
        using var run = Start(100, -1, vipPoints: 100);
        var values = run.World.Project.Resolve<GameDataManager>();
        Assert.Equal(105, values.GetEnergyCapacity());
        var coins = run.World.Project.Resolve<LevelBlueprint>().GetItemRecords(0, LevelDifficulty.Easy).First(reward => reward.Type == ResourceType.Coin);
        // The 3 percent are cut to whole coins before they are added: 150 coins would give 4 more,
        // so 154.
        Assert.Contains(coins with { Amount = coins.Amount + (int)(coins.Amount * 0.03f) }, values.GetLevelRewards(0, LevelDifficulty.Easy));
        // The bonus has to change the coin entry, not add one. Five entries against five give 100,
        // against six only 83.
        Assert.Equal(100,
            run.World.Project.Resolve<LevelBlueprint>().GetItemRecords(0, LevelDifficulty.Easy).Length * 100
                / values.GetLevelRewards(0, LevelDifficulty.Easy).Length);
    }

    [Fact]
    public void The_VIP_level_raises_all_rewards_of_its_mission()
    {
        using var run = new PlayerRun(own: new VIPBlueprint().Fill("""
            ID,PointToReached,VehicleBuffID,BuffType,StatModType,BuffValue,BuffDesTerm,GameBuffID,GameBuffType,GameStatModType,GameBuffValue,GameBuffDesTerm
            0,0,0,Attack,PercentAdd,0,,0,GoldProtectMission,PercentAdd,50,
            """));
        var (values, missions) = (run.World.Project.Resolve<GameDataManager>(), run.World.Project.Resolve<MissionBlueprint>());
        // Half as much again in whole numbers, so 15 becomes 22, and this for each reward in the
        // list. The next check shows that rewards asked for with 1 as the first argument stay as
        // they are.
        Assert.Equal(missions.GetCompletionReward(0, 0)!.Select(reward => reward with { Amount = reward.Amount * 3 / 2 }), values.GetMissionRewards(0, 0));
        Assert.Equal(missions.GetCompletionReward(1, 0)!, values.GetMissionRewards(1, 0));
    }
}
