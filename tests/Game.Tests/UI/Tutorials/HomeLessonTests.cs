/*
 * Checks when the lessons at home begin, what they point at, and how they get along with tabs,
 * waiting screens and a scene that opens anew. Most tests first shape the player with Prepare or
 * Hire, because his progress decides which lesson comes up, then open home, change tabs by signal
 * and let FollowGuide tap through the lesson. FollowGuide gives the names of the controls pointed
 * at, in order, and the tests compare that text with the expected way. Frames have to be run
 * between an act and its check, since tabs slide and screens open over several of them.
 */
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.Tests.UI.Tutorials;

/// <summary>The lessons that begin at home by themselves, with what they are about.</summary>
public sealed class HomeLessonTests : GuideRun
{
    const string Where = "test";

    BasementRecordManager Base => Game.Get<BasementRecordManager>();

    [Fact]
    public void The_base_opens_with_its_lesson()
    {
        // Prepare is not used here: it marks the staff lesson as done, and that is the one
        // expected.
        Hire(20);
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => CanvasTutorials.IsBusy);
        Assert.Equal("base, staffBtn", FollowGuide());
        Assert.True(IsDone(TutorialIndex.StaffManagement));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Who_wants_to_go_to_the_garage_is_not_led_away_from_a_lesson()
    {
        Hire(20);
        Game.Get<GameClientTracker>().TabAtHome = NavigateBtnEnum.Garage;
        OpenHome();
        Game.RunUntil(() => CanvasTutorials.IsBusy);
        // The wish for the garage gets 60 frames to take effect; checked at once, the tab would
        // still be home whether or not the lesson held it.
        Game.World.Loop.Frames(60);
        Assert.Equal(NavigateBtnEnum.Home, Game.Get<IScreenManager>().GetPresenterByType<HomeScreenPresenter>()!.GetCurrentTab());
    }

    /// <summary>As when the line is back and the server has a newer copy of the player.</summary>
    [Fact]
    public void A_lesson_during_which_home_opens_anew_is_not_done()
    {
        Hire(20);
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => CanvasTutorials.IsBusy);
        // Stops halfway, when the lesson has led to the base but is not finished.
        FollowGuide(until: () => Game.Get<IScreenManager>().GetPresenterByType<HomeScreenPresenter>()!.GetCurrentTab() == NavigateBtnEnum.Base);
        var before = Game.World.Scenes.Active;
        Game.Get<SceneDirector>().LoadInnerLoadingScene(SceneNames.Home);
        // The old scene has the same name, so the name alone would hold at once; only a different
        // scene object shows that home was loaded again.
        Game.RunUntil(() => Game.World.Scenes.Active is { Name: SceneNames.Home } home && home != before);
        Assert.Equal(("", false), (Game.Errors, IsDone(TutorialIndex.StaffManagement)));
    }

    /// <summary>
    /// The last value lists the controls pointed at. It is empty for the mission lesson, which is
    /// tapped through without pointing at any.
    /// </summary>
    [Theory]
    [InlineData(TutorialIndex.ExpandFacility, NavigateBtnEnum.Base, "building, detailInfoBtn")]
    [InlineData(TutorialIndex.Attachment, NavigateBtnEnum.Garage, "button, button, equipBtn")]
    [InlineData(TutorialIndex.MissionIntro, NavigateBtnEnum.Event, "")]
    public void A_tab_begins_its_lesson_once(TutorialIndex lesson, NavigateBtnEnum tab, string way)
    {
        Prepare();
        GoTo(tab);
        Assert.Equal((int)lesson, CanvasTutorials.Instance!.PerformingTutorial);
        Assert.Equal(way, FollowGuide());
        Assert.True(IsDone(lesson));
        GoTo(NavigateBtnEnum.Home);
        GoTo(tab);
        // The manager gives -1 when no lesson is running.
        Assert.Equal(-1, CanvasTutorials.Instance.PerformingTutorial);
        Assert.Equal("", Game.Errors);
    }

    /// <summary>The window of the vehicle opens in the garage a moment later, and the lesson would point at what lies below.</summary>
    [Fact]
    public void Who_comes_from_a_test_drive_gets_his_lesson_on_the_next_visit()
    {
        Prepare();
        // A screen waiting for the garage tab keeps that tab's lesson from starting. Once the list
        // is cleared, the next change to the tab begins it.
        Game.Get<GameClientTracker>().AddScreenToOpen(typeof(InfoCarPresenter), new InfoCarModel { vehicleID = 5 }, NavigateBtnEnum.Garage);
        GoTo(NavigateBtnEnum.Garage);
        Assert.False(CanvasTutorials.IsBusy);
        Game.Get<GameClientTracker>().ClearLaterScreens();
        GoTo(NavigateBtnEnum.Garage);
        Assert.Equal((int)TutorialIndex.Attachment, CanvasTutorials.Instance!.PerformingTutorial);
    }

    [Fact]
    public void Whatever_a_lesson_speaks_of_is_framed_on_the_screen()
    {
        Prepare();
        GoTo(NavigateBtnEnum.Garage);
        // FollowGuide ends either with the lesson or at the first frame that is cut off. A lesson
        // still busy afterwards therefore means that a frame left the screen.
        FollowGuide(until: IsFrameCut);
        Assert.False(CanvasTutorials.IsBusy);
    }

    [Fact]
    public void The_frame_around_a_tab_keeps_off_those_beside_it()
    {
        FacilityType[] places = [FacilityType.Barrack, FacilityType.TechLab, FacilityType.Factory, FacilityType.ServiceCenter];
        int framed = 0;
        Hire(20);
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => CanvasTutorials.IsBusy);
        // The condition never holds, so the lesson runs to its end; it serves only to measure the
        // frame at each check.
        FollowGuide(until: () =>
        {
            if (Frame is { } frame && Game.Get<IScreenManager>().GetPresenterByType<StaffManagerPresenter>() is { } people)
                framed = Math.Max(framed, places.Count(place => people.Tutorial_GetFacilityBtn(place).Rect.CanvasArea.Touches(frame.CanvasArea)));
            return false;
        });
        Assert.Equal(1, framed);
    }

    [Fact]
    public void The_next_lesson_waits_until_the_player_has_been_away()
    {
        Prepare();
        GoTo(NavigateBtnEnum.Base);
        FollowGuide();
        GoTo(NavigateBtnEnum.Garage);
        Assert.False(CanvasTutorials.IsBusy);
        // Opening home again is what lets the next lesson begin; changing the tab alone did not.
        OpenHome();
        GoTo(NavigateBtnEnum.Garage);
        Assert.Equal((int)TutorialIndex.Attachment, CanvasTutorials.Instance!.PerformingTutorial);
    }

    [Fact]
    public void What_waits_at_home_opens_only_after_a_lesson_to_which_the_player_went_at_once()
    {
        Prepare();
        Game.Get<GameClientTracker>().AddScreenToOpen(typeof(CheckMonthlyRewardPresenter));
        OpenHome();
        // No frames are run between opening home and this, so the lesson gets in before the
        // waiting reward screen.
        GoTo(NavigateBtnEnum.Base);
        Assert.Equal("building, detailInfoBtn", FollowGuide());
        Game.World.Loop.Frames(60);
        var screens = Game.Get<IScreenManager>();
        // The lesson's last tap opened the barrack's overview. The reward must wait for that to
        // close too, not just for the lesson to end.
        Assert.True(screens.PresenterIsShowing<OverviewBarrackPresenter>() && !screens.PresenterIsShowing<CheckMonthlyRewardPresenter>());
        screens.CloseCurrentScreen();
        Game.RunUntil(screens.PresenterIsShowing<CheckMonthlyRewardPresenter>);
    }

    /// <summary>He is faster than what is just about to open, or not.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Nothing_opens_over_a_lesson_that_began_a_moment_before(int frames)
    {
        Prepare();
        Game.Get<GameClientTracker>().AddScreenToOpen(typeof(CheckMonthlyRewardPresenter));
        OpenHome();
        Game.World.Loop.Frames(frames);
        var screens = Game.Get<IScreenManager>();
        // A real press and release is used instead of a signal, so that a screen already lying
        // over the button can catch the finger.
        var finger = UITree.ToScreen(screens.GetPresenterByType<HomeScreenPresenter>()!.GetNavigateButtonBase().Rect.Centre);
        Game.World.Input.PressPointer(finger);
        Game.World.Loop.Frames(1);
        Game.World.Input.ReleasePointer(finger);
        Game.World.Loop.Frames(60);
        // Exactly one of the two must hold: either the tap came first and the lesson runs alone,
        // or the reward screen did and no lesson began. Both together fail, and so does neither.
        Assert.NotEqual(CanvasTutorials.IsBusy, screens.PresenterIsShowing<CheckMonthlyRewardPresenter>());
    }

    [Fact]
    public void Nobody_is_told_what_he_has_done_before()
    {
        Prepare();
        // The attachment is fitted before the garage is visited, so its lesson has nothing left to
        // teach and is marked as done without being shown.
        Player.AddAttachmentMapIDAtSlot(Player.GetAttachments()[0].MapID, 0);
        GoTo(NavigateBtnEnum.Garage);
        Assert.False(CanvasTutorials.IsBusy);
        Assert.True(IsDone(TutorialIndex.Attachment));
    }

    /// <param name="frames">After so many a second finger chooses another building; below 0 never.</param>
    [Theory]
    [InlineData(-1)]
    [InlineData(0)]
    [InlineData(90)]
    public void The_first_deployment_is_really_sent(int frames)
    {
        // Otherwise the base tab would begin this lesson, and the one about deployment could not
        // run.
        Player.SetCompleteStep((int)TutorialIndex.ExpandFacility);
        Prepare();
        GoTo(NavigateBtnEnum.Base);
        Signals.Fire(new OnSelectFacility { type = FacilityType.Barrack });
        if (frames > 0) Game.World.Loop.Frames(frames);
        // With 0 both choices fall into the same frame, with 90 the second comes after 90 frames,
        // and with -1 it is left out. The lesson must stay with the barrack each time.
        if (frames >= 0) Signals.Fire(new OnSelectFacility { type = FacilityType.Factory });
        Game.World.Loop.Frames(2);
        Assert.Equal((int)TutorialIndex.Deployment, CanvasTutorials.Instance!.PerformingTutorial);
        Assert.Equal("functionBtn, confirmBtn, dispatchBtn", FollowGuide());
        // The taps alone do not prove it; the record must hold a deployment under way.
        Assert.Contains(Base.GetBarrackRecord().GetListDeployment(), static each => each.State == DeploymentState.PROCESSING);
        Assert.Equal("", Game.Errors);
    }

    /// <summary>He is choosing who goes, and midnight takes the job away.</summary>
    [Fact]
    public void The_first_deployment_can_be_sent_after_midnight()
    {
        Player.SetCompleteStep((int)TutorialIndex.ExpandFacility);
        Prepare();
        GoTo(NavigateBtnEnum.Base);
        Signals.Fire(new OnSelectFacility { type = FacilityType.Barrack });
        Game.World.Loop.Frames(2);
        // Stops once a staff group has been given a drawing order of its own, which is how the
        // guide lifts what it points at.
        FollowGuide(until: () => Game.World.Scenes.FindAll<StaffPresetInfoView>().Any(static group => group.Transform is UIRect { Order: not null }));
        Game.SkipDays(1);
        // Each call starts a new list, so this names only what was pointed at after the day
        // changed.
        Assert.Equal("dispatchBtn", FollowGuide());
        Assert.Contains(Base.GetBarrackRecord().GetListDeployment(), static each => each.State == DeploymentState.PROCESSING);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void The_gift_of_the_base_comes_once()
    {
        Player.SetCompleteStep((int)TutorialIndex.ExpandFacility);
        Prepare();
        GoTo(NavigateBtnEnum.Base);
        Signals.Fire(new TutorialStartSignal { tutorialIndex = TutorialIndex.ResourceOverview });
        // Prepare gave 300 fuel, so anything above that is the gift. The stop comes right there:
        // 600 in all, with the lesson already marked as done.
        FollowGuide(until: () => Player.GetResourceWithType(ResourceType.FuelResource, 0) > 300);
        Assert.Equal((600, true), (Player.GetResourceWithType(ResourceType.FuelResource, 0), IsDone(TutorialIndex.ResourceOverview)));
    }

    /// <summary>The lesson would wait for things that are out of sight, give up, and take its gift with it.</summary>
    [Fact]
    public void A_tab_that_slides_away_begins_no_lesson()
    {
        Player.SetCompleteStep((int)TutorialIndex.ExpandFacility);
        Prepare();
        GoTo(NavigateBtnEnum.Base);
        var spot = (UIRect)Game.World.Scenes.FindFirst<LessonSpot>()!.Transform;
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop });
        // Two frames leave the base still sliding; GoTo would run 20. The spot's centre is read
        // after them, so the finger lands where the spot is by then.
        Game.World.Loop.Frames(2);
        var finger = UITree.ToScreen(spot.Centre);
        Game.World.Input.PressPointer(finger);
        Game.World.Loop.Frames(1);
        Game.World.Input.ReleasePointer(finger);
        Game.World.Loop.Frames(1);
        Assert.False(CanvasTutorials.IsBusy);
    }

    [Fact]
    public void A_lesson_of_the_base_comes_back_to_it()
    {
        Prepare();
        // Fired without frames after it, so the shop is chosen while the change to the base has
        // only begun. The lesson must still find its building.
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Base });
        GoTo(NavigateBtnEnum.Shop);
        Assert.Equal("building, detailInfoBtn", FollowGuide());
        Assert.Equal("", Game.Errors);
    }

    /// <summary>
    /// Null while the highlight is hidden. The manager has to exist, so home must have been opened
    /// before this is read.
    /// </summary>
    static UIRect? Frame => CanvasTutorials.Instance!.Transform.FindDeep("highlightRect") is UIRect { Object.IsActive: true } frame ? frame : null;

    /// <summary>
    /// An area that changes when it is brought within the screen reaches past its edge. Without a
    /// visible frame the answer is false.
    /// </summary>
    static bool IsFrameCut() => Frame is { } frame && frame.CanvasArea.Within(UIRect.ScreenArea) != frame.CanvasArea;

    bool IsDone(TutorialIndex lesson) => Player.GetTutorialState((int)lesson);

    /// <summary>Ten levels are won, the base is open, full and rich enough to grow, and an attachment was found.</summary>
    void Prepare()
    {
        while (Player.GetMaxReachedLevel() < 10) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        Player.RefreshPromotedLevel();
        Player.AddAttachmentToInventory(0, 0, Where);
        Hire(30);
        foreach (var kind in new[] { ResourceType.FuelResource, ResourceType.CommonMetal }) Player.AddResource(new ResourceRecord(kind, 0, 300), Where);
        // Else home would open with the staff lesson, and the lessons of the tabs would have to
        // wait.
        Player.SetCompleteStep((int)TutorialIndex.StaffManagement);
        // Comes last, since home has to find the player's progress in place when it opens.
        OpenHome();
    }

    void Hire(int count)
    {
        // The rank goes round 0, 1, 2: of 20 people 7, 7 and 6 get them, of 30 ten each.
        for (int i = 0; i < count; i++) Base.SaveNewStaff(Base.CreateNewStaffWithRank(i % 3, 0, -1));
    }

    void GoTo(NavigateBtnEnum tab)
    {
        Signals.Fire(new ChangeTabSignal { targetTab = tab });
        // Gives the tab time to arrive and its lesson time to begin. Tests that need the moment in
        // between fire the signal themselves.
        Game.World.Loop.Frames(20);
    }
}
