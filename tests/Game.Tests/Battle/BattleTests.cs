/*
 * Plays whole battles through BattleRun and checks what holds across them: winning, counting
 * units, sleeping and waking, sound, changes of vehicle, and repeatable shots. Time passes only
 * when a test steps the loop, so a wait has a limit in frames, not in real seconds. Work done on
 * other threads, such as loading a scene or making a sound, gets its real time from short sleeps
 * between the frames. IsHeard reads the mixer directly, which moves the sound on without moving
 * the battle.
 */
using Drellix.Engine.Audio.Mixing;

namespace Drellix.Game.Tests.Battle;

public sealed class BattleTests
{
    [Fact]
    public void The_squad_kills_who_bars_its_way_and_wins_at_the_gate()
    {
        using var battle = new BattleRun();
        battle.Put("Rifleman", 10, 26);
        battle.Put("Gunner", 12, 30);
        battle.World.Content.Make("LevelGate", battle.Level.Transform)!.Transform.Position = new Vector3(10, 50, 0);
        battle.Drive(Key.W, 1);
        // The key has been released by now, so the squad has to deal with both units without being
        // driven.
        battle.RunUntil(() => battle.Level.TotalDeadEnemy == 2, 60);
        Assert.True(battle.Squad.Get<PlayerCombat>()!.TotalDamage > 0, "Nobody shot back.");
        // The key stays down, because the gate at 50 is reached only by driving on.
        battle.World.Input.PressKey(Key.W);
        battle.RunUntil(() => battle.Level.State == LevelState.Victory, 30);
    }

    [Fact]
    public void Units_that_come_with_the_first_frame_count()
    {
        using var battle = new BattleRun(scene: "CombatPanel");
        // Both counts are read right after the start, so units that are part of the scene must
        // already be in them.
        Assert.Equal(3, battle.Level.TotalEnemy);
        Assert.Equal(3, battle.Level.TotalAliveEnemy);
    }

    [Fact]
    public void Nobody_wakes_while_the_battle_stands_still()
    {
        using var battle = new BattleRun();
        var squad = battle.Squad.Transform.Position;
        var soldier = battle.Put("Rifleman", squad.X, squad.Y + 60);
        // Sixty units away the soldier is put to sleep. The test needs this state first, or waking
        // him would prove nothing.
        battle.RunUntil(() => !soldier.Object.IsActive, 1);
        // Nine units is near enough to wake him, as the last line shows, so only the pause can
        // keep him asleep in between.
        soldier.Transform.Position = squad + new Vector3(0, 9, 0);
        var time = battle.World.Project.Resolve<TimeWrapper>();
        time.PauseTime();
        battle.Run(1);
        Assert.False(soldier.Object.IsActive);
        time.UnpauseTime();
        battle.RunUntil(() => soldier.Object.IsActive, 1);
    }

    [Fact]
    public void A_squad_at_a_wall_fires_at_whom_it_sees()
    {
        using var battle = new BattleRun();
        var squad = battle.Squad.Transform.Position;
        var wall = new SceneObject("Wall", battle.Level.Transform) { Layer = Layers.Obstacle };
        wall.Transform.Position = squad + new Vector3(0, 1.3f, 0);
        wall.Add<BoxCollider>().Size = new Vector2(4, 1);
        // The wall is ahead, while the rifleman stands six units to the left at the squad's own
        // height, so the wall does not cut the line between them.
        var soldier = battle.Put("Rifleman", squad.X - 6, squad.Y);
        battle.RunUntil(() => soldier.Health < soldier.MaxHealth, 4);
    }

    [Fact]
    public void A_battle_is_silent_while_it_stands_still_and_once_it_is_left()
    {
        using var battle = new BattleRun();
        var time = battle.World.Scenes.Active.Container.Resolve<TimeWrapper>();
        AudioManager.SetPlaylistVolume(0);
        // The place itself is never silent.
        battle.World.Scenes.FindFirst<AmbientSoundInMap>()!.Enabled = false;
        // Whatever still sounds from the start has to fade first, or it could be taken for the
        // beam.
        battle.RunUntil(() => !IsHeard(battle));
        AudioManager.Play2DSfx("boss_beam");
        // It is made on a worker, which may take its time. Only a beam is heard for twenty seconds on end; what else sounds rings out.
        battle.RunUntil(() =>
        {
            Thread.Sleep(1);
            // Two hundred tenths are twenty seconds. The look ends at the first silent tenth, so a
            // failed try costs little.
            return Tenths(200).All(isHeard => isHeard);
        }, 100);
        time.PauseTime();
        battle.Run(0.2f);
        // One silent tenth is enough, since the beam was heard without a gap before the pause.
        Assert.Contains(false, Tenths(200));
        time.UnpauseTime();
        battle.Run(0.2f);
        Assert.Contains(true, Tenths(200));
        battle.Level.Object.Destroy();
        battle.Run(0.1f);
        Assert.False(AudioManager.IsSfxPlaying("boss_beam"));

        IEnumerable<bool> Tenths(int count) => Enumerable.Range(0, count).Select(_ => IsHeard(battle));
    }

    [Fact]
    public void A_battle_that_was_left_with_the_second_vehicle_leaves_the_next_one_the_first()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP, VehicleConstants.HARVESTER, []);
        var stats = run.Battle.World.Project.Resolve<SquadStats>();
        run.Battle.Run(3);
        run.Battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[1].Click();
        // The swap counts within the click, with no frame between.
        Assert.Equal(VehicleConstants.HARVESTER, stats.GetCurrentVehicleId());
        var load = run.Battle.World.Scenes.Load("BattleField");
        run.Battle.RunUntil(() =>
        {
            // The scene loads on workers, and frames stepped without a rest could use up the limit
            // before they are done.
            Thread.Sleep(1);
            return load.IsDone;
        }, 100);
        Assert.Equal(VehicleConstants.JEEP, stats.GetCurrentVehicleId());
    }

    [Fact]
    public void A_vehicle_that_comes_as_the_battle_is_won_stays_whole()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP, VehicleConstants.HARVESTER, []);
        int losses = 0;
        run.Battle.Signals.Subscribe<PlayerDieSignal>(() => losses++);
        // Exactly the health that is left, so the first vehicle is lost, and one frame later the
        // victory falls into the change to the second.
        run.Combat.TakeHPRemoval(run.Stats.health);
        run.Battle.World.Loop.Frames(1);
        run.Battle.Level.State = LevelState.Victory;
        run.Battle.Run(1);
        Assert.Equal(1, losses);
        Assert.Equal(VehicleConstants.HARVESTER, run.Battle.World.Project.Resolve<SquadStats>().GetCurrentVehicleId());
    }

    [Fact]
    public void Shots_fly_the_same_way_with_and_without_numbers_over_the_battle()
    {
        var (shown, hidden) = (Fight(hasNumbers: true), Fight(hasNumbers: false));
        // Frames without shots all give the same zero sum, so more than 60 different sums in 240
        // frames prove that shots were flying.
        Assert.True(shown.Distinct().Count() > shown.Count / 4, "Hardly a shot was in the air.");
        Assert.Equal(shown, hidden);

        // Where all shots of the enemies are, frame by frame.
        static List<Vector2> Fight(bool hasNumbers)
        {
            // The callback runs before the scene is loaded, so Repeats is set for the whole
            // battle. The two fights can be compared only if they run alike.
            using var battle = new BattleRun(static _ => World.Current.Loop.Repeats = true);
            UITextDamageManager.Instance.AllowToShow(hasNumbers);
            var squad = battle.Squad.Transform.Position;
            // Five gunners, from four units left to four units right of the squad, seven units
            // ahead.
            var gunners = Enumerable.Range(-2, 5).Select(place => battle.Put("EliteGunner", squad.X + place * 2, squad.Y + 7)).ToList();
            var shots = new CastHit[256];
            var seen = new List<Vector2>();
            for (int frame = 0; frame < 240; frame++)
            {
                // Whoever is hit shakes; his shots must not.
                if (frame % 8 == 0) gunners.ForEach(static gunner => gunner.TakeDamage(new DamageInfo(0.01f, 0, WMGunType.Neutral)));
                battle.World.Loop.Frames(1);
                int count = battle.World.Physics.CircleOverlap(squad.Flat(), 30, Layers.Bit(Layers.EnemyShot), shots);
                // One sum stands for all shots of a frame. It is compared without tolerance, so a
                // shot that strays in one fight only shows up.
                seen.Add(shots.Take(count).Aggregate(Vector2.Zero, static (sum, shot) => sum + shot.Collider.Transform.Position.Flat()));
            }
            return seen;
        }
    }

    /// <summary>In the next tenth of a second.</summary>
    static bool IsHeard(BattleRun battle)
    {
        // A tenth of a second is Rate / 10 moments, and two channels double that to Rate / 5
        // values.
        float[] output = new float[Sample.Rate / 5];
        battle.World.Audio.Mixer.Mix(output);
        return output.Any(static value => MathF.Abs(value) > 0.001f);
    }
}
