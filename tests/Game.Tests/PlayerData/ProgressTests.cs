/*
 * Tests how a player's progress is counted: levels, missions, what is renewed by the day, the
 * login calendar, and what of it reaches the server. Most tests act on the player of a fresh
 * PlayerRun, whose clock starts at noon UTC, so running 12 * 3600 seconds ends exactly at
 * midnight. Messages are read from its Sent list, and signals from Hear, which notes only what is
 * told after the call. The last two tests use a GameRun and compare the record's Sequence, which
 * grows with each change that counts.
 */
using Drellix.Game.Tests.App;

namespace Drellix.Game.Tests.PlayerData;

public sealed class ProgressTests : IDisposable
{
    /// <summary>
    /// Winning a level with this result at one difficulty adds one to what GetAllStarsAtLevel
    /// returns, so a level gives three at most.
    /// </summary>
    const int AllStars = 111;

    readonly PlayerRun _run = new();

    UserRecordManager Player => _run.Player;

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Levels 0 and 1 are won at Easy first, which makes "1 1". Level 2 is next in line and is
    /// added with one star, even at Normal. Level 1 at Normal becomes 2, but at Hard it stays 1,
    /// since Normal was skipped, though the signal still comes. Level 3 would leave a gap, and 150
    /// and -1 lie outside the levels, so nothing changes and nothing is told.
    /// </summary>
    [Theory]
    [InlineData(2, LevelDifficulty.Easy, "1 1 1", true)]
    [InlineData(2, LevelDifficulty.Normal, "1 1 1", true)]
    [InlineData(1, LevelDifficulty.Normal, "1 2", true)]
    [InlineData(1, LevelDifficulty.Hard, "1 1", true)]
    [InlineData(3, LevelDifficulty.Easy, "1 1", false)]
    [InlineData(150, LevelDifficulty.Easy, "1 1", false)]
    [InlineData(-1, LevelDifficulty.Easy, "1 1", false)]
    public void Levels_are_won_in_order(int level, LevelDifficulty difficulty, string stars, bool isTold)
    {
        Player.CompleteLevel(0, LevelDifficulty.Easy, AllStars);
        Player.CompleteLevel(1, LevelDifficulty.Easy, AllStars);
        // Subscribes after the two wins above, so that only the tested one is heard.
        var heard = _run.Hear<UpdateLevelNodeSignal>(signal => $"{signal.IndexNode}");
        Player.CompleteLevel(level, difficulty, AllStars);
        Assert.Equal(stars, string.Join(" ", Enumerable.Range(0, Player.GetMaxReachedLevel()).Select(Player.GetAllStarsAtLevel)));
        // Adds up the digits of the expected text: "1 2" gives 3. This works while a level has
        // fewer than ten stars.
        Assert.Equal(stars.Sum(each => each == ' ' ? 0 : each - '0'), Player.GetCountLevelStars());
        Assert.Equal(isTold ? [$"{level}"] : [], heard);
    }

    /// <summary>
    /// The second level begins at 3 stars and the third at 8, so 7 still gives 2. Zero and negative
    /// counts give the first level.
    /// </summary>
    [Theory]
    [InlineData(-1, 1)]
    [InlineData(0, 1)]
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    [InlineData(7, 2)]
    [InlineData(8, 3)]
    public void Stars_raise_the_account(int stars, int level) => Assert.Equal(level, Player.GetOtherPlayerLevelByStar(stars));

    [Fact]
    public void All_levels_can_be_won_at_all_difficulties()
    {
        // The order matters: a level counts only after the one before it, and a difficulty only
        // after the easier one. 150 levels at 3 difficulties make the 450 stars below.
        for (int level = 0; level < 150; level++)
            for (var difficulty = LevelDifficulty.Easy; difficulty <= LevelDifficulty.Hard; difficulty++) Player.CompleteLevel(level, difficulty, AllStars);
        var last = _run.World.Project.Resolve<AccountLevelBlueprint>().Last();
        // Winning everything ends one account level short of the table's last row. The next line
        // reaches that row with a star count beyond what the levels give.
        Assert.Equal((450, last.Level - 1), (Player.GetCountLevelStars(), Player.GetPlayerLevel()));
        Assert.Equal(last.Level, Player.GetOtherPlayerLevelByStar(last.StarReq + 1));
        Assert.Equal(LevelDifficulty.Hard, Player.GetLatestDifficulty(149));
    }

    [Fact]
    public void The_cash_of_the_last_level_comes_as_one_sum()
    {
        var row = _run.World.Project.Resolve<LevelBlueprint>().GetItemRecords(149, LevelDifficulty.Easy);
        var paid = _run.World.Project.Resolve<GameDataManager>().GetLevelRewards(149, LevelDifficulty.Easy);
        int cash = row.Where(reward => reward.Type == ResourceType.Cash).Sum(reward => reward.Amount);
        // Single fails when two entries are cash, so the rows of the table must have been added
        // into one.
        Assert.Equal(new(ResourceType.Cash, 0, cash), Assert.Single(paid, reward => reward.Type == ResourceType.Cash));
    }

    [Fact]
    public void Missions_keep_the_best_result_and_count_tickets()
    {
        // Three stars are not lowered by the later two, and level 5 is refused because the levels
        // before it are not won, so one level stays reached.
        Player.CompleteMissionLevel(0, 0, 3, 0);
        Player.CompleteMissionLevel(0, 0, 2, 0);
        Player.CompleteMissionLevel(0, 5, 3, 0);
        Assert.Equal((3, 1), (Player.GetStarsAtMissionLevel(0, 0, 0), Player.GetMaxReachedMissionLevel(0, 0)));

        var mission = _run.World.Project.Resolve<MissionBlueprint>()[0];
        int free = mission.FreePlayPerDay;
        // Runs once more than there are free plays. The ticket for the ad makes up for that extra
        // one, which leaves just the bought tickets. The one purchase also doubles the price of
        // the next.
        for (int i = 0; i <= free; i++) Player.MinusMissionTicket(0);
        Player.AddMissionTicketWithAds(0);
        Player.AddMissionTicketWithCash(0);
        Assert.Equal(mission.AmountTicketPerPurchase, Player.GetMissionTicketsRemaining(0));
        Assert.Equal(mission.ResourceCost.Amount * 2, Player.GetResourceToPlayMission(0).Amount);
        // There is no mission 99, and the answer is this fixed cost instead of an exception.
        Assert.Equal(new(ResourceType.Cash, -1, 999), Player.GetResourceToPlayMission(99));
        Player.ResetMissionTicketTimesToday();
        // The reset drops what was bought along with what was used: only the free plays are left.
        Assert.Equal(free, Player.GetMissionTicketsRemaining(0));
    }

    [Fact]
    public void A_new_day_brings_back_what_is_counted_by_the_day()
    {
        Player.IncreaseEnergyBoughtTimes();
        Player.MinusMissionTicket(0);
        Player.IncreaseAdsPackView(1);
        _run.Sent.Clear();
        _run.Run(12 * 3600);
        Assert.Equal((0, 0), (_run.Data.Mix.EnergyBoughtTimesThisDay, Player.GetViewedTodayAdsPack()));
        // That the pack was completed outlives the day, while the number of views starts again at
        // zero.
        Assert.True(Player.IsCompleteAdsPack());
        Assert.Equal(0, _run.Data.Mission.Missions[0].UsedTickets);
        // Other messages may leave during twelve hours, so only these two kinds are compared, in
        // their order and number.
        Assert.Equal(["c2.8", "c2.8", "c6.0"], _run.Sent.Where(message => message is "c2.8" or "c6.0"));
    }

    /// <summary>The window that sells them may be open since yesterday.</summary>
    [Fact]
    public void Tickets_that_are_bought_just_after_midnight_stay()
    {
        // Puts the last look before midnight. RefreshFreeTickets could then take the day for a new
        // one and wipe out the ticket bought a moment ago.
        Player.UpdateMissionLastViewTimestamp();
        _run.Run(12 * 3600);
        int free = Player.GetMissionTicketsRemaining(0);
        Player.AddMissionTicketWithCash(0);
        Player.RefreshFreeTickets();
        Assert.True(Player.GetMissionTicketsRemaining(0) > free);
    }

    [Fact]
    public void The_calendar_gives_one_reward_a_day_and_starts_over_when_full()
    {
        Assert.True(Player.CanCheckMonthlyLogin());
        Player.CheckMonthlyLogin();
        Assert.False(Player.CanCheckMonthlyLogin());
        _run.Run(12 * 3600);
        Assert.True(Player.CanCheckMonthlyLogin());
        Assert.Equal(1, Player.GetMonthlyLoginReward().RewardTimes);
        // Set by hand to a number past the end of the calendar, which spares the test from running
        // through all its days.
        Player.GetMonthlyLoginReward().RewardTimes = 99;
        Player.RefreshMonthlyLoginReward();
        Assert.Equal(0, Player.GetMonthlyLoginReward().RewardTimes);
    }

    [Theory]
    [InlineData("2026-12-25", false)]
    [InlineData("2040-01-01", true)]
    public void A_reward_taken_with_a_wrong_clock_shuts_the_calendar_for_a_day_at_most(string taken, bool isOpenTomorrow)
    {
        // The parsed time has no zone, and the zero offset makes it UTC on every machine.
        long time = new DateTimeOffset(DateTime.Parse(taken), TimeSpan.Zero).ToUnixTimeSeconds();
        // The stamp has to be in the record before the tables load, as if it came from a saved
        // game. One two days ahead still shuts the calendar after midnight; one many years ahead
        // no longer does.
        using var run = new PlayerRun(before: record => record.Data.Reward.MonthlyLogin.LastRewardTimestamp = time);
        Assert.False(run.Player.CanCheckMonthlyLogin());
        run.Run(12 * 3600);
        Assert.Equal(isOpenTomorrow, run.Player.CanCheckMonthlyLogin());
    }

    /// <summary>A change that the server never hears of would be undone by its older copy.</summary>
    [Fact]
    public void Every_change_reaches_the_server_once()
    {
        // The calls share one player and build on each other: the second ReceiveAccLevelReward(3)
        // sends nothing only because the first has taken the reward. A stamp of -1 is refused and
        // sends nothing either.
        Check("c1.3", () => Player.SetUserDisplayName("Rex"));
        Check("c1.3", Player.RefreshPromotedLevel);
        Check("c2.1", () => Player.SetCompleteStep(4));
        Check("c2.8", Player.IncreaseEnergyBoughtTimes);
        Check("c2.8", () => Player.IncreaseDailyAdsPackView(3));
        Check("c2.9", () => Player.ReceiveAccLevelReward(3));
        Check(null, () => Player.ReceiveAccLevelReward(3));
        Check("c2.9", Player.IncreaseLoginRewardTimes);
        Check(null, () => Player.SetLastRewardTimestamp(-1));
        Check("c3.0", () => Player.SetLastBoughtEnergyTimestamp(5));
        Check("c3.3", () => Player.SetSkillInspectedByMapID(0));
        Check("c6.0", () => Player.MinusMissionTicket(0));
        Check("c8.2", Player.ForceSetCollectVehicleRecord);
        Check("c11.3", () => Player.AddResourceWithType(ResourceType.BattlePassExp, 0, 50, 0, "battle_pass"));
        Check("c12.3", Player.SetMarked);

        void Check(string? message, Action change)
        {
            _run.Sent.Clear();
            change();
            // Compares the whole list, so a second message or one of another kind fails as well.
            // With null, nothing at all may be sent.
            Assert.Equal(message is null ? [] : [message], _run.Sent);
        }
    }

    /// <summary>Else an old copy that was only started would win over newer progress.</summary>
    [Fact]
    public void A_start_that_changes_nothing_counts_nothing()
    {
        using var game = new GameRun();
        // The first time may mend what a new player lacks.
        game.LoadTables();
        // Gives work that waits for the next frame time to be counted before the number is read.
        game.World.Loop.Frames(2);
        long before = game.Get<UserRecord>().Other.Sequence;
        game.Signals.Fire<LoadBlueprintDataSucceededSignal>();
        game.World.Loop.Frames(2);
        Assert.Equal(before, game.Get<UserRecord>().Other.Sequence);
    }

    [Fact]
    public void Changes_count_while_there_is_no_server()
    {
        using var game = new GameRun("<Scene name='Start'/>");
        game.Open("Start");
        var (player, other) = (game.Get<UserRecordManager>(), game.Get<UserRecord>().Other);
        // The first one of a run counts more.
        player.AddCoin(1, "test");
        long before = other.Sequence;
        player.AddCoin(1, "test");
        player.SetAvatarID(3);
        player.CompleteLevel(0, LevelDifficulty.Easy, AllStars);
        player.AddCoin(0, "test");
        player.AddResourceWithType(ResourceType.BattlePassExp, 0, 50, 0, "test");
        // Four of the five calls count, each once: the coin, the avatar, the level and the pass
        // experience. Adding 0 coins changes nothing.
        Assert.Equal(before + 4, other.Sequence);
    }
}
