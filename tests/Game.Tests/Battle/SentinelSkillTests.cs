/*
 * Checks the Sentinel's turret: it fires at enemies for a limited time, rests while the squad is
 * far off, loses time at a swap and gives what has been learnt. PressSkill sets the turret up, and
 * Turret looks it up in the scene and gives null once it is gone, which is how the tests measure
 * its life.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class SentinelSkillTests
{
    [Fact]
    public void A_turret_hits_with_hopping_shells_and_goes_after_its_time()
    {
        using var run = new VehicleRun(VehicleConstants.SENTINEL);
        var enemy = run.Put(0, 7, "GunNest");
        run.PressSkill();
        run.RunUntilHurt(enemy, 2);
        run.Battle.Run(5);
        Assert.NotNull(Turret(run));
        run.Battle.RunUntil(() => Turret(run) is null, 3);
    }

    [Fact]
    public void Shells_do_not_leap_over_who_stands_at_the_muzzle()
    {
        using var run = new VehicleRun(VehicleConstants.SENTINEL);
        run.PressSkill();
        var soldier = run.Put(6, 0);
        // At 1.1 units the soldier stands right at the muzzle, where a hopping shell could pass
        // over him.
        soldier.Transform.Position = Turret(run)!.Transform.Position + new Vector3(1.1f, 0, 0);
        run.RunUntilHurt(soldier, 2);
    }

    [Fact]
    public void The_turret_sleeps_while_the_squad_is_far_away()
    {
        using var run = new VehicleRun(VehicleConstants.SENTINEL);
        var enemy = run.Put(0, 7, "GunNest");
        run.PressSkill();
        run.Battle.Squad.Transform.Position += new Vector3(0, 20, 0);
        run.Battle.Run(2);
        Assert.Equal(enemy.MaxHealth, enemy.Health);
        // The enemy has not moved, so the squad's distance alone explains why it was spared before
        // and is hit now.
        run.Battle.Squad.Transform.Position -= new Vector3(0, 20, 0);
        run.RunUntilHurt(enemy, 2);
    }

    [Fact]
    public void A_swap_costs_each_turret_half_of_its_time_once()
    {
        using var run = new VehicleRun(VehicleConstants.SENTINEL);
        for (int i = 0; i < 2; i++)
        {
            run.Battle.World.Scenes.FindFirst<MainSentinelAbility>()!.ActiveAbility();
            run.Battle.Run(0.1f);
            var swap = new SwapPlayerSignal();
            run.Battle.Signals.Fire(swap);
            run.Battle.Run(3.5f);
            Assert.NotNull(Turret(run));
            run.Battle.RunUntil(() => Turret(run) is null, 0.8f);
        }
    }

    [Fact]
    public void Shells_startle_and_the_vehicle_holds_off_damage_once_that_is_learnt()
    {
        using var run = new VehicleRun(VehicleConstants.SENTINEL, 3, 4);
        Assert.Equal(15, run.Stats.damageReduction.Value, 0.01f);
        run.Combat.TakeHPRemoval(run.Stats.maxHealth.Value / 2);
        float health = run.Stats.health;
        run.Battle.Run(2.1f);
        Assert.Equal(health + 0.02f * run.Stats.maxHealth.Value, run.Stats.health, 1f);
        var enemy = run.Put(0, 7, "GunNest");
        run.PressSkill();
        run.RunUntilHurt(enemy, 2);
        Assert.Contains(enemy.Buffs, buff => buff.IsActive && buff.BuffRecord.ID == 77);
    }

    static SentinelTurret? Turret(VehicleRun run) => run.Battle.World.Scenes.FindFirst<SentinelTurret>();
}
