/*
 * Drives a Nemesis vehicle through its skill and checks the grenades it leaves, its shields, and
 * what learnt upgrades change. A test builds a VehicleRun, presses the skill, then lets Drive move
 * the squad while the battle runs. Grenades counts what lies in the scene at that moment, so the
 * order of pressing, driving and counting matters.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class NemesisSkillTests
{
    [Fact]
    public void Grenades_lie_along_the_way_and_strike_who_is_near()
    {
        using var run = new VehicleRun(VehicleConstants.NEMESIS);
        var enemy = run.Put(0, 1.8f, "GunNest");
        run.PressSkill();
        Assert.Single(Grenades(run));
        run.RunUntilHurt(enemy, 2);
        // One grenade lies there from the press; 11 further on there must be exactly two.
        Drive(run, 11);
        Assert.Equal(2, Grenades(run).Count);
    }

    [Fact]
    public void Shields_and_grenades_go_with_the_skill()
    {
        using var run = new VehicleRun(VehicleConstants.NEMESIS);
        float before = run.Combat.GetVirtualHealthAtCurrent();
        run.PressSkill();
        Assert.Equal(0.4f * run.Stats.maxHealth.Value, run.Combat.GetVirtualHealthAtCurrent() - before, 1f);
        run.Battle.Run(6);
        // The drive lays a further grenade, so the end of the skill has more than the first one to
        // clear away.
        Drive(run, 11);
        run.Battle.RunUntil(() => !run.Skill.IsActive, 2);
        Assert.Equal(before, run.Combat.GetVirtualHealthAtCurrent(), 1f);
        Assert.Empty(Grenades(run));
    }

    [Fact]
    public void Grenades_lie_closer_together_last_longer_and_burst_once_that_is_learnt()
    {
        // With these upgrades a way of 6.5 is enough for the second grenade.
        using var run = new VehicleRun(VehicleConstants.NEMESIS, 1, 3, 4);
        run.PressSkill();
        Drive(run, 6.5f);
        Assert.Equal(2, Grenades(run).Count);
        Drive(run, -3.5f);
        run.Battle.Run(4.5f);
        var (far, untouched) = (run.Put(0, -0.1f, "GunNest"), run.Stats.health);
        Assert.NotEmpty(Grenades(run));
        // The squad stands 3 from its start (6.5 - 3.5), so 3.9 ahead is 6.9, close to where the
        // outward drive ended.
        far.Transform.Position = run.Battle.Squad.Transform.Position + new Vector3(0, 3.9f, 0);
        run.RunUntilHurt(far, 2);
        Assert.Equal(untouched, run.Stats.health);
    }

    [Fact]
    public void A_grenade_nearby_repairs_the_vehicle_and_raises_its_damage_once_that_is_learnt()
    {
        using var run = new VehicleRun(VehicleConstants.NEMESIS, 2);
        run.Combat.TakeHPRemoval(run.Stats.maxHealth.Value / 2);
        float health = run.Stats.health, damage = run.Stats.damage.Value;
        run.PressSkill();
        run.Battle.Run(1.2f);
        // The repair is 5% of the missing health: at 500 of 1000 it gives 25, so 525.
        Assert.Equal(health + 0.05f * (run.Stats.maxHealth.Value - health), run.Stats.health, 1f);
        Assert.True(run.Stats.damage.Value > damage);
        run.Battle.RunUntil(() => !run.Skill.IsActive, 8);
        Assert.Equal(damage, run.Stats.damage.Value, 0.01f);
    }

    static List<ElectronGrenadeNemesis> Grenades(VehicleRun run) => run.Battle.World.Scenes.FindAll<ElectronGrenadeNemesis>();

    static void Drive(VehicleRun run, float way)
    {
        // Ten small steps with 0.04 of battle between them, 0.4 in all, let the skill follow the
        // way; a single jump would not.
        for (int i = 0; i < 10; i++)
        {
            run.Battle.Squad.Transform.Position += new Vector3(0, way / 10, 0);
            run.Battle.Run(0.04f);
        }
    }
}
