/*
 * Runs buffs from the game's tables against the squad and enemy units and checks what they do to
 * movement, fire, armour and looks. A test places units relative to the squad, adds a buff by its
 * number, lets battle time pass and compares with a value read before. The waits are set just
 * short of or just past the end of an effect, so a changed duration in the tables can fail a test.
 * Where the squad's own shots would spoil the measurement, HoldFire comes first.
 */
namespace Drellix.Game.Tests.Battle;

/// <summary>Buffs that hold, push and pull, as the tables have them.</summary>
public sealed class ControlEffectTests : IDisposable
{
    /// <summary>
    /// Row numbers of the buff table. The tests rely on the durations and strengths of those rows,
    /// so renumbering or retuning a row shows up here.
    /// </summary>
    const int Thrown = 11, Rooted = 17, StunnedForThreeSeconds = 22, StunnedForOneSecond = 26, KnockedBack = 31, Pulled = 33, Frozen = 45, Disarmed = 51,
        Strike = 110, Lightning = 121, SlowedNearby = 122, Domed = 75, DomeGone = 76, Marked = 112, Fenced = 63, Frosted = 100, Shocked = 101;

    readonly BattleRun _battle = new();

    DrellixPlayer Squad => _battle.Squad;

    Vector3 Place => Squad.Transform.Position;

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void A_stunned_gun_rests()
    {
        // The check counts all bullets in the battle, so the squad's own must not be among them.
        _battle.HoldFire();
        var nest = Put("GunNest", 10);
        nest.AddBuff(StunnedForThreeSeconds, null, nest);
        nest.AddBuff(StunnedForOneSecond, null, nest);
        _battle.Run(2.8f);
        Assert.Equal(0, VlyBulletManager.Instance.Count);
        _battle.RunUntil(() => VlyBulletManager.Instance.Count > 0, 5);
    }

    [Fact]
    public void The_flame_of_a_stunned_stoker_goes_out()
    {
        _battle.HoldFire();
        var stoker = Put("FoundryRecruit", 4);
        var flame = stoker.Object.GetBelow<FlameStreamShoot>()!;
        // The flame has to be burning before the stun, otherwise its absence afterwards would
        // prove nothing.
        _battle.RunUntil(() => flame.IsShooting, 8);
        stoker.AddBuff(StunnedForOneSecond, null, stoker);
        _battle.Run(0.1f);
        Assert.False(flame.IsShooting);
        _battle.RunUntil(() => flame.IsShooting, 8);
    }

    [Fact]
    public void A_stunned_soldier_keeps_his_heading()
    {
        _battle.HoldFire();
        // He stands behind the squad, so facing it means looking along +Y. Waiting for that
        // heading gives the stun something to preserve.
        var soldier = Put("Rifleman", -5);
        var body = soldier.Transform.Find("RotateBody")!;
        _battle.RunUntil(() => body.Forward.Y > 0.9f, 5);
        soldier.AddBuff(StunnedForThreeSeconds, null, soldier);
        _battle.Run(1);
        Assert.True(body.Forward.Y > 0.9f, $"He turned to {body.Forward}.");
    }

    [Fact]
    public void A_frozen_soldier_turns_to_ice_and_back()
    {
        _battle.HoldFire();
        var soldier = Put("Rifleman", 6);
        var look = soldier.Transform.Find("RotateBody")!.Object.GetBelow<Mesh>()!;
        soldier.AddBuff(Frozen, null, soldier);
        _battle.Run(0.5f);
        Assert.Equal(GameServices.IceColor, look.Material.Colour);
        Assert.Contains(soldier.Transform.Children, static child => child.Object.Name.StartsWith("FX_Effect_Ice") && child.LocalScale.X > 0.5f);
        // Two seconds after the buff the thaw must be complete, with the material back at plain
        // white.
        _battle.Run(1.5f);
        Assert.Equal(Colour.White, look.Material.Colour);
    }

    [Fact]
    public void A_battle_can_show_all_effects_of_buffs()
    {
        var effects = _battle.World.Scenes.Active.Container.Resolve<BuffEffectBlueprints>();
        // Rows without an effect name are skipped. A name that is missing from the pool is printed
        // as the failure message.
        var shown = effects.Values.Select(static row => row.StringValue).Where(static name => !string.IsNullOrEmpty(name));
        Assert.All(shown, static name => Assert.True(PoolServices.IsPoolContainsFX(PoolServices.EFFECT_POOL, name), name));
    }

    [Fact]
    public void A_rooted_squad_stands_for_a_moment()
    {
        var start = Place;
        Squad.AddBuff(Rooted, null, Squad);
        _battle.Drive(Key.W, 0.5f);
        Assert.Equal(start, Place);
        // Together with the drive before it this makes 0.7 seconds, by which time the root has
        // ended and the same key moves the squad again.
        _battle.Run(0.2f);
        _battle.Drive(Key.W, 0.5f);
        Assert.True(Place.Y > start.Y + 1);
    }

    [Fact]
    public void A_disarmed_squad_fires_again_afterwards()
    {
        // Fire is not held here, since the squad's own gun is what the test watches; the barracks
        // serve as its target.
        var post = Put("FieldBarracks", 8);
        Squad.AddBuff(Disarmed, null, Squad);
        _battle.Run(4.5f);
        Assert.Equal(post.MaxHealth, post.Health);
        _battle.RunUntil(() => post.Health < post.MaxHealth, 5);
    }

    [Fact]
    public void A_short_stun_lets_nobody_go_from_a_longer_one()
    {
        var post = Put("FieldBarracks", 8);
        var start = Place;
        Squad.AddBuff(StunnedForThreeSeconds, null, Squad);
        // The shorter stun ends after one second but must not release the squad, which stays still
        // and silent for the 2.5 seconds of driving. At 3.1 seconds the longer one is over too.
        Squad.AddBuff(StunnedForOneSecond, null, Squad);
        _battle.Drive(Key.W, 2.5f);
        Assert.Equal((start, post.MaxHealth), (Place, post.Health));
        _battle.Run(0.6f);
        _battle.Drive(Key.W, 0.5f);
        Assert.True(Place.Y > start.Y + 1);
    }

    [Fact]
    public void A_stunned_squad_sees_stars()
    {
        Squad.AddBuff(StunnedForOneSecond, null, Squad);
        // Looks 0.1 seconds before and after the one-second mark, so the stars must last as long
        // as the stun.
        _battle.Run(0.9f);
        Assert.Contains(Squad.Transform.Children, IsStars);
        _battle.Run(0.2f);
        Assert.DoesNotContain(Squad.Transform.Children, IsStars);

        static bool IsStars(Transform child) => child.Object.Name.StartsWith("FX_Effect_Stun");
    }

    [Fact]
    public void A_dome_hardens_its_boss_until_it_falls()
    {
        _battle.HoldFire();
        var boss = Put("LightTank", 8);
        // Hit strikes twice and returns the loss from the second blow, so each reading already
        // reflects the buff added just before it.
        float usual = Hit(boss);
        boss.AddBuff(Domed, null, boss);
        Assert.True(Hit(boss) < usual * 0.9f);
        boss.AddBuff(DomeGone, null, boss);
        Assert.Equal(usual, Hit(boss), 0.01f);
    }

    [Fact]
    public void A_marked_unit_has_its_armour_back_afterwards()
    {
        _battle.HoldFire();
        var post = Put("FieldBarracks", 8);
        float usual = Hit(post);
        post.AddBuff(Marked, null, post);
        Assert.True(Hit(post) > usual * 1.05f);
        _battle.Run(4.2f);
        Assert.Equal(usual, Hit(post), 0.01f);
    }

    /// <summary>
    /// The second argument of AddBuff is the caster and gives the direction: the unit ahead flies
    /// further up, and the squad is pushed down by it and then hooked back up.
    /// </summary>
    [Fact]
    public void Pushes_lead_away_from_the_caster_and_hooks_to_him()
    {
        var unit = Put("Rifleman", 6);
        var before = unit.Transform.Position;
        unit.AddBuff(Thrown, Squad, unit);
        _battle.Run(0.3f);
        Assert.True(unit.Transform.Position.Y > before.Y + 1, "He was not thrown.");

        // The start is read anew before each effect, because the previous one has already moved
        // the squad.
        float start = Place.Y;
        Squad.AddBuff(KnockedBack, unit, Squad);
        _battle.Run(0.4f);
        Assert.True(Place.Y < start - 1, "The squad was not pushed.");
        start = Place.Y;
        Squad.AddBuff(Pulled, unit, Squad);
        _battle.Run(1.5f);
        Assert.True(Place.Y > start + 1, "The squad was not pulled.");
        start = Place.Y;
        // Driving away proves that the pull has ended and gives control back.
        _battle.Drive(Key.S, 0.5f);
        Assert.True(Place.Y < start - 1, "The hook holds on.");
    }

    [Fact]
    public void A_strike_from_orbit_outlives_its_victim_and_hurts_those_around()
    {
        _battle.HoldFire();
        var victim = Put("LightTank", 8);
        // Placed two units to the side of the victim, near enough to be caught by the strike.
        var neighbour = _battle.Put("FieldBarracks", Place.X + 2, Place.Y + 8);
        _battle.Run(0.1f);
        var mark = PoolServices.SpawnInjectedObject<OrbitalStrikeObject>("OrbitalStrikeObject", victim.Transform.Position)!;
        mark.Init(victim.Transform, 3);
        // It takes hold by chance.
        while (!mark.HasActiveBuff(Strike)) mark.AddBuff(Strike, Squad, victim);
        _battle.Run(0.5f);
        Assert.Equal(neighbour.MaxHealth, neighbour.Health);
        // The victim dies before the strike lands. The mark has to carry on without it and still
        // hurt the neighbour.
        victim.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        _battle.Run(1);
        float struck = neighbour.MaxHealth - neighbour.Health;
        // The damage is measured by the victim's health, not the neighbour's: a victim with 1000
        // would cost the neighbour 200 to 400.
        Assert.InRange(struck, victim.MaxHealth * 0.2f, victim.MaxHealth * 0.4f);
        _battle.Run(2);
        Assert.False(mark.Object.IsActive);
    }

    [Fact]
    public void Lightning_hits_all_around_and_nobody_else()
    {
        _battle.HoldFire();
        var near = Put("FieldBarracks", 5);
        var far = _battle.Put("FieldBarracks", Place.X, Place.Y + 16);
        // Only what the picture shows can be hit.
        _battle.Run(1);
        Squad.AddBuff(Lightning, null, Squad);
        _battle.Run(1);
        Assert.True(near.Health < near.MaxHealth);
        Assert.Equal(far.MaxHealth, far.Health);
    }

    /// <summary>
    /// Distance to the caster sets the slow: 20 % at 9 units and 40 % at 6.5.
    /// </summary>
    [Fact]
    public void A_squad_is_slower_the_nearer_it_comes()
    {
        _battle.HoldFire();
        var caster = Put("FieldBarracks", 9);
        float usual = Speed();
        Squad.AddBuff(SlowedNearby, caster, Squad);
        _battle.Run(0.2f);
        Assert.Equal(usual * 0.8f, Speed(), 0.01f);
        Squad.Transform.Position += new Vector3(0, 2.5f, 0);
        _battle.Run(0.2f);
        Assert.Equal(usual * 0.6f, Speed(), 0.01f);
        // At 15.5 units the squad keeps the stronger slow, so moving away does not ease it before
        // the buff ends.
        Squad.Transform.Position -= new Vector3(0, 9, 0);
        _battle.Run(0.2f);
        Assert.Equal(usual * 0.6f, Speed(), 0.01f);
        _battle.Run(4);
        Assert.Equal(usual, Speed(), 0.01f);

        Squad.Transform.Position = caster.Transform.Position - new Vector3(0, 4, 0);
        Squad.AddBuff(SlowedNearby, caster, Squad);
        // Read without running the battle: a fresh slow begins at 20 % even though the caster is
        // just 4 units away.
        Assert.Equal(usual * 0.8f, Speed(), 0.01f);
        _battle.Run(4.5f);
        Assert.Equal(usual, Speed(), 0.01f);

        float Speed() => _battle.World.Project.Resolve<SquadStats>().CurrentTotalStats.GetStatByType(StatDefinition.MovementSpeed)!.Value;
    }

    [Fact]
    public void Slows_together_stop_the_squad_and_never_turn_it_back()
    {
        var start = Place;
        foreach (int slow in new[] { Fenced, Frosted, Shocked }) Squad.AddBuff(slow, null, Squad);
        // The position must match exactly. If the summed slows took the speed below zero, the W
        // key would drive the squad backwards.
        _battle.Drive(Key.W, 0.5f);
        Assert.Equal(start, Place);
    }

    /// <summary>What a hit costs the unit. The first one after a change still meets the old defence.</summary>
    static float Hit(BaseEnemy unit)
    {
        var hit = new DamageInfo(10, 0, WMGunType.Neutral);
        unit.TakeDamage(hit);
        float before = unit.Health;
        unit.TakeDamage(hit);
        return before - unit.Health;
    }

    /// <summary>
    /// Places the unit on the squad's X at the given distance along Y, with negative values behind
    /// it, and runs 0.1 seconds so that it is set up before the test acts on it.
    /// </summary>
    BaseEnemy Put(string template, float ahead)
    {
        var unit = _battle.Put(template, Place.X, Place.Y + ahead);
        _battle.Run(0.1f);
        return unit;
    }
}
