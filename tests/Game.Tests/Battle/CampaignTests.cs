/*
 * Plays campaign levels, one BattleRun to a test, and checks what the player owns and which
 * screens show after a victory, a defeat, a pause or an offer to come back. Many tests skip the
 * fighting by setting Level.State themselves, then let time pass with Run or RunUntil so that the
 * game can react. Screens are reached through the project's IScreenManager. Buttons are clicked
 * directly where just their effect matters, and tapped through pointer input where it matters what
 * lies under the finger or when it is lifted.
 */
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.Battle;

public sealed class CampaignTests
{
    [Fact]
    public void A_won_level_opens_the_next_one()
    {
        using var battle = new BattleRun(scene: "Level_0");
        Assert.Equal(0, battle.Player.GetMaxReachedLevel());
        var gate = battle.World.Scenes.FindFirst<LevelGate>()!;
        battle.Run(0.1f);
        // The enemies are copied to an array first, because the list of the living may change
        // while the loop kills them.
        foreach (var enemy in battle.Level.AliveEnemies.ToArray()) enemy.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral, KilledBy.PlayerShot));
        battle.Run(2);
        // Killing the enemies does not end this level; the squad still has to go through the gate.
        Assert.False(battle.Level.IsOver);

        // The squad is set three units below the gate and driven up through it, which spares the
        // test the way through the level.
        battle.Squad.Transform.Position = gate.Transform.Position - new Vector3(0, 3, 0);
        battle.Drive(Key.W, 1.5f);
        Assert.Equal(LevelState.Victory, battle.Level.State);
        int coins = battle.Player.GetCoin();
        // The next level opens some time after the state has changed, so the test waits for the
        // record. Coins may still arrive meanwhile, so the gain is just held to be no loss.
        battle.RunUntil(() => battle.Player.GetMaxReachedLevel() == 1, 5);
        int gained = battle.Player.GetCoin() - coins;
        Assert.True(gained >= 0);
        Assert.Equal(1, battle.Player.GetStarsAtLevel(0, LevelDifficulty.Easy));
    }

    /// <summary>Home opens anew a moment after another player has taken the place of the one here, and coins still fly meanwhile.</summary>
    [Theory]
    [InlineData("Level_0", true)]
    [InlineData("Level_0", false)]
    [InlineData("LevelTimed_0", true)]
    [InlineData("LevelTimed_0", false)]
    public void Whoever_takes_over_is_not_paid_for_the_battle(string scene, bool isWonBefore)
    {
        using var battle = new BattleRun(scene: scene);
        var receiver = battle.World.Scenes.Active.Container.Resolve<PlayerItemReceiver>();
        receiver.AddCoin(50);
        // With isWonBefore the victory comes while the first player is still there, and the later
        // Win sets a state that is already reached. Without it, the victory first comes after the
        // player was forgotten. In both cases neither the victory nor the last 30 coins may change
        // the count.
        if (isWonBefore) Win();
        int coins = battle.Player.GetCoin();
        battle.World.Project.Resolve<GameClientTracker>().ForgetPlayer();
        Win();
        receiver.AddCoin(30);
        Assert.Equal(coins, battle.Player.GetCoin());

        void Win()
        {
            battle.Level.State = LevelState.Victory;
            battle.Run(0.1f);
        }
    }

    [Fact]
    public void A_gate_that_is_reached_after_a_defeat_wins_nothing()
    {
        using var battle = new BattleRun(scene: "Level_0");
        battle.Level.State = LevelState.Defeat;
        // Pass is called directly, so the gate itself has to respect a level that is already lost,
        // wherever the squad stands.
        battle.World.Scenes.FindFirst<LevelGate>()!.Pass();
        Assert.Equal(LevelState.Defeat, battle.Level.State);
    }

    /// <summary>Levels whose fences and snowballs strike where soldiers stand guard.</summary>
    [Theory, InlineData(53), InlineData(92), InlineData(93), InlineData(98)]
    public void Nobody_falls_to_his_own_traps_before_the_squad_comes(int level)
    {
        using var battle = new BattleRun(scene: $"Level_{level}");
        // No input is given for these nine seconds, and a single death in the level's count fails
        // the test.
        battle.Run(9);
        Assert.Equal(0, battle.Level.TotalDeadEnemy);
    }

    [Fact]
    public void Grenadiers_of_the_corral_throw_over_its_fences()
    {
        using var battle = new BattleRun(scene: "Level_6");
        battle.Run(0.1f);
        // Of the enemies with Id 3 the one lowest on the map is kept, and the others are killed,
        // so that a grenade found later is his.
        var thrower = battle.Level.AliveEnemies.Where(static enemy => enemy.Id == 3).MinBy(static enemy => enemy.Transform.Position.Y)!;
        foreach (var other in battle.Level.AliveEnemies.ToArray())
            if (other != thrower) other.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral, KilledBy.PlayerShot));
        // The squad must not shoot him before he has thrown. It stands 7 units below him, and he
        // is alerted by hand after 0.6 seconds.
        battle.HoldFire();
        battle.Squad.Transform.Position = thrower.Transform.Position - new Vector3(0, 7, 0);
        battle.Run(0.6f);
        thrower.SetupVisualAlert();
        // Nothing is asserted after this: the test relies on RunUntil to fail when eight seconds
        // pass without a grenade.
        battle.RunUntil(() => battle.World.Scenes.FindFirst<EnemyGrenadeBullet>() is not null, 8);
    }

    /// <summary>A boss takes seconds to fall, and many a player has seen enough by then.</summary>
    [Fact]
    public void Whose_program_is_killed_before_the_result_has_won_once()
    {
        using var battle = new BattleRun(scene: "Level_0");
        var coins = battle.World.Scenes.Active.Container.Resolve<PlayerItemReceiver>();
        coins.AddCoin(50);
        battle.Level.State = LevelState.Victory;
        battle.Run(0.1f);
        // This is taken 0.1 seconds after the victory, long before the result shows, so the level
        // and the coins must be recorded by then.
        var after = Owned(battle.Player);
        Assert.Equal(1, after.Levels);
        // What a new start finds after the kill has to equal what was owned before it. The tuple
        // compares level, coins and cash at once.
        Assert.Equal(after, RunAfterKill.See(battle.World, Owned));

        coins.AddCoin(7);
        battle.RunUntil(battle.World.Project.Resolve<IScreenManager>().PresenterIsShowing<ScreenResultOuttroPresenter>);
        // Of all that is owned, just the 7 new coins may have been added when the result shows; a
        // second payment for the same victory would break the equality.
        Assert.Equal(after with { Coins = after.Coins + 7 }, Owned(battle.Player));
        // The last ones still fly.
        coins.AddCoin(3);
        // The 10 are the 7 from before and these 3, which come in when the result is already open.
        Assert.Equal(after with { Coins = after.Coins + 10 }, Owned(battle.Player));

        static (int Levels, int Coins, int Cash) Owned(UserRecordManager player) => (player.GetMaxReachedLevel(), player.GetCoin(), player.GetCash());
    }

    [Fact]
    public void A_lost_squad_leaves_no_entry()
    {
        using var battle = new BattleRun(scene: "Level_0");
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        battle.RunUntil(() => battle.Level.State == LevelState.Defeat, 15);
        // Two more seconds give a late entry the time to show up.
        battle.Run(2);
        Assert.Equal(0, battle.Player.GetMaxReachedLevel());
    }

    [Fact]
    public void A_lost_vehicle_comes_back_for_cash_once()
    {
        using var battle = new BattleRun(player => player.AddCash(1000, "test"), "Level_0");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        // Read after the 1000 were granted, so the later comparison sees what coming back has
        // cost.
        int cash = battle.Player.GetCash();
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        battle.RunUntil(() => screens.PresenterIsShowing<UIPopupRevivePresenter>(), 5);
        battle.Run(0.5f);
        screens.GetPresenterByType<UIPopupRevivePresenter>()!.View.BtnCash.Click();
        battle.Run(1);
        Assert.True(battle.Player.GetCash() < cash);
        Assert.False(battle.Squad.Get<PlayerCombat>()!.IsDestroyed());

        battle.Run(2);
        // Nobody clicks anything this time: the second loss has to lead to the defeat by itself
        // within five seconds.
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        battle.RunUntil(() => battle.Level.State == LevelState.Defeat, 5);
    }

    /// <summary>A turret or a fire that the squad has left behind may fell the last enemy while the offer to come back is still loading.</summary>
    [Fact]
    public void Who_has_won_is_not_asked_to_come_back()
    {
        using var battle = new BattleRun(scene: "Level_0");
        bool isLost = false;
        // Subscribed before the damage is done, so that the signal cannot be missed.
        battle.Signals.Subscribe<PlayerNoMoreSignal>(() => isLost = true);
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        battle.RunUntil(() => isLost);
        // The victory falls 1.5 seconds after the loss, before the offer is there. The ten looks
        // over the next second then catch a popup that comes late, even if it closed again before
        // the end.
        battle.Run(1.5f);
        battle.Level.State = LevelState.Victory;
        for (int i = 0; i < 10; i++)
        {
            battle.Run(0.1f);
            Assert.False(battle.World.Project.Resolve<IScreenManager>().PresenterIsShowing<UIPopupRevivePresenter>());
        }
    }

    [Fact]
    public void Leaving_the_program_pauses_the_battle()
    {
        using var battle = new BattleRun(scene: "Level_0");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        // The ad is a panel of the game and over by then.
        AdsManager.Instance.ShowRewardedAd(null, null, 0, LevelDifficulty.Easy, "test");
        battle.Run(6);
        // Leaving is tried in two ways: here the program is paused and resumed, and further down
        // it loses the focus. A time scale of 0 is the sign of a paused battle in both.
        battle.World.Pause(true);
        battle.World.Pause(false);
        battle.RunUntil(() => battle.World.Time.Scale == 0, 5);
        Assert.True(screens.PresenterIsShowing<UIPopupPausePresenter>());

        screens.GetPresenterByType<UIPopupPausePresenter>()!.View.BtnContinue.Click();
        battle.Run(1);
        battle.World.Focus(false);
        battle.Run(5);
        Assert.Equal(0, battle.World.Time.Scale);
    }

    /// <summary>Its button for home would lose the victory.</summary>
    [Fact]
    public void No_pause_comes_over_a_victory()
    {
        using var battle = new BattleRun(scene: "Level_0");
        battle.Run(1);
        // No time runs between the loss of focus and the victory, so a pause that was due meets a
        // level that is already won. Looking ten times in a second also finds a popup that shows
        // just briefly.
        battle.World.Focus(false);
        battle.Level.State = LevelState.Victory;
        for (int i = 0; i < 10; i++)
        {
            battle.Run(0.1f);
            Assert.False(battle.World.Project.Resolve<IScreenManager>().PresenterIsShowing<UIPopupPausePresenter>());
        }
    }

    /// <summary>The last enemy may fall in the frame of the pause.</summary>
    [Fact]
    public void A_pause_ends_with_a_victory()
    {
        using var battle = new BattleRun(scene: "Level_0");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.Drive(Key.Escape, 0.1f);
        battle.RunUntil(screens.PresenterIsShowing<UIPopupPausePresenter>);
        // Here the popup is already open when the victory comes, and the result has to appear
        // within five seconds without anybody closing the pause.
        battle.Level.State = LevelState.Victory;
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>, 5);
    }

    /// <summary>Its buttons lie where those for the pause and the skill were.</summary>
    [Theory]
    [InlineData("pauseButton")]
    [InlineData("skills/skill/button")]
    public void Only_who_has_seen_the_offer_to_come_back_answers_it(string control)
    {
        using var battle = new BattleRun(static player => player.AddCash(1000, "test"), "Level_0");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        var button = battle.World.Scenes.FindAll<Button>().First(each => each.Object.Path.EndsWith(control, StringComparison.Ordinal));
        // The place is noted while the button of the battle is still in sight. Later taps go to
        // the same point of the screen, whatever lies there by then.
        var place = UITree.ToScreen(button.Rect.Centre);
        battle.Squad.Get<PlayerCombat>()!.TakeHPRemoval(1e7f);
        battle.Run(0.5f);
        // The condition itself taps and lets 0.35 seconds pass before it looks, so the offer comes
        // up under a finger that keeps tapping.
        battle.RunUntil(() =>
        {
            Tap();
            return IsAsked();
        });
        // The offer has only just come up, so this tap still belongs to the battle and must not
        // answer it. After one more second the same tap does, and the offer closes.
        Tap();
        Assert.True(IsAsked());
        battle.Run(1);
        Tap();
        Assert.False(IsAsked());

        bool IsAsked() => screens.PresenterIsShowing<UIPopupRevivePresenter>();

        void Tap()
        {
            battle.World.Input.PressPointer(place);
            battle.World.Input.ReleasePointer(place);
            battle.Run(0.35f);
        }
    }

    [Fact]
    public void The_battle_rests_behind_its_result()
    {
        using var battle = new BattleRun(scene: "Level_0");
        battle.Level.State = LevelState.Victory;
        battle.Run(1);
        // The level has to stay active for the first second after the victory; it is switched off,
        // and the main camera gone, once the result shows.
        Assert.True(battle.Level.Object.IsActive);
        battle.RunUntil(() => battle.World.Project.Resolve<IScreenManager>().PresenterIsShowing<ScreenResultOuttroPresenter>(), 3);
        battle.Run(0.1f);
        Assert.False(battle.Level.Object.IsActive);
        Assert.Null(battle.World.Scenery.Cameras.Main);
    }

    [Fact]
    public void A_victory_shows_the_stars_of_its_level()
    {
        using var battle = new BattleRun(scene: "Level_0");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.Level.State = LevelState.Victory;
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>);
        // Stars that are not lit yet are inactive, so they have to be collected too, or the later
        // count would miss them.
        var stars = screens.GetPresenterByType<ScreenResultOuttroPresenter>()!.View.Object.GetAllBelow<ClaimIcon>(withInactive: true);
        // No star is lit when the result appears, and two seconds later there is one.
        Assert.Equal(0, Lit());
        battle.Run(2);
        Assert.Equal(1, Lit());

        int Lit() => stars.Count(static star => star.Object.Name == "stars" && star.Object.IsActive);
    }

    [Theory]
    [InlineData(true, "check")]
    [InlineData(false, "close")]
    public void A_defeat_tells_what_was_missing(bool isGoalReached, string sign)
    {
        using var battle = new BattleRun(scene: "Level_0");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        // Completing the quest before the defeat is what decides between the two signs.
        if (isGoalReached) battle.World.Scenes.FindFirst<QuestTracker>()!.GetQuest(0)!.Complete();
        battle.Level.State = LevelState.Defeat;
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>);
        battle.Run(2);
        var result = screens.GetPresenterByType<ScreenResultOuttroPresenter>()!.View.Object;
        // Single also demands that the result has exactly one image of this name, and throws
        // otherwise.
        Assert.Equal(sign, result.GetAllBelow<Image>().Single(static image => image.Object.Name == "objectiveSign").Icon);
        Assert.Contains(result.GetAllBelow<Label>(), static label => label.Text == ScriptLocalization.survive_through_level);
    }

    /// <summary>Boosters for the next level are sold over the result, and lead there.</summary>
    [Fact]
    public void The_window_with_cash_works_in_a_battle_too()
    {
        using var battle = new BattleRun();
        var screens = battle.World.Project.Resolve<IScreenManager>();
        screens.OpenScreen<ShopGemPresenter>();
        battle.RunUntil(screens.PresenterIsShowing<ShopGemPresenter>);
        int cash = battle.Player.GetCash();
        battle.World.Scenes.FindFirst<ShopInAppProduct>()!.Object.GetBelow<Button>()!.Click();
        // No time runs between the click and this check, so the cash has to be there when the
        // click returns.
        Assert.True(battle.Player.GetCash() > cash);
    }

    /// <summary>
    /// The base is full in both cases, and the talent of those in it decides: among people with
    /// talents of 1 the recruit gets in, among those with 100,000 he has to leave.
    /// </summary>
    [Theory, InlineData(1), InlineData(100_000)]
    public void A_tap_on_a_recruit_tells_whether_the_base_had_room_for_him(int talentOfOthers)
    {
        const int Full = 400;
        using var battle = new BattleRun(scene: "Level_1");
        var basement = battle.World.Project.Resolve<BasementRecordManager>();
        int[] talents = [talentOfOthers, talentOfOthers, talentOfOthers, talentOfOthers];
        // Each record asks for its ID just before it is saved, so that the next call can count it
        // in. The array of talents is the same one for all 400.
        for (int i = 0; i < Full; i++) basement.SaveNewStaff(new StaffRecord(false, talents, 0) { ID = basement.GetNextStaffID(), Passive = -1 });
        battle.World.Project.Resolve<GameClientTracker>().SetCurrentLevel(1, LevelDifficulty.Easy);
        battle.World.Scenes.FindFirst<QuestTracker>()!.GetQuest(0)!.Complete();
        battle.Level.State = LevelState.Victory;
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>);
        battle.Run(3);
        screens.GetPresenterByType<ScreenResultOuttroPresenter>()!.View.QuestRewards[2].Object.GetBelow<Button>()!.Click();
        battle.Run(0.5f);
        // The toast manager or its label may be missing, and then the text is null, which counts
        // as no toast.
        string? toast = battle.World.Scenes.FindFirst<ToastManager>()?.Object.GetBelow<Label>()?.Text;
        bool hasJoined = talentOfOthers == 1;
        // Both signs are compared together: (true, false) when he has joined, (false, true) when
        // he has left, so showing both or neither fails.
        Assert.Equal((hasJoined, !hasJoined), (screens.PresenterIsShowing<PopupStaffReceiveCWPresenter>(), toast == ScriptLocalization.staff_left));
    }

    [Fact]
    public void The_last_level_pays_once_also_for_who_goes_back_from_the_end()
    {
        using var battle = new BattleRun(scene: "Level_149");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.World.Scenes.Active.Container.Resolve<PlayerItemReceiver>().AddCoin(50);
        battle.Level.State = LevelState.Victory;
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>);
        // Read when the result first shows, with the victory and the 50 coins behind it, so that
        // returning to the result may add nothing.
        int coins = battle.Player.GetCoin();
        screens.GetPresenterByType<ScreenResultOuttroPresenter>()!.View.NextBtn.Click();
        battle.RunUntil(screens.PresenterIsShowing<CampaignEndPresenter>);
        battle.Run(1);
        // The offer of the last chapter lies on top.
        for (int i = 0; i < 2; i++) battle.Drive(Key.Escape, 0.5f);
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>);
        Assert.Equal(coins, battle.Player.GetCoin());
        Assert.DoesNotContain(battle.World.Log.Lines, static line => line.Level == LogLevel.Warning);
    }

    [Fact]
    public void After_a_battle_too_a_held_tap_pays_only_for_what_it_began_on()
    {
        using var battle = new BattleRun(scene: "Level_0");
        SceneDirector.SetCurrentScene("Level_0");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.Level.State = LevelState.Victory;
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>);
        screens.GetPresenterByType<ScreenResultOuttroPresenter>()!.View.NextBtn.Click();
        battle.RunUntil(screens.PresenterIsShowing<UILevelInfoPresenter>);
        battle.Run(1);
        var info = screens.GetPresenterByType<UILevelInfoPresenter>()!.View;
        var easy = info.ModeToggles.Single(static mode => mode.Difficulty == LevelDifficulty.Easy).Toggle;
        // Hard is chosen first, so that the tap on Easy makes a change that can be seen.
        info.ModeToggles.Single(static mode => mode.Difficulty == LevelDifficulty.Hard).Toggle.Click();
        int energy = battle.Player.GetEnergy();
        Vector2 fight = UITree.ToScreen(info.BtnFight.Rect.Centre), choice = UITree.ToScreen(easy.Rect.Centre);
        // One finger goes down on the fight button while Hard is chosen, a second one taps Easy,
        // and then the first is lifted. The choice has to change, but the fight must not start on
        // a difficulty other than the one it was pressed for, so the energy stays the same.
        battle.World.Input.PressPointer(fight);
        battle.World.Input.PressPointer(choice, 1);
        battle.World.Input.ReleasePointer(choice, 1);
        battle.World.Input.ReleasePointer(fight);
        battle.Run(0.1f);
        Assert.True(easy.Value);
        Assert.Equal(energy, battle.Player.GetEnergy());
    }

    /// <summary>The result stays in sight until the next battle is there.</summary>
    [Theory, InlineData(LevelState.Defeat), InlineData(LevelState.Victory)]
    public void Who_has_paid_for_a_battle_gets_it_whatever_he_taps_next(LevelState end)
    {
        using var battle = new BattleRun(scene: "Level_0");
        SceneDirector.SetCurrentScene("Level_0");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.Level.State = end;
        battle.RunUntil(screens.PresenterIsShowing<ScreenResultOuttroPresenter>);
        battle.Run(5);
        var result = screens.GetPresenterByType<ScreenResultOuttroPresenter>()!.View;
        int energy = battle.Player.GetEnergy();
        // Tap runs no frame of its own, so after a defeat the tap for home follows the one for the
        // next battle before the game has moved on. After a victory the same happens in the
        // level's window, with the button to fight and the one to go back.
        Tap(result.NextBtn);
        if (end == LevelState.Defeat) Tap(result.HomeBtn);
        else
        {
            battle.RunUntil(screens.PresenterIsShowing<UILevelInfoPresenter>);
            battle.Run(1);
            var info = screens.GetPresenterByType<UILevelInfoPresenter>()!.View;
            Tap(info.BtnFight);
            Tap(info.BtnBack);
        }
        // Taken after the taps but before any further frame, so that HasArrived can tell the new
        // battle from this one even if both have the same name.
        var old = battle.World.Scenes.Active;
        // The limit is real time, not game time, and each poll advances the game by one frame.
        // Afterwards the scene has to be a level, not home, and the energy has to be spent.
        Assert.True(SpinWait.SpinUntil(HasArrived, TimeSpan.FromSeconds(120)));
        Assert.StartsWith("Level_", battle.World.Scenes.Active.Name);
        Assert.True(battle.Player.GetEnergy() < energy);

        void Tap(Button button)
        {
            var place = UITree.ToScreen(button.Rect.Centre);
            battle.World.Input.PressPointer(place);
            battle.World.Input.ReleasePointer(place);
        }

        bool HasArrived()
        {
            battle.World.Loop.Frames(1);
            // The old battle and the loading scene do not count as arrival; the pattern also
            // rejects a missing scene.
            return battle.World.Scenes.Active is { Name: not SceneNames.InnerLoading } next && next != old;
        }
    }

    [Fact]
    public void A_lost_squad_cannot_pause()
    {
        using var battle = new BattleRun(scene: "Level_0");
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        // Half a second after the loss neither defeat nor an answer is waited for, so Escape is
        // pressed between the two.
        battle.Run(0.5f);
        battle.Drive(Key.Escape, 0.2f);
        Assert.False(battle.World.Project.Resolve<IScreenManager>().PresenterIsShowing<UIPopupPausePresenter>());
    }

    [Fact]
    public void The_picture_ends_behind_the_gate()
    {
        using var battle = new BattleRun(scene: "Level_0");
        var camera = battle.World.Scenes.FindFirst<CameraFollow>()!;
        float gate = battle.World.Scenes.FindFirst<LevelGate>()!.Transform.Position.Y;
        // The squad is put close below the gate, where a camera that simply followed it would show
        // more of what lies behind.
        battle.Squad.Transform.Position = new Vector3(2, gate - 2, 0);
        battle.Run(2);
        // The sum may differ from 16 units above the gate by 0.5 at most: with a gate at 100 it
        // has to lie between 115.5 and 116.5.
        Assert.Equal(gate + 16, camera.Transform.Position.Y + camera.DeltaY.Y, 0.5f);
        // The squad stands at x = 2, so the camera has to stop short of it at the side too.
        Assert.InRange(camera.Transform.Position.X, 4, 7);
    }
}
