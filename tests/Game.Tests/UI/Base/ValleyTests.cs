/*
 * Checks the base tab of the home scene: its gate, its buildings and their info box, the camera
 * over the valley, and the notices. Most tests begin with OpenBase, which prepares a player with
 * enough people and resources and goes to the tab; those about the gate or about earlier work
 * prepare their own. Actions go in as signals, presses and clicks, and Frames gives animations and
 * loading the time to follow. Preparation has to come before OpenHome where the scene reads it
 * while starting.
 */
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.Tests.UI.Base;

/// <summary>The tab "Base" of the home scene, with a clock that jumps.</summary>
public sealed class ValleyTests : HomeRun
{
    const string Where = "test";

    BasementRecordManager Base => Game.Get<BasementRecordManager>();

    IScreenManager Screens => Game.Get<IScreenManager>();

    bool IsValleyShown => Game.World.Scenes.FindFirst<PanZoom>() is not null;

    /// <summary>
    /// True whenever no BaseLock is found, so it says something only after the base tab has been
    /// opened.
    /// </summary>
    bool IsGateOpen => Game.World.Scenes.FindFirst<BaseLock>() is null;

    [Theory]
    [InlineData(19, false)]
    [InlineData(20, true)]
    public void The_base_opens_with_twenty_people(int people, bool opens)
    {
        Hire(people);
        OpenHome();
        GoTo(NavigateBtnEnum.Base);
        // Even with twenty people the gate is still shut when the tab appears. It opens during the
        // frames that follow, and a tutorial starts with it.
        Assert.False(IsGateOpen);
        Frames(250);
        Assert.Equal((opens, opens), (IsGateOpen, CanvasTutorials.IsBusy));
        Assert.Equal("", Game.Errors);
    }

    /// <summary>Its sign leads to draws that bring some.</summary>
    [Fact]
    public void The_gate_opens_for_people_who_came_on_a_screen_above_it()
    {
        Hire(19);
        OpenHome();
        GoTo(NavigateBtnEnum.Base);
        var draws = Game.WaitFor(Screens.OpenScreen<GachaPanelPresenter>())!;
        Frames(30);
        // The twentieth person comes while the draw screen covers the base, so the gate has to
        // count again after that screen is closed.
        Hire(1);
        draws.CloseView();
        Frames(280);
        Assert.True(IsGateOpen);
    }

    [Fact]
    public void The_valley_shows_only_on_its_tab_and_under_no_screen()
    {
        OpenBase();
        Assert.True(IsValleyShown);
        Assert.Null(Game.World.Scenes.FindFirst<VehicleView>());
        Signals.Fire(new ChangeStateBasementArea { isHide = true });
        Assert.False(IsValleyShown);
        Signals.Fire(new ChangeStateBasementArea { isHide = false });
        Assert.True(IsValleyShown);
        GoTo(NavigateBtnEnum.Garage);
        // The same signal that shows the valley on its own tab must not bring it up over the
        // garage.
        Signals.Fire(new ChangeStateBasementArea { isHide = false });
        Assert.False(IsValleyShown);
        Assert.NotNull(Game.World.Scenes.FindFirst<VehicleView>());
    }

    [Fact]
    public void A_building_is_paid_once_and_finished_when_the_player_comes_back()
    {
        OpenBase();
        int fuel = Player.GetResourceWithType(ResourceType.FuelResource, 0), price = Base.GetUpRankResourceRecords(FacilityType.Factory, 2)[0].Amount;
        var factory = Game.WaitFor(Screens.OpenScreen<OverviewFactoryInfoPresenter>())!;
        Frames(2);
        factory.View.ExpandBtn.Button.Click();
        // The second click comes before any frame has passed and must not take the price again.
        // The rank stays 1, because the building only starts here.
        factory.View.ExpandBtn.Button.Click();
        Assert.Equal((fuel - price, 1), (Player.GetResourceWithType(ResourceType.FuelResource, 0), Base.GetRankFacility(FacilityType.Factory)));
        Assert.False(Screens.PresenterIsShowing<OverviewFactoryInfoPresenter>());

        GoTo(NavigateBtnEnum.Home);
        Game.Get<TimeUpdater>().Skip(TimeSpan.FromHours(3));
        Frames(90);
        // The time is over, but the rank does not rise while the player stays on another tab.
        Assert.Equal(1, Base.GetRankFacility(FacilityType.Factory));
        int finished = 0;
        Game.Signals.Subscribe<CompleteUpRankFacility>(() => finished++);
        GoTo(NavigateBtnEnum.Base);
        // Coming back to the tab finishes the work: one signal, rank 2 and nothing in progress any
        // more.
        Assert.Equal((1, 2, false), (finished, Base.GetRankFacility(FacilityType.Factory), Base.IsExpanding(FacilityType.Factory)));
        Assert.Equal("", Game.Errors);
    }

    /// <summary>A lesson wants to show it.</summary>
    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 1)]
    public void A_building_that_is_finished_just_as_its_screen_opens_leads_back_to_the_valley(bool isTaught, int rank)
    {
        // With all lessons done, no tutorial holds on to the building screen. Otherwise the screen
        // stays open and the rank waits at 1.
        if (!isTaught)
            foreach (var lesson in Enum.GetValues<TutorialIndex>()) Player.SetCompleteStep((int)lesson);
        OpenBase();
        // A start at second 1 lies so far back that the work is due at once.
        Base.SetStartTimeUpRankFacility(FacilityType.Factory, 1);
        Game.WaitFor(Screens.OpenScreen<OverviewFactoryInfoPresenter>());
        // Hides the valley, so that its being shown again afterwards is the result of leaving the
        // building screen.
        Signals.Fire(new ChangeStateBasementArea { isHide = true });
        Frames(5);
        bool isHome = Screens.PresenterIsShowing<HomeScreenPresenter>();
        Assert.Equal((!isTaught, !isTaught, rank), (isHome, IsValleyShown, Base.GetRankFacility(FacilityType.Factory)));
    }

    [Fact]
    public void At_the_highest_rank_there_is_nothing_to_build()
    {
        Base.GetFactoryRecord().Rank = Base.GetMaxRankFacility(FacilityType.Factory);
        OpenBase();
        var factory = Game.WaitFor(Screens.OpenScreen<OverviewFactoryInfoPresenter>())!;
        Frames(2);
        var view = factory.View;
        Assert.Equal((true, false, false), (view.MaxRankNoticeTMP.Object.IsActive, view.ExpandBtn.Object.IsActive, view.RequireResourceScroll.Object.IsActive));
    }

    /// <summary>At the sixth rank the limit has to be raised.</summary>
    [Theory]
    [InlineData(6, false, true)]
    [InlineData(6, true, false)]
    [InlineData(10, false, false)]
    public void Only_a_rank_that_can_be_ordered_tells_what_is_missing(int rank, bool isInWork, bool isTold)
    {
        OpenBase();
        Base.GetFactoryRecord().Rank = rank;
        // Starting now keeps the work unfinished for the rest of the test.
        if (isInWork) Base.SetStartTimeUpRankFacility(FacilityType.Factory, TimeUtils.GetCurrentTimestampInSeconds());
        var view = Game.WaitFor(Screens.OpenScreen<OverviewFactoryInfoPresenter>())!.View;
        // The button and the text on what is missing appear and vanish together: both at rank 6,
        // neither while work is going on or at rank 10.
        Assert.Equal((isTold, isTold), (view.ExpandBtn.Object.IsActive, view.MissingTMP.Object.IsActive));
    }

    [Fact]
    public void The_box_of_a_building_tells_its_level_after_people_have_moved()
    {
        OpenBase();
        Signals.Fire(new OnSelectFacility { type = FacilityType.Factory });
        var level = Game.World.Scenes.FindFirst<InfoFacility>()!.Transform.FindDeep("levelText")!.Object.Get<TextWidget>()!;
        // Makes sure that the level is not 0 beforehand, or the last assertion could pass without
        // any update.
        Assert.NotEqual("Level 0", level.Text);
        foreach (var staff in Base.GetStaffInFacility(FacilityType.Factory)) Base.SetFacility(staff, FacilityType.WaitingRoom);
        // Moving people is not enough for the label; the levels are counted anew here, and the
        // open box has to follow without being opened again.
        Base.CalculateAllFacilityLevel();
        Assert.Equal("Level 0", level.Text);
    }

    [Fact]
    public void Another_building_takes_over_the_choice_and_the_ground_ends_it()
    {
        OpenBase();
        var all = Game.World.Scenes.FindAll<Facility3DUI>().ToDictionary(each => each.FacilityType);
        var box = Game.World.Scenes.FindFirst<InfoFacility>()!;
        all[FacilityType.Factory].Press();
        // Pressed with no frame in between, so the second choice must also win over a first one
        // that is still being shown.
        all[FacilityType.Barrack].Press();
        Frames(60);
        Assert.Equal([FacilityType.Barrack], all.Values.Where(each => each.IsSelected).Select(each => each.FacilityType));
        Assert.Equal((true, FacilityType.Barrack), (box.IsShowing, box.Type));
        Game.World.Scenes.FindFirst<PressDetector>()!.PressGround();
        Frames(60);
        Assert.Equal((false, 0), (box.IsShowing, all.Values.Count(each => each.IsSelected)));
    }

    [Fact]
    public void The_box_of_each_building_says_what_that_one_is_for()
    {
        OpenBase();
        var box = Game.World.Scenes.FindFirst<InfoFacility>()!.Object;
        var about = box.GetAllBelow<Label>(withInactive: true).Single(label => label.Object.Name == "aboutText");
        // The set starts with the empty text, so Add fails for a building without a description as
        // well as for one that repeats another's.
        var told = new HashSet<string> { "" };
        foreach (var building in Game.World.Scenes.FindAll<Facility3DUI>())
        {
            building.Press();
            Assert.True(told.Add(about.Text), $"{building.FacilityType}: {about.Text}");
        }
    }

    /// <summary>
    /// The expected numbers fit a map that ends 12 from its middle and a view 9/16 as wide as it is
    /// high: 12 - 14 * 0.5625 = 4.125 and 12 - 7 * 0.5625 = 8.0625. A closer view may therefore go
    /// further out.
    /// </summary>
    [Theory]
    [InlineData(14, 20, 0, 4.125f)]
    [InlineData(14, -20, 0, -4.125f)]
    [InlineData(7, 20, 0, 8.0625f)]
    public void The_view_stays_on_the_map(float size, float x, float y, float shownX)
    {
        OpenBase();
        var pan = Game.World.Scenes.FindFirst<PanZoom>()!;
        var inside = pan.Clamp(new Vector3(x, y, -40.1f), size);
        Assert.Equal(shownX, inside.X, 0.01f);
        // Clamping a position that is already inside must leave it as it is.
        Assert.Equal(inside, pan.Clamp(inside, size));
    }

    [Fact]
    public void A_tap_on_the_tab_itself_shows_nothing_beyond_the_map()
    {
        OpenBase();
        var pan = Game.World.Scenes.FindFirst<PanZoom>()!;
        var camera = pan.Object.GetBelow<Camera>()!;
        pan.Zoom(9);
        // Puts the zoomed view into a corner of the map, where any change of size without a new
        // clamp would show what lies beyond.
        camera.Transform.Position = pan.Clamp(new Vector3(99, 99, camera.Position.Z), camera.OrthographicSize);
        GoTo(NavigateBtnEnum.Base);
        Assert.Equal(pan.Clamp(camera.Position, camera.OrthographicSize), camera.Position);

        // Also while the view is on its way to a building.
        Game.World.Scenes.FindAll<Facility3DUI>().First(each => each.FacilityType == FacilityType.Barrack).Press();
        // Ten frames leave the camera on its way, so the tap on the tab meets a movement that is
        // still running.
        Frames(10);
        GoTo(NavigateBtnEnum.Base);
        Frames(60);
        Assert.Equal(pan.Clamp(camera.Position, camera.OrthographicSize), camera.Position);
    }

    [Fact]
    public void Who_comes_back_from_the_list_of_the_people_sees_all_of_the_valley()
    {
        OpenBase();
        var camera = Game.World.Scenes.FindFirst<PanZoom>()!.Object.GetBelow<Camera>()!;
        // Kept before the press, because choosing a building moves the camera. The comparison at
        // the end is exact, so the view has to be set back and not just brought near.
        var all = (camera.Position, camera.OrthographicSize);
        Game.World.Scenes.FindAll<Facility3DUI>().First(each => each.FacilityType == FacilityType.WaitingRoom).Press();
        Frames(60);
        Game.World.Scenes.FindFirst<InfoFacility>()!.FunctionBtn.Click();
        Frames(30);
        Assert.True(Screens.PresenterIsShowing<StaffManagerPresenter>());
        Screens.CloseCurrentScreen();
        Frames(30);
        Assert.True(IsValleyShown);
        Assert.Equal(all, (camera.Position, camera.OrthographicSize));
    }

    [Fact]
    public void The_base_has_worked_before_anybody_looks_at_it()
    {
        Player.SetCompleteStep((int)TutorialIndex.StaffManagement);
        Player.AddResourceWithType(ResourceType.RawFuel, 0, 1000, 0, Where);
        Base.CheckNewDayInBarrack();
        var (barrack, factory) = (Base.GetBarrackRecord(), Base.GetFactoryRecord());
        // Both clocks are put back by 24 * 3600 = 86400 seconds and no deployments are left, so
        // whatever is found later was earned in that day.
        long yesterday = TimeUtils.GetCurrentTimestampInSeconds() - 24 * 3600;
        (barrack.LastTimeGenDeployment, barrack.DeploymentTimesLeft, factory.LastTimeUpdateClaim) = (yesterday, 0, yesterday);
        OpenHome();
        // Only the home scene has been opened, not the base tab. The day has still given one
        // deployment and turned raw fuel into fuel.
        Assert.Equal(1, Base.GetDeploymentCanDoLeft());
        Assert.True(Player.GetResourceWithType(ResourceType.FuelResource, 0) > 0);
    }

    [Fact]
    public void A_second_tap_on_the_tab_leaves_the_notices_there()
    {
        OpenBase();
        GoTo(NavigateBtnEnum.Home);
        // Lets the notices from opening the base run out, so that the one with +7 is the one
        // looked for.
        Frames(300);
        Game.Signals.Fire(new FacilityQuantityStaffChangeSignal { facilityType = FacilityType.Barrack, changeAmount = 7 });
        GoTo(NavigateBtnEnum.Base);
        GoTo(NavigateBtnEnum.Base);
        var notices = Game.World.Scenes.FindFirst<NewsCenter>()!.Object.GetAllBelow<NewsInfoView>();
        Assert.Contains(notices, static notice => notice.Object.GetAllBelow<Label>()[^1].Text == "+7 <sprite=0>");
    }

    [Fact]
    public void Notices_that_end_together_leave_one_after_the_other()
    {
        OpenBase();
        var feed = Game.World.Scenes.FindFirst<NewsCenter>()!;
        Frames(300);
        // Five notices with the amounts 1 to 5, each for another facility, so the texts below tell
        // which of them are on show.
        for (int i = 0; i < 5; i++)
            Game.Signals.Fire(new FacilityQuantityStaffChangeSignal { facilityType = (FacilityType)i, changeAmount = i + 1 });
        feed.ShowNews();
        Frames(40);
        // Three fit at a time. The last two move up when those have gone, and after 450 frames in
        // all the feed is empty.
        Assert.Equal(["+1 <sprite=0>", "+2 <sprite=0>", "+3 <sprite=0>"], Shown());
        Frames(170);
        Assert.Equal(["+4 <sprite=0>", "+5 <sprite=0>"], Shown());
        Frames(240);
        Assert.Empty(Shown());

        // The highest on the screen comes first, so the lists above also check the order from top
        // to bottom. The amount is in the last label of a notice.
        string[] Shown() => [.. feed.Object.GetAllBelow<NewsInfoView>().OrderByDescending(each => each.Transform.LocalPosition.Y)
            .Select(each => each.Object.GetAllBelow<Label>()[^1].Text)];
    }

    /// <summary>
    /// Thirty people are more than the twenty the gate asks for, and the resources pay for
    /// building. The staff lesson is marked as done so that it does not get in the way, and all of
    /// this happens before the home scene opens.
    /// </summary>
    void OpenBase()
    {
        ResourceType[] kinds = [ResourceType.FuelResource, ResourceType.CommonMetal, ResourceType.PreciousMetal];
        foreach (var kind in kinds) Player.AddResourceWithType(kind, 0, 20_000, 0, Where);
        Hire(30);
        Player.SetCompleteStep((int)TutorialIndex.StaffManagement);
        OpenHome();
        GoTo(NavigateBtnEnum.Base);
    }

    /// <summary>
    /// Ranks go round from 0 to 6, so the people are mixed. Each is saved before the next is made,
    /// which is why the count of unsaved ones stays 0.
    /// </summary>
    void Hire(int count)
    {
        for (int i = 0; i < count; i++) Base.SaveNewStaff(Base.CreateNewStaffWithRank(i % 7, 0, -1));
    }

    /// <summary>
    /// Changes the tab by signal and gives the switch 20 frames. Tests that need a later state,
    /// such as the open gate, have to run more.
    /// </summary>
    void GoTo(NavigateBtnEnum tab)
    {
        Signals.Fire(new ChangeTabSignal { targetTab = tab });
        Frames(20);
    }

    void Frames(int count) => Game.World.Loop.Frames(count);
}
