/*
 * Checks the Rift's skill: gates appear around the squad, strengthen and multiply plasma that
 * passes them, stop enemy shells once that is learnt, and stay with the squad after a swap. Each
 * test builds a VehicleRun, presses the skill and looks up the RiftGate objects in the scene.
 * Shoot sends plasma from the squad through a gate, while ShootAt puts a shell right into one.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class RiftSkillTests
{
    [Fact]
    public void Plasma_that_passes_a_gate_hits_harder_and_multiplies()
    {
        using var run = new VehicleRun(VehicleConstants.RIFT);
        run.PressSkill();
        var gate = run.Battle.World.Scenes.FindFirst<RiftGate>()!;
        var plasma = Shoot(run, gate);
        // Read before any battle time runs, so it is the damage from before the gate.
        float damage = plasma.ActualBulletStat.Damage;
        run.Battle.RunUntil(() => plasma.ActualBulletStat.Damage > damage, 0.5f);
        Assert.Equal(damage * 1.1f, plasma.ActualBulletStat.Damage, 0.01f);
        // The plasma itself and one copy.
        Assert.Equal(2, run.Battle.World.Scenes.FindAll<WMPresetBullet>().Count);
        run.Battle.RunUntil(() => !run.Skill.IsActive, 9);
        Assert.Null(run.Battle.World.Scenes.FindFirst<RiftGate>());
    }

    [Fact]
    public void A_gate_stops_some_bullets_once_that_is_learnt()
    {
        using var run = new VehicleRun(VehicleConstants.RIFT, 2, 4);
        run.PressSkill();
        float piercing = run.Stats.perks.defPenetrationPercent.Value;
        Assert.Equal(100, piercing, 0.01f);
        var gates = run.Battle.World.Scenes.FindAll<RiftGate>();
        int stopped = 0;
        // Shells are counted in whole rounds, one for each gate: with two gates, the 16 are
        // reached after eight rounds. The limit of 40 ends the loop if the damage reduction never
        // comes.
        while (run.Stats.damageReduction.Value == 0 && stopped < 40)
        {
            foreach (var gate in gates) ShootAt(run, gate);
            run.Battle.Run(0.1f);
            stopped += gates.Count;
        }
        Assert.Equal(16, stopped);
        // The full piercing from the start of the skill is gone once the damage reduction has set
        // in.
        Assert.Equal(0, run.Stats.perks.defPenetrationPercent.Value);
        run.Battle.RunUntil(() => !run.Skill.IsActive, 9);
        Assert.Equal(0, run.Stats.damageReduction.Value);
    }

    [Fact]
    public void Gates_are_more_and_stay_longer_once_that_is_learnt()
    {
        using var run = new VehicleRun(VehicleConstants.RIFT, 1, 3);
        run.PressSkill();
        Assert.Equal(6, run.Battle.World.Scenes.FindAll<RiftGate>().Count);
        // The timer is read right after the press, so it is still close to its full 12 seconds.
        Assert.InRange(run.Skill.Timer, 11.8f, 12);
    }

    [Fact]
    public void Gates_stay_around_whoever_takes_over()
    {
        using var run = new VehicleRun(VehicleConstants.RIFT, VehicleConstants.JEEP, []);
        run.Battle.Run(2);
        run.PressSkill();
        run.Battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[1].Click();
        // Driving off after the swap shows that the gates follow the vehicle now in use, and do
        // not stay at the place of the swap.
        run.Battle.Drive(Key.W, 2);
        Assert.All(Gates(), gate => Assert.Equal(2.5f, Vector3.Distance(gate.Transform.Position, run.Battle.Squad.Transform.Position), 0.5f));
        Assert.Equal(2, Gates().Count);
        run.Battle.RunUntil(() => Gates().Count == 0, 6.1f);

        List<RiftGate> Gates() => run.Battle.World.Scenes.FindAll<RiftGate>();
    }

    static WMPlasmaBullet Shoot(VehicleRun run, RiftGate gate)
    {
        var template = run.Battle.World.Content.Template("GatekeeperPlasma")!;
        var from = run.Battle.Squad.Transform.Position;
        var plasma = (WMPlasmaBullet)PoolServices.SpawnPlayerBullet(template, from, Quaternion.Identity)!;
        var way = gate.Transform.Position - from;
        // The target lies five times as far away as the gate, so the plasma flies through it and
        // does not end there.
        plasma.Shoot(new TrajectoryParam { startPosition = from, shootDirection = Heading.OfShot(way), targetPosition = from + way * 5 }, null, null);
        return plasma;
    }

    static void ShootAt(VehicleRun run, RiftGate gate)
    {
        var template = run.Battle.World.Content.Template("LightTankShell")!;
        PoolServices.SpawnBullet(template, gate.Transform.Position);
    }
}
