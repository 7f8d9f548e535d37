/*
 * Puts drones into simulated battles and checks how they fly, aim, fight, double and leave with
 * their vehicle. Most tests build a battle through Fitted, which equips one drone in slot 0; those
 * about a change of vehicle fill two slots themselves. Time moves only when a test asks for it,
 * either by a fixed span with Run or with RunUntil, which polls a condition up to a limit in
 * seconds. DroneOf and Flying search the scene anew on each call, so polled conditions see the
 * present state. Each test owns and disposes its battle, and only the table of names is shared.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class DroneTests
{
    /// <summary>
    /// A name's position is the drone's number: All yields 0 to 7, and tests that pass a bare
    /// number rely on the order, such as 2 for Spark, 4 for Twins and 7 for Mender. The code reads
    /// only the length, so moving a name would not fail by itself.
    /// </summary>
    static readonly string[] _drones = ["Popper", "Ember", "Spark", "Needle", "Twins", "Fan", "Volley", "Mender"];

    public static TheoryData<int> All => [.. Enumerable.Range(0, _drones.Length)];

    /// <summary>
    /// What the inventory returns for the new drone goes into the slot, not the drone's own number.
    /// </summary>
    static BattleRun Fitted(int drone) => new(player => player.SetDroneMapIDAtSlot(player.AddDroneToInventory(drone, 0, "test"), 0));

    static BaseDrone DroneOf(BattleRun battle) => battle.World.Scenes.FindFirst<BaseDrone>()!;

    /// <summary>
    /// Drones that are switched off stay in the scene's search, hence the filter; counts of clones
    /// and twins depend on it.
    /// </summary>
    static List<BaseDrone> Flying(BattleRun battle) => [.. battle.World.Scenes.FindAll<BaseDrone>().Where(static drone => drone.Object.IsActive)];

    [Fact]
    public void A_drone_behind_the_controls_is_seen_above_them_and_stays_where_it_is()
    {
        using var battle = Fitted(0);
        battle.Run(1);
        var camera = battle.World.Scenery.Cameras.Main!;
        var model = DroneOf(battle).Object.GetBelow<AboveControls>()!.Transform;
        // The screen point is projected on to the plane of the model's own Z, so the model changes
        // its place but not its depth.
        var place = camera.ScreenToPlane(new Vector2(540, 270), model.Position.Z)!.Value;
        model.Position = place;
        // With time stopped, flight should not carry the model along, so a difference above 0.001
        // would come from the shift that clears the controls.
        battle.World.Time.Scale = 0;
        battle.Run(0.1f);
        Assert.True(Vector3.Distance(place, model.Position) < 0.001f, "It has moved.");
        var looks = model.Object.GetAllBelow<Visual>();
        // The shift is kept in each visual's Aside and not in the transform, so it is added before
        // projecting. With 960 added, a canvas Y from -635 to -625 passes.
        Assert.All(looks, look => Assert.InRange(camera.WorldToCanvas(place + look.Aside).Y + 960, 325, 335));
    }

    [Theory, MemberData(nameof(All))]
    public void A_fitted_drone_flies_beside_the_squad_and_fights(int id)
    {
        using var battle = Fitted(id);
        // The squad must not shoot, or the enemy's lost health would say nothing about the drone.
        battle.HoldFire();
        var enemy = battle.Put("GunNest", 10, 11);
        float health = enemy.Health;
        battle.RunUntil(() => enemy.Health < health, 6);
        var way = DroneOf(battle).Transform.Position - battle.Squad.Transform.Position;
        // Flat leaves out the height. The lower limit catches a drone that sits on the squad;
        // after the drive the upper one is 7 instead of 6, as the drone may trail behind.
        Assert.InRange(way.Flat().Length(), 1, 6);
        battle.Drive(Key.S, 3);
        way = DroneOf(battle).Transform.Position - battle.Squad.Transform.Position;
        Assert.InRange(way.Flat().Length(), 1, 7);
    }

    [Fact]
    public void Beside_Spark_a_slow_of_five_seconds_wears_off_sooner()
    {
        using var battle = Fitted(2);
        battle.Squad.AddBuff(52, null, battle.Squad);
        // The two checks enclose the end of the buff: it still holds after 4 s and is gone after
        // 4.8 s, short of its five seconds.
        battle.Run(4);
        Assert.True(battle.Squad.HasActiveBuff(52));
        battle.Run(0.8f);
        Assert.False(battle.Squad.HasActiveBuff(52));
    }

    /// <summary>The third one leaps on to whoever is near.</summary>
    [Fact]
    public void Spark_goes_on_counting_its_bolts_after_a_while_without_a_target()
    {
        using var battle = Fitted(2);
        battle.HoldFire();
        var target = battle.Put("GunNest", 10, 11);
        // Each round waits for one loss of health, so two bolts are counted and the next is the
        // third.
        for (int bolt = 0; bolt < 2; bolt++)
        {
            float health = target.Health;
            battle.RunUntil(() => target.Health < health, 6);
        }
        // Moving the target 100 units off leaves the drone without one for half a second, and the
        // count has to survive that. The target is then destroyed so that it cannot draw the third
        // bolt.
        target.Transform.Position += new Vector3(0, 100, 0);
        battle.Run(0.5f);
        target.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        BaseEnemy[] pair = [battle.Put("GunNest", 9, 11), battle.Put("GunNest", 11, 11)];
        battle.RunUntil(() => Array.Exists(pair, static nest => nest.Health < nest.MaxHealth), 6);
        // The wait ends as soon as one nest is hurt, so finding both hurt means one bolt reached
        // both. Had the count begun again, only one would be.
        Assert.All(pair, static nest => Assert.True(nest.Health < nest.MaxHealth));
    }

    [Fact]
    public void A_drone_aims_at_nobody_behind_a_wall()
    {
        using var battle = Fitted(0);
        battle.HoldFire();
        battle.Put("Gunner", 10, 14);
        // The drone must have a target first, or having none at the end would prove nothing.
        battle.RunUntil(() => DroneOf(battle).HasTarget, 3);
        var wall = new SceneObject("Wall", battle.Level.Transform) { Layer = Layers.Obstacle };
        wall.Transform.Position = new Vector3(10, 10.5f, 0);
        wall.Add<BoxCollider>().Size = new Vector2(20, 0.4f);
        battle.Run(0.2f);
        Assert.False(DroneOf(battle).HasTarget);
    }

    /// <summary>While drones are doubled they see through walls.</summary>
    [Fact]
    public void A_drone_that_was_away_as_its_power_ended_sees_no_more_than_before()
    {
        using var battle = Fitted(0);
        var drone = DroneOf(battle);
        var power = battle.Squad.Object.GetBelow<DroneUpgradePower>(withInactive: true)!;
        power.ApplyEffect();
        battle.Run(1.5f);
        // The drone is off while the power is stopped, so it cannot react to the end at that
        // moment; its sight must be back to normal once it returns.
        drone.SetActive(false);
        power.ForceStop();
        drone.SetActive(true);
        var wall = new SceneObject("Wall", battle.Level.Transform) { Layer = Layers.Obstacle };
        wall.Transform.Position = new Vector3(10, 10.5f, 0);
        wall.Add<BoxCollider>().Size = new Vector2(20, 0.4f);
        battle.HoldFire();
        battle.Put("GunNest", 10, 14);
        battle.Run(0.5f);
        // Shows that an enemy is on screen, so that the missing target is due to the wall.
        Assert.NotEmpty(battle.Level.OnScreenEnemies);
        Assert.False(drone.HasTarget);
    }

    [Fact]
    public void Whoever_a_drone_has_stunned_is_free_as_soon_as_its_zone_goes_off()
    {
        const int Stun = 12;
        using var battle = new BattleRun();
        var enemy = battle.Put("GunNest", 10, 14);
        var zone = new SceneObject("Stun", battle.Level.Transform) { Layer = Layers.PlayerShot };
        zone.Transform.Position = enemy.Transform.Position;
        var area = zone.Add<CircleCollider>();
        (area.Radius, area.Trigger) = (2, true);
        zone.Add<DroneStunZone>();
        battle.Run(0.2f);
        Assert.True(enemy.HasActiveBuff(Stun));
        // No time passes between hiding the zone and the check, so the stun has to be lifted
        // within Hide itself.
        zone.Hide();
        Assert.False(enemy.HasActiveBuff(Stun));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(4, 2)]
    public void A_doubled_drone_has_a_clone_until_the_power_ends(int drone, int before)
    {
        using var battle = Fitted(drone);
        // Just one clone joins, however many fly already: Twins go from 2 to 3 and not to 4, then
        // back to 2 once the power has run out.
        battle.Squad.Object.GetBelow<DroneUpgradePower>(withInactive: true)!.ApplyEffect();
        battle.Run(2);
        Assert.Equal(before + 1, Flying(battle).Count);
        battle.Run(9);
        Assert.Equal(before, Flying(battle).Count);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Twins_aim_at_one_target_each_as_long_as_there_are_enough(int targets)
    {
        using var battle = Fitted(4);
        battle.HoldFire();
        for (int i = 0; i < targets; i++) battle.Put("GunNest", 8 + 4 * i, 12);
        // Both need a target before the count. With one nest they share it and the result is 1;
        // with two it is 2.
        battle.RunUntil(() => Flying(battle).TrueForAll(static drone => drone.HasTarget), 3);
        Assert.Equal(targets, Flying(battle).Select(static drone => drone.Target).Distinct().Count());
    }

    [Fact]
    public void Twins_leave_and_return_with_their_vehicle()
    {
        using var battle = Fitted(4);
        var leader = DroneOf(battle);
        // Only the leader is switched, and no time runs before the checks, so its twin must follow
        // at once.
        leader.SetActive(false);
        Assert.Empty(Flying(battle));
        leader.SetActive(true);
        Assert.Equal(2, Flying(battle).Count);
    }

    [Fact]
    public void Only_the_drone_of_the_last_vehicle_falls_with_the_squad()
    {
        using var battle = new BattleRun(static player =>
        {
            player.UnlockSlot(1);
            player.AddVehicleToInventory(VehicleConstants.LACERATOR, 0, "test");
            player.SetVehicleMapIDAtSlot(VehicleConstants.LACERATOR, 1);
            // The slot number doubles as the drone's number, so the two vehicles carry different
            // drones.
            for (int slot = 0; slot < 2; slot++) player.SetDroneMapIDAtSlot(player.AddDroneToInventory(slot, 0, "test"), slot);
            player.RefreshSlots();
        });
        var first = DroneOf(battle);
        // The first loss gets 2 s for the second vehicle to take over. The second loss is the
        // last, and after 0.2 s its drone is still in the air; a second later it is gone too.
        foreach (float seconds in new[] { 2, 0.2f })
        {
            battle.Squad.Get<PlayerCombat>()!.TakeHPRemoval(1e6f);
            battle.Run(seconds);
            Assert.NotEqual(first, Assert.Single(Flying(battle)));
        }
        battle.Run(1);
        Assert.Empty(Flying(battle));
    }

    [Fact]
    public void A_drone_shoots_with_its_own_force_after_another_of_its_kind()
    {
        using var battle = new BattleRun(static player =>
        {
            player.UnlockSlot(1);
            player.AddVehicleToInventory(VehicleConstants.LACERATOR, 0, "test");
            player.SetVehicleMapIDAtSlot(VehicleConstants.LACERATOR, 1);
            // Both slots hold drone 0, but the second is added with 50 instead of 0, which sets
            // their force apart.
            for (int slot = 0; slot < 2; slot++) player.SetDroneMapIDAtSlot(player.AddDroneToInventory(0, slot * 50, "test"), slot);
            player.RefreshSlots();
        });
        battle.HoldFire();
        var target = battle.Put("ArsenalTarget", 10, 11);
        battle.RunUntil(() => target.Health < target.MaxHealth, 6);
        // Losing the first vehicle brings in the second drone, which must then destroy the target
        // within six seconds.
        battle.Squad.Get<PlayerCombat>()!.TakeHPRemoval(1e6f);
        battle.RunUntil(target.IsDestroyed, 6);
    }

    [Fact]
    public void A_mender_repairs_a_squad_in_need()
    {
        using var battle = Fitted(7);
        var combat = battle.Squad.Get<PlayerCombat>()!;
        combat.TakeDamage(new DamageInfo(0, 70, WMGunType.Neutral));
        // Read after the blow, so the goal counts from the damaged state: with 300 left of 1000,
        // the wait ends above 500.
        float health = combat.Health;
        battle.RunUntil(() => combat.Health > health + combat.GetMaxHeath() * 0.2f, 12);
    }
}
