/*
 * Places hazards and helpful structures in a battle and checks whom they hurt, slow, blind or
 * protect, and that their effects end when they should. Stand makes a thing from its template
 * under the level and returns its transform, which tests move, hide and show. HealthOf reads the
 * squad's health at that moment, so tests compare readings from before and after a stretch of
 * time. Many checks follow Hide without any time in between, which demands that an effect ends
 * with the call and not at the next step. No test shares a battle with another.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class HazardTests
{
    /// <summary>
    /// The thing hangs below the level at height 0. A template that yields nothing fails here and
    /// not later in the test.
    /// </summary>
    static Transform Stand(BattleRun run, string template, Vector2 place)
    {
        var thing = run.World.Content.Make(template, run.Level.Transform)!;
        thing.Transform.Position = place.At(0);
        return thing.Transform;
    }

    static float HealthOf(BattleRun run) => run.Squad.Get<PlayerCombat>()!.Health;

    /// <summary>Both are hurt within seconds, and the squad is safe once it has left.</summary>
    [Theory]
    [InlineData("ArcTower", 3)]
    [InlineData("QuarterFence", 0)]
    [InlineData("HallSpikes", 0)]
    [InlineData("StrikePlace", 0)]
    [InlineData("RoofFall", 0)]
    [InlineData("BurntGround", 0)]
    public void A_hazard_hurts_friend_and_foe_who_stand_there(string template, float beside)
    {
        using var run = new BattleRun();
        var place = run.Squad.Transform.Position.Flat();
        // The distance moves the hazard to the left: ArcTower stands 3 units away, while the
        // others lie right under the squad.
        Stand(run, template, place - new Vector2(beside, 0));
        var soldier = run.Put("Rifleman", place.X, place.Y + 1.2f);
        float health = HealthOf(run);
        // One condition covers both, so the wait goes on until squad and soldier have each lost
        // health.
        run.RunUntil(() => HealthOf(run) < health && soldier.Health < soldier.MaxHealth, 8);
        run.Squad.Transform.Position += new Vector3(0, -30, 0);
        run.Run(0.2f);
        // Read again 0.2 s after leaving, so that harm from the last moment on the spot does not
        // count against the seven seconds that follow.
        health = HealthOf(run);
        run.Run(7);
        Assert.Equal(health, HealthOf(run));
    }

    [Fact]
    public void Spikes_that_have_gone_back_hurt_nobody()
    {
        using var run = new BattleRun();
        float full = HealthOf(run);
        Stand(run, "TrapSpikes", run.Squad.Transform.Position.Flat());
        // Two seconds are enough to be hurt once. The squad then stays on the same spot for four
        // more, and its health may not change.
        run.Run(2);
        float health = HealthOf(run);
        Assert.True(health < full);
        run.Run(4);
        Assert.Equal(health, HealthOf(run));
    }

    [Fact]
    public void A_statue_that_has_healed_looks_spent_until_it_has_its_strength_again()
    {
        using var run = new BattleRun();
        var statue = Stand(run, "AvenueStatue", run.Squad.Transform.Position.Flat() + new Vector2(2, 0));
        SceneObject lit = statue.Find("Body/Active")!.Object, spent = statue.Find("Spent")!.Object;
        // The lit and the spent look exclude each other, so each step of the cycle checks one
        // after waiting for the other. Healing has 10 s to happen and recovery 20 s.
        Assert.Equal((true, false), (lit.IsActive, spent.IsActive));
        run.RunUntil(() => !lit.IsActive, 10);
        Assert.True(spent.IsActive);
        run.RunUntil(() => lit.IsActive, 20);
        Assert.False(spent.IsActive);
    }

    [Fact]
    public void A_statue_does_not_waste_its_strength_on_a_wreck()
    {
        using var run = new BattleRun();
        Stand(run, "AvenueStatue", run.Squad.Transform.Position.Flat() + new Vector2(2, 0));
        // Stops before the statue has given its buff, which the check for 91 below confirms once
        // the squad is down and time stands still.
        run.Run(1.5f);
        run.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        run.RunUntil(() => run.World.Time.Scale == 0, 5);
        Assert.False(run.Squad.HasBuff(91));
        run.Revive();
        // Two seconds suffice only if the statue kept its strength while the squad lay wrecked.
        run.RunUntil(() => run.Squad.HasBuff(91), 2);
    }

    /// <summary>The land has the same letter for sand that only lies there.</summary>
    [Theory, InlineData(41), InlineData(48)]
    public void The_sand_of_a_dry_river_slows_whoever_drives_in(int level)
    {
        using var run = new BattleRun(scene: $"Level_{level}");
        // The squad is set on the first real QuickSand of the level, so a level in which the
        // letter produced only plain sand would fail here.
        run.Squad.Transform.Position = run.World.Scenes.FindFirst<QuickSand>()!.Transform.Position;
        run.Run(0.6f);
        Assert.Contains(run.Squad.Buffs, static buff => buff.IsActive && buff.BuffRecord.ID == 14);
    }

    /// <summary>Points and water come and go.</summary>
    [Fact]
    public void Who_stood_on_a_hazard_as_it_went_off_is_safe_elsewhere_when_it_comes_back()
    {
        using var run = new BattleRun();
        run.HoldFire();
        var place = run.Squad.Transform.Position.Flat() + new Vector2(0, 12);
        var ground = Stand(run, "BurntGround", place);
        var soldier = run.Put("Rifleman", place.X, place.Y);
        run.RunUntil(() => soldier.Health < soldier.MaxHealth, 2);
        // The order matters: the ground goes off with the soldier on it, he moves 6 units away
        // meanwhile, and then it returns. It never sees him leave, so it must forget by itself who
        // stood there.
        ground.Object.Hide();
        soldier.Transform.Position -= new Vector3(0, 6, 0);
        run.Run(0.1f);
        ground.Object.Show();
        // Taken only after the ground is back, so earlier burns do not count.
        float health = soldier.Health;
        run.Run(1.5f);
        Assert.Equal(health, soldier.Health);
    }

    [Fact]
    public void Loose_earth_that_is_gone_holds_nobody()
    {
        using var run = new BattleRun();
        var earth = Stand(run, "LooseCrater", run.Squad.Transform.Position.Flat());
        run.Run(0.1f);
        Assert.True(run.Squad.HasActiveBuff(93));
        earth.Object.Hide();
        // No time runs after Hide, so the buff must be gone when the call returns.
        Assert.False(run.Squad.HasActiveBuff(93));
    }

    [Theory]
    [InlineData("ArcTower", 3, 35)]
    [InlineData("QuarterFence", 0, 63)]
    [InlineData("LooseCrater", 0, 93)]
    public void What_slows_a_vehicle_slows_the_one_that_takes_over_there(string template, float beside, int buff)
    {
        using var run = new VehicleRun(VehicleConstants.JEEP, VehicleConstants.MIRAGE, []);
        Stand(run.Battle, template, run.Battle.Squad.Transform.Position.Flat() - new Vector2(beside, 0));
        // The first vehicle must be slowed before it is lost; otherwise the test would not cover a
        // takeover under the effect.
        run.Battle.RunUntil(() => run.Battle.Squad.HasActiveBuff(buff), 1);
        run.Combat.TakeDamage(1_000_000);
        run.Battle.Run(0.5f);
        // Compares the vehicle as well as the buff, as the buff alone could still belong to a JEEP
        // that never fell.
        Assert.Equal((VehicleConstants.MIRAGE, true), (run.Skill.VehicleID, run.Battle.Squad.HasActiveBuff(buff)));
    }

    [Fact]
    public void Fire_from_the_pool_burns_no_sooner_than_new_fire()
    {
        using var run = new BattleRun();
        var template = run.World.Content.Template("PriestFire")!;
        int[] steps = new int[2];
        for (int life = 0; life < 2; life++)
        {
            var fire = PoolServices.SpawnObject(template, run.Squad.Transform.Position).Object;
            float health = HealthOf(run);
            // Counts single steps until the first harm, one count for each life of the fire. A
            // timer left over from the first life would make the second count smaller.
            for (; HealthOf(run) == health; steps[life]++) run.World.Loop.Steps(1);
            // Takes the squad off the fire before it goes back to the pool; the next fire starts
            // at the squad's new place.
            run.Squad.Transform.Position += new Vector3(0, 20, 0);
            run.Run(1);
            PoolServices.DeSpawnObject(fire);
        }
        Assert.Equal(steps[0], steps[1]);
    }

    /// <param name="shots">In the air there; many more than a blast has room for.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(60)]
    public void Fences_go_up_with_a_building_that_burns_beside_them(int shots)
    {
        // Pyre catches fire at once and does instant damage within 3 units. The fence stands 2
        // units away, so the first blast has to reach it.
        using var run = new BattleRun(content: BattleRun.ContentWith("""
            <Template name="Pyre" is="Brittle" body="FenceBody">
              <EnemyFence id="15"/> <SpreadFireEffect firePrefabs="GroundFire" startsAtOnce="true" instantDmgRange="3"/> <BoxCollider size="1"/>
            </Template>
            """));
        // The shots lie exactly where the blast begins. With 60 of them crowding its search, the
        // fence must still be found.
        for (int i = 0; i < shots; i++)
        {
            var shot = new SceneObject("Shot", run.Level.Transform) { Layer = Layers.EnemyShot };
            shot.Transform.Position = new Vector3(10, 12, 0);
            var body = shot.Add<CircleCollider>();
            (body.Radius, body.Trigger) = (0.1f, true);
        }
        var fence = Stand(run, "Fence", new Vector2(12, 12));
        Stand(run, "Pyre", new Vector2(10, 12));
        run.Run(1);
        Assert.False(fence.IsAlive());
    }

    [Fact]
    public void A_sand_storm_blinds_whoever_takes_over_in_it()
    {
        // The second vehicle gets slot 1 before the battle starts, and the scene is defined here
        // so that it holds a single storm.
        using var run = new BattleRun(static player =>
        {
            player.UnlockSlot(1);
            player.SetVehicleMapIDAtSlot(player.AddVehicleToInventory(VehicleConstants.PATHFINDER, 0, "test"), 1);
        }, "Storm", BattleRun.ContentWith("""<Scene name="Storm" is="BattleField"><Object is="SandStorm" at="10 10"/></Scene>"""));
        run.Run(3.1f);
        var sight = run.Squad.Get<PlayerShooter>()!.ShooterInfo!;
        Assert.Equal(sight.defaultRange / 2, sight.currentRange);
        run.World.Scenes.FindFirst<SwapArea>()!.Buttons[1].Click();
        // Checks before each of 60 frames after the click, so that not even one frame of the
        // change gives clear sight.
        for (int i = 0; i < 60; i++)
        {
            Assert.Equal(sight.defaultRange / 2, sight.currentRange);
            run.World.Loop.Frames(1);
        }
        run.World.Scenes.FindFirst<SandStorm>()!.Object.Hide();
        // Sight must return in full with the Hide call, as no frame runs in between.
        Assert.Equal(sight.defaultRange, sight.currentRange);
    }

    [Fact]
    public void Who_leaves_one_of_two_storms_is_still_blinded_by_the_other()
    {
        using var run = new BattleRun();
        var shooter = run.Squad.Get<PlayerShooter>()!.ShooterInfo!;
        // Both storms lie on the squad. Two must not halve twice: a range of 12 would be 6 in
        // both, still 6 in the second alone, and 12 once both are gone.
        Transform[] storms = [.. Enumerable.Range(0, 2).Select(_ => Stand(run, "SandStorm", run.Squad.Transform.Position.Flat()))];
        run.Run(1.5f);
        storms[0].Object.Hide();
        Assert.Equal(shooter.defaultRange / 2, shooter.currentRange);
        storms[1].Object.Hide();
        Assert.Equal(shooter.defaultRange, shooter.currentRange);
    }

    [Fact]
    public void Gas_hurts_after_a_while_and_not_in_a_shelter()
    {
        using var run = new BattleRun();
        var here = run.Squad.Transform.Position.Flat();
        float health = HealthOf(run);
        // The formula gives the corners (-2,-2), (2,-2), (-2,2) and (2,2), so four squares, each 4
        // wide, meet right under the squad.
        Transform[] clouds = [.. Enumerable.Range(0, 4).Select(i => Stand(run, "GasCloud", here + new Vector2(i % 2 * 4 - 2, i / 2 * 4 - 2)))];
        run.Run(4.8f);
        // Gas needs some time to take effect; for 4.8 s nothing may happen.
        Assert.Equal(health, HealthOf(run));
        run.Run(5.6f);
        float tick = (int)(health / 100);
        // A tick is a hundredth of the health without its fraction: 1250 gives 12, so 12 to 60 may
        // be lost. The upper limit catches clouds that each hurt on their own.
        Assert.InRange(health - HealthOf(run), tick, 5 * tick);

        health = HealthOf(run);
        var shelter = Stand(run, "GasShelter", here);
        run.Run(12);
        Assert.Equal(health, HealthOf(run));
        // Moves the shelter away while the gas stays, so the squad must be hurt again within seven
        // seconds.
        shelter.Position += new Vector3(0, -30, 0);
        run.RunUntil(() => HealthOf(run) < health, 7);

        foreach (var cloud in clouds) cloud.Object.Hide();
        // Harm may linger for a while after the clouds have gone, so six seconds pass before
        // health is read for the last comparison.
        run.Run(6);
        health = HealthOf(run);
        run.Run(12);
        Assert.Equal(health, HealthOf(run));
    }

    [Fact]
    public void A_shelter_that_is_gone_keeps_no_gas_away()
    {
        using var run = new BattleRun();
        var here = run.Squad.Transform.Position.Flat();
        float health = HealthOf(run);
        Stand(run, "GasCloud", here);
        var shelter = Stand(run, "GasShelter", here);
        run.Run(0.5f);
        // Unlike a shelter that is moved away, this one is switched off on the spot and must stop
        // protecting all the same.
        shelter.Object.Hide();
        run.RunUntil(() => HealthOf(run) < health, 8);
    }

    /// <summary>Covered twice, or with a rim between them, one would see squares.</summary>
    [Fact]
    public void Gas_beside_gas_looks_like_one_even_cloud()
    {
        using var run = new BattleRun();
        var here = run.Squad.Transform.Position.Flat();
        // The squares cover both kinds of contact: the first three share sides, while the last
        // touches the first only at a corner.
        Vector2[] squares = [new(0, 0), new(4, 0), new(4, 4), new(-4, -4)];
        foreach (var square in squares) Stand(run, "GasCloud", here + square);
        run.Run(0.1f);
        // Grouped by object name; a name without patches gives an empty group and so counts as 0
        // layers.
        var patches = run.World.Scenes.FindAll<Patch>().ToLookup(patch => patch.Object.Name);
        for (float y = -7.86f; y < 8; y += 0.31f)
            for (float x = -7.93f; x < 8; x += 0.31f)
            {
                int layers = LayersOf("Inside", x, y) + LayersOf("Rim", x, y);
                bool isInGas = Array.Exists(squares, square => MathF.Abs(x - square.X) < 2 && MathF.Abs(y - square.Y) < 2);
                // In the gas exactly one of Inside and Rim must cover a point. Outside there may
                // be none or one, as the rim can reach beyond the squares.
                Assert.InRange(layers, isInGas ? 1 : 0, 1);
                // Band and Swirls may lie only where there is gas beneath them, and never twice.
                Assert.InRange(LayersOf("Band", x, y), 0, layers);
                Assert.InRange(LayersOf("Swirls", x, y), 0, layers);
            }
        // This point lies just inside the second square, beside the side it shares with the first.
        // A band there would draw a border between neighbours.
        Assert.Equal(0, LayersOf("Band", 2.03f, 0.05f));

        int LayersOf(string name, float x, float y) => patches[name].Sum(patch => LayersAt(patch, here + new Vector2(x, y)));

        static int LayersAt(Patch patch, Vector2 place)
        {
            int count = 0;
            for (int i = 0; i < patch.Triangles.Length; i += 3)
            {
                // The corners are taken relative to the place, which is inside when it lies on the
                // same side of all three edges. For (-1,-1), (1,-1) and (0,1) the products are 2,
                // 1 and 1, so it counts. Comparing signs instead of asking for positive ones lets
                // the corners run either way round.
                var (a, b, c) = (CornerOf(patch, i) - place, CornerOf(patch, i + 1) - place, CornerOf(patch, i + 2) - place);
                bool isLeft = Cross(a, b) > 0;
                if (isLeft == Cross(b, c) > 0 && isLeft == Cross(c, a) > 0) count++;
            }
            return count;
        }

        static Vector2 CornerOf(Patch patch, int i) => patch.Transform.ToWorld(patch.Corners[patch.Triangles[i]]).Flat();

        static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
    }

    [Fact]
    public void Gas_hurts_once_a_second()
    {
        using var run = new BattleRun();
        Stand(run, "GasCloud", run.Squad.Transform.Position.Flat());
        long first = StepOfHarm(run);
        // Three more harms pass here and a last one in the check, four intervals after the first.
        // At once a second they take 200 steps, give or take one, which means 50 steps a second.
        for (int i = 0; i < 3; i++) StepOfHarm(run);
        Assert.InRange(StepOfHarm(run) - first, 199, 201);

        // Returns the step at which health next falls, starting from the health at the call, so
        // successive calls find successive harms.
        static long StepOfHarm(BattleRun run)
        {
            float health = HealthOf(run);
            run.RunUntil(() => HealthOf(run) < health, 8);
            return run.World.Time.Step;
        }
    }

    [Theory, InlineData(1.7f, true), InlineData(1.8f, false)]
    public void A_falling_bomb_hurts_whoever_touches_its_mark(float distance, bool isHurt)
    {
        using var run = new BattleRun();
        float health = HealthOf(run);
        // The bomb starts 11 units off along Z and has four seconds to come down. The two
        // distances enclose the limit of its mark: 1.7 is hit and 1.8 is not.
        PoolServices.SpawnBullet(run.World.Content.Template("RaidBomb")!, run.Squad.Transform.Position + new Vector3(distance, 0, -11));
        run.Run(4);
        Assert.Equal(isHurt, HealthOf(run) < health);
    }

    [Fact]
    public void Ore_keeps_harm_from_those_around_it_until_it_breaks()
    {
        using var run = new BattleRun();
        var ore = Stand(run, "ShieldOre", new Vector2(10, 40));
        // This nest is about 2.8 units from the ore and the other 12, so one hit on each tells who
        // is covered.
        var near = run.Put("GunNest", 12, 42);
        var far = run.Put("GunNest", 10, 52);
        run.Run(0.2f);
        Hit(near);
        Hit(far);
        Assert.Equal((true, false), (near.Health == near.MaxHealth, far.Health == far.MaxHealth));
        ore.Object.Get<ICombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        run.Run(0.2f);
        Hit(near);
        // The same hit that did nothing before must hurt once the ore is broken.
        Assert.True(near.Health < near.MaxHealth);

        static void Hit(BaseEnemy unit) => unit.TakeDamage(new DamageInfo(0, 10, WMGunType.Neutral));
    }

    [Fact]
    public void A_storm_halves_the_sight_of_the_squad_and_goes()
    {
        using var run = new BattleRun();
        var shooter = run.Squad.Get<PlayerShooter>()!.ShooterInfo!;
        // Read before the storm is placed, as the measure for both the halved and the restored
        // range.
        float clear = shooter.currentRange;
        var storm = Stand(run, "SandStorm", run.Squad.Transform.Position.Flat());
        run.Run(1.5f);
        Assert.Equal(clear / 2, shooter.currentRange, 3);
        // Nobody hides this storm; it has to end by itself within 17 seconds.
        run.RunUntil(() => !storm.Object.IsActive, 17);
        Assert.Equal(clear, shooter.currentRange, 3);
    }

    /// <summary>Whoever has driven on to the next one still hears that.</summary>
    [Fact]
    public void A_storm_that_goes_takes_only_its_own_sound_along()
    {
        using var run = new BattleRun();
        var place = run.Squad.Transform.Position;
        var first = Stand(run, "SandStorm", place.Flat());
        Stand(run, "SandStorm", place.Flat() + new Vector2(0, 40));
        // The squad goes from the first storm to the second in two stages of 20, with two seconds
        // at each stop, so it has left the first before that one ends.
        foreach (float way in (ReadOnlySpan<float>)[0, 20, 40])
        {
            run.Squad.Transform.Position = place + new Vector3(0, way, 0);
            run.Run(2);
        }
        run.RunUntil(() => !first.Object.IsActive, 17);
        // Both storms use the same sound name, so the first one's end must not silence it while
        // the squad is in the second.
        Assert.True(AudioManager.IsSfxPlaying("sand_storm"));
        run.Squad.Transform.Position = place;
        run.Run(0.1f);
        // Back at the first place there is no storm any more, so the sound must stop.
        Assert.False(AudioManager.IsSfxPlaying("sand_storm"));
    }

    [Fact]
    public void A_mirror_throws_shots_back()
    {
        using var run = new BattleRun();
        var place = run.Squad.Transform.Position;
        Stand(run, "MirrorWall", place.Flat() + new Vector2(0, 4));
        var nest = run.Put("GunNest", place.X, place.Y + 9);
        float health = HealthOf(run);
        // The nest fires downwards from above the mirror, so a shot that points up has been turned
        // back.
        run.RunUntil(() => run.World.Scenes.FindAll<VlyBullet>().Any(static shot => shot.Transform.Up.Y > 0.9f), 12);
        run.Run(3);
        // After three more seconds neither side has lost health, so the returned shot does not
        // harm the nest that fired it.
        Assert.Equal((health, nest.MaxHealth), (HealthOf(run), nest.Health));
    }

    [Fact]
    public void A_burning_barrel_takes_others_and_soldiers_along()
    {
        using var run = new BattleRun();
        var place = run.Squad.Transform.Position.Flat() + new Vector2(0, 10);
        var first = Stand(run, "FuelBarrel", place).Object;
        var second = Stand(run, "FuelBarrel", place + new Vector2(2.2f, 0)).Object;
        // The soldier is 4.2 units from the first barrel but 2 from the second.
        var guard = run.Put("GunNest", place.X + 4.2f, place.Y);
        run.Run(0.1f);
        first.Get<ICombat>()!.TakeDamage(new DamageInfo(1000, 0, WMGunType.Neutral));
        run.Run(0.4f);
        // The second barrel does not go up at once: it still stands after 0.4 s and is gone by 1.6
        // s.
        Assert.True(second.IsAlive());
        run.Run(1.2f);
        Assert.Equal((false, true), (second.IsAlive(), guard.Health < guard.MaxHealth));
    }

    [Fact]
    public void A_yard_stays_shut_until_its_waves_are_beaten()
    {
        using var run = new BattleRun(scene: "Level_26");
        var gates = run.World.Scenes.FindAll<AZoneGate>().Select(static gate => gate.Get<Collider>()!).ToArray();
        // A disabled collider means an open gate. Both are open until the squad is inside.
        Assert.Equal([false, false], gates.Select(static gate => gate.Enabled));
        // Waves and shelters are found although they are still switched off at the start.
        var wave = run.Level.Object.GetBelow<ShelterWave>(withInactive: true)!.Object;
        var bunker = wave.GetBelow<Shelter>(withInactive: true)!.Object;
        run.Squad.Transform.Position = new Vector3(10, 46, 0);
        run.Run(0.2f);
        Assert.Equal([true, true], gates.Select(static gate => gate.Enabled));
        int beaten = 0;
        // Each poll calls Beat, which strikes down whoever is in the yard at that moment. The wait
        // ends when somebody has fallen and the first wave is over.
        run.RunUntil(() => Beat() > 0 && !wave.IsActive);
        // It still has to sink, though the last of its garrison fell as he came out.
        Assert.True(bunker.IsActive);
        run.RunUntil(() => Beat() > 0 && !gates[0].Enabled, 60);
        // The count runs on through both waits, so it covers the garrison of all waves.
        Assert.InRange(beaten, 18, 24);
        Assert.False(gates[1].Enabled);

        int Beat()
        {
            // Only enemies between Y 38 and 71 belong to the yard. The list is copied first, as
            // their deaths may change it during the loop.
            foreach (var enemy in run.Level.AliveEnemies.Where(static enemy => enemy.Transform.Position.Y is > 38 and < 71).ToArray())
            {
                enemy.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
                beaten++;
            }
            return beaten;
        }
    }

    [Fact]
    public void Who_left_the_marked_ground_for_his_pool_is_not_struck_where_he_comes_back()
    {
        using var run = new BattleRun();
        run.HoldFire();
        var place = run.Squad.Transform.Position.Flat() + new Vector2(0, 8);
        Stand(run, "StrikePlace", place);
        var unit = run.Put("GunNest", place.X, place.Y);
        run.Run(0.2f);
        // The unit is marked, goes off and moves 7 units aside before it returns. The strike may
        // not follow it to the new place.
        unit.Object.Hide();
        run.Run(0.1f);
        unit.Transform.Position -= new Vector3(7, 0, 0);
        unit.Object.Show();
        run.Run(6);
        Assert.Equal(unit.MaxHealth, unit.Health);
    }

    /// <summary>The squad is near enough for traps to work, and too far away to be noticed.</summary>
    [Fact]
    public void Nobody_strolls_into_a_trap()
    {
        using var run = new BattleRun();
        var post = run.Squad.Transform.Position.Flat() + new Vector2(0, 27);
        // The traps lie 3.4 units to either side, with the guards in a line between them at -1, 0
        // and 1 along Y.
        Stand(run, "HallSpikes", post - new Vector2(3.4f, 0));
        Stand(run, "HallSpikes", post + new Vector2(3.4f, 0));
        run.Run(0.1f);
        var guards = Enumerable.Range(-1, 3).Select(i => run.Put("Rifleman", post.X, post.Y + i)).ToList();
        var start = guards.ConvertAll(static guard => guard.Transform.Position);
        run.Run(30);
        Assert.All(guards, static guard => Assert.Equal(guard.MaxHealth, guard.Health));
        // Proves that at least one guard has walked; otherwise their full health might only mean
        // that they stood still.
        Assert.NotEqual(start, guards.ConvertAll(static guard => guard.Transform.Position));
    }
}
