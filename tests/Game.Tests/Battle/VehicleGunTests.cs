/*
 * Fires the guns of the vehicles in a VehicleRun and checks whose gun hits, how far and how fast
 * it shoots, and what a loss or a swap of vehicles does to it. VehicleRun hands the gun over at
 * rest, so a test that wants steady fire calls RestartShot first. Tests that measure a long fight
 * give both sides their health back at each step, as a death would change what is measured.
 */
using Drellix.Engine.Tests;

namespace Drellix.Game.Tests.Battle;

public sealed class VehicleGunTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(11)]
    public void Each_vehicle_hits_with_its_own_gun(int vehicle)
    {
        using var run = new VehicleRun(vehicle);
        var enemy = run.Put(0, 6);
        run.Battle.Squad.Get<PlayerShooter>()!.RestartShot();
        // The enemy is put back to its place at each look, so the shot has to reach 6 ahead and
        // cannot profit from an enemy that walks closer.
        run.RunUntilHurt(enemy, 4);
        Assert.Equal(vehicle, run.Battle.Squad.Object.GetBelow<GunProcessor>()!.VehicleID);
    }

    /// <summary>The one that was lost last has another range.</summary>
    [Fact]
    public void A_revived_vehicle_reaches_as_far_as_before()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP, VehicleConstants.LACERATOR, []);
        var shooter = run.Battle.Squad.Get<PlayerShooter>()!;
        // Read while the Jeep of the first slot is on the field. The loop then empties the Jeep
        // and after it the Lacerator, with half a second between for the change, so the revival
        // has to bring back the range of the Jeep and not that of the last loser.
        float range = shooter.ShooterInfo!.currentRange;
        for (int lost = 0; lost < 2; lost++)
        {
            run.Combat.TakeHPRemoval(run.Stats.health);
            run.Battle.Run(0.5f);
        }
        run.Battle.Revive();
        Assert.Equal(range, shooter.ShooterInfo.currentRange);
    }

    /// <summary>The rail gun charges before it fires, which only a gun on the field can do.</summary>
    [Fact]
    public void A_gun_waits_until_its_vehicle_has_come()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP, VehicleConstants.PATHFINDER, []);
        var complaints = new List<string>();
        // Any line written to the log from here on fails the test. Lines from the start of the
        // battle do not count, as the listener is added after it.
        run.Battle.World.Log.Written += line => complaints.Add(line.Text);
        run.Put(0, 6, "FieldBarracks");
        run.Battle.Squad.Get<PlayerShooter>()!.RestartShot();
        run.Battle.Run(3);
        for (int swaps = 1; swaps <= 3; swaps++)
        {
            // The index runs 1, 0, 1: the Pathfinder of the second slot comes, leaves and comes
            // again, so its gun is seen both on a first and on a repeated arrival.
            run.Battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[swaps % 2].Click();
            run.Battle.Run(5.5f);
        }
        Assert.Empty(complaints);
    }

    /// <summary>The skill of the vehicle that leaves may still have a shot due.</summary>
    [Fact]
    public void A_skill_that_leaves_fires_no_gun_that_is_still_to_come()
    {
        using var run = new VehicleRun(VehicleConstants.PATHFINDER, VehicleConstants.JEEP, []);
        var shooter = run.Battle.Squad.Get<PlayerShooter>()!;
        var enemy = run.Put(0, 6);
        shooter.UpdateShot(1);
        // The target is set by hand, so a lack of bullets cannot come from having nothing to aim
        // at. No time passes before the check either, so a bullet could not have vanished.
        shooter.SetTarget(enemy.Transform);
        shooter.ShotImmediate();
        Assert.Empty(run.Battle.World.Scenes.FindAll<AWMPlayerBullet>());
    }

    [Theory]
    [InlineData(VehicleConstants.JEEP)]
    [InlineData(VehicleConstants.LACERATOR)]
    [InlineData(VehicleConstants.HARVESTER)]
    public void Shots_that_hit_leave_no_garbage(int vehicle)
    {
        using var run = new VehicleRun(vehicle);
        var enemy = run.Put(0, 5, "GunNest");
        run.Battle.Squad.Get<PlayerShooter>()!.RestartShot();
        // Twelve seconds of the same fight come first, so that whatever is made on first use
        // exists already and only lasting garbage is counted.
        for (int i = 0; i < 12; i++) FightOn();
        Garbage.ExpectNone(FightOn);

        void FightOn()
        {
            enemy.TakeHeal(new HealInfo(0, 100, 0));
            run.Stats.health = run.Stats.maxHealth.Value;
            run.Battle.Run(1);
        }
    }

    /// <summary>Guns fire in whole steps of time, in which a small bonus must neither be lost nor grow.</summary>
    [Theory]
    [InlineData(VehicleConstants.HARVESTER)]
    [InlineData(VehicleConstants.ROGUE)]
    [InlineData(VehicleConstants.NEMESIS)]
    public void A_gun_gets_as_much_faster_as_an_escort_promises(int vehicle)
    {
        const float Percent = 7;
        using var run = new VehicleRun(vehicle);
        var enemy = run.Put(0, 6, "GunNest");
        run.Battle.Squad.Get<PlayerShooter>()!.RestartShot();
        // Shared by the listener on the gun and CountShots, which sets it to zero at its start, so
        // that each count covers its own stretch only.
        int shots = 0;
        run.Battle.Squad.Object.GetBelow<GunProcessor>()!.GunAnimator.AddActionTriggerShot(() => shots++);
        int before = CountShots();
        run.Battle.World.Scenes.Active.Container.Resolve<InGamePlayerStatModifier>()
            .ReceiveEffect(BuffType.AttackSpeed, new StatModifier(Percent, StatModType.PercentAdd));
        // Each count covers 400 steps of 0.1, or 40 seconds. With 200 shots before, 214 would be
        // exact and 211 to 217 pass; a shorter stretch would let single shots blur a bonus of 7
        // percent.
        Assert.Equal(1 + Percent / 100, (float)CountShots() / before, 0.015f);

        int CountShots()
        {
            shots = 0;
            for (int i = 0; i < 400; i++)
            {
                enemy.TakeHeal(new HealInfo(0, 100, 0));
                run.Stats.health = run.Stats.maxHealth.Value;
                run.Battle.Run(0.1f);
            }
            return shots;
        }
    }

    /// <summary>The enemy stands so close that no ring comes out before.</summary>
    [Fact]
    public void A_bullet_of_the_ringlight_bursts_into_six()
    {
        const int Ringlight = 9;
        using var run = new VehicleRun(Ringlight);
        var enemy = run.Put(0, 2.5f, "FieldBarracks");
        run.Battle.Squad.Get<PlayerShooter>()!.RestartShot();
        run.RunUntilHurt(enemy, 4);
        // Gives the burst a moment to appear. The exact count means that a second burst in this
        // time would fail the test as well.
        run.Battle.Run(0.05f);
        Assert.Equal(6, run.Battle.World.Scenes.FindAll<WMApparitionSpawnedBullet>().Count);
    }
}
