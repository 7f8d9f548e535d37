/*
 * Plays the timed and the defence missions, from the rules that decide them to rewards, HUD, signs
 * and the behaviour of enemies. A test loads its scene in a BattleRun and then fires signals,
 * deals damage or sets the level's state, and reads the outcome from the level, the HUD or a
 * signal it subscribed to. Some tests step through whole waves by killing whoever is alive each
 * second. The order of steps matters, as many checks compare a state before and after one event.
 */
using Drellix.Game.Battle.Missions.Defence;
using Drellix.Game.Battle.Missions.Timed;
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.Battle.Missions;

public sealed class MissionTests
{
    /// <summary>
    /// Bounds the loops that wait for waves: five waves at one step a second are at most 300 steps.
    /// </summary>
    const float WaveSeconds = 60;

    [Fact]
    public void Only_the_first_quest_beats_the_clock_and_a_victory_stays_one()
    {
        using var run = new BattleRun(scene: "LevelTimed_0");
        run.Signals.Fire(new QuestClearSignal { QuestID = 12 });
        Assert.Equal(LevelState.Started, run.Level.State);
        run.Signals.Fire(new QuestClearSignal { QuestID = 11 });
        // Runs the clock up to 199 seconds, well past the 120 at which the mission would be lost,
        // to show that the victory is not taken back.
        for (int second = 0; second < 200; second++) run.Signals.Fire(new LevelTimingSignal { Duration = second });
        Assert.Equal(LevelState.Victory, run.Level.State);
    }

    [Fact]
    public void The_clock_beats_whoever_is_too_slow()
    {
        using var run = new BattleRun(scene: "LevelTimed_0");
        for (int second = 1; second <= 120; second++) run.Signals.Fire(new LevelTimingSignal { Duration = second });
        Assert.Equal(LevelState.Started, run.Level.State);
        // The whole 120th second still belongs to the player; the first signal beyond it decides.
        run.Signals.Fire(new LevelTimingSignal { Duration = 121 });
        Assert.Equal(LevelState.Defeat, run.Level.State);
    }

    [Fact]
    public void The_clocks_in_the_field_show_the_time_of_the_mission()
    {
        using var run = new BattleRun(scene: "LevelTimed_0");
        int played = 0;
        run.Signals.Subscribe<MissionTimerSignal>(signal => played = signal.Duration);
        run.Run(5.5f);
        Assert.InRange(played, 4, 9);
        // The hand turns 3 degrees a second and may lag one second behind: at 5 seconds it has to
        // stand between 11.9 and 15.1 degrees.
        Assert.All(run.World.Scenes.FindAll<ClockHand>(), hand => Assert.InRange(hand.Transform.LocalEuler.Y, played * 3 - 3.1f, played * 3 + 0.1f));
        Assert.Equal(7, run.World.Scenes.FindAll<ClockHand>().Count);
    }

    [Fact]
    public void The_number_that_is_asked_for_wins_however_many_are_still_to_come()
    {
        using var run = new BattleRun(scene: "LevelTimed_0");
        Kill(29);
        // A hundred more enemies are alive when the thirtieth falls, so the victory cannot come
        // from an empty field.
        for (int i = 0; i < 100; i++) run.Put("Rifleman", 10, 150);
        Assert.Equal(LevelState.Started, run.Level.State);
        Kill(1);
        Assert.Equal(LevelState.Victory, run.Level.State);

        void Kill(int count)
        {
            // The last one alive is looked up anew for each kill. The list must not be empty then,
            // or the index throws.
            for (int i = 0; i < count; i++) run.Level.AliveEnemies[^1].TakeDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
        }
    }

    [Fact]
    public void The_first_visit_sets_a_stage_in_motion()
    {
        using var run = new BattleRun(scene: "StageField");
        run.Run(3);
        var goat = run.World.Scenes.FindFirst<DecorContinueMove>()!.Transform;
        var rest = goat.Position;
        run.Run(1);
        // Before the squad comes, the stage must stand still: the goat does not move and no mine
        // has been laid.
        Assert.Equal(rest, goat.Position);
        Assert.Empty(run.World.Scenes.FindAll<TimerMine>());
        run.Squad.Transform.Position = new Vector3(10, 15, 0);
        run.Run(2.5f);
        Assert.InRange(Vector3.Distance(rest, goat.Position), 3, 4);
        Assert.Equal(2, run.World.Scenes.FindAll<TimerMine>().Count);
        Assert.True(run.World.Scenes.FindFirst<ObjectsEnable>()!.Transform.Find("Lamp3")!.Object.IsActive);
        run.Run(3);
        // Both distances are taken from the place of rest, so this is the whole way after 5.5
        // seconds, not what was added since the last check.
        Assert.InRange(Vector3.Distance(rest, goat.Position), 5, 6);
    }

    /// <summary>The program may be killed as soon as the battle is decided, or while its result is shown.</summary>
    [Fact]
    public void What_a_mission_gives_is_paid_once_whenever_the_program_ends()
    {
        using var run = new BattleRun(scene: "LevelTimed_0");
        int coins = run.Player.GetCoin();
        // The state is set directly, and the reward must already be saved at this moment, before a
        // result screen has opened.
        run.Level.State = LevelState.Victory;
        AssertPaid();
        // The last enemies leave some.
        run.World.Scenes.Active.Container.Resolve<PlayerItemReceiver>().AddCoin(30);
        // Coins picked up after the victory belong to the player as well. They are added to the
        // starting sum, so that the reward itself still has to be 140.
        coins += 30;
        var screens = run.World.Project.Resolve<IScreenManager>();
        run.RunUntil(() => screens.PresenterIsShowing<ScreenResultOuttroMissionPresenter>(), 10);
        // Opens the result a second time, which must not pay the reward again.
        screens.OpenScreen<ScreenResultOuttroMissionPresenter, MissionResultModel>(new MissionResultModel());
        run.Run(1);
        Assert.Equal(140, run.Player.GetCoin() - coins);
        AssertPaid();

        // Compares what a program started after a kill would find: the coins with the reward of
        // 140, and level 1 as the highest one reached.
        void AssertPaid() =>
            Assert.Equal((coins + 140, 1), RunAfterKill.See(run.World, static player => (player.GetCoin(), player.GetMaxReachedMissionLevel(2, 0))));
    }

    [Fact]
    public void Missions_count_as_battles_and_rest_while_the_player_is_away()
    {
        using var run = new BattleRun(scene: "LevelDefense_0");
        // Goes through every mission in the blueprint, since one whose scene is not taken for a
        // battle would not be treated as one.
        Assert.All(run.World.Project.Resolve<MissionBlueprint>().Values, static mission => Assert.True(SceneDirector.IsGamingScene(mission.ScenePrefix)));
        run.World.Focus(false);
        run.RunUntil(() => run.World.Time.Scale == 0, 5);
    }

    [Fact]
    public void The_button_that_pauses_rests_while_the_squad_is_lost()
    {
        using var run = new BattleRun(scene: "LevelDefense_0");
        var pause = run.World.Scenes.FindFirst<DefenseMissionHUDView>()!.BtnPause;
        run.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        run.Run(0.1f);
        // While the squad is lost a tap must do nothing. This comes first, because the check after
        // the revival leaves the pause window open.
        Assert.False(IsPausedByTap());
        run.Revive();
        run.Run(0.1f);
        Assert.True(IsPausedByTap());

        bool IsPausedByTap()
        {
            pause.Click();
            run.Run(0.5f);
            return run.World.Project.Resolve<IScreenManager>().PresenterIsShowing<UIPopupPausePresenter>();
        }
    }

    [Fact]
    public void The_squad_of_the_garage_keeps_its_attachments_beside_an_empty_slot()
    {
        float health = 0;
        // The callback sets up the player before the battle begins: an attachment in slot 0, and a
        // slot 1 that is unlocked but empty. The health measured there must be the same in the
        // battle.
        using var run = new BattleRun(player =>
        {
            player.AddAttachmentMapIDAtSlot(player.AddAttachmentToInventory(0, 1, "test"), 0);
            player.UnlockSlot(1);
            health = MaxHealth();
        }, "LevelDefense_0");
        Assert.Equal(health, MaxHealth());

        static float MaxHealth() => World.Current.Project.Resolve<SquadStats>().CurrentTotalStats.maxHealth.Value;
    }

    [Fact]
    public void The_works_break_part_by_part_and_are_lost_for_good()
    {
        using var run = new BattleRun(scene: "LevelDefense_0");
        var works = run.World.Scenes.FindFirst<DefenseFactory>()!;
        var parts = run.World.Scenes.FindAll<SmallPartModel>();
        works.TakeDamage(new DamageInfo(0, 25, WMGunType.Neutral));
        run.Run(1);
        // A quarter of the health is gone, so exactly one part has its base switched off.
        Assert.Single(parts, static part => !part.Transform.Find("Base")!.Object.IsSwitchedOn);
        // Together with the 25 percent before, this is more than the works have.
        works.TakeDamage(new DamageInfo(0, 80, WMGunType.Neutral));
        Assert.Equal(LevelState.Defeat, run.Level.State);
        // Healing must not bring back works that were destroyed, or a lost battle would have
        // standing works.
        works.TakeHeal(new HealInfo(1000, 0, 0));
        Assert.True(works.IsDestroyed());
    }

    [Fact]
    public void The_last_enemy_of_the_last_wave_saves_the_works()
    {
        using var run = new BattleRun(scene: "LevelDefense_0");
        int waves = 0;
        run.Signals.Subscribe<DefenseNewWaveSignal>(() => waves++);
        // Everybody alive is killed once a second, so each wave is cleared soon after it comes.
        // The loop ends with the battle, or after 300 steps if it is never decided.
        for (int i = 0; i < 5 * WaveSeconds && !run.Level.IsOver; i++)
        {
            foreach (var enemy in run.Level.AliveEnemies.ToArray()) enemy.TakeDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
            run.Run(1);
        }
        Assert.Equal((5, LevelState.Victory), (waves, run.Level.State));
    }

    [Fact]
    public void The_last_of_a_group_has_a_sign_beside_the_picture_until_he_falls()
    {
        using var run = new BattleRun(scene: "LevelDefense_0");
        // The first group takes a while to come, and then gets three seconds to arrive in full.
        run.RunUntil(() => run.Level.TotalAliveEnemy > 0);
        run.Run(3);
        // The one furthest to either side of X 10 is kept, as he is the most likely to be outside
        // the picture.
        var last = run.Level.AliveEnemies.MaxBy(static enemy => MathF.Abs(enemy.Transform.Position.X - 10))!;
        foreach (var enemy in run.Level.AliveEnemies.Except([last]).ToArray()) enemy.TakeDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
        last.TakeDamage(new DamageInfo(0, 1, WMGunType.Neutral));
        run.Run(1.5f);
        Assert.Equal(1, Signs());
        last.TakeDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
        run.Run(0.1f);
        // The sign has to go within 0.1 seconds of his fall, not only when the next group comes.
        Assert.Equal(0, Signs());

        // Signs that are out of use stay in the scene, so only those that are active count.
        int Signs() => run.World.Scenes.FindAll<Indicator>().Count(static sign => sign is { Id: 5, Active: true });
    }

    /// <summary>The picture shows more than the part in which units are awake, and a plate covers its upper edge.</summary>
    [Fact]
    public void Airships_that_are_left_come_nearer_under_a_sign_and_the_player_hears_what_to_do()
    {
        using var run = new BattleRun(scene: "LevelDefense_4");
        bool isAirshipWave = false;
        run.Signals.Subscribe<DefenseNewWaveSignal>(signal => isAirshipWave = signal.waveType == WaveType.Airship);
        // Clears everything but airships each second, so that the waves go on until the airship
        // wave begins.
        for (int i = 0; i < 5 * WaveSeconds && !isAirshipWave; i++)
        {
            KillAllButAirships();
            run.Run(1);
        }
        var airships = run.World.Scenes.FindAll<BomberAirship>();
        // Heights and signs are taken as the wave begins, because the airships move during the
        // next 19 seconds.
        float[] start = [.. airships.Select(static airship => airship.Transform.Position.Y)];
        int signs = run.World.Scenes.FindAll<Indicator>().Count(static sign => sign.Id == 6);
        for (int i = 0; i < 19; i++)
        {
            KillAllButAirships();
            run.Run(1);
        }
        // Each airship is paired with its own first height, as both lists keep the same order. All
        // must have come down by 12 to 18 units.
        Assert.All(airships.Zip(start), static pair => Assert.InRange(pair.Second - pair.First.Transform.Position.Y, 12, 18));
        Assert.Equal(2, signs);
        var notice = run.World.Scenes.FindFirst<DefenseMissionHUD>()!.Transform.FindDeep("textNoticed")!.Object.Get<Label>()!;
        Assert.Equal(ScriptLocalization.active_sam, notice.Text);

        void KillAllButAirships()
        {
            foreach (var enemy in run.Level.AliveEnemies.ToArray())
                if (enemy is not BomberAirship) enemy.TakeDamage(new DamageInfo(1e9f, 0, WMGunType.Neutral));
        }
    }

    [Theory]
    [InlineData(LevelState.Victory, 3, 100)]
    [InlineData(LevelState.Defeat, 0, 0)]
    public void Works_that_were_saved_count_also_for_a_squad_that_fell_with_the_last_enemy(LevelState end, int goals, int percent)
    {
        using var run = new BattleRun(scene: "LevelDefense_0");
        // The squad falls before the result is set, so the HUD has to go by the state of the level
        // and not by the squad.
        run.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
        run.Level.State = end;
        var hud = run.World.Scenes.FindFirst<DefenseMissionHUD>()!;
        Assert.Equal((goals, percent), (hud.Milestone, hud.PercentMission));
    }

    /// <summary>The picture stays at the works, so the group is out of sight when it is broken up.</summary>
    [Fact]
    public void Whoever_is_left_of_a_group_finds_the_works()
    {
        using var run = new BattleRun(scene: "LevelDefense_0");
        // The gun of the works is switched off, so that it does not kill the group before it gets
        // there.
        run.World.Scenes.FindFirst<DefenseGun>()!.Enabled = false;
        float health = 1;
        // The signal tells a share, where 1 means that the works are whole.
        run.Signals.Subscribe<FactoryHealthChangeSignal>(signal => health = signal.healthPercent);
        run.RunUntil(() => run.Level.AliveEnemies.Count > 0, 20);
        run.Run(2);
        run.Level.AliveEnemies[0].TakeDamage(new DamageInfo(1, 0, WMGunType.Neutral));
        run.RunUntil(() => health < 1, 60);
    }

    /// <summary>He stands where he can hit the works, and the squad is gone as soon as it has hurt him.</summary>
    [Fact]
    public void Whoever_has_lost_the_squad_fires_at_the_works_again()
    {
        using var run = new BattleRun(scene: "LevelDefense_0");
        run.World.Scenes.FindFirst<DefenseGun>()!.Enabled = false;
        run.HoldFire();
        run.RunUntil(() => run.Level.AliveEnemies.Count > 0, 20);
        run.Run(2);
        var enemy = run.Level.AliveEnemies[0];
        // The others are knocked out, so that damage to the works can only come from the one who
        // is left.
        foreach (var other in run.Level.AliveEnemies.ToArray()[1..]) other.KnockOut();
        var works = run.World.Scenes.FindFirst<DefenseFactory>()!.Transform.Position;
        enemy.Transform.Position = works + new Vector3(13, 6, 0);
        // The squad stands 6 units from him, so he turns to it when he is hurt. It is then moved
        // almost 40 units away from him, where he loses it.
        run.Squad.Transform.Position = works + new Vector3(13, 12, 0);
        enemy.TakeDamage(new DamageInfo(1, 0, WMGunType.Neutral));
        run.Run(0.5f);
        run.Squad.Transform.Position = works + new Vector3(-16, 33, 0);
        run.Run(2);
        float health = 1;
        // Subscribed only now, so that hits from before he lost the squad do not count.
        run.Signals.Subscribe<FactoryHealthChangeSignal>(signal => health = signal.healthPercent);
        run.RunUntil(() => health < 1, 8);
    }

    /// <summary>The order to attack the squad reaches the whole field, but nobody who waits in his pool.</summary>
    [Fact]
    public void Whoever_comes_again_is_out_for_the_works()
    {
        using var run = new BattleRun(scene: "LevelDefense_0");
        var man = Come();
        man.KnockOut();
        // He has to be inactive, and so back in his pool, before the order is given; otherwise it
        // would rightly reach him.
        run.RunUntil(() => !man.Object.IsActive, 5);
        run.Signals.Fire(new EnemyTargetPlayerSignal());
        // The pool must hand out the same man again, or the test would say nothing about one who
        // waited in it.
        Assert.Same(man, Come());
        var target = man.Container.Resolve<IEnemyTarget>();
        Assert.Equal(EnemyTargetIndex.MainTargetIndex, target.TargetIndex);
        // The same order, now that he is in the field, does turn him to the squad. This shows that
        // the first one had no effect only because he was away.
        run.Signals.Fire(new EnemyTargetPlayerSignal());
        Assert.Equal(EnemyTargetIndex.PlayerIndex, target.TargetIndex);

        // Spawns a rifleman 30 units above the squad and runs 0.1 seconds, so that he has begun
        // his work before he is looked at.
        BaseEnemy Come()
        {
            var place = run.Squad.Transform.Position + new Vector3(0, 30, 0);
            var enemy = PoolServices.SpawnEnemy(run.World.Content.Template("Rifleman")!, place).Object.Get<BaseEnemy>()!;
            run.Run(0.1f);
            return enemy;
        }
    }

    /// <summary>He rests on the way, turns round at its end, and goes on from where he is.</summary>
    [Fact]
    public void A_hand_of_the_works_walks_up_and_down_without_a_leap()
    {
        using var run = new BattleRun(scene: "LevelDefense_0");
        var hand = run.World.Scenes.Active.Root.Transform.FindDeep("Hand2")!;
        var (last, top, longest) = (hand.Position, 0f, 0f);
        // Goes through 900 frames one by one, since a leap would be hidden in a longer step.
        for (int i = 0; i < 15 * 60; i++)
        {
            run.World.Loop.Frames(1);
            longest = MathF.Max(longest, Vector3.Distance(hand.Position, last));
            last = hand.Position;
            top = MathF.Max(top, last.Y);
        }
        // No frame may move him 0.1 units or more, and he has to end more than 3 units below his
        // highest point, which proves that he turned round.
        Assert.True(longest < 0.1f && last.Y < top - 3, $"{longest} {top} {last}");
    }
}
