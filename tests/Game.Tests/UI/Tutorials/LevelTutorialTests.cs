/*
 * Plays campaign levels in a BattleRun and checks when a lesson comes, whether it holds the battle
 * and what it leaves with the player. A lesson is brought about by time, by driving, by a signal
 * or by setting the state of the level, and is then answered through the buttons that Find looks
 * up under CanvasTutorials. A Time.Scale of 0 means that the battle is held, and 1 that it goes
 * on. CanvasTutorials and TutorialSceneCommunicator are reached through static instances, so Find
 * needs a run that is already open.
 */
using Drellix.Game.Tests.Battle;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.Tests.UI.Tutorials;

/// <summary>The tutorials that stand in campaign levels.</summary>
public sealed class LevelTutorialTests
{
    [Fact]
    public void The_first_level_waits_until_the_player_has_chosen_a_side_for_the_skill()
    {
        using var battle = new BattleRun(scene: "Level_0", isLearning: true);
        battle.RunUntil(() => CanvasTutorials.IsBusy, 1);
        Assert.Equal(0, battle.World.Time.Scale);
        var left = Find(battle, "btn1");
        left.Click();
        // A click on the other button must not undo the first choice: IsLeftSkillPosition is still
        // true afterwards.
        Find(battle, "btn2").Click();
        Assert.Equal((1f, true), (battle.World.Time.Scale, battle.World.Project.Resolve<GameSettings>().IsLeftSkillPosition));
        Assert.True(battle.Player.GetTutorialState((int)TutorialIndex.SelectSkill));
    }

    /// <summary>The pause would lie below it, half covered.</summary>
    [Fact]
    public void Leaving_the_program_during_a_lesson_that_holds_the_battle_opens_no_pause()
    {
        using var battle = new BattleRun(scene: "Level_0", isLearning: true);
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.RunUntil(() => CanvasTutorials.IsBusy, 1);
        battle.World.Focus(false);
        battle.Run(1);
        Assert.False(screens.PresenterIsShowing<UIPopupPausePresenter>());
        Find(battle, "btn1").Click();
        // The same loss of focus as before, but now the choice is made, so the pause has to open.
        // This shows that the lesson alone kept it away.
        battle.World.Focus(false);
        battle.RunUntil(screens.PresenterIsShowing<UIPopupPausePresenter>, 5);
    }

    [Fact]
    public void The_first_fence_is_explained_once()
    {
        using var battle = new BattleRun(scene: "Level_1", isLearning: true);
        battle.Drive(Key.W, 1);
        Assert.Equal(0, battle.World.Time.Scale);
        Find(battle, "closeTutorial").Click();
        Assert.Equal((1f, false), (battle.World.Time.Scale, CanvasTutorials.IsBusy));
        // The back key must reach the battle again, so closing the lesson has to free the keys as
        // well as the time.
        battle.Drive(Key.Escape, 0.1f);
        battle.RunUntil(battle.World.Project.Resolve<IScreenManager>().PresenterIsShowing<UIPopupPausePresenter>, 5);
    }

    /// <summary>The screens that a lesson speaks of are gone before the battle is.</summary>
    [Fact]
    public void No_lesson_begins_once_the_player_leaves()
    {
        using var battle = new BattleRun(scene: "Level_1", isLearning: true);
        battle.World.Project.Signals.Fire<StartLoadingNewSceneSignal>();
        // The same drive brings up the fence lesson in the test above. Here the signal for leaving
        // was fired first, and that must be enough to keep it away.
        battle.Drive(Key.W, 1);
        Assert.False(CanvasTutorials.IsBusy);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_weapon_mod_waits_behind_level_8_for_whoever_has_none(bool isOwned)
    {
        const int id = TutorialNavigateToWMEquipPresenter.ID_WEAPON_MOD_CLAIMED;
        using var battle = new BattleRun(player =>
        {
            // Runs as the player is set up, so the mod is owned before the level is won.
            if (isOwned) player.AddModToInventory(id, 0, "test");
        }, "Level_7", isLearning: true);
        // Setting the state takes the place of winning. Scenes count from 0, so Level_7 is the
        // eighth level.
        battle.Level.State = LevelState.Victory;
        battle.RunUntil(() => CanvasTutorials.IsBusy);
        // The lesson is busy before its button shows. Find also returns hidden buttons, so the
        // test waits for the active state before it clicks.
        battle.RunUntil(() => Find(battle, "guideBtn").Object.IsActive);
        // Exactly one in both cases: whoever has none is given one, and whoever has one gets no
        // second.
        Assert.Single(battle.Player.GetMods(), static mod => mod.ID == id);

        Find(battle, "guideBtn").Click();
        battle.Run(0.1f);
        Assert.True(battle.World.Project.Resolve<GameClientTracker>().ContainScreen(typeof(TutorialNavigateToWMEquipPresenter)));
        // The tap only queues the way to the garage. It counts as done when it has been walked at
        // home, not here.
        Assert.False(battle.Player.GetTutorialState((int)TutorialIndex.NavigateToEquipWM));
    }

    [Fact]
    public void Who_has_come_further_is_not_led_home_from_the_first_boss()
    {
        using var battle = new BattleRun(static player =>
        {
            // Completes levels 0 to 5, which takes the player past Level_4 before he plays it
            // again.
            for (int level = 0; level < 6; level++) player.CompleteLevel(level, LevelDifficulty.Easy, 111);
        }, "Level_4", isLearning: true);
        battle.Level.State = LevelState.Victory;
        // Checked without running a frame, so the lesson has to be marked as done while the state
        // is being set.
        Assert.True(battle.Player.GetTutorialState((int)TutorialIndex.NavigateToEquipDrone));
    }

    [Fact]
    public void The_drone_of_the_first_boss_leads_home()
    {
        using var battle = new BattleRun(scene: "Level_4", isLearning: true);
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.Level.State = LevelState.Victory;
        // The test opens the popup for the drone itself; the claim in it is what starts the
        // lesson.
        screens.OpenScreen<UIPopupPickupDronePresenter>();
        battle.RunUntil(screens.PresenterIsShowing<UIPopupPickupDronePresenter>);
        screens.GetPresenterByType<UIPopupPickupDronePresenter>()!.View.BtnClaim.Click();
        battle.RunUntil(() => CanvasTutorials.IsBusy);
        battle.RunUntil(() => Find(battle, "guideBtn").Object.IsActive);
        Find(battle, "guideBtn").Click();
        battle.Run(0.1f);
        Assert.True(battle.World.Project.Resolve<GameClientTracker>().ContainScreen(typeof(TutorialNavigateToDroneEquipPresenter)));
    }

    [Fact]
    public void The_first_prisoner_is_introduced_before_the_way_home()
    {
        using var battle = new BattleRun(scene: "Level_tut");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.Level.State = LevelState.Victory;
        battle.RunUntil(() => CanvasTutorials.Instance!.PerformingTutorial == (int)TutorialIndex.ReceiveFirstStaff);
        // Taken while the lesson runs, because the same button is checked twice: locked now, and
        // free once the lesson is over.
        var home = screens.GetPresenterByType<ResultOuttroTutorialPresenter>()!.View.BtnGoHome;
        battle.RunUntil(() => Find(battle, "guideBtn").Object.IsActive);
        Assert.False(home.Interactable);
        Find(battle, "guideBtn").Click();
        battle.RunUntil(screens.PresenterIsShowing<PopupStaffReceiveCWPresenter>);
        battle.Run(1);
        screens.CloseScreen<PopupStaffReceiveCWPresenter>();
        // The sound marks that the lesson has gone on after the popup closed. Only then does the
        // tapping begin.
        battle.RunUntil(() => AudioManager.IsSfxPlaying(CanvasTutorials.NPC_SURPRISE));
        battle.RunUntil(() =>
        {
            // The result of TapThrough speaks of the battle's time and is not used here; the loop
            // ends when no lesson is busy.
            TapThrough(battle);
            return !CanvasTutorials.IsBusy;
        });
        Assert.True(home.Interactable);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_ends_the_program_at_the_first_victory_is_paid_once_and_keeps_the_prisoner(bool isEndedAtOnce)
    {
        using var battle = new BattleRun(scene: "Level_tut");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        int pay = battle.World.Project.Resolve<GameDataManager>().GetLevelRewards(0, LevelDifficulty.Easy)[0].Amount;
        // Worked out before the victory, since the coins read later already include the pay. With
        // 500 coins and a pay of 100, both checks expect 600 coins and one prisoner.
        var paid = (battle.Player.GetCoin() + pay, 1);
        battle.Level.State = LevelState.Victory;
        // No frame runs between victory and signal, so coins and prisoner must be there when Fire
        // returns. The other case waits for the result screen instead.
        if (isEndedAtOnce) battle.Signals.Fire(new ApplicationPauseSignal { PauseStatus = true });
        else battle.RunUntil(screens.PresenterIsShowing<ResultOuttroTutorialPresenter>);
        Assert.Equal(paid, See());
        battle.Run(3);
        // Looks again after some time, so that a second payment by a later step would show.
        Assert.Equal(paid, See());

        (int, int) See() => (battle.Player.GetCoin(), battle.World.Project.Resolve<BasementRecordManager>().GetAllStaff().Count);
    }

    [Fact]
    public void The_first_battle_is_lost_with_the_vehicle_that_came_back()
    {
        // The cash is there to pay for the revival further down.
        using var battle = new BattleRun(static player => player.AddCash(1000, "test"), "Level_tut");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.Run(2);
        battle.Squad.Get<PlayerCombat>()!.TakeHPRemoval(1e7f);
        battle.RunUntil(screens.PresenterIsShowing<UIPopupRevivePresenter>, 5);
        battle.Run(0.5f);
        screens.GetPresenterByType<UIPopupRevivePresenter>()!.View.BtnCash.Click();
        battle.Run(3);
        // The PlayerCombat is asked for anew after the revival, not kept from before, so the blow
        // lands on the vehicle that the squad has now.
        battle.Squad.Get<PlayerCombat>()!.TakeHPRemoval(1e7f);
        battle.RunUntil(() => battle.Level.State == LevelState.Defeat, 5);
    }

    [Fact]
    public void A_lost_first_battle_pays_nothing_and_begins_anew()
    {
        using var battle = new BattleRun(scene: "Level_tut");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        int coins = battle.Player.GetCoin();
        battle.Level.State = LevelState.Defeat;
        battle.RunUntil(screens.PresenterIsShowing<ResultOuttroTutorialPresenter>);
        battle.Run(2);
        // IntroGuide must stay open after a defeat, or the next try would count as already
        // explained.
        Assert.Equal((coins, false), (battle.Player.GetCoin(), battle.Player.GetTutorialState((int)TutorialIndex.IntroGuide)));
        screens.GetPresenterByType<ResultOuttroTutorialPresenter>()!.View.BtnAgain.Click();
        battle.RunUntil(() =>
        {
            // Scenes are read on a worker, in its own time.
            Thread.Sleep(1);
            // While the scenes change there may be no LevelManager, and the lost one is over.
            // Neither fits the pattern, so only a fresh battle ends the wait.
            return battle.World.Scenes.FindFirst<LevelManager>() is { IsOver: false };
        }, 600);
    }

    [Fact]
    public void Two_vehicles_learn_to_take_turns_when_the_player_was_sent_for_that()
    {
        using var battle = OpenSwapLevel();
        var stats = battle.World.Scenes.Active.Container.Resolve<SquadStats>();
        battle.RunUntil(() => CanvasTutorials.IsBusy, 1);
        for (int lesson = 0; lesson < 3; lesson++)
        {
            // The first lesson begins by itself; the second and third are called by this signal.
            if (lesson > 0) battle.Signals.Fire(new TutorialShiftStateSignal { tutorialIndex = TutorialIndex.SlotSwap });
            battle.RunUntil(() => Find(battle, "fullscreenBtn").Object.IsActive);
            Assert.Equal(0, battle.World.Time.Scale);
            battle.RunUntil(() => TapThrough(battle));
            // The slot in front is 0, 1 and 0 after the three lessons: the first changes nothing,
            // the second calls the other vehicle and the third brings the first one back.
            Assert.Equal((lesson % 2, 1f), (stats.CurrentSlot, battle.World.Time.Scale));
            battle.Run(1);
        }
        Assert.True(battle.Player.GetTutorialState((int)TutorialIndex.SlotSwap));
    }

    [Fact]
    public void The_back_key_pauses_between_two_lessons_of_a_battle()
    {
        using var battle = OpenSwapLevel();
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.RunUntil(() => Find(battle, "fullscreenBtn").Object.IsActive);
        battle.Drive(Key.Escape, 0.1f);
        battle.Run(1);
        Assert.False(screens.PresenterIsShowing<UIPopupPausePresenter>());
        battle.RunUntil(() => TapThrough(battle));
        // The key that did nothing during the lesson opens the pause now, though two more lessons
        // are still to come.
        battle.Drive(Key.Escape, 0.1f);
        battle.RunUntil(screens.PresenterIsShowing<UIPopupPausePresenter>, 5);
    }

    [Fact]
    public void Who_leaves_the_program_before_the_first_word_of_a_lesson_can_go_on()
    {
        using var battle = OpenSwapLevel();
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.RunUntil(() => CanvasTutorials.IsBusy, 1);
        screens.OpenScreen<UIPopupPausePresenter>();
        battle.RunUntil(screens.PresenterIsShowing<UIPopupPausePresenter>, 5);
        // Gives the lesson time to put something over the pause, if it were going to.
        battle.World.Loop.Frames(30);
        var goOn = screens.GetPresenterByType<UIPopupPausePresenter>()!.View.BtnContinue.Rect;
        // Asks what a finger in the middle of the button would hit. Anything of the lesson lying
        // above it would be returned instead.
        Assert.Same(goOn, battle.World.UI.TopAt(goOn.Centre));
    }

    [Fact]
    public void Whoever_drives_off_at_once_hears_of_the_second_vehicle_before_he_is_to_call_it()
    {
        using var battle = OpenSwapLevel();
        battle.Drive(Key.W, 3);
        var dialogs = CanvasTutorials.Instance!.Object.GetAllBelow<TypeWriterDialog>(withInactive: true);
        // Hidden dialogs are collected too, so the index is the place among all of them. It is 0
        // when the first one speaks, and -1, which also fails, when none does.
        Assert.Equal(0, dialogs.FindIndex(static dialog => dialog.Object.IsActive));
    }

    /// <summary>To which the player was sent with two vehicles.</summary>
    static BattleRun OpenSwapLevel() => new(static player =>
    {
        // The slot is unlocked before the vehicle is put into it.
        player.UnlockSlot(1);
        player.SetVehicleMapIDAtSlot(player.AddVehicleToInventory(1, 0, "test"), 1);
        TutorialSceneCommunicator.Instance.TargetTutorialAsInt = (int)TutorialIndex.SlotSwap;
    }, "Level_20", isLearning: true);

    /// <summary>True once the battle goes on.</summary>
    static bool TapThrough(BattleRun battle)
    {
        // Hidden buttons are skipped, so one call clicks whatever shows at the moment. Callers
        // repeat it until the time runs again.
        foreach (string name in new[] { "fullscreenBtn", "guideBtn" })
            if (Find(battle, name) is { Object.IsActive: true } button) button.Click();
        return battle.World.Time.Scale > 0;
    }

    /// <summary>
    /// Looks at any depth and returns hidden buttons too, so callers check IsActive themselves. A
    /// name that is not found ends in a null reference.
    /// </summary>
    static Button Find(BattleRun battle, string name) => CanvasTutorials.Instance!.Transform.FindDeep(name)!.Object.Get<Button>()!;
}
