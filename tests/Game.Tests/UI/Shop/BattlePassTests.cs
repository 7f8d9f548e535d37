/*
 * Checks the battle pass: claiming rewards, buying levels, mission deadlines and the change of
 * seasons. Most tests write experience and pass ownership straight into the player's record with
 * SetUp, then call the shop classes or move the clock with PassDays. In the table used here a
 * level takes 100 of experience and a bought one costs 300 cash, and the expected numbers rest on
 * that.
 */
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.UI.Shop;

public sealed class BattlePassTests : IDisposable
{
    const int Pass = 0;

    readonly PlayerRun _run = new();

    UserRecordManager Player => _run.Player;

    PlayerBattlePassBlueprint Passes => _run.World.Project.Resolve<PlayerBattlePassBlueprint>();

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// With 250 of experience the player stands at level 2, so level 3 is refused even with the
    /// pass, and the premium track of level 2 opens only with it.
    /// </summary>
    [Theory]
    [InlineData(BattlePassRewardType.Common, 2, 250, false, true)]
    [InlineData(BattlePassRewardType.Common, 3, 250, true, false)]
    [InlineData(BattlePassRewardType.Premium, 2, 250, false, false)]
    [InlineData(BattlePassRewardType.Premium, 2, 250, true, true)]
    public void A_reward_is_given_once_and_only_up_to_the_players_level(BattlePassRewardType track, int level, int exp, bool hasPass, bool isGiven)
    {
        SetUp(exp, hasPass);
        var rewards = new PassRewards(Player, _run.World.Project.Resolve<StaffHiring>(), Passes);
        var reward = Passes.GetRewardsAtLevel(Pass, track, level)![0];
        int before = Player.GetResourceWithType(reward.Type, reward.ItemID);
        Assert.Equal(isGiven ? [reward] : [], rewards.Claim(Pass, track, level));
        // The second claim must come back empty, and the balance below shows that the amount was
        // added no more than once.
        Assert.Empty(rewards.Claim(Pass, track, level));
        Assert.Equal(before + (isGiven ? reward.Amount : 0), Player.GetResourceWithType(reward.Type, reward.ItemID));
    }

    /// <summary>Level 3 (300 of experience, 30 more gathered) and 90 cash, which pays three levels.</summary>
    [Theory]
    [InlineData(2, 530, 300)]
    [InlineData(3, 630, 0)]
    [InlineData(4, 330, 900)]
    [InlineData(0, 330, 900)]
    [InlineData(-1, 330, 900)]
    public void Levels_cost_what_the_table_says_and_keep_what_was_gathered(int count, int exp, int cash)
    {
        SetUp(330, false);
        _run.Data.Resource.Cash = 900;
        // A sale is expected only where cash has gone down. Two levels take 600 of the 900 and
        // lift 330 to 530, while four would cost 1200 and change nothing, as do zero and negative
        // counts.
        Assert.Equal(cash < 900, new LevelPurchase(Player, Passes, _run.MakeTill()).Buy(Pass, count));
        Assert.Equal((exp, cash), (Player.GetCurrentExpBattlePass(Pass), Player.GetCash()));
    }

    [Fact]
    public void There_are_no_levels_above_the_last()
    {
        // This is level 39 of 40. Two levels are refused as a whole instead of being cut to one,
        // and after the last is bought 700 cash is still there, so it is the limit and not the
        // price that refuses.
        SetUp(3950, true);
        _run.Data.Resource.Cash = 1000;
        var levels = new LevelPurchase(Player, Passes, _run.MakeTill());
        Assert.False(levels.Buy(Pass, 2));
        Assert.True(levels.Buy(Pass, 1));
        Assert.False(levels.Buy(Pass, 1));
        Assert.Equal((40, 700), (Player.GetCurrentLevelBattlePass(Pass), Player.GetCash()));
    }

    [Fact]
    public void Bought_levels_bring_the_rewards_of_the_tracks_that_the_player_has()
    {
        var levels = new LevelPurchase(Player, Passes, _run.MakeTill());
        SetUp(330, false);
        // GetRewards lists what levels 4 and 5 would bring without buying them, so the same object
        // can be asked again after the pass is switched on.
        Assert.Equal(["Coin 540", "Cash 250"], Write());
        SetUp(330, true);
        Assert.Equal(["Coin 540", "Cash 250", "SupplyTicket 2", "PowerCell 10"], Write());

        IEnumerable<string> Write() => levels.GetRewards(Pass, 2).Select(reward => $"{reward.Type} {reward.Amount}");
    }

    /// <summary>It is noon on a Wednesday.</summary>
    [Theory]
    [InlineData(-3600, 10, "closed")]
    [InlineData(-3600, 0, "closed")]
    [InlineData(3600, 10, "3600 3600 3600")]
    [InlineData(3 * 86400, 10, "43200 259200 259200")]
    [InlineData(30 * 86400, 10, "43200 388800 2592000")]
    public void A_mission_ends_with_its_day_its_week_or_the_season(int secondsLeft, int begun, string expected)
    {
        // The table is filled by hand, so that the season can end at a chosen distance from the
        // clock of the run.
        var table = new PlayerBattlePassBlueprint();
        table.DeserializeFromCsv($"""
            BattlePassID,Available,StartTime,EndTime,Repeats,AdditionalLevels,Milestones,Level,Exp,FreeReward,PremiumReward,LevelPrice
            0,true,{_run.Now - begun},{_run.Now + secondsLeft},false,10,1,0,0,Coin:0:1,Coin:0:1,Cash:0:1
            """);
        var season = new PassSeason(table);
        TaskMissionType[] kinds = [TaskMissionType.BPDaily, TaskMissionType.BPWeekly, TaskMissionType.BPSeasonal];
        // Each kind is cut off by the end of the season. From Wednesday noon the day has 43200
        // seconds left and the week 4.5 days, or 388800, so a season with 3 days left shortens the
        // weekly time to 259200.
        Assert.Equal(expected, season.WhyClosed(Pass) is not null ? "closed" : string.Join(' ', kinds.Select(kind => season.GetMissionTimeLeft(Pass, kind))));
    }

    /// <summary>The season of the table begins on a Monday and lasts for four weeks.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(27, 0)]
    [InlineData(28, 28)]
    [InlineData(90, 84)]
    [InlineData(-1, -28)]
    public void There_is_always_a_season(int day, int start)
    {
        var first = new DateTime(2026, 11, 30, 0, 0, 0, DateTimeKind.Utc);
        using var run = new PlayerRun(now: first.AddDays(day));
        // The start moves in whole steps of 28 days, rounded down: day 90 falls in the season that
        // began on day 84, and day -1 in the one that began on day -28.
        var season = run.World.Project.Resolve<PlayerBattlePassBlueprint>()[Pass];
        Assert.Equal(first.AddDays(start), TimeUtils.GetDateTimeFromTimestamp(season.StartTime));
        Assert.Equal(first.AddDays(start + 28), TimeUtils.GetDateTimeFromTimestamp(season.EndTime));
    }

    [Fact]
    public void A_new_season_gives_what_was_left_of_the_old_one_and_comes_only_once()
    {
        for (int level = 0; level < 5; level++) Player.CompleteLevel(level, LevelDifficulty.Easy, 111);
        SetUp(250, false);
        // Level 1 of the common track counts as already taken, so the change of season must pay
        // only for the rest of what 250 of experience had earned.
        Player.MarkRewardReceived(BattlePassRewardType.Common, Pass, 1);
        int coins = Player.GetCoin(), cash = Player.GetCash();
        PassDays(28);
        Assert.Equal((0, coins + 420, cash + 200), (Player.GetCurrentExpBattlePass(Pass), Player.GetCoin(), Player.GetCash()));
        Assert.True(_run.World.Project.Resolve<GameClientTracker>().ContainScreen(typeof(PackageResultPresenter)));

        // Going back and forth over the same border must neither pay again nor wipe the 150 that
        // are set here.
        SetUp(150, false);
        PassDays(-28);
        PassDays(28);
        Assert.Equal((150, coins + 420, cash + 200), (Player.GetCurrentExpBattlePass(Pass), Player.GetCoin(), Player.GetCash()));
    }

    [Fact]
    public void A_paid_season_outlives_a_start_with_the_clock_a_year_ahead()
    {
        SetUp(70, true);
        // The season a year ahead starts with an empty record, but the old one has to be kept,
        // because turning the clock back must bring the paid pass and its 70 of experience back.
        PassDays(365);
        Assert.Equal((false, 0), (Player.IsUpgradeBattlePass(Pass), Player.GetCurrentExpBattlePass(Pass)));
        PassDays(-365);
        Assert.Equal((true, 70), (Player.IsUpgradeBattlePass(Pass), Player.GetCurrentExpBattlePass(Pass)));
    }

    [Fact]
    public void The_next_season_comes_although_the_clock_was_a_year_ahead_when_it_began()
    {
        PassDays(365);
        // The clock ends 65 days after the start. The player's record must follow the table to
        // that season, although it has already seen a later one.
        PassDays(-300);
        Assert.Equal(_run.World.Project.Resolve<PlayerBattlePassBlueprint>()[Pass].StartTime, Player.BattlePass(Pass)!.StartTime);
    }

    void PassDays(int days)
    {
        // The clock has to move before the tables are loaded, because the dates of the season are
        // worked out from the time at loading. Negative days turn it back.
        _run.World.Project.Resolve<TimeUpdater>().Skip(TimeSpan.FromDays(days));
        _run.LoadTables();
    }

    void SetUp(int exp, bool hasPass)
    {
        var pass = Player.BattlePass(Pass)!;
        (pass.Exp, pass.IsUpgradePass) = (exp, hasPass);
    }
}
