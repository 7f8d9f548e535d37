/*
 * Checks the mirage's skill, which hides the vehicle, leaves a decoy for enemies to aim at and
 * strengthens the damage while it lasts. Most tests drive a VehicleRun and read the skill's timer,
 * the stats and the target that the scene's container holds. Others build a BattleRun of their
 * own, to fire the gun by hand or to follow the camera. Time is run in small steps, since what a
 * hit does depends on how long the skill has been active.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Tests.Battle;

public sealed class MirageSkillTests
{
    [Fact]
    public void Enemies_take_the_decoy_for_the_vehicle_until_it_is_seen_again()
    {
        using var run = new VehicleRun(VehicleConstants.MIRAGE);
        float damage = run.Stats.damage.Value;
        run.PressSkill();
        // The bonus is 15 percent: a damage of 100 becomes 115.
        Assert.Equal(damage * 1.15f, run.Stats.damage.Value, 0.01f);
        run.Battle.Run(0.1f);
        // A shot that was in the air before.
        run.Combat.TakeDamage(1);
        run.Battle.Run(0.6f);
        // The decoy stays where the squad was, so this place is kept before the squad moves 8
        // units on. Were both in one spot, the check below could not tell them apart.
        var left = run.Battle.Squad.Transform.Position;
        run.Battle.Squad.Transform.Position += new Vector3(0, 8, 0);
        run.Battle.Run(0.7f);
        Assert.Equal(left, Target(run).GetPosition);
        // Unlike the hit after 0.1 seconds, this one ends the skill. Within 0.8 seconds enemies
        // aim at the squad again and the bonus is gone.
        run.Combat.TakeDamage(1);
        run.Battle.Run(0.8f);
        Assert.False(run.Skill.IsActive);
        Assert.Equal(run.Battle.Squad.Transform, Target(run).Value);
        Assert.Equal(damage, run.Stats.damage.Value, 0.01f);
    }

    [Fact]
    public void Used_again_while_it_appears_it_takes_the_old_decoy_back()
    {
        using var run = new VehicleRun(VehicleConstants.MIRAGE);
        run.Skill.ActiveAbility();
        run.Battle.Run(1.5f);
        // The decoy has to be remembered now, because the second use replaces the target.
        var decoy = Target(run).Value.Object;
        run.Combat.TakeDamage(1);
        run.Battle.Run(0.2f);
        run.Skill.ActiveAbility();
        // The first decoy must be back in its pool, or each early reuse would leave one standing
        // in the field.
        Assert.False(run.Battle.World.Pools.Find(PoolServices.OBJECT_POOL)!.HasOut(decoy));
    }

    [Fact]
    public void Whoever_is_close_sees_through_it_after_a_moment()
    {
        using var run = new VehicleRun(VehicleConstants.MIRAGE);
        // Hits would also end the skill. With an invulnerable squad only the closeness of the gun
        // nest can do so.
        run.Combat.PlayerAbility.AddDefendAbility(new InvulnerableAbility(-1, BuffEventType.None));
        run.Put(0, 3, "GunNest");
        run.PressSkill();
        run.Battle.Run(1.1f);
        Assert.True(run.Skill.IsActive);
        // It held for 1.1 seconds and has to end within 0.4 more, so it is seen through between
        // 1.1 and 1.5 seconds.
        run.Battle.RunUntil(() => !run.Skill.IsActive, 0.4f);
    }

    [Fact]
    public void A_kill_keeps_it_hidden_longer_and_it_grows_stronger_and_faster_once_that_is_learnt()
    {
        using var run = new VehicleRun(VehicleConstants.MIRAGE, 1, 2, 3);
        var enemy = run.Put(0, 30);
        float damage = run.Stats.damage.Value, speed = run.Stats.movementSpeed.Value;
        run.PressSkill();
        float hidden = run.Stats.damage.Value;
        run.Battle.Run(2);
        float later = run.Stats.damage.Value;
        // Over two seconds the damage grows by 12 percent of its value before the skill: from 100,
        // that is 12 on top of the first bonus.
        Assert.Equal(damage * 0.12f, later - hidden, 0.01f);
        Assert.Equal(speed * 1.2f, run.Stats.movementSpeed.Value, 0.01f);
        float left = run.Skill.Timer;
        enemy.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        // The kill adds 1.5 seconds, and the damage rises in the same moment, as no time runs in
        // between.
        Assert.Equal(left + 1.5f, run.Skill.Timer, 0.001f);
        Assert.True(run.Stats.damage.Value > later);
        run.Battle.RunUntil(() => !run.Skill.IsActive, 14);
        // Compared without tolerance: bonuses that were added step by step must leave no remainder
        // behind.
        Assert.Equal((damage, speed), (run.Stats.damage.Value, run.Stats.movementSpeed.Value));
    }

    /// <summary>The gun forgets what the shot had as soon as it has left.</summary>
    [Fact]
    public void The_shot_that_follows_a_focused_one_is_focused_too()
    {
        const int FollowUpMod = 6;
        using var battle = new BattleRun(static player =>
        {
            player.AddVehicleToInventory(VehicleConstants.MIRAGE, 0, "test");
            player.SetVehicleMapIDAtSlot(VehicleConstants.MIRAGE, 0);
            player.SetModsConstrainToVehicle(VehicleConstants.MIRAGE, [player.AddModToInventory(FollowUpMod, 0, "test")]);
        });
        battle.Run(1);
        var shooter = battle.Squad.Get<PlayerShooter>()!;
        var target = battle.Put("ArsenalTarget", 10, 16);
        // The squad must not fire by itself, or its own shots could be taken for the one that
        // follows.
        shooter.StopShot();
        shooter.SetTarget(target.Transform);
        var gun = battle.Squad.Object.GetBelow<GunProcessor>()!;
        List<AWMBulletInstantStatModifier> focus = [];
        // Not each shot is followed by another, so it tries up to 100 times before it gives up.
        for (int shots = 0; ; shots++)
        {
            Assert.True(shots < 100, "No shot followed.");
            // The critical chance of 77 marks the shot, so that it can be recognised in the one
            // that follows.
            focus.Add(new WMInstantFocusStatMod(new WMStatModifierRecord(), 0, critChance: 77));
            gun.AWmShootStrategies!.Shoot(focus, null);
            // The list is emptied right after the shot. A follow-up that only kept a reference to
            // it would find nothing here and lose the 77.
            focus.Clear();
            // The first bullets are taken away, so one found a quarter of a second later can only
            // be the follow-up.
            foreach (var shot in battle.World.Scenes.FindAll<WMMirageBullet>()) PoolServices.DeSpawnPlayerBullet(shot);
            battle.Run(0.25f);
            if (battle.World.Scenes.FindFirst<WMMirageBullet>() is not { } second) continue;
            Assert.Equal(77, second.ActualBulletStat.CritChance);
            return;
        }
    }

    /// <summary>
    /// What enemies aim at: the scene's container holds one PlayerTransform, whose Value is the
    /// decoy's transform while the skill hides the vehicle and the squad's otherwise.
    /// </summary>
    static PlayerTransform Target(VehicleRun run) => run.Battle.World.Scenes.Active.Container.Resolve<PlayerTransform>();

    [Fact]
    public void The_picture_comes_back_to_the_squad_after_an_introduction_not_to_its_decoy()
    {
        using var battle = new BattleRun(static player =>
        {
            if (!player.IsVehicleInInventory(VehicleConstants.MIRAGE)) player.AddVehicleToInventory(VehicleConstants.MIRAGE, 0, "test");
            player.SetVehicleMapIDAtSlot(VehicleConstants.MIRAGE, 0);
            player.RefreshSlots();
        }, "LevelInterception_3");
        battle.Run(1.5f);
        battle.Signals.Fire<ActiveAbilitySignal>();
        battle.Run(12);
        var camera = battle.World.Scenes.FindFirst<CameraFollow>()!.Transform;
        // Onto the lane in the west: in the rock between it would be pushed out again.
        battle.Squad.Transform.Position += new Vector3(-15, 20, 0);
        float before = camera.Position.Y;
        battle.Run(2);
        // The squad moved 20 units up before the first reading. A camera that still followed the
        // decoy would hardly rise.
        Assert.InRange(camera.Position.Y - before, 10, 30);
    }

    [Fact]
    public void The_skill_of_the_vehicle_that_leaves_does_not_strengthen_it()
    {
        using var run = new VehicleRun(VehicleConstants.JEEP, VehicleConstants.MIRAGE, []);
        run.Battle.Run(2);
        run.Battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[1].Click();
        // Fired straight after the click, before any time runs, so the order falls into the change
        // of vehicles.
        run.Battle.Signals.Fire<ActiveAbilitySignal>();
        run.Battle.Run(1);
        // Value equals BaseValue only if no bonus stayed on the new vehicle.
        Assert.Equal((VehicleConstants.MIRAGE, run.Stats.damage.BaseValue), (run.Skill.VehicleID, run.Stats.damage.Value));
    }
}
