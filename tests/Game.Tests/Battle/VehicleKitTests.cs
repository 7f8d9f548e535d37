/*
 * Sets off the skills and passives of five vehicles in a VehicleRun and checks what they do to
 * stats, shields, buffs and enemies. The numbers behind a vehicle are passives, which VehicleRun
 * unlocks and raises before the battle begins. The gun rests unless a test restarts it, so harm to
 * an enemy does not come from ordinary shots. The constants have other names than the tests:
 * PALADIN is the Bulwark, APPARITION is Ringlight and HARVESTER is Red Scythe. The last tests lose
 * or revive a vehicle first, because passives, shields and their buffs have to outlast that.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Tests.Battle;

/// <summary>The skills of Emberfly, Red Scythe, Bulwark, Ringlight and Stormcoil.</summary>
public sealed class VehicleKitTests
{
    [Fact]
    public void Nothing_hurts_a_fortress_but_it_burns_who_is_near()
    {
        using var run = new VehicleRun(VehicleConstants.PALADIN);
        // One stands at 3 and one at 8. When the near one is hurt the far one must still have full
        // health, which puts the edge of the fire between them.
        var (near, far) = (run.Put(0, 3), run.Put(0, 8));
        float health = run.Stats.health;
        run.PressSkill();
        run.RunUntilHurt(near, 1);
        run.Combat.TakeDamage(50);
        Assert.Equal((health, far.MaxHealth), (run.Stats.health, far.Health));
        run.Battle.RunUntil(() => !run.Skill.IsActive, 7);
        // The same 50 that did nothing during the skill must count now, which shows that it was
        // the skill that held them off.
        run.Combat.TakeDamage(50);
        Assert.True(run.Stats.health < health);
    }

    [Fact]
    public void A_Bulwark_that_is_nearly_gone_repairs_and_hardens_once()
    {
        using var run = new VehicleRun(VehicleConstants.PALADIN, 4);
        float defence = run.Stats.defense.Value, max = run.Stats.maxHealth.Value;
        // Losing 90 percent leaves 10, and the passive adds 40 at once, as no time passes before
        // the check. Later 40 percent are taken from those 50, and the 10 that remain show that it
        // does not repair a second time.
        run.Combat.TakeHPRemoval(max * 0.9f);
        Assert.Equal(0.5f, run.Stats.health / max, 0.01f);
        Assert.Equal(defence * 1.8f, run.Stats.defense.Value, 0.01f * defence);
        run.Battle.Run(15.5f);
        Assert.Equal(defence, run.Stats.defense.Value, 0.01f * defence);
        run.Combat.TakeHPRemoval(max * 0.4f);
        Assert.Equal(0.1f, run.Stats.health / max, 0.01f);
    }

    [Fact]
    public void A_Bulwark_may_use_its_skill_twice_before_it_recovers_once_that_is_learnt()
    {
        using var run = new VehicleRun(VehicleConstants.PALADIN, 2);
        for (int use = 0; use < 2; use++)
        {
            run.PressSkill();
            // The key is held for 0.05 seconds, so the timer is already a little below its start.
            Assert.InRange(run.Skill.Timer, 8.4f, 8.5f);
            run.Battle.Run(1);
            // A press while the skill is active must neither restart it nor use up the second
            // charge. The timer stood near 8.45 and should now be near 7.4; a restart would show
            // 8.45 again.
            run.PressSkill();
            Assert.InRange(run.Skill.Timer, 7, 7.5f);
            run.Battle.RunUntil(() => !run.Skill.IsActive, 8);
        }
        // Both charges are spent by now, so this press must do nothing.
        run.PressSkill();
        Assert.False(run.Skill.IsActive);
    }

    [Fact]
    public void Each_hit_breaks_one_shield()
    {
        using var run = new VehicleRun(VehicleConstants.APPARITION);
        var skill = (MainApparitionAbility)run.Skill;
        float reduction = run.Stats.damageReduction.Value;
        run.PressSkill();
        Assert.Equal((4, reduction + 60), (skill.CountShield, run.Stats.damageReduction.Value));
        // Without the first passive four shields are the limit, so two more change nothing.
        skill.AddShield(2);
        Assert.Equal(4, skill.CountShield);
        // The hits follow each other with no time between, and each must still break a shield. The
        // reduction of 60 has to last until the last one and then go completely.
        for (int hit = 0; hit < 4; hit++) run.Combat.TakeDamage(1);
        Assert.Equal((0, reduction), (skill.CountShield, run.Stats.damageReduction.Value));
    }

    [Fact]
    public void One_use_of_its_skill_gives_Ringlight_all_shields_that_it_may_have()
    {
        using var run = new VehicleRun(VehicleConstants.APPARITION, 1);
        run.PressSkill();
        // The first passive raises the limit from four to six, and a single use has to fill it.
        Assert.Equal(6, ((MainApparitionAbility)run.Skill).CountShield);
    }

    [Fact]
    public void A_Ringlight_with_little_health_gets_a_shield_that_the_same_hit_does_not_break()
    {
        using var run = new VehicleRun(VehicleConstants.APPARITION, 1, 3);
        var skill = (MainApparitionAbility)run.Skill;
        // The removal leaves 51 percent, so it is the hit after it that brings the health down
        // further and earns the shield. Finding one shield afterwards means that this hit did not
        // break it.
        run.Combat.TakeHPRemoval(run.Stats.maxHealth.Value * 0.49f);
        run.Combat.TakeDamage(run.Stats.maxHealth.Value * 0.2f);
        run.Battle.Run(0.1f);
        Assert.Equal(1, skill.CountShield);
        skill.AddShield(5);
        // One shield and five more make six, which is the limit here.
        Assert.Equal(6, skill.CountShield);
        run.Combat.TakeDamage(1);
        // Two hits at once cost only one shield, from 6 to 5, unlike in
        // Each_hit_breaks_one_shield, where these passives are missing. After a pause of 1.6
        // seconds the next hit breaks one again.
        run.Combat.TakeDamage(1);
        Assert.Equal(5, skill.CountShield);
        run.Battle.Run(1.6f);
        run.Combat.TakeDamage(1);
        Assert.Equal(4, skill.CountShield);
    }

    /// <summary>That hit is far larger than any health.</summary>
    [Fact]
    public void Red_Scythe_takes_no_more_from_who_blows_himself_up_than_he_had()
    {
        using var run = new VehicleRun(VehicleConstants.HARVESTER);
        // Leaves 40 percent, so that there is room for health to be gained and too large a gain
        // can show.
        run.Combat.TakeHPRemoval(run.Stats.maxHealth.Value * 0.6f);
        run.PressSkill();
        float before = run.Stats.health;
        var victim = run.Put(0, 8);
        victim.TakeDamage(new DamageInfo(1e8f, 0, WMGunType.Neutral));
        // The gain may be at most the full health of the victim, however large the hit was. The
        // lower bound says that the vehicle is still alive.
        Assert.InRange(run.Stats.health, 1, before + victim.MaxHealth);
    }

    [Fact]
    public void Red_Scythe_pays_with_health_and_takes_it_back_from_others()
    {
        using var run = new VehicleRun(VehicleConstants.HARVESTER);
        float damage = run.Stats.damage.Value, defence = run.Stats.defense.Value, max = run.Stats.maxHealth.Value;
        run.PressSkill();
        Assert.Equal(damage * 1.2f, run.Stats.damage.Value, damage * 0.01f);
        Assert.Equal(defence * 0.7f, run.Stats.defense.Value, defence * 0.01f);
        run.Battle.Run(3.1f);
        float paid = run.Stats.health;
        // About 6 percent of the full health is gone after a little more than three seconds, which
        // is roughly 2 percent a second.
        Assert.Equal(0.94f, paid / max, 0.01f);
        run.Put(0, 8, "GunNest").TakeDamage(new DamageInfo(100, 0, WMGunType.Neutral));
        // Put lets a tenth of a second pass, in which the skill may cost more health. What the hit
        // on the GunNest gives back has to outweigh that.
        Assert.True(run.Stats.health > paid);
        run.Battle.RunUntil(() => !run.Skill.IsActive, 6);
        // Compared without tolerance: when the skill ends, both values have to be exactly what
        // they were.
        Assert.Equal((damage, defence), (run.Stats.damage.Value, run.Stats.defense.Value));
    }

    [Fact]
    public void A_deadly_hit_does_nothing_once()
    {
        using var run = new VehicleRun(VehicleConstants.HARVESTER, 4);
        float health = run.Stats.health;
        run.Combat.TakeDamage(1_000_000);
        // The second hit comes in the same moment and must do nothing either, so the passive
        // protects for a while and not against a single hit. After 4.2 seconds that is over and it
        // is not granted again.
        run.Combat.TakeDamage(1_000_000);
        Assert.Equal(health, run.Stats.health);
        run.Battle.Run(4.2f);
        run.Combat.TakeDamage(1_000_000);
        Assert.True(run.Combat.IsDestroyed());
    }

    [Theory]
    [InlineData(1, 30, 0)]
    [InlineData(0.65f, 15, 0)]
    [InlineData(0.15f, 0, 12.5f)]
    public void Health_makes_it_critical_and_wounds_make_it_hard(float health, float critical, float reduction)
    {
        using var run = new VehicleRun(VehicleConstants.HARVESTER, 3);
        // The base value is taken because the current one already holds the bonus for full health.
        float own = run.Stats.critChance.BaseValue;
        if (health < 1) run.Combat.TakeHPRemoval(run.Stats.maxHealth.Value * (1 - health));
        Assert.Equal(own + critical, run.Stats.critChance.Value, 0.05f);
        Assert.Equal(reduction, run.Stats.damageReduction.Value, 0.05f);
    }

    [Fact]
    public void A_storm_stuns_and_speeds_up_the_gun()
    {
        using var run = new VehicleRun(VehicleConstants.MAELSTROM, 1, 2);
        var enemy = run.Put(0, 8, "GunNest");
        run.PressSkill();
        run.RunUntilHurt(enemy, 2);
        Assert.True(enemy.Get<BuffHolder>()!.HasActiveBuff(88));
        Assert.Equal(15, run.Stats.damageReduction.Value);
        var shooter = run.Battle.Squad.Get<PlayerShooter>()!;
        float own = run.Stats.attackSpeed.BaseValue;
        shooter.RestartShot();
        // A moment has to pass before each reading of the fire rate, here and after the end of the
        // skill, so that the shooter can take over the change.
        run.Battle.Run(0.1f);
        Assert.Equal(own * 1.35f, shooter.ShooterInfo!.currentFireRate, 0.01f);
        run.Battle.RunUntil(() => !run.Skill.IsActive, 9);
        run.Battle.Run(0.1f);
        Assert.Equal(own, shooter.ShooterInfo.currentFireRate, 0.01f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Lightning_leaps_off_the_shots_during_the_skill_and_later_also_without(bool isLearnt)
    {
        using var run = new VehicleRun(VehicleConstants.MAELSTROM, isLearnt ? [4] : []);
        run.Battle.Squad.Get<PlayerShooter>()!.RestartShot();
        // Without the passive the full 12 seconds have to pass with no lightning; with it the wait
        // ends at the first one.
        Assert.Equal(isLearnt, HasLightning(run, 12));
        run.PressSkill();
        Assert.True(HasLightning(run, 8));
    }

    [Fact]
    public void Fireflies_burn_lines_and_go_with_the_skill()
    {
        using var run = new VehicleRun(VehicleConstants.ROGUE);
        var enemy = run.Put(0, 7);
        run.PressSkill();
        Assert.Equal(3, CountDrones(run));
        run.RunUntilHurt(enemy, 4);
        run.Battle.RunUntil(() => CountDrones(run) == 0, 9);
        // The drones are gone at this point; their lasers get a tenth of a second more to follow
        // them.
        run.Battle.Run(0.1f);
        Assert.Null(run.Battle.World.Scenes.FindFirst<RogueLaser>());
    }

    [Fact]
    public void Fireflies_are_more_stay_longer_and_burn_once_that_is_learnt()
    {
        using var run = new VehicleRun(VehicleConstants.ROGUE, 1, 2, 3, 4);
        var enemy = run.Put(0, 7, "GunNest");
        run.PressSkill();
        // Seven instead of the three that come without passives.
        Assert.Equal(7, CountDrones(run));
        Assert.InRange(run.Skill.Timer, 11.8f, 12);
        run.Battle.RunUntil(() => run.Battle.World.Scenes.FindFirst<VirtualExplodeMoving>() is not null, 4);
        run.RunUntilHurt(enemy, 4);
        Assert.True(enemy.Get<BuffHolder>()!.HasActiveBuff(78));
    }

    /// <summary>While there is always somebody to shoot at.</summary>
    static bool HasLightning(VehicleRun run, int seconds)
    {
        bool hasLeapt = false;
        BaseEnemy? enemy = null;
        // Looks after each single frame, 60 to the second, so that a short flash is not missed.
        // Whenever the enemy is destroyed a new one takes its place, since without hits there is
        // nothing for the lightning to leap from.
        for (int i = 0; i < seconds * 60 && !hasLeapt; i++)
        {
            if (enemy is null || enemy.IsDestroyed()) enemy = run.Put(0, 6, "GunNest");
            run.Battle.World.Loop.Frames(1);
            hasLeapt = run.Battle.World.Scenes.FindFirst<LinkedLightningBullet>() is not null;
        }
        return hasLeapt;
    }

    static int CountDrones(VehicleRun run) => run.Battle.World.Scenes.FindAll<LockTargetDrone>().Count();

    [Fact]
    public void Red_Scythe_survives_a_deadly_hit_also_after_another_vehicle_was_lost()
    {
        using var run = new VehicleRun(VehicleConstants.HARVESTER, VehicleConstants.JEEP, [4]);
        // The passive belongs to the vehicle in the first slot, which leaves the field and comes
        // back here, so its protection has to be ready again after the return.
        LoseReserve(run);
        run.Combat.TakeDamage(1e6f);
        Assert.False(run.Combat.IsDestroyed());
    }

    [Fact]
    public void Bulwark_still_takes_hits_for_others_after_one_of_them_was_lost()
    {
        using var run = new VehicleRun(VehicleConstants.PALADIN, VehicleConstants.JEEP, [3]);
        LoseReserve(run);
        // The buff sits on the squad and not on the vehicle, so the loss of the Jeep could take it
        // away with it.
        Assert.True(run.Battle.Squad.HasActiveBuff(BuffDefinition.PALADIN_PS3_BUFF));
    }

    /// <summary>The vehicle of the first slot is on the field afterwards.</summary>
    static void LoseReserve(VehicleRun run)
    {
        // Nobody can swap before.
        run.Battle.Run(2);
        // The button of the second slot brings the reserve onto the field. Only then does taking
        // all health destroy the reserve and not the vehicle under test.
        run.Battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[1].Click();
        run.Battle.Run(1);
        run.Combat.TakeHPRemoval(run.Stats.health);
        run.Battle.Run(2);
    }

    [Fact]
    public void Shields_of_Ringlight_still_protect_after_another_vehicle_was_lost()
    {
        using var run = new VehicleRun(VehicleConstants.APPARITION, VehicleConstants.JEEP, [1]);
        run.Battle.Signals.Fire<ActiveAbilitySignal>();
        run.Battle.Run(2);
        // Taken before the loss. Afterwards the skill and both buffs on the squad must still agree
        // on this number, since each of them keeps its own count.
        int shields = ((MainApparitionAbility)run.Skill).CountShield;
        LoseReserve(run);
        Assert.Equal(shields, ((MainApparitionAbility)run.Skill).CountShield);
        Assert.Equal(shields, run.Battle.Squad.GetBuffById(BuffDefinition.APPARITION_ADD_SHIELD)!.StackCount);
        Assert.Equal(shields, run.Battle.Squad.GetBuffById(BuffDefinition.APPARITION_ADD_DEF)!.StackCount);
    }

    [Fact]
    public void Shields_put_up_right_after_a_revival_count_once()
    {
        using var run = new VehicleRun(VehicleConstants.APPARITION, 1);
        run.Combat.TakeHPRemoval(run.Stats.health);
        run.Battle.Run(2);
        run.Battle.Revive();
        // Just one frame lies between the revival and the skill, so both may put up shields almost
        // together. If they were counted twice, the stack of the buff would be higher than the
        // count of the skill.
        run.Battle.World.Loop.Frames(1);
        run.Battle.Signals.Fire<ActiveAbilitySignal>();
        run.Battle.Run(1);
        int shields = ((MainApparitionAbility)run.Skill).CountShield;
        // Two empty counts would be equal as well, so the comparison below means something only if
        // there are shields.
        Assert.NotEqual(0, shields);
        Assert.Equal(shields, run.Battle.Squad.GetBuffById(BuffDefinition.APPARITION_ADD_SHIELD)!.StackCount);
    }
}
