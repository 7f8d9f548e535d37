/*
 * Checks the squad's powers in a running battle: shields, frenzy, artillery raid, pickups from the
 * field and the enemy health modifier. Most tests fetch a power below the squad with Power, apply
 * it directly, let battle time pass and compare health or stats before and after. Pickups are
 * spawned near the squad instead, and the pool test works on enemies alone. Exact run times
 * matter, since many checks sit just before and just after an effect ends.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class PowerTests
{
    /// <summary>
    /// Inactive objects are searched too, so a power is found before it has been switched on.
    /// </summary>
    static T Power<T>(BattleRun battle) where T : BasePower => battle.Squad.Object.GetBelow<T>(withInactive: true)!;

    static void Hit(BattleRun battle, float percent) => battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(0, percent, WMGunType.Neutral));

    [Fact]
    public void Circling_shields_take_a_hit_each()
    {
        using var battle = new BattleRun();
        var combat = battle.Squad.Get<PlayerCombat>()!;
        Power<ProtectShield>(battle).ApplyEffect();
        // Three hits use up the three shields; the fourth must reach the vehicle.
        for (int i = 0; i < 3; i++) Hit(battle, 60);
        Assert.Equal(combat.GetMaxHeath(), combat.Health);
        Hit(battle, 60);
        Assert.True(combat.Health < combat.GetMaxHeath());
    }

    [Fact]
    public void No_more_than_eight_shields_circle()
    {
        using var battle = new BattleRun();
        var ring = Power<ProtectShield>(battle);
        ring.UpdateShield(6);
        // 6 + 5 would be 11, so the ring must stop at 8.
        ring.UpdateShield(5);
        Assert.Equal(8, ring.Count);
    }

    [Fact]
    public void The_strong_force_shield_repairs_as_it_ends()
    {
        using var battle = new BattleRun();
        var combat = battle.Squad.Get<PlayerCombat>()!;
        // Damage taken beforehand leaves room for the repair to show.
        Hit(battle, 50);
        float health = combat.Health;
        Power<ImmortalShield>(battle).ApplyUpgradeEffect();
        Hit(battle, 50);
        battle.Run(7);
        // At 7 the second hit has cost nothing and the repair has not come yet; by 9 it must have.
        Assert.Equal(health, combat.Health);
        battle.Run(2);
        Assert.True(combat.Health > health);
    }

    [Fact]
    public void A_frenzy_leaves_the_rate_of_fire_as_it_was()
    {
        using var battle = new BattleRun();
        battle.Run(1);
        var info = battle.Squad.Get<PlayerShooter>()!.ShooterInfo!;
        float rate = info.currentFireRate;
        var frenzy = Power<GunUpgradePower>(battle);
        frenzy.ApplyEffect();
        // Applied twice, the bonus must not stack: a rate of 10 becomes 14, not 19.6.
        frenzy.ApplyEffect();
        Assert.Equal(rate * 1.4f, info.currentFireRate, 0.01f);
        battle.Run(9);
        Assert.Equal(rate, info.currentFireRate, 0.01f);
    }

    [Fact]
    public void A_frenzy_leaves_nothing_behind_when_the_vehicle_got_faster_meanwhile()
    {
        using var battle = new BattleRun();
        battle.Run(1);
        var info = battle.Squad.Get<PlayerShooter>()!.ShooterInfo!;
        var speed = battle.World.Project.Resolve<SquadStats>().CurrentTotalStats.attackSpeed;
        float rate = info.currentFireRate;
        Power<GunUpgradePower>(battle).ApplyEffect();
        speed.AddModifier(new StatModifier(50, StatModType.PercentAdd));
        battle.Run(0.1f);
        // Both factors count together: 10 becomes 15 through the modifier and 21 through the
        // frenzy. Afterwards 15 must remain, so putting back the rate remembered from the start,
        // 10, would fail.
        Assert.Equal(rate * 1.5f * 1.4f, info.currentFireRate, 0.01f);
        battle.Run(9);
        Assert.Equal(rate * 1.5f, info.currentFireRate, 0.01f);
    }

    [Fact]
    public void Shells_fall_when_the_missiles_of_a_raid_have_passed()
    {
        using var battle = new BattleRun();
        Power<ArtilleryRaid>(battle).ApplyEffect();
        battle.Run(1);
        Assert.Contains(battle.World.Scenery.Cameras.Main!.Object.GetBelow<ArtilleryPerform>()!.Transform.Children, static missile => missile.Object.IsActive);
        battle.Run(1.2f);
        // The bomb may appear only between 2.2 and 2.4 after the start, once the missiles below
        // the camera have had their time.
        Assert.Null(battle.World.Scenes.FindFirst<ArtilleryBomb>());
        battle.Run(0.2f);
        Assert.NotNull(battle.World.Scenes.FindFirst<ArtilleryBomb>());
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3)]
    public void A_power_from_the_field_strengthens_the_squad(int row)
    {
        using var battle = new BattleRun();
        battle.Run(1);
        var total = battle.World.Scenes.Active.Container.Resolve<SquadStats>().CurrentTotalStats;
        float[] before = Numbers();
        // The test does not move the squad; the item must take effect within 2.5 from where it
        // spawns.
        PoolServices.SpawnInjectedObject<InGamePowerUpItem>("InGamePowerUp", battle.Squad.Transform.Position + new Vector3(3, 5, 0))!.Setup(row, row);
        battle.Run(2.5f);
        float[] after = Numbers();
        // Checks both ways: the chosen number must rise and the other three must not.
        for (int i = 0; i < before.Length; i++) Assert.Equal(i == row, after[i] > before[i]);

        // The order must match the values given to Setup, because row picks both the power and the
        // number expected to rise.
        float[] Numbers() => [total.maxHealth.Value, total.critChance.Value, total.damage.Value, total.defense.Value];
    }

    [Fact]
    public void More_health_from_the_field_stays_within_what_each_vehicle_can_have()
    {
        using var run = new VehicleRun(VehicleConstants.PALADIN, VehicleConstants.JEEP, []);
        PoolServices.SpawnInjectedObject<InGamePowerUpItem>("InGamePowerUp", run.Battle.Squad.Transform.Position + new Vector3(3, 5, 0))!.Setup(0, 0);
        run.Battle.Run(2.5f);
        var totals = run.Battle.World.Project.Resolve<SquadStats>().Totals;
        // Totals may hold empty places, which are skipped.
        Assert.All(totals, static total => Assert.True(total is null || total.health <= total.maxHealth.Value));
    }

    [Fact]
    public void Who_comes_again_from_the_pool_is_as_strong_as_who_comes_for_the_first_time()
    {
        using var battle = new BattleRun();
        var template = battle.World.Content.Template("Rifleman")!;
        var first = Spawn();
        float health = first.MaxHealth;
        first.KnockOut();
        PoolServices.DeSpawnEnemy(first.Object);
        // Added only after the first life, so a pooled enemy that kept its old numbers would show
        // 100 where 150 is due.
        battle.World.Scenes.Active.Container.Resolve<EnemyStatLevelModifier>().AddHealthMod(50);

        var (again, other) = (Spawn(), Spawn());
        // Proves that one enemy came from the pool, so the next line really compares a reused one
        // with another.
        Assert.Same(first, again);
        Assert.Equal((health * 1.5f, health * 1.5f, health * 1.5f), (again.Health, again.MaxHealth, other.Health));

        BaseEnemy Spawn() => PoolServices.SpawnEnemy(template, new Vector3(10, 40, 0)).Object.Get<BaseEnemy>()!;
    }
}
