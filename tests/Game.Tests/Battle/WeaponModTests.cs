/*
 * Plays short battles with one vehicle and at most one mod fitted, and checks what its shots do to
 * the targets around it. With builds the battle, Put sets up targets, and Run or RunUntil lets
 * time pass before health or bullet stats are compared. Some tests let the vehicle shoot by
 * itself. Others call HoldFire and launch one known bullet, mostly through Fire, so that the
 * damage comes from that bullet. Bullet damage is measured against the squad's current total, so
 * those limits hold whatever the vehicle's own figure is.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class WeaponModTests
{
    const int PiercingMod = 0, LeapMod = 1, RicochetMod = 2, SplitMod = 4, FireMod = 9, CookerMod = 11, RocketMod = 12, PoisonMod = 13, MarkMod = 14;

    /// <summary>
    /// The callback fills the player's inventory for the battle. The main vehicle goes to slot 0,
    /// and a reserve, if given, to slot 1, which has to be unlocked first.
    /// </summary>
    static BattleRun With(int vehicle, int? mod = null, int? reserve = null, int skillLevel = 0) => new(player =>
    {
        player.AddVehicleToInventory(vehicle, 0, "test");
        player.SetVehicleMapIDAtSlot(vehicle, 0);
        if (reserve is { } other)
        {
            player.UnlockSlot(1);
            player.AddVehicleToInventory(other, 0, "test");
            player.SetVehicleMapIDAtSlot(other, 1);
        }
        if (mod is not { } kind) return;
        // The kind goes in and the ID of the new piece comes back. Upgrading and fitting both need
        // that ID, not the kind. The mod is bound to the main vehicle only, so a reserve goes
        // without it.
        int fitted = player.AddModToInventory(kind, 0, "test");
        for (int i = 0; i < skillLevel; i++) player.UpgradeSkillModByMapID(fitted);
        player.SetModsConstrainToVehicle(vehicle, [fitted]);
    });

    [Fact]
    public void Rockets_out_of_a_hit_turn_after_somebody_else()
    {
        using var battle = With(VehicleConstants.SENTINEL, RocketMod);
        battle.Put("GunNest", 10, 12);
        var other = battle.Put("GunNest", 13, 13);
        WMPresetBullet? rocket = null;
        battle.RunUntil(() => (rocket = battle.World.Scenes.Active.Root.GetBelow<WMPresetBullet>()) is not null, 8);
        // With a total damage of 100 the rocket may carry at most 30. The lower limit rules out a
        // rocket that carries nothing.
        Assert.InRange(rocket!.ActualBulletStat.Damage, 0.1f, battle.World.Scenes.Active.Container.Resolve<SquadStats>().CurrentTotalStats.damage.Value * 0.3f);
        battle.RunUntil(() => other.Health < other.MaxHealth, 5);
    }

    [Theory]
    [InlineData(VehicleConstants.NEMESIS, PoisonMod, typeof(TimeExplodeDebuff))]
    [InlineData(VehicleConstants.JEEP, MarkMod, typeof(DeadExplodeDebuff))]
    public void Some_hits_leave_a_debuff(int vehicle, int mod, Type debuff)
    {
        using var battle = With(vehicle, mod);
        var victim = battle.Put("ArsenalTarget", 10, 12);
        battle.RunUntil(() => victim.HasAffect(debuff, out _), 12);
        // Hurt but alive: the debuff came from a hit, and the hit did not kill.
        Assert.InRange(victim.Health, 1, victim.MaxHealth - 1);
    }

    [Theory]
    [InlineData(VehicleConstants.JEEP)]
    [InlineData(VehicleConstants.LACERATOR)]
    [InlineData(VehicleConstants.MAELSTROM)]
    [InlineData(VehicleConstants.ROGUE)]
    public void A_shot_splits_where_it_hits(int vehicle)
    {
        using var battle = With(vehicle, SplitMod);
        var victim = battle.Put("ArsenalTarget", 10, 12);
        AWMPlayerBullet[] pieces = [];
        // The array is filled anew at each check until it holds two pieces. After that it stays as
        // it is, so the wait at the end follows just these pieces.
        battle.RunUntil(() => (pieces = [.. battle.World.Scenes.FindAll<AWMPlayerBullet>().Where(static shot => shot is ISplitPiece)]).Length >= 2, 6);
        // A living victim shows that the hit split the shot, not a death.
        Assert.False(victim.IsDestroyed());
        battle.Run(0.05f);
        float damage = battle.World.Scenes.Active.Container.Resolve<SquadStats>().CurrentTotalStats.damage.Value;
        Assert.InRange(pieces[0].ActualBulletStat.Damage, 0.1f, damage * 0.5f);
        battle.HoldFire();
        battle.RunUntil(() => !Array.Exists(pieces, static piece => piece.Object.IsActive), 5);
    }

    /// <summary>Two that fly apart evenly would miss one of them.</summary>
    [Fact]
    public void Each_piece_of_a_shot_hits_somebody_of_its_own()
    {
        using var battle = With(VehicleConstants.JEEP, SplitMod);
        battle.HoldFire();
        var victim = battle.Put("ArsenalTarget", 10, 12);
        // One stands 5 to the right of the victim, the other 5 behind it in the line of the shot.
        // Seen from the victim they are 90 degrees apart, so the pieces have to pick different
        // targets.
        BaseEnemy[] others = [battle.Put("GunNest", 15, 12), battle.Put("GunNest", 10, 17)];
        // Only who is in the picture is looked for.
        battle.Run(1);
        Fire(battle, "DustBuggyShot", victim.Transform.Position - new Vector3(0, 4, 0));
        battle.RunUntil(() => Array.TrueForAll(others, static other => other.Health < other.MaxHealth), 2);
    }

    [Fact]
    public void A_ricochet_flies_through_everybody_though_its_gun_pierces_only_two()
    {
        using var battle = With(VehicleConstants.PATHFINDER, RicochetMod);
        battle.HoldFire();
        // The shot starts at 8.5 and flies up through four targets 2.5 apart. A gun that pierces
        // two would leave the last ones unhurt.
        float[] places = [10.5f, 13, 15.5f, 18];
        var row = Array.ConvertAll(places, y => battle.Put("GunNest", 10, y));
        battle.Run(1);
        Fire(battle, "LongsightShot", new Vector3(10, 8.5f, 0));
        battle.Run(1);
        Assert.All(row, static each => Assert.True(each.Health < each.MaxHealth));
    }

    /// <summary>Pellets of the Sawtooth are stronger nearby.</summary>
    [Fact]
    public void A_shot_that_a_mod_made_weak_stays_weak_on_its_way()
    {
        const float Near = 1.3f;
        using var battle = With(VehicleConstants.LACERATOR);
        battle.HoldFire();
        // The modifier takes a percentage: 25 leaves a quarter of the damage.
        var pellet = Fire(battle, "SawtoothShot", new Vector3(10, 8, 0), new WMInstantCustomDamageMod(new WMStatModifierRecord(), 25));
        battle.Run(0.1f);
        float damage = battle.World.Scenes.Active.Container.Resolve<SquadStats>().CurrentTotalStats.damage.Value;
        // Both factors must hold at once. With a total of 100 the pellet carries 100 * 0.25 * 1.3
        // = 32.5; if the bonus for nearness started again from the full damage, it would be 130.
        Assert.Equal(damage * 0.25f * Near, pellet.ActualBulletStat.Damage, 0.01f);
    }

    /// <summary>Shots of their own don't fly.</summary>
    [Theory]
    [InlineData(VehicleConstants.MAELSTROM)]
    [InlineData(VehicleConstants.ROGUE)]
    public void The_cooker_lets_rockets_fly_from_guns_that_fire_rays(int vehicle)
    {
        using var battle = With(vehicle, CookerMod);
        battle.Put("ArsenalTarget", 10, 12);
        battle.Put("ArsenalTarget", 14, 14);
        AWMPlayerBullet? rocket = null;
        // The guns' own rays are player bullets too, so the search goes by the template a bullet
        // was made from. Find gives null while there is no rocket, and the wait goes on.
        battle.RunUntil(() => (rocket = battle.World.Scenes.FindAll<AWMPlayerBullet>().Find(IsRocket)) is not null, 16);
        var place = rocket!.Transform.Position;
        battle.Run(0.1f);
        // A shot that stays where it is fails the lower limit, and one that jumps across the map
        // fails the upper one.
        Assert.InRange(Vector3.Distance(rocket.Transform.Position, place), 0.5f, 10);

        static bool IsRocket(AWMPlayerBullet shot) => PoolServices.GetBulletTemplate(shot.Object)?.Name == "ReleaseRocket";
    }

    /// <summary>The shots of the other one stay where they are.</summary>
    [Fact]
    public void Pieces_of_a_shot_fly_though_another_vehicle_has_taken_over()
    {
        using var battle = With(VehicleConstants.JEEP, SplitMod, VehicleConstants.MAELSTROM);
        battle.HoldFire();
        var start = battle.Put("ArsenalTarget", 10, 12).Transform.Position - new Vector3(0, 5, 0);
        var shot = Fire(battle, "DustBuggyShot", start);
        // The other vehicle takes over while the shot is still in the air, because no time has
        // passed since Fire. The pieces therefore come into being when the vehicle with the
        // splitting mod is no longer the current one.
        battle.World.Project.Resolve<SquadStats>().ChangeSlotIndex(1);
        battle.RunUntil(() => !shot.IsActive, 2);
        // First throws if the shot ended without leaving a piece, so this line also checks that it
        // split.
        var piece = battle.World.Scenes.FindAll<AWMPlayerBullet>().First(static shot => shot is ISplitPiece);
        var place = piece.Transform.Position;
        battle.Run(0.1f);
        Assert.InRange(Vector3.Distance(piece.Transform.Position, place), 0.5f, 10);
    }

    /// <summary>
    /// The factor asks for a clear gain: if half the force is left without the mod, more than 0.525
    /// must be left with it.
    /// </summary>
    [Fact]
    public void A_gun_that_pierces_by_itself_keeps_more_force_with_a_piercing_mod() =>
        Assert.True(ForceAfterOneTarget(VehicleConstants.PATHFINDER, PiercingMod) > ForceAfterOneTarget(VehicleConstants.PATHFINDER) * 1.05f);

    [Fact]
    public void A_gun_that_pierces_by_itself_gains_from_each_level_of_a_piercing_mod() =>
        Assert.True(ForceAfterOneTarget(VehicleConstants.PATHFINDER, PiercingMod, 4) > ForceAfterOneTarget(VehicleConstants.PATHFINDER, PiercingMod) * 1.03f);

    [Fact]
    public void A_gun_that_leaps_by_itself_loses_no_more_force_with_a_leaping_mod() =>
        Assert.Equal(ForceAfterOneTarget(VehicleConstants.MAELSTROM), ForceAfterOneTarget(VehicleConstants.MAELSTROM, LeapMod), 0.001f);

    /// <summary>Its beam is seen to end nearer than it hits.</summary>
    [Fact]
    public void Sparks_of_a_steady_beam_hit_who_stands_beside_its_target()
    {
        using var battle = With(VehicleConstants.ROGUE, FireMod);
        var target = battle.Put("GunNest", 10, 12);
        var beside = battle.Put("GunNest", 11.8f, 12);
        // Waiting until the target has lost a fifth of its health gives the sparks time to reach
        // the neighbour, 1.8 to the side.
        battle.RunUntil(() => target.Health < target.MaxHealth * 0.8f, 6);
        Assert.InRange(beside.Health, 1, beside.MaxHealth * 0.99f);
    }

    [Fact]
    public void A_shell_that_misses_bursts_where_it_ends()
    {
        using var battle = With(VehicleConstants.SENTINEL);
        battle.HoldFire();
        var start = new Vector3(7, 0, 0);
        var shell = Fire(battle, "PostWagonShell", start);
        // The shell must be fired first, because its own stats tell where it ends. It starts at y
        // = 0 and flies straight up, so speed times lifetime is the height of its end: 10 * 1.5
        // would give 15. The victim stands 2.2 beside that point, off the path, where only the
        // burst can reach it.
        var beside = battle.Put("GunNest", start.X + 2.2f, shell.ActualBulletStat.bulletSpeed * shell.ActualBulletStat.lifeTime);
        battle.RunUntil(() => !shell.IsActive, 3);
        Assert.InRange(beside.Health, 1, beside.MaxHealth - 1);
    }

    [Fact]
    public void A_bolt_leaps_on_from_a_large_target_to_one_beside_it()
    {
        using var battle = With(VehicleConstants.MAELSTROM);
        battle.HoldFire();
        var large = battle.Put("ArsenalTarget", 10, 12);
        var beside = battle.Put("GunNest", 14.5f, 12);
        // Only who is in the picture is looked for.
        battle.Run(1);
        // No time passes between this call and the check, so the ray must hit and leap on within
        // Shoot itself.
        Fire(battle, "StormcoilRay", large.Transform.Position - new Vector3(0, 6, 0.8f));
        Assert.InRange(beside.Health, 1, beside.MaxHealth - 1);
    }

    /// <summary>The victim stands where only a ray comes that has leapt off both walls.</summary>
    [Fact]
    public void A_ray_leaps_to_and_fro_between_two_walls()
    {
        using var battle = With(VehicleConstants.MAELSTROM, RicochetMod);
        battle.HoldFire();
        // The walls are 1 thick, so their inner faces are at x = 50.5 and 59.5. A ray mirrored at
        // 45 degrees from (55, 10) meets the first at y = 14.5 and is back at x = 55 at y = 19,
        // well below the victim. It meets the second at 23.5 and crosses x = 55 again at 28, close
        // to the victim at 26.8.
        foreach (float x in (float[])[50, 60])
        {
            var wall = new SceneObject("Wall", battle.Level.Transform) { Layer = Layers.Obstacle };
            wall.Add<BoxCollider>().Size = new Vector2(1, 60);
            wall.Transform.Position = new Vector3(x, 30, 0);
        }
        var victim = battle.Put("ArsenalTarget", 55, 26.8f);
        battle.Run(0.2f);
        var start = new Vector3(55, 10, 0);
        // Fire can't be used here, since it shoots straight up and this ray has to start at a
        // slant.
        var ray = PoolServices.SpawnPlayerBullet(battle.World.Content.Template("StormcoilRay")!, start, Quaternion.Identity)!;
        ray.Shoot(new TrajectoryParam { startPosition = start, shootDirection = Heading.OfShot(-45) }, null, null);
        Assert.InRange(victim.Health, 1, victim.MaxHealth - 1);
    }

    /// <summary>Up the map.</summary>
    static AWMPlayerBullet Fire(BattleRun battle, string template, Vector3 start, params List<AWMBulletInstantStatModifier> changes)
    {
        var shot = PoolServices.SpawnPlayerBullet(battle.World.Content.Template(template)!, start, Quaternion.Identity)!;
        // The start is given twice, once to place the bullet and once for its path, and the two
        // must agree. An identity rotation means straight up.
        shot.Shoot(new TrajectoryParam { startPosition = start, shootDirection = Quaternion.Identity }, changes, null);
        return shot;
    }

    /// <summary>As a share of what the shot had in the barrel.</summary>
    static float ForceAfterOneTarget(int vehicle, int? mod = null, int skillLevel = 0)
    {
        using var battle = With(vehicle, mod, skillLevel: skillLevel);
        battle.Put("GunNest", 10, 12);
        // What is left starts out equal to the full damage, so the wait can't end before a
        // weakened shot has been seen.
        float full = battle.World.Scenes.Active.Container.Resolve<SquadStats>().CurrentTotalStats.damage.Value, left = full;
        battle.RunUntil(() =>
        {
            // If several shots are in flight, the last one visited counts. If there are none, the
            // value from the check before stays.
            foreach (var shot in battle.World.Scenes.Active.Root.GetAllBelow<AWMPlayerBullet>()) left = shot.ActualBulletStat.Damage;
            // The margin of 1% keeps rounding from passing for a loss. A shot that falls from 100
            // to 60 ends the wait and gives 0.6.
            return left < full * 0.99f;
        }, 6);
        return left / full;
    }
}
