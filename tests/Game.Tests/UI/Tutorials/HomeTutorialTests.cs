/*
 * Follows the lessons of the home screen in a running game and checks how they begin, go on and
 * end. A test first gives the player levels and things. Then it either calls Arrive, which queues
 * a presenter in the GameClientTracker, or opens Home with no lesson queued and sees what starts
 * by itself. FollowGuide taps what the guide points at and returns the names in order, so the
 * expected strings are the path of a lesson. CanvasTutorials tells whether a lesson runs and which
 * one.
 */
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.Tests.UI.Tutorials;

/// <summary>The tutorials to which won levels lead home, followed tap by tap.</summary>
public sealed class HomeTutorialTests : GuideRun
{
    [Fact]
    public void A_new_drone_is_fitted_on_the_way_to_the_next_battle()
    {
        // The returned map ID names this one drone, and slot 0 must hold the same ID at the end.
        int drone = Player.AddDroneToInventory(0, 0, "test");
        Arrive<TutorialNavigateToDroneEquipPresenter>();
        Assert.Equal("garage, button, selectBtn, backBtn, home, playButton, levelButtons, btnFight", FollowGuide());
        Assert.Equal(drone, Player.GetDroneMapIDAtSlot(0));
        Assert.True(Player.GetTutorialState((int)TutorialIndex.NavigateToEquipDrone) && Player.GetTutorialState((int)TutorialIndex.EquipDrone));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Coins_that_lie_unused_make_the_squad_a_match_for_the_next_level()
    {
        while (Player.GetMaxReachedLevel() < 5) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        // The player has reached level 5 by now. Both the drone and the coins must be there before
        // Arrive, for the lesson starts inside it.
        Player.AddDroneToInventory(0, 0, "test");
        Player.AddCoin(2400, "test");
        Arrive<TutorialNavigateToDroneEquipPresenter>();
        // Only the beginning is compared: after backBtn at least four more taps on a button
        // follow, where the test above goes home at once.
        Assert.StartsWith("garage, button, selectBtn, backBtn, button, button, button, button", FollowGuide());
        // The lower bound is read from the blueprint of level 5, where the loop stopped, and moves
        // with the balance. The upper bound of 400 is fixed.
        Assert.InRange(Game.World.Scenes.Active.Container.Resolve<SquadStats>().GetTotalPowerOfSquad(), Game.Get<LevelBlueprint>()[5].PowEasy, 400);
    }

    [Fact]
    public void What_is_missing_is_passed_over()
    {
        // No drone was added, so selectBtn drops out of the path and the rest stays as it was.
        Arrive<TutorialNavigateToDroneEquipPresenter>();
        Assert.Equal("garage, button, backBtn, home, playButton, levelButtons, btnFight", FollowGuide());
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_mod_that_is_fitted_already_stays_so()
    {
        int mod = Player.AddModToInventory(TutorialNavigateToWMEquipPresenter.ID_WEAPON_MOD_CLAIMED, 0, "test");
        Player.AddModMapIDAtSlot(mod, 0);
        Arrive<TutorialNavigateToWMEquipPresenter>();
        Assert.Equal("btnBackHome, garage, button, backBtn, home, playButton, levelButtons, btnFight", FollowGuide());
        Assert.Equal(mod, Player.GetModMapIDAtSlot(0));
    }

    [Fact]
    public void The_second_slot_comes_with_vehicles_that_nobody_gets_twice()
    {
        while (Player.GetMaxReachedLevel() < 20) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        Player.AddVehicleToInventory(1, 0, "test");
        // Counted after vehicle 1 is added, so that the one more expected below is what the lesson
        // itself gives.
        int vehicles = Player.GetVehicles().Count;
        Arrive<TutorialNavigateToUnlockVehicleSlotPresenter>();
        Assert.Equal("closeBtn, garage, slotButton, button, btnDropdown, home, playButton, levelButtons, btnFight", FollowGuide());
        // Vehicle 1 is owned already, so slot 1 ends up with a vehicle of ID 2.
        Assert.Equal((vehicles + 1, 2), (Player.GetVehicles().Count, Player.GetVehicleIDAtSlot(1)));
        Assert.Equal((int)TutorialIndex.SlotSwap, TutorialSceneCommunicator.Instance.TargetTutorialAsInt);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lesson_that_was_left_in_its_middle_begins_anew_while_the_drone_is_unused(bool isFitted)
    {
        int drone = Player.AddDroneToInventory(0, 0, "test");
        if (isFitted) Player.SetDroneMapIDAtSlot(drone, 0);
        // The way to the garage counts as done while EquipDrone is still open, which is how a
        // lesson left halfway looks.
        Player.SetCompleteStep((int)TutorialIndex.NavigateToEquipDrone);
        Visit();
        // Another vehicle comes to the front, without a drone.
        new VehicleSwap(Player).Put(Player.AddVehicleToInventory(1, 0, "test"), slot: 0, source: -1);
        // With isFitted the answer stays -1 after the swap: the drone is in use, though the front
        // vehicle has none.
        Visit();

        void Visit()
        {
            Game.Open(SceneNames.Home);
            // A fixed number of frames, because a lesson that stays away gives nothing to wait
            // for; -1 stands for no lesson.
            Game.World.Loop.Frames(120);
            Assert.Equal(isFitted ? -1 : (int)TutorialIndex.EquipDrone, CanvasTutorials.Instance!.PerformingTutorial);
        }
    }

    /// <summary>The result of a level leads to them after some seconds. The second one also gives the mod only then.</summary>
    [Theory]
    [InlineData(5, TutorialIndex.EquipDrone)]
    [InlineData(8, TutorialIndex.EquipWeaponMod)]
    public void Who_left_the_result_of_a_level_gets_its_lesson_at_home(int levels, TutorialIndex lesson)
    {
        while (Player.GetMaxReachedLevel() < levels) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        int drone = Player.AddDroneToInventory(0, 0, "test");
        // For the mod the drone is fitted beforehand, or its own lesson would still have a reason
        // to begin.
        if (lesson != TutorialIndex.EquipDrone) Player.SetDroneMapIDAtSlot(drone, 0);
        Game.Open(SceneNames.Home);
        Game.World.Loop.Frames(120);
        Assert.Equal((int)lesson, CanvasTutorials.Instance!.PerformingTutorial);
        Assert.Equal(levels == 8 ? 1 : 0, Player.GetMods().Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_left_before_he_got_the_second_vehicle_gets_it_at_home(bool hasOne)
    {
        while (Player.GetMaxReachedLevel() < 20) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        if (hasOne) Player.AddVehicleToInventory(1, 0, "test");
        Game.Open(SceneNames.Home);
        Game.World.Loop.Frames(120);
        Assert.Equal(hasOne ? -1 : (int)TutorialIndex.UnlockVehicleSlot, CanvasTutorials.Instance!.PerformingTutorial);
    }

    [Fact]
    public void A_lesson_that_was_left_waits_for_what_the_player_gets_at_home()
    {
        while (Player.GetMaxReachedLevel() < 20) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        var rewards = new GachaResultModel { title = "Last season", resourceRecords = [new ResourceRecord(ResourceType.Coin, 0, 20)] };
        Game.Get<GameClientTracker>().AddScreenToOpen(typeof(PackageResultPresenter), rewards);
        Game.Open(SceneNames.Home);
        Game.World.Loop.Frames(120);
        var screens = Game.Get<IScreenManager>();
        Assert.True(screens.PresenterIsShowing<PackageResultPresenter>() && !CanvasTutorials.IsBusy);

        screens.CloseCurrentScreen();
        // No lesson was queued here. It comes from the player's state as soon as the rewards are
        // closed.
        Game.RunUntil(() => CanvasTutorials.IsBusy);
        Assert.EndsWith("home, playButton, levelButtons, btnFight", FollowGuide());
    }

    /// <summary>The guide would point at what lies out of sight below it.</summary>
    [Fact]
    public void What_a_quick_finger_opens_just_before_a_lesson_closes_again()
    {
        Arrive<TutorialNavigateToDroneEquipPresenter>();
        var screens = Game.Get<IScreenManager>();
        Game.WaitFor(screens.OpenScreen<LeaderboardPresenter>());
        // Stops once the garage tab is open, which is the first tap of this path, so the
        // leaderboard must be gone by then.
        FollowGuide(until: () => screens.GetPresenterByType<HomeScreenPresenter>()!.GetCurrentTab() == NavigateBtnEnum.Garage);
        Assert.IsType<HomeScreenPresenter>(screens.CurrentScreen);
    }

    [Fact]
    public void An_error_in_a_step_lets_the_player_go()
    {
        Arrive<TutorialNavigateToDroneEquipPresenter>();
        // Waits for a running step, so that the loss of the garage button hits the step that
        // points at it.
        Game.RunUntil(() => Game.World.Scenes.FindFirst<GuidingStep>() is not null);
        Game.Get<IScreenManager>().GetPresenterByType<HomeScreenPresenter>()!.GetNavigateButtonGarage().Object.Destroy();
        Game.RunUntil(() => !CanvasTutorials.IsBusy);
        Assert.Null(Game.World.Scenes.FindFirst<GuidingStep>());
    }

    /// <summary>
    /// Queues the screen before Home opens, so that it is waiting there, and returns when the
    /// lesson has begun. Whatever the player should own has to be given before the call.
    /// </summary>
    void Arrive<T>()
    {
        Game.Get<GameClientTracker>().AddScreenToOpen(typeof(T));
        Game.Open(SceneNames.Home);
        Game.RunUntil(() => CanvasTutorials.IsBusy);
    }
}
