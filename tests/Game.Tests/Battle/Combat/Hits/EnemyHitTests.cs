/*
 * Checks how enemies lose and regain health, first on a bare EnemyCombat and then on a BaseEnemy
 * in a running game, and how a mission filter limits damage. The bare object must be bound to
 * health and defence before its numbers mean anything. The tests in a running game use BuffRun
 * without rows, which loads the game's own tables, and follow the signals for damage and death.
 */
using Drellix.Game.Tests.Battle.Combat.BuffSystem;

namespace Drellix.Game.Tests.Battle.Combat.Hits;

public sealed class EnemyHitTests
{
    /// <summary>Health of 1000 and a defence of 100: 85.47 of 100 hurt, 100 when the hit penetrates.</summary>
    [Fact]
    public void A_change_of_defence_counts_from_the_hit_after_the_next()
    {
        var enemy = new EnemyCombat();
        enemy.Bind(1000, 100, null);
        // The change waits: the next hit still meets a defence of 100, and the one after it meets
        // 0.
        enemy.UpdateFlatDef(-100);
        Assert.Equal(85.47f, Hit(), 0.01f);
        Assert.Equal(100, Hit(), 0.01f);
        enemy.UpdateFlatDef(200);
        enemy.UpdateDefWhenHit(100);
        // Both changes above are still waiting, so this hit meets the old defence of 0. Afterwards
        // it stands at 100 again.
        Assert.Equal(100, Hit(), 0.01f);
        Assert.Equal(85.47f, Hit(), 0.01f);
        enemy.UpdateDefByPercent(50);
        // The result is dropped because this hit still meets 100. The next meets 150, which lets
        // 79.68 through.
        Hit();
        Assert.Equal(79.68f, Hit(), 0.01f);

        // Takes both steps of a hit, working out the damage and then taking it off, since a
        // waiting change of defence comes into force along the way.
        float Hit()
        {
            float damage = enemy.GetDamageTaken(100);
            enemy.MinusHealth(damage);
            return damage;
        }
    }

    [Fact]
    public void Bonuses_to_health_keep_its_share()
    {
        var enemy = new EnemyCombat();
        // A bonus given before Bind is kept and counts at once: 1000 and 20 percent make 1200.
        enemy.AddRuntimeBuffHealth(20);
        enemy.Bind(1000, 50, null);
        Assert.Equal((1200, 1200), (enemy.Health, enemy.MaxHealth));
        enemy.MinusHealth(600);
        // The bonuses add up to 50 percent, so the maximum is 1500, and half of the old health
        // becomes half of the new.
        enemy.AddRuntimeBuffHealth(30);
        Assert.Equal((750, 1500), (enemy.Health, enemy.MaxHealth));
        // Binding again does not fill up a damaged enemy.
        enemy.Bind(1000, 50, null);
        Assert.Equal(750, enemy.Health);
        // 50 and 10 percent of 1500 make 200. The third value adds nothing here.
        enemy.Healing(new HealInfo(50, 10, 100));
        Assert.Equal(950, enemy.Health);
        enemy.Healing(new HealInfo(0, 100, 0));
        Assert.Equal(1500, enemy.Health);
    }

    [Fact]
    public void Health_and_defence_below_0_count_as_0()
    {
        var enemy = new EnemyCombat();
        // The maximum is 0 as well, so the healing below finds no room, and with no defence the
        // hit of 100 goes through whole.
        enemy.Bind(-10, -5, null);
        enemy.UpdateFlatDef(-1);
        enemy.Healing(new HealInfo(5, 0, 0));
        Assert.Equal((0, 100), (enemy.Health, enemy.GetDamageTaken(100)));
    }

    [Fact]
    public void An_enemy_is_hit_at_its_weak_spot_and_dies_once()
    {
        using var run = new BuffRun();
        var heard = new List<string>();
        var unit = new SceneObject("Unit");
        var enemy = (BaseEnemy)unit.Add(new BaseEnemy { Id = 15 });
        run.Signals.Subscribe<EnemyDieSignal>(signal => heard.Add($"died by {signal.killedBy}"));
        run.Signals.Subscribe<EnemyGotDmgSignal>(signal => heard.Add($"{signal.Dmg:0.00}"));
        var record = enemy.GetEnemyRecord();
        // The numbers below rest on this row of the game's tables, so a change there shows up here
        // first.
        Assert.Equal((WMGunType.Crush, 60, record.Hp), (record.DamageWeakness[0], record.Def, enemy.Health));

        enemy.TakeDamage(new DamageInfo(100, 0, WMGunType.Kinetic, KilledBy.PlayerShot));
        // The enemy is weak against this class, which raises 90.74 by a fifth to 108.89.
        enemy.TakeDamage(new DamageInfo(100, 0, WMGunType.Crush, KilledBy.PlayerShot));
        enemy.TakeDamageByHealthPercent(200, KilledBy.PlayerTackle, WMGunType.Neutral);
        enemy.TakeDamage(new DamageInfo(100, 0, WMGunType.Kinetic));
        Assert.Equal(["90.74", "108.89", "died by PlayerTackle"], heard.Take(3));
        Assert.Equal(4, heard.Count);

        // Switching the object off and on brings the dead enemy back with full health.
        unit.SetActive(false);
        unit.SetActive(true);
        Assert.Equal(enemy.MaxHealth, enemy.Health);
        run.Signals.Fire(new PlayerExecuteSignal { execute = true });
        // About a tenth of the health or more is left, far above the hit of 1 that follows. That
        // hit can kill just because the execute signal was sent.
        enemy.TakeAffectDamage(new DamageInfo(0, 90, WMGunType.Neutral));
        heard.Clear();
        enemy.TakeDamage(new DamageInfo(1, 0, WMGunType.Kinetic, KilledBy.PlayerShot));
        Assert.Equal(["died by PlayerShot"], heard);
    }

    [Fact]
    public void Who_is_repaired_can_die_again()
    {
        using var run = new BuffRun();
        int deaths = 0;
        run.Signals.Subscribe<EnemyDieSignal>(() => deaths++);
        var enemy = (BaseEnemy)new SceneObject("Unit").Add(new BaseEnemy { Id = 15 });
        // The second death is counted only if healing has made the enemy mortal again.
        for (int life = 1; life <= 2; life++)
        {
            enemy.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
            Assert.Equal(life, deaths);
            // What it had lost beyond its end is made up for first.
            enemy.TakeHeal(new HealInfo(0, 1, 0));
            enemy.TakeHeal(new HealInfo(0, 50, 0));
        }
    }

    [Theory]
    [InlineData(50, 500, 30, 1)]
    [InlineData(50, 500, 200, 200)]
    [InlineData(50, 500, 600, 500)]
    [InlineData(-1, 0, 600, 600)]
    public void Missions_may_limit_the_damage_of_a_hit(int min, int max, float damage, float expected)
    {
        // Below the minimum a hit does 1, not 0 and not the minimum; above the maximum it is cut
        // to 500. The limits -1 and 0 change nothing.
        var (requirements, tracker) = (new RequirementBlueprint(), new GameClientTracker());
        requirements.Add(7, new RequirementRecord { Type = RequirementType.DamageClamp, IntValue1 = min, IntValue2 = max });
        var missions = new MissionBlueprint(requirements);
        var levels = new MissionLevelCollection();
        levels.Add(3, new MissionLevelRecord { Requirements = [7] });
        missions.Add(2, new MissionRecord { ContactDMGReduction = 25, LevelCollection = levels });
        // No mission is set yet, so contact damage passes whole. Once mission 2 is set, its
        // reduction of 25 leaves 75.
        Assert.Equal(100, new MissionDamageFilter(tracker, missions, requirements).PlayerGetFilteredContactDamage(100));
        using var world = new World();
        tracker.SetCurrentMission(2, 3);
        var filter = new MissionDamageFilter(tracker, missions, requirements);
        Assert.Equal((expected, 75), (filter.EnemyGetFilteredDamage(damage), filter.PlayerGetFilteredContactDamage(100)));
    }
}
