/*
 * Checks the shop's special offers against a player record and a clock that each test sets up. A
 * test seeds the record through PlayerRun's before callback or fixes the clock with now, resolves
 * SpecialIAPHandler from the run's project container, and compares which packs it names, for how
 * long and with what priority. Two tests also let IAPManager take an offer, so that what is shown
 * and what can be had agree. Times are UTC seconds since 1970, made by Stamp from the shared noon.
 * Win builds the record of a player who has won a number of levels.
 */
using Drellix.Game.Tests.Definitions;
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.UI.Shop;

/// <summary>Which packages are on sale, by what the player has done and by the calendar.</summary>
public sealed class SpecialOfferTests
{
    /// <summary>
    /// Day is in seconds, to match the stamps in the shop record. ChapterPack is the one ID here
    /// whose packs are told apart by SubID.
    /// </summary>
    const int ChapterPack = 7, SpecialPack = 4, Day = 86400;

    /// <summary>
    /// A Wednesday, so the calendar week is neither just begun nor just over.
    /// </summary>
    static readonly DateTime _noon = new(2026, 12, 23, 12, 0, 0, DateTimeKind.Utc);

    static long Stamp(DateTime time) => (long)(time - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>
    /// Ten wins fill a chapter, and SubID counts chapters from 0: 19 wins still give only chapter
    /// 0, and 20 add chapter 1.
    /// </summary>
    [Theory]
    [InlineData(9, "")]
    [InlineData(10, "0")]
    [InlineData(19, "0")]
    [InlineData(20, "0 1")]
    public void Every_ten_levels_earn_the_offer_of_their_chapter(int won, string chapters)
    {
        using var run = new PlayerRun(before: record => Win(record, won));
        run.LoadTables();
        Assert.Equal(chapters, string.Join(' ', run.Data.Shop.DynamicPackages.Select(pack => pack.SubID)));
    }

    /// <summary>
    /// Packs are named by ID, with chapter packs as 7.SubID. The text also fixes their order: at 15
    /// wins the pack of chapter 0 leads, then 4, then 2.
    /// </summary>
    [Theory]
    [InlineData(4, "")]
    [InlineData(5, "2")]
    [InlineData(15, "7.0 4 2")]
    [InlineData(50, "7.0 7.1 7.2 7.3 7.4 0 1 3 5 4 6 2")]
    public void Packages_wait_for_the_level_from_which_they_help(int won, string packs)
    {
        using var run = new PlayerRun(before: record => Win(record, won));
        var offers = run.World.Project.Resolve<SpecialIAPHandler>();
        Assert.Equal(packs, string.Join(' ', offers.GetAvailablePacks().Select(pack => pack.ID == ChapterPack ? $"7.{pack.SubID}" : $"{pack.ID}")));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void What_is_offered_early_after_one_level_can_be_taken_then(int played, bool isOffered)
    {
        // The changed column opens the attendance pack early. Replace leaves the text as it is
        // when the pattern is missing, so a new layout of Package.csv must be followed here.
        string table = File.ReadAllText(Path.Combine(Tables.FindFolder(), "Package.csv"));
        using var run = new PlayerRun(own: new PackageBlueprint().Fill(table.Replace("0,30,0,4,0,", "0,30,0,4,2,", StringComparison.Ordinal)));
        run.World.Project.Resolve<GameClientTracker>().SetCurrentLevel(played, LevelDifficulty.Easy);
        var offers = run.World.Project.Resolve<SpecialIAPHandler>().GetPacksOnSale();
        Assert.Equal(isOffered, offers.Contains(new IAPRecordModel((int)OfferKind.AttendancePack, 0, IsPriority: true)));
        // Taking asks the same question as showing: after 2 levels both say yes, after 3 both say
        // no.
        Assert.Equal(isOffered, run.World.Project.Create<IAPManager>().Take(new Offer(OfferKind.AttendancePack)));
    }

    [Fact]
    public void An_offer_whose_time_is_over_comes_once_more()
    {
        // An offer runs three days, so one begun exactly three days before noon has just ended
        // then.
        using var run = new PlayerRun(before: record => record.Data.Shop.AddDynamicPack(ChapterPack, 2, Stamp(_noon) - 3 * Day));
        var offers = run.World.Project.Resolve<SpecialIAPHandler>();
        // GetPacksOnSale must come first, as it leaves the last chance unused. GetAvailablePacks
        // spends it, and its second call finds nothing.
        Assert.Single(offers.GetPacksOnSale());
        Assert.Equal(new IAPRecordModel(ChapterPack, 2, IsPriority: true), Assert.Single(offers.GetAvailablePacks()));
        Assert.Empty(offers.GetAvailablePacks());
    }

    [Fact]
    public void An_offer_that_began_while_the_clock_ran_wrong_begins_now()
    {
        // A start 400 days ahead would give an end 403 days off. The handler must count from now
        // instead, which leaves three days.
        using var run = new PlayerRun(now: _noon, before: record => record.Data.Shop.AddDynamicPack(ChapterPack, 2, Stamp(_noon) + 400 * Day));
        Assert.Equal(Stamp(_noon) + 3 * Day, run.World.Project.Resolve<SpecialIAPHandler>().GetEndTimeOfDynamicPack(ChapterPack, 2));
    }

    [Fact]
    public void An_offer_that_was_taken_at_the_last_chance_does_not_come_back()
    {
        using var run = new PlayerRun(before: record => record.Data.Shop.AddDynamicPack(ChapterPack, 2, Stamp(_noon) - 3 * Day));
        Assert.True(run.World.Project.Create<IAPManager>().Take(new Offer(OfferKind.ChapterCompletionPack, 2)));
        Assert.Empty(run.World.Project.Resolve<SpecialIAPHandler>().GetPacksOnSale());
    }

    /// <summary>
    /// Weeks turn on Monday at 00:00 UTC. From Friday noon that is 2.5 days away, from Monday noon
    /// 6.5, and from Thursday noon a year later 3.5.
    /// </summary>
    [Theory]
    [InlineData(2026, 12, 25, false, 3 * Day - Day / 2)]
    [InlineData(2026, 12, 28, true, 7 * Day - Day / 2)]
    [InlineData(2027, 12, 23, true, 4 * Day - Day / 2)]
    public void A_package_of_the_week_returns_with_the_next_one(int year, int month, int day, bool isBack, long secondsLeft)
    {
        // Both runs use this folder, so the later one reads what the first has saved.
        string folder = Directory.CreateTempSubdirectory("shop").FullName;
        using (var first = new PlayerRun(folder, _noon))
        {
            // Three purchases use up the week's stock.
            for (int i = 0; i < 3; i++) first.Player.BuySpecialPack();
            Assert.False(first.World.Project.Resolve<SpecialIAPHandler>().IsSpecialPackAvailableForSale());
            first.Player.Save();
        }
        using var later = new PlayerRun(folder, new DateTime(year, month, day, 12, 0, 0, DateTimeKind.Utc));
        var offers = later.World.Project.Resolve<SpecialIAPHandler>();
        Assert.Equal((isBack, secondsLeft), (offers.IsSpecialPackAvailableForSale(), offers.GetGapTimeOfRepeatablePack(SpecialPack)));
    }

    /// <summary>
    /// Rewards last through day 29. Day 30 has neither reward nor sale, and from day 31 the pack is
    /// sold again. A purchase 60 days in the future counts as still running.
    /// </summary>
    [Theory]
    [InlineData(0, false, true)]
    [InlineData(29, false, true)]
    [InlineData(30, false, false)]
    [InlineData(31, true, false)]
    [InlineData(-60, false, true)]
    public void The_attendance_pack_pays_for_its_days_and_can_then_be_had_again(int daysAgo, bool isForSale, bool hasReward)
    {
        using var run = new PlayerRun(now: _noon, before: record => record.Data.Shop.BuyAttendance(Stamp(_noon) - daysAgo * Day));
        var offers = run.World.Project.Resolve<SpecialIAPHandler>();
        Assert.Equal((isForSale, hasReward), (offers.IsAttendancePackAvailableForSale(), offers.IsAttendanceRewardEnable()));
    }

    [Fact]
    public void A_player_who_wants_no_more_offers_today_is_asked_again_tomorrow()
    {
        using var run = new PlayerRun();
        var offers = run.World.Project.Resolve<SpecialIAPHandler>();
        offers.ToggleSeeingForTheDay(true);
        Assert.True(offers.IsTempHideRecommendIAP);
        run.World.Project.Signals.Fire<DayChangedSignal>();
        Assert.False(offers.IsTempHideRecommendIAP);
    }

    /// <summary>
    /// Appends one node with a single star entry per win; zero levels leave the record untouched.
    /// </summary>
    static void Win(UserRecord record, int levels)
    {
        for (int i = 0; i < levels; i++)
        {
            var node = new LevelNode();
            node.Init();
            node.Stars.Add(111);
            record.Data.Level.Levels.Add(node);
        }
    }
}
