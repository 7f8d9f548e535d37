/*
 * Opens the home scene in a simulated game and checks which tab, window or notice the player then
 * meets. A test first shapes the player's record or the tracker, opens home, lets frames run and
 * then asks Screens, Home and Player for the outcome. What waits in Tracker is mostly put there
 * before the scene opens, because the windows come one by one while frames run and each holds back
 * the next until it is closed. Nothing moves between calls by itself: a check that depends on an
 * animation or a pending opening needs Frames, WaitFor or RunUntil before it.
 */
using Drellix.Game.Tests.PlayerData;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.Tests.UI.Home;

/// <summary>The home scene with its real content, as the game opens it.</summary>
public sealed class HomeScreenTests : HomeRun
{
    IScreenManager Screens => Game.Get<IScreenManager>();

    GameClientTracker Tracker => Game.Get<GameClientTracker>();

    /// <summary>
    /// Asked for anew at each use, so a test that opens home twice gets the presenter the manager
    /// holds at that moment and not one from the first visit.
    /// </summary>
    HomeScreenPresenter Home => Screens.GetPresenterByType<HomeScreenPresenter>()!;

    /// <summary>The copy with more changes wins at the next start, and the server may have a newer one.</summary>
    [Fact]
    public void Who_only_looks_around_has_changed_nothing()
    {
        // The wins, the promoted level, the ad views and the upgrade all come before the count is
        // taken, so that there is progress to look at but none of it is counted as a change of the
        // second visit.
        for (int level = 0; level < 5; level++) Player.CompleteLevel(level, LevelDifficulty.Easy, 111);
        Player.RefreshPromotedLevel();
        int milestone = Game.Get<AdsPackBlueprint>().GetMilestoneView();
        for (int i = 0; i < milestone; i++) Player.IncreaseAdsPackView(milestone);
        Game.World.Project.Signals.Fire(new UpgradeSuccessfulSignal());
        OpenHome();
        LookAtPass();
        // The first look may still write down what it finds, such as missions that are now
        // complete. Only the second visit, which does the same again, has to leave the count where
        // it is.
        long changes = Game.Get<UserRecord>().Other.Sequence;
        Game.Open(SceneNames.Home);
        LookAtPass();
        Assert.Equal(changes, Game.Get<UserRecord>().Other.Sequence);

        void LookAtPass()
        {
            Screens.OpenScreen<BattlePassPresenter, BattlePassModel>(new BattlePassModel());
            Game.World.Loop.Frames(60);
            // Makes sure that there is a finished mission to be seen. Without one, an unchanged
            // count would prove little.
            Assert.True(Player.IsAnyMissionBPCompleted(0));
        }
    }

    [Fact]
    public void Back_leads_to_the_home_tab_first_and_then_out_of_the_game()
    {
        OpenHome();
        Home.OnClick_OpenGaragePanel();
        Assert.Equal(NavigateBtnEnum.Garage, Home.GetCurrentTab());
        // Both buttons are asked, since the choice has to move from one to the other and not
        // merely be added.
        Assert.True(Home.GetNavigateButtonGarage().Chosen);
        Assert.False(Home.GetNavigateButtonHome().Chosen);

        PressBack();
        Assert.Equal(NavigateBtnEnum.Home, Home.GetCurrentTab());
        Assert.Equal(Home, Screens.CurrentScreen);
        // The same key now has another effect because the tab is already home: the first press
        // went from the garage to home, the second asks whether to leave.
        PressBack();
        Assert.True(Screens.PresenterIsShowing<UIPopupExitPresenter>());
    }

    [Fact]
    public void A_tab_that_is_chosen_as_soon_as_a_screen_has_closed_stays()
    {
        OpenHome();
        var screen = Game.WaitFor(Screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel()))!;
        Game.World.Loop.Frames(5);
        screen.CloseView();
        // No frame runs between the closing and the choice. What the closing still does in the
        // next five frames must not put the tab back to home.
        Home.OnClick_OpenGaragePanel();
        Game.World.Loop.Frames(5);
        Assert.Equal(NavigateBtnEnum.Garage, Home.GetCurrentTab());
    }

    [Fact]
    public void A_country_that_is_known_shows_its_flag_without_a_server()
    {
        // Has to be stored before home opens. The code is in capitals here, while the icon's path
        // has it in small letters: "FR" leads to "Flag/fr".
        InsecureDataServices.SetString("country_code", "FR");
        OpenHome();
        Assert.Equal("Flag/fr", Home.GetHomePanel().PlayerInfo.Flag!.Icon);
        Assert.True(Home.GetHomePanel().PlayerInfo.Flag!.Object.IsActive);
    }

    [Fact]
    public void The_notice_above_the_play_button_leaves_the_open_drawer_free()
    {
        OpenHome();
        var panel = Home.GetHomePanel().Object;
        // Either one may be switched off while nothing is on offer, so inactive objects are
        // searched too. Single also fails if a second drawer or notice line turns up, as the
        // comparison would then say too little.
        var drawer = (UIRect)panel.GetAllBelow<OfferDrawer>(withInactive: true).Single().Transform;
        var notice = (UIRect)panel.GetAllBelow<UIScrollManager>(withInactive: true).Single().Transform;
        Assert.False(drawer.CanvasArea.Touches(notice.CanvasArea));
    }

    /// <summary>As most missions of a day are.</summary>
    [Fact]
    public void The_battle_pass_calls_for_a_mission_that_is_done_at_a_stroke()
    {
        for (int level = 0; level < 5; level++) Player.CompleteLevel(level, LevelDifficulty.Easy, 1);
        // With this reward taken the dot is dark at first. If it were lit already, the mission
        // that is done later could not be seen to light it.
        Player.MarkRewardReceived(BattlePassRewardType.Common, 0, 0);
        OpenHome();
        var dot = Home.GetHomePanel().NotifyBattlePass!.Object;
        bool before = dot.IsSwitchedOn;
        Home.OnClick_OpenGaragePanel();
        // The mission is done while the garage is in view, and no frame runs before the dot is
        // read. It has to be lit by the handling of the two signals alone.
        Signals.Fire(new UpgradeSuccessfulSignal());
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Home });
        Assert.Equal((false, true), (before, dot.IsSwitchedOn));
    }

    [Fact]
    public void What_a_hurried_finger_asked_for_does_not_open_once_home_has_ended()
    {
        OpenHome();
        // The loading is only started here. The loop below drives it until the home scene can no
        // longer be found, and only then is the window asked for.
        Game.Get<SceneDirector>().LoadInnerLoadingScene("Level_0");
        Game.RunUntil(() => Game.World.Scenes.Find(SceneNames.Home) is null);
        // A request that comes too late is answered with null. It neither throws nor leaves a line
        // among the errors.
        Assert.Null(Game.WaitFor(Screens.OpenScreen<GachaPanelPresenter>()));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Coming_home_again_is_no_change_of_the_player()
    {
        OpenHome();
        // Gives the first visit time to write what it has to write, so that the count below
        // belongs to a player who has already arrived. The second visit gets even more frames in
        // which a stray change could show.
        Game.World.Loop.Frames(120);
        long before = Game.Get<UserRecord>().Other.Sequence;
        Game.Open(SceneNames.Home);
        Game.World.Loop.Frames(300);
        Assert.Equal(before, Game.Get<UserRecord>().Other.Sequence);
    }

    [Fact]
    public void Only_the_panel_in_view_is_drawn_and_the_vehicle_shows_on_two_tabs()
    {
        OpenHome();
        // The number of a tab serves as index into these children, so their order in the container
        // has to follow the values of NavigateBtnEnum.
        var panels = Home.View.SlidingPanelContainer.Transform.Children.Cast<UIRect>().ToArray();
        // In this order the vehicle has to vanish, come, vanish and come again: shop without,
        // garage with, event without, home with. Two tabs with a vehicle in a row would not show
        // that it returns.
        foreach (var tab in new[] { NavigateBtnEnum.Shop, NavigateBtnEnum.Garage, NavigateBtnEnum.Event, NavigateBtnEnum.Home })
        {
            Signals.Fire(new ChangeTabSignal { targetTab = tab });
            Game.World.Loop.Frames(20);
            // Compares whole lists, so a neighbour that is still drawn fails as surely as a
            // missing panel. The 20 frames before give the slide time to end, and the centre may
            // be off by a tenth.
            Assert.Equal([panels[(int)tab]], panels.Where(panel => panel.IsShown));
            Assert.Equal(0, panels[(int)tab].Centre.X, 0.1f);
            Assert.Equal(tab is NavigateBtnEnum.Home or NavigateBtnEnum.Garage, Game.World.Scenes.FindFirst<VehicleView>() is not null);
        }
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void What_waited_for_the_player_opens_in_turn_and_what_cannot_open_is_passed_over()
    {
        // Stands first in the line and has no view that could be loaded. If the queue stopped at
        // it, the welcome behind it would not be reached.
        Tracker.AddScreenToOpen(typeof(HomelessPresenter));
        Tracker.AddScreenToOpen(typeof(ToastConfirmPresenter), new NoticeModel { content = "Welcome" }, NavigateBtnEnum.Garage);
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => Screens.PresenterIsShowing<ToastConfirmPresenter>());
        Assert.Equal(NavigateBtnEnum.Garage, Home.GetCurrentTab());
        // The calendar is due as well but has to wait for the open notice. Two windows at once
        // would break the turn.
        Assert.False(Screens.PresenterIsShowing<CheckMonthlyRewardPresenter>());

        Screens.CloseCurrentScreen();
        Game.RunUntil(() => Screens.PresenterIsShowing<CheckMonthlyRewardPresenter>());
        // The garage was asked for by the notice alone, so the tab is home again when the calendar
        // comes.
        Assert.Equal(NavigateBtnEnum.Home, Home.GetCurrentTab());
        Screens.CloseCurrentScreen();
        Game.World.Loop.Frames(60);
        Assert.False(Tracker.HasScreenToOpen);
        Assert.Equal(Home, Screens.CurrentScreen);
    }

    [Fact]
    public void What_waited_for_the_player_grows_before_his_eyes()
    {
        Game.Open(SceneNames.Home);
        // Stops as soon as the window counts as showing, which is when its growth should have just
        // begun. A scale above 0.6 would mean that most of it had passed unseen.
        Game.RunUntil(() => Screens.PresenterIsShowing<CheckMonthlyRewardPresenter>());
        Assert.InRange(Screens.GetPresenterByType<CheckMonthlyRewardPresenter>()!.View.RectTransform.LocalScale.X, 0, 0.6f);
    }

    [Fact]
    public void Who_goes_to_the_garage_after_a_battle_gets_there_when_no_window_is_left()
    {
        Tracker.TabAtHome = NavigateBtnEnum.Garage;
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => Screens.PresenterIsShowing<CheckMonthlyRewardPresenter>());
        // The wish for the garage is kept back while a window is open, and is fulfilled only after
        // the last one has closed.
        Assert.Equal(NavigateBtnEnum.Home, Home.GetCurrentTab());
        Screens.CloseCurrentScreen();
        Game.RunUntil(() => Home.GetCurrentTab() == NavigateBtnEnum.Garage);
        // The wish is used up when it is fulfilled. If it stayed, the next visit would lead to the
        // garage too.
        Assert.Null(Tracker.TabAtHome);
    }

    /// <summary>He was faster than the windows that opened before.</summary>
    [Fact]
    public void Who_has_left_home_before_he_came_to_the_garage_is_not_led_there_the_next_time()
    {
        Tracker.TabAtHome = NavigateBtnEnum.Garage;
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => Screens.PresenterIsShowing<CheckMonthlyRewardPresenter>());
        // As a battle does that begins.
        Tracker.ClearLaterScreens();
        OpenHome();
        // Leaves enough time for a wish that had survived to be carried out. Clearing the later
        // screens has to drop TabAtHome along with the windows.
        Game.World.Loop.Frames(60);
        Assert.Equal(NavigateBtnEnum.Home, Home.GetCurrentTab());
    }

    /// <summary>Such as a lesson that brings vehicles, an offer for a chapter that he has not won, and the level at which the map opens.</summary>
    [Fact]
    public void Nothing_that_waited_for_the_player_before_comes_to_the_one_who_takes_his_place()
    {
        // Fetched before the wins, because the test counts on it to hold a player who has done
        // nothing. What follows, up to the lesson in the tracker, belongs to the one who is
        // replaced.
        var beginner = new NetworkUserRecord().FetchLocal(Game.Get<UserRecord>());
        for (int level = 0; level < 20; level++) Player.CompleteLevel(level, LevelDifficulty.Easy, 111);
        Tracker.SetCurrentLevel(19, LevelDifficulty.Easy);
        Tracker.SetWinZone(1);
        Tracker.AddScreenToOpen(typeof(TutorialNavigateToUnlockVehicleSlotPresenter));
        SceneDirector.SetCurrentScene(SceneNames.Home);
        var records = Game.Get<RecordExchange>();
        records.Replace(beginner, basement: null);
        // Comes after the replacement, so that whoever hears of it finds the beginner's record in
        // place.
        records.Announce();
        OpenHome();
        Game.World.Loop.Frames(120);
        // No offer lies above home, no lesson runs and only one vehicle is owned. The three are
        // compared as one tuple, so a failure shows them all together.
        Assert.Equal((Home, false, 1), (Screens.CurrentScreen, CanvasTutorials.IsBusy, Player.GetVehicles().Count));
        // The map has to begin at level 0, although level 19 was set in the tracker for the player
        // before.
        Assert.Equal(0, Game.WaitFor(Screens.OpenScreen<SelectLevelPresenter>())!.GetCurrentLevelButton.LevelIndex);
    }

    [Fact]
    public void The_advice_on_a_level_leads_to_the_garage_and_back_leads_home()
    {
        OpenHome();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        Game.WaitFor(Screens.OpenScreen<SelectLevelPresenter>());
        var info = Game.WaitFor(Screens.OpenScreen<UILevelInfoPresenter, LevelInfoModel>(new LevelInfoModel()))!;
        // Two screens lie above home here, the map and the advice. This one click has to clear
        // both away, or home would not be the current screen below.
        info.View.GarageBtn.Click();
        Game.World.Loop.Frames(60);
        Assert.Equal(NavigateBtnEnum.Garage, Home.GetCurrentTab());
        Assert.Equal(Home, Screens.CurrentScreen);
        PressBack();
        Assert.Equal(NavigateBtnEnum.Home, Home.GetCurrentTab());
    }

    [Fact]
    public void An_offer_that_waits_for_its_turn_may_be_gone_when_that_comes()
    {
        OpenHome();
        Player.AddDynamicPackage(PackageOffers.ChapterCompletion, 0, TimeUtils.GetCurrentTimestampInSeconds());
        Game.Get<SpecialIAPHandler>().ToggleSeeingForTheDay(false);
        // Keeps the place above home taken, so that the offer can only be put in the line and not
        // be opened.
        Game.WaitFor(Screens.OpenScreen<UIPopupExitPresenter>());
        var arrivals = Home.View.World.Scenes.Active.Container.Resolve<ArrivalQueue>();
        arrivals.StartVisit();
        // The task is kept and not waited for, since the test has to act while the visit is still
        // under way.
        var visit = arrivals.Run(Home, default);
        Game.RunUntil(() => Tracker.HasScreenToOpen);

        // The order matters: the line is emptied while the popup still holds it up. Closing the
        // popup first would give the offer its turn.
        Tracker.ClearLaterScreens();
        Screens.CloseCurrentScreen();
        Game.RunUntil(() => visit.IsCompleted);
        // A task that failed is completed too, so only the missing exception tells that the visit
        // ended well.
        Assert.Null(visit.Exception);
        Assert.Equal(Home, Screens.CurrentScreen);
    }

    [Fact]
    public void A_lesson_comes_in_place_of_the_way_back_to_a_mission()
    {
        // Added first and yet not the one that opens: the lesson that is added after it takes
        // precedence. Reaching the end of the wait is the whole check.
        Tracker.AddScreenToOpen(typeof(UIMissionInfoPresenter), new MissionLevelInfoModel(), NavigateBtnEnum.Event);
        Tracker.AddScreenToOpen(typeof(TutorialNavigateToDroneEquipPresenter));
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => Screens.PresenterIsShowing<TutorialNavigateToDroneEquipPresenter>());
    }

    [Fact]
    public void Whoever_hides_the_offers_for_a_day_still_comes_back_to_the_map()
    {
        while (Player.GetMaxReachedLevel() < 6) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        // Takes the day of the calendar beforehand, so that its window does not come between home
        // and the map.
        Player.CheckMonthlyLogin();
        Tracker.SetCurrentLevel(5, LevelDifficulty.Easy);
        Tracker.AddScreenToOpen(typeof(SelectLevelPresenter));
        // Makes sure that an offer is there to compete with the map. Without a pack on sale the
        // map would open unhindered and the test would say nothing.
        Assert.NotEmpty(Game.Get<SpecialIAPHandler>().GetPacksOnSale());
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => Screens.PresenterIsShowing<SelectLevelPresenter>());
    }

    [Fact]
    public void What_an_offer_brings_is_seen_before_anything_else_opens()
    {
        Player.CheckMonthlyLogin();
        for (int level = 0; level < 5; level++) Player.CompleteLevel(level, LevelDifficulty.Easy, 111);
        Tracker.AddScreenToOpen(typeof(PackageAttendancePresenter), new BasePackageModel());
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => Screens.PresenterIsShowing<PackageAttendancePresenter>());
        Game.World.Loop.Frames(12);
        Screens.GetPresenterByType<PackageAttendancePresenter>()!.View.BuyBtn.Click();
        // The order is what is tested: first what was bought, then the attendance window, and last
        // the account level that the five wins have earned. Each has to be closed before the next
        // can come.
        foreach (var next in new[] { typeof(ReceivedResourcePresenter), typeof(CheckAttendancePresenter), typeof(AccountLvUpPresenter) })
        {
            Game.World.Loop.Frames(60);
            Assert.Equal(next, Screens.CurrentScreen!.GetType());
            Screens.CloseCurrentScreen();
        }
    }

    [Fact]
    public void The_second_calendar_waits_for_the_first_victory()
    {
        // With the introduction marked as done, no lesson takes the place of the calendar, and
        // home can be the current screen.
        Player.SetCompleteStep((int)TutorialIndex.IntroGuide);
        Game.Open(SceneNames.Home);
        Game.World.Loop.Frames(60);
        Assert.Equal(Home, Screens.CurrentScreen);
        // The day is still to be claimed, so the calendar stayed away for want of a victory and
        // not because it was already done.
        Assert.True(Player.CanCheckMonthlyLogin());

        Player.CompleteLevel(0, LevelDifficulty.Easy, 111);
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => Screens.PresenterIsShowing<CheckMonthlyRewardPresenter>());
    }

    [Fact]
    public void A_new_account_level_is_celebrated_at_home_once()
    {
        Player.CheckMonthlyLogin();
        for (int level = 0; level < 3; level++) Player.CompleteLevel(level, LevelDifficulty.Easy, 111);
        Assert.True(Player.CheckToRefreshPromotedLevel());
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => Screens.PresenterIsShowing<AccountLvUpPresenter>());
        // The back key does not close this window, as the reward has yet to be claimed. The bonus
        // window that follows does give way to it.
        PressBack();
        Assert.True(Screens.PresenterIsShowing<AccountLvUpPresenter>());
        int cash = Player.GetCash();
        var claim = Screens.GetPresenterByType<AccountLvUpPresenter>()!.View.ConfirmBtn;
        claim.Click();
        // The second click comes in the same frame, before the window can close. The 100 cash must
        // be paid once all the same.
        claim.Click();
        Assert.Equal(cash + 100, Player.GetCash());
        Game.World.Loop.Frames(60);
        Assert.False(Player.CheckToRefreshPromotedLevel());
        Assert.True(Screens.PresenterIsShowing<AccountLvBonusPresenter>());
        PressBack();
        Game.World.Loop.Frames(60);
        Assert.Equal(Home, Screens.CurrentScreen);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_day_of_the_calendar_gives_its_reward_once()
    {
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => Screens.PresenterIsShowing<CheckMonthlyRewardPresenter>());
        // Read after the window has opened and before the click, so that the difference is the
        // reward of the day alone.
        int coins = Player.GetCoin();
        var first = Screens.GetPresenterByType<CheckMonthlyRewardPresenter>()!.View.AttendanceDayBtns[0].Object.GetBelow<Button>()!;
        Game.World.Loop.Frames(2);
        first.Click();
        first.Click();
        Assert.Equal(Game.Get<MonthlyRewardBlueprint>()[0].Reward.Amount, Player.GetCoin() - coins);
        Assert.False(Player.CanCheckMonthlyLogin());
        // Reads the coins and the number of claimed days once more as they are found after the
        // game was killed. They have to be saved together: a claim without its coins would lose
        // the reward, coins without the claim would give it twice.
        Assert.Equal((Player.GetCoin(), 1), RunAfterKill.See(Game.World, static player => (player.GetCoin(), player.GetMonthlyLoginReward().RewardTimes)));
    }

    [Fact]
    public void What_a_day_of_the_attendance_pack_gave_outlives_a_crash()
    {
        OpenHome();
        Player.BuyAttendancePack(TimeUtils.GetCurrentTimestampInSeconds());
        Game.WaitFor(Screens.OpenScreen<CheckAttendancePresenter>());
        Game.World.Loop.Frames(2);
        Screens.GetPresenterByType<CheckAttendancePresenter>()!.View.AttendanceDayBtns[0].Object.GetBelow<Button>()!.Click();
        // Built after the click, so the cash already includes what the day gave. The true stands
        // for day 0 being marked as received.
        var claimed = (Player.GetCash(), true);
        Assert.Equal(claimed, RunAfterKill.See(Game.World, static player => (player.GetCash(), player.CheckReceivedAttendanceRewardAtDay(0))));
    }

    [Fact]
    public void An_ad_doubles_the_day_when_it_is_watched_to_its_end()
    {
        int day = Game.Get<MonthlyRewardBlueprint>().Values.First(row => row.Bonus).ID;
        // The number of days claimed is also the index of the next one: with 0 claimed, row 0 is
        // due. Setting it to the ID of the first row with a bonus makes that row the one of today.
        Player.GetMonthlyLoginReward().RewardTimes = day;
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => Screens.PresenterIsShowing<CheckMonthlyRewardPresenter>());
        var reward = Game.Get<MonthlyRewardBlueprint>()[day].Reward;
        int before = Player.GetResourceWithType(reward.Type, reward.ItemID);
        var button = Screens.GetPresenterByType<CheckMonthlyRewardPresenter>()!.View.DropdownCheck.AdsBtn;
        Game.World.Loop.Frames(5);
        button.Click();
        Game.World.Loop.Frames(60);
        // Closes the ad after about 60 frames, before its end. Nothing may have been given, and
        // the button has to work again afterwards.
        Screens.CloseCurrentScreen();
        Game.World.Loop.Frames(5);
        Assert.Equal(before, Player.GetResourceWithType(reward.Type, reward.ItemID));

        button.Click();
        // Lets 300 frames pass, which is enough for the ad to end. A reward of 10 would then have
        // brought 20.
        Game.World.Loop.Frames(60 * 5);
        Assert.Equal(2 * reward.Amount, Player.GetResourceWithType(reward.Type, reward.ItemID) - before);
        Assert.False(Player.CanCheckMonthlyLogin());
        // Closed by its type and not as the current screen, because the calendar has to stay open
        // beneath it.
        Screens.CloseScreen<ReceivedResourcePresenter>();
        Assert.False(button.Transform.Parent!.Parent!.Object.IsActive);
        Assert.True(Screens.PresenterIsShowing<CheckMonthlyRewardPresenter>());
        Assert.Equal("", Game.Errors);
    }

    /// <summary>
    /// Sends both halves of the key press before any frame runs, then gives the game two frames to
    /// act on it. Without them a check right after the call would still see the old screen.
    /// </summary>
    void PressBack()
    {
        Game.World.Input.PressKey(Key.Escape);
        Game.World.Input.ReleaseKey(Key.Escape);
        Game.World.Loop.Frames(2);
    }

    /// <summary>
    /// Names a view that does not exist and is otherwise a proper popup, so that opening it fails
    /// at the view and at nothing else.
    /// </summary>
    [PopupInfo("NoSuchView", isCloseWhenTapOutside: true)]
    sealed class HomelessPresenter(SignalBus signalBus) : BasePopupPresenter<UIPopupExit>(signalBus)
    {
        public override void BindData()
        {
        }
    }
}
