/*
 * Sets off the skills of the Jeep, the Lacerator and the Pathfinder in a VehicleRun and checks
 * healing, harm, timers and stats, first plain and then with passives. The gun is at rest at the
 * start, so harm comes from the skill or, in HarmOfRamming, from driving into the enemy. Most
 * tests also wait for the skill to end and check that its effects went with it.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class VehicleSkillTests
{
    [Fact]
    public void The_repair_heals_and_then_has_to_recover()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP);
        // Leaves 20 percent of the health, so that the 25 percent that the repair gives fit in and
        // are not cut off at the maximum.
        run.Combat.TakeHPRemoval(run.Stats.health * 0.8f);
        float before = run.Stats.health;
        run.Battle.Drive(Key.Q, 0.1f);
        run.Battle.Run(6);
        float healed = run.Stats.health;
        Assert.Equal(0.25f, (healed - before) / run.Stats.maxHealth.Value, 0.01f);
        run.Battle.Drive(Key.Q, 0.1f);
        // Six seconds after the first use the skill is still recovering, so the health must not
        // change at all. Nine seconds later the same key heals again.
        Assert.Equal(healed, run.Stats.health);
        run.Battle.Run(9);
        run.Battle.Drive(Key.Q, 0.1f);
        Assert.True(run.Stats.health > healed);
    }

    [Fact]
    public void Saws_cut_who_comes_near_and_go_with_the_skill()
    {
        using var run = new VehicleRun(VehicleConstants.LACERATOR);
        var enemy = run.Put(0, 3.5f);
        run.PressSkill();
        run.RunUntilHurt(enemy, 4);
        run.Battle.RunUntil(() => run.Battle.World.Scenes.FindFirst<ChainSawDrone>() is null, 7);
    }

    [Fact]
    public void Saws_stay_longer_are_more_and_give_shields_once_that_is_learnt()
    {
        using var run = new VehicleRun(VehicleConstants.LACERATOR, 1, 3, 4);
        var enemy = run.Put(0, 3.5f);
        run.PressSkill();
        Assert.InRange(run.Skill.Timer, 8.8f, 9);
        Assert.Equal(8, ((LaceratorAbility)run.Skill).TotalDrones);
        run.RunUntilHurt(enemy, 4);
        // The shields count as virtual health. They may outlast the saws, but have to run out
        // within six seconds after the skill; the check allows a tiny rest, as the value is a
        // fraction.
        Assert.True(run.Combat.GetVirtualHealthAtCurrent() > 0);
        run.Battle.RunUntil(() => !run.Skill.IsActive, 10);
        run.Battle.RunUntil(() => run.Combat.GetVirtualHealthAtCurrent() <= 0.01f, 6);
    }

    [Fact]
    public void Ramming_hurts_more_once_that_is_learnt()
    {
        // Both runs have the same enemy, place and time, so the second passive is the only
        // difference between the two numbers.
        float learnt = HarmOfRamming(2);
        Assert.True(learnt > HarmOfRamming());
    }

    [Fact]
    public void Aimed_shots_pick_off_who_stands_ahead()
    {
        using var run = new VehicleRun(VehicleConstants.PATHFINDER);
        var enemy = run.Put(0, 10);
        float chance = run.Stats.critChance.Value;
        run.PressSkill();
        Assert.Equal(chance + 25, run.Stats.critChance.Value, 0.01f);
        run.RunUntilHurt(enemy, 3);
        run.Battle.RunUntil(() => !run.Skill.IsActive, 4);
        Assert.Equal(chance, run.Stats.critChance.Value, 0.01f);
        // The skill must not leave the squad unable to move.
        Assert.False(run.Battle.Squad.Get<PlayerMovement>()!.IsStun);
    }

    [Fact]
    public void Marks_stand_on_those_who_are_next()
    {
        using var run = new VehicleRun(VehicleConstants.PATHFINDER);
        // The two stand at different x, 0 and 1, so that the place of the one mark that remains
        // tells whose it is.
        BaseEnemy near = run.Put(0, 6, "GunNest"), far = run.Put(1, 9, "GunNest");
        run.PressSkill();
        Assert.Equal(2, Marks().Count);
        run.RunUntilHurt(near, 3);
        Assert.Equal(far.Transform.Position.X, Assert.Single(Marks()).Transform.Position.X);

        // Followers that are switched off stay in the scene and are not counted as marks.
        List<TransformFollower> Marks() => run.Battle.World.Scenes.FindAll<TransformFollower>().FindAll(static mark => mark.Object.IsActive);
    }

    [Fact]
    public void Aimed_shots_are_more_and_harder_and_nothing_hurts_meanwhile_once_that_is_learnt()
    {
        using var run = new VehicleRun(VehicleConstants.PATHFINDER, 1, 2, 3, 4);
        float multiply = run.Stats.critMultiply.Value, health = run.Stats.health;
        run.PressSkill();
        Assert.Equal(multiply * 1.6f, run.Stats.critMultiply.Value, 0.01f);
        Assert.InRange(run.Skill.Timer, 2.6f, 2.7f);
        run.Combat.TakeDamage(100);
        Assert.Equal(health, run.Stats.health);
        run.Battle.RunUntil(() => !run.Skill.IsActive, 4);
        // The same hit of 100 as during the skill, which now has to count.
        run.Combat.TakeDamage(100);
        Assert.True(run.Stats.health < health);
    }

    /// <summary>The last level of its passive leaves the least time for a shot.</summary>
    [Fact]
    public void No_aimed_shot_that_a_kill_gives_comes_too_late()
    {
        using var run = new VehicleRun(VehicleConstants.PATHFINDER, 2, 3);
        int shots = 0;
        // Counts each shot when the animation of the gun triggers it, so no enemy has to be hit.
        run.Battle.Squad.Object.GetBelow<GunProcessor>()!.GunAnimator.AddActionTriggerShot(() => shots++);
        run.PressSkill();
        // Three kills are reported by hand, which asks for more shots within the same skill. A
        // shot that came after its end would be missing from the count below.
        for (int kills = 0; kills < 3; kills++) ((MainPathfinderAbility)run.Skill).AddShotTimes();
        run.Battle.RunUntil(() => !run.Skill.IsActive, 4);
        Assert.Equal(14, shots);
    }

    static float HarmOfRamming(params int[] passives)
    {
        using var run = new VehicleRun(VehicleConstants.LACERATOR, passives);
        // Nearly touches the vehicle, with the gun at rest and no skill in use. Harm is taken from
        // full health, so what happens during the tenth of a second inside Put counts too.
        var enemy = run.Put(0, 1, "GunNest");
        run.Battle.Run(0.5f);
        return enemy.MaxHealth - enemy.Health;
    }
}
