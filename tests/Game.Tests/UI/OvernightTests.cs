/*
 * Moves the game's clock over the end of a day, week, month or season and checks that windows show
 * what holds from then on. SkipTo sets the time and lets the game take it in, Open opens a screen
 * by its type, and LookAt turns it into a text that can be compared. One more test goes the other
 * way: looking at what time has finished must leave the sequence number of the player's record as
 * it was. Time only runs forward within a test, so the order of the skips matters.
 */
using System.Text.RegularExpressions;
using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.Tests.UI;

public sealed partial class OvernightTests : HomeRun
{
    IScreenManager Screens => Game.Get<IScreenManager>();

    BasementRecordManager Base => Game.Get<BasementRecordManager>();

    /// <summary>He sees in the morning what he would see if he opened it then.</summary>
    [Fact]
    public void Who_leaves_a_screen_open_overnight_sees_the_new_day()
    {
        (Type Screen, object? Model)[] screens =
        [
            (typeof(PlayerTaskPresenter), null), (typeof(CheckMonthlyRewardPresenter), null), (typeof(CheckAttendancePresenter), null),
            (typeof(FirstLoginIntervalPresenter), null), (typeof(PurchaseBattlePassPresenter), new BattlePassModel()),
            (typeof(PopupRewardWithAdsPresenter), null), (typeof(PopupDailyAdsPackPresenter), null), (typeof(RefillGasPresenter), null),
            (typeof(EquipmentEnhancePackagePresenter), new BasePackageModel()), (typeof(SpecialCashPackagePresenter), new BasePackageModel()),
            (typeof(MissionPanelPresenter), new MissionModel()), (typeof(UIMissionInfoPresenter), new MissionLevelInfoModel()),
            (typeof(BarrackPresenter), null),
        ];
        while (Player.GetMaxReachedLevel() < 60) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        Player.RefreshPromotedLevel();
        OpenHome();
        // The last evening of a week and of a season.
        var evening = new DateTime(2026, 12, 27, 23, 30, 30, DateTimeKind.Utc);
        foreach (var (screen, model) in screens)
        {
            // The clock goes first, so that what is used up belongs to this evening and not to an
            // earlier day.
            SkipTo(evening);
            UseUpTheDay();
            var shown = Open(screen, model);
            // Nine hours later it is 8:30 in the morning of the next day, with the screen still
            // open.
            SkipTo(evening.AddHours(9));
            // Read before the screen is closed. The same screen, opened afresh at the same time,
            // then tells what it should have shown.
            string left = LookAt(shown);
            shown.CloseView();
            Game.World.Loop.Frames(30);
            Assert.Equal(LookAt(Open(screen, model)), left);
            shown.CloseView();
            // Four whole weeks, so it is a Sunday evening again for the next screen: 27 December
            // is followed by 24 January.
            evening = evening.AddDays(28);
        }
    }

    [Fact]
    public void What_there_is_once_a_month_comes_back_at_its_end()
    {
        while (Player.GetMaxReachedLevel() < 60) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        OpenHome();
        SkipTo(new DateTime(2026, 12, 31, 23, 30, 0, DateTimeKind.Utc));
        // Bought before the window opens, so its button is off from the start.
        Player.BuyMonthlyPack();
        var take = ((SpecialCashPackagePresenter)Open(typeof(SpecialCashPackagePresenter), new BasePackageModel())).View.BuyBtn;
        Assert.True(take.IsOff);
        // The window is not opened again: the button that was off must come back by itself in the
        // first half hour of the month.
        SkipTo(new DateTime(2027, 1, 1, 0, 30, 0, DateTimeKind.Utc));
        Assert.False(take.IsOff);
    }

    /// <summary>He would pay for levels of the next one, and miss the rewards of the pass that the window had shown.</summary>
    [Fact]
    public void Levels_of_the_battle_pass_are_sold_until_its_season_ends()
    {
        OpenHome();
        // Taken from the table, so the test follows the season that is set there.
        var end = TimeUtils.GetDateTimeFromTimestamp(Game.Get<PlayerBattlePassBlueprint>()[0].EndTime);
        SkipTo(end.AddMinutes(-30));
        var levels = Open(typeof(PurchaseLevelPresenter), new BattlePassModel());
        Assert.Equal(ScreenStatus.Opened, levels.ScreenStatus);
        SkipTo(end.AddMinutes(30));
        // Nobody has closed the window here. It has to do so itself when the season ends.
        Assert.Equal(ScreenStatus.Closed, levels.ScreenStatus);
    }

    /// <summary>Its countdown goes on behind whatever the player looks at then.</summary>
    [Fact]
    public void An_offer_that_was_closed_sold_out_rests_when_there_is_more()
    {
        while (Player.GetMaxReachedLevel() < 60) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        OpenHome();
        SkipTo(new DateTime(2026, 12, 27, 23, 30, 0, DateTimeKind.Utc));
        while (Game.Get<SpecialIAPHandler>().IsSpecialPackAvailableForSale()) Player.BuySpecialPack();
        // Opened when nothing is left to sell, then closed. The next midnight brings new packs
        // while the window is out of sight.
        Open(typeof(EquipmentEnhancePackagePresenter), new BasePackageModel()).CloseView();
        SkipTo(new DateTime(2026, 12, 28, 0, 30, 0, DateTimeKind.Utc));
        // Nothing on the screen would tell that the closed window still works on its rewards, so a
        // warning that names RewardGroup is looked for in the log.
        Assert.DoesNotContain(Game.World.Log.Lines, static line => line.Level == LogLevel.Warning && line.Text.Contains(nameof(RewardGroup)));
    }

    [Fact]
    public void An_ad_for_one_more_trip_counts_also_on_the_next_day()
    {
        OpenHome();
        int trips = 0;
        var evening = new DateTime(2027, 1, 24, 23, 50, 0, DateTimeKind.Utc);
        // The trip costs two ads. The first is watched at 23:50 and the second at 0:10, so the
        // trip comes only if the first one still counts after midnight.
        SkipTo(evening);
        Watch();
        SkipTo(evening.AddMinutes(20));
        Assert.Equal(0, trips);
        Watch();
        Assert.Equal(1, trips);

        void Watch()
        {
            // The window is opened anew for each ad, so the count cannot live in the window's
            // model.
            var window = (BuyMoreWindowPresenter)Open(typeof(BuyMoreWindowPresenter), new BuyMoreWindowModel
            {
                adRequire = 2, RequireResource = new ResourceRecord(ResourceType.Cash, 0, 100, 0), callbackFunction = () => trips++,
            });
            window.View.WatchAdBtn.Button.Click();
            // Gives the ad time to appear. Without these frames the wait below could end before it
            // had begun.
            Game.World.Loop.Frames(30);
            Game.RunUntil(() => !Screens.PresenterIsShowing<AdPanelPresenter>());
            Game.World.Loop.Frames(10);
        }
    }

    /// <summary>Whoever has only looked at his other device would else be asked which of two copies he wants to keep.</summary>
    [Fact]
    public void A_look_at_what_has_come_by_itself_counts_nothing()
    {
        (Type Screen, object? Model)[] screens =
        [
            (typeof(BarrackPresenter), null), (typeof(TechLabPresenter), new FocusModel { tab = ItemType.Attachment }),
            (typeof(FactoryPresenter), new FactoryOpenModel()), (typeof(ServiceCenterPresenter), new ServiceCenterOpenModel()),
            (typeof(StaffManagerPresenter), new StaffMngScreenModel()), (typeof(BattlePassPresenter), new BattlePassModel()),
            (typeof(SkillInfoPresenter), new SkillInfoModel { id = Player.GetVehicleIDAtSlot(0) }),
        ];
        while (Player.GetMaxReachedLevel() < 60) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        // That one he has found out by himself.
        foreach (var lesson in Enum.GetValues<TutorialIndex>().Where(static each => each != TutorialIndex.Attachment)) Player.SetCompleteStep((int)lesson);
        // The inner call puts the attachment into the inventory and returns its ID, which the
        // outer call needs to place it in slot 0.
        Player.AddAttachmentMapIDAtSlot(Player.AddAttachmentToInventory(0, 0, "test"), 0);
        // The ranks go round from 0 to 6: number 9, for example, gets rank 2.
        for (int i = 0; i < 30; i++) Base.SaveNewStaff(Base.CreateNewStaffWithRank(i % 7, 0, -1));
        OpenHome();
        var craft = BeginWhatEndsByItself();
        // Eight days are enough for all that was begun to end.
        SkipTo(TimeUpdater.Now.AddDays(8));
        // Read after the skip, so that whatever changed the record during those days is already in
        // it. From here on the number must not move.
        long done = Game.Get<UserRecord>().Other.Sequence;
        // As the card of a patient does.
        Base.DischargeInjuredStaff(out int recovered);
        // The tabs of home are looked at as well, each long enough to show what has come.
        foreach (var tab in new[] { NavigateBtnEnum.Garage, NavigateBtnEnum.Base })
        {
            Signals.Fire(new ChangeTabSignal { targetTab = tab });
            Game.World.Loop.Frames(130);
        }
        foreach (var (screen, model) in screens) Open(screen, model).CloseView();
        Game.World.Scenes.Active.Container.Resolve<MissionTickets>().OnDay(static () => { });
        Game.Get<SpecialIAPHandler>().GetAvailablePacks();
        Base.SetNewStaffInspected(Base.GetAllStaff()[0].ID);
        Player.SetNewVehicleInspectedByMapID(Player.GetVehicleMapIDAtSlot(0));
        // Proves that the recovery, the trip, the factory's rank and the craft have really ended.
        // If nothing had come by itself, an unchanged number would mean little.
        Assert.Equal((1, 1, 2, CraftItemState.CRAFTED),
            (recovered, Base.GetNumberCompletedDeployment(), Base.GetRankFacility(FacilityType.Factory), craft.State));
        Assert.Equal(done, Game.Get<UserRecord>().Other.Sequence);
    }

    /// <returns>What the tech lab builds.</returns>
    CraftItemRecord BeginWhatEndsByItself()
    {
        const int chapterOffer = 7;
        // One starting time for what is begun here with a time of its own.
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        Player.MinusMissionTicket(0);
        Player.SetNewSkillNotifyByMapID(Player.GetVehicleIDAtSlot(0), 0);
        Player.AddDynamicPackage(chapterOffer, 0, now);
        Player.UpdateBattlePassMissionProgress(0, TaskMissionType.BPSeasonal, 0, 1000, TaskStatus.Doing);
        Base.SetStartTimeUpRankFacility(FacilityType.Factory, now);
        // A success rate of 1 leaves nothing to chance. The first of the staff goes on this trip
        // and the second falls ill below, so the two do not get in each other's way.
        Base.SendDeployment(Base.GetBarrackRecord().GetListDeployment()[0].ID, [Base.GetAllStaff()[0]], successRate: 1, predictLoss: 0);
        Base.AddStaffToMedicalBay(Base.GetAllStaff()[1], StaffState.ILL, now);
        var craft = Base.GetCraftItemRecord(Base.GetCraftBlueprintByID(ItemType.Attachment, 0));
        // The state is set directly, without the window of the tech lab or its costs. The caller
        // reads the same record after the skip to see whether it is finished.
        Base.SetStateToCraftItem(craft.ID, CraftItemState.CRAFTING);
        return craft;
    }

    /// <summary>
    /// Turns a point in time into the distance from now, which is what the clock takes. The 130
    /// frames, a little over two seconds, let open screens notice the change.
    /// </summary>
    void SkipTo(DateTime time)
    {
        Game.Get<TimeUpdater>().Skip(time - TimeUpdater.Now);
        Game.World.Loop.Frames(130);
    }

    /// <summary>
    /// Takes and buys what a day allows. Otherwise a window could look the same before and after
    /// midnight, and one that missed the change would pass.
    /// </summary>
    void UseUpTheDay()
    {
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        Player.IncreaseEnergyBoughtTimes();
        Player.IncreaseAdsPackView(60);
        Player.IncreaseDailyAdsPackView(60);
        while (Player.GetMissionTicketsRemaining(0) > 0) Player.MinusMissionTicket(0);
        while (Game.Get<SpecialIAPHandler>().IsSpecialPackAvailableForSale()) Player.BuySpecialPack();
        Player.BuyAttendancePack(now);
        Player.AddAttendanceCheck(0);
        Player.SetLastRewardTimestamp(now);
        Player.CheckMonthlyLogin();
        Player.ClaimAllDailyTask(out _);
        // Takes away one of the trips that can still be made.
        Game.Get<BasementRecordManager>().AddDeploymentCanDo(-1);
    }

    /// <summary>
    /// Works for screens with and without a model: null selects the call that takes none. The
    /// frames afterwards let the opening finish before anybody looks.
    /// </summary>
    IScreenPresenter Open(Type screen, object? model)
    {
        var opening = model is null ? Screens.OpenScreen<IScreenPresenter>(screen) : Screens.OpenScreen<IScreenPresenter>(screen, model);
        var shown = Game.WaitFor(opening)!;
        Game.World.Loop.Frames(130);
        return shown;
    }

    /// <summary>What a screen says, without the seconds of its clocks. What home has shown over it meanwhile is closed.</summary>
    string LookAt(IScreenPresenter screen)
    {
        // Ends after five windows at the latest, so a screen that never comes to the top cannot
        // hold up the test for good.
        for (int i = 0; i < 5 && Screens.CurrentScreen != screen; i++)
        {
            Screens.CloseCurrentScreen();
            Game.World.Loop.Frames(30);
        }
        // The view is found by its place among the children of the root, so the screen has to be
        // open when this is called.
        var top = Screens.CurrentRootScreen.Children[screen.ViewSiblingIndex].Object;
        // Each text gives a line with the name of its object, what it says, and whether it is a
        // button that is off. A button that wrongly stays off is thus noticed even if its words
        // are right.
        var texts = top.GetAllBelow<TextWidget>()
            .Select(static each => $"{each.Object.Name} {Seconds().Replace(each.Text, "")} {each is Button { IsOff: true }}");
        return string.Join("\n", texts.Prepend(top.Name));
    }

    /// <summary>
    /// Cuts the last colon and two digits from the end of a text: "08:29:41" becomes "08:29", and
    /// "5 : 07" becomes "5". Without it, the frames between two looks could make equal windows
    /// differ.
    /// </summary>
    [GeneratedRegex(@" ?: ?\d\d$")]
    private static partial Regex Seconds();
}
