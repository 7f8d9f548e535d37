/*
 * Plays the jeep's skill in a running battle, with rockets that may leave mines or burning rings
 * behind. Each test builds its own VehicleRun and disposes it at the end; the numbers after the
 * vehicle choose what has been learnt. A press starts the skill, then the battle runs on while the
 * test watches the skill's timer or looks for objects in the scene.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class JeepSkillTests
{
    [Fact]
    public void Rockets_hurt_who_stands_in_reach()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP);
        var enemy = run.Put(0, 8);
        run.PressSkill();
        run.RunUntilHurt(enemy, 3);
        // Nothing has been learnt in this run, so the rockets must not have left a mine.
        Assert.Null(run.Battle.World.Scenes.FindFirst<JeepBouncingMine>());
    }

    [Fact]
    public void A_skill_that_was_used_has_to_recover()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP);
        run.PressSkill();
        run.Battle.Run(2);
        // The time left bounds the second press: a skill that began anew would lift the timer
        // above it.
        float left = run.Skill.Timer;
        run.PressSkill();
        Assert.InRange(run.Skill.Timer, 0, left);
        run.Battle.RunUntil(() => !run.Skill.IsActive, 6);
    }

    [Fact]
    public void Rockets_leave_mines_once_that_is_learnt()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP, 1);
        run.Put(0, 8);
        run.PressSkill();
        run.Battle.RunUntil(() => run.Battle.World.Scenes.FindFirst<JeepBouncingMine>() is not null, 5);
        // This wait only means something after the one before it, since a scene that never had a
        // mine would pass at once.
        run.Battle.RunUntil(() => run.Battle.World.Scenes.FindFirst<JeepBouncingMine>() is null, 10);
    }

    [Fact]
    public void The_launcher_loads_faster_once_that_is_learnt()
    {
        using var plain = new VehicleRun(VehicleConstants.JEEP);
        using var fast = new VehicleRun(VehicleConstants.JEEP, 2);
        Assert.Equal((0.5f, 0.25f), (((JeepAbility)plain.Skill).TimeBetweenFiring, ((JeepAbility)fast.Skill).TimeBetweenFiring));
    }

    [Fact]
    public void A_rocket_may_leave_a_ring_that_burns()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP, 3);
        run.Put(0, 8, "GunNest");
        run.PressSkill();
        run.Battle.RunUntil(() => run.Battle.World.Scenes.FindFirst<JeepFireRing>() is not null, 7);
        var ring = run.Battle.World.Scenes.FindFirst<JeepFireRing>()!;
        var victim = run.Put(0, 8);
        victim.Transform.Position = ring.Transform.Position;
        // With the skill stopped, the harm to the victim has to come from the ring he was put on.
        run.Skill.ForceStopAbility();
        run.RunUntilHurt(victim, 2);
    }

    [Fact]
    public void A_kill_keeps_the_launcher_open_longer_once_that_is_learnt()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP, 4);
        var enemy = run.Put(0, 30);
        run.PressSkill();
        float before = run.Skill.Timer;
        enemy.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        // No time runs between the two readings, so the difference is just what the kill adds.
        Assert.Equal(0.6f, run.Skill.Timer - before, 0.001f);
    }
}
