/*
 * Runs single buff effects against a squad or an enemy and checks the numbers they leave in stats,
 * hits and health. A test hands its buff rows to the BuffRun constructor, registers the effect
 * record under the id that the row names, and then adds the buff. The record has to be there
 * before the buff is added, because a row whose effect is unknown makes no buff. Results are read
 * from live stats, from the enemy's hit list or from the trace of effect 1.
 */
using Drellix.Game.Battle.Combat.BuffSystem;
using Drellix.Game.Battle.Combat.BuffSystem.Effects.Damage;
using Drellix.Game.Battle.Combat.BuffSystem.Effects.Stats;
using static Drellix.Game.Tests.Battle.Combat.BuffSystem.BuffRun;

namespace Drellix.Game.Tests.Battle.Combat.BuffSystem;

public sealed class BuffEffectTests
{
    /// <summary>
    /// Effect records hold the stat as a plain number in IntValue1, so the enum value is cast here.
    /// </summary>
    const int Damage = (int)StatDefinition.Damage;

    /// <summary>Each buff is added three times, then ends, twice over.</summary>
    [Theory]
    [InlineData(nameof(StatChangeEffect), 10, 20, 0f, 0f, "132 132 132 100")]
    [InlineData(nameof(StatChangeStackEffect), 0, 0, 10f, 0f, "110 120 130 100")]
    [InlineData(nameof(StatChangeStackEffect), 0, 0, 0f, 5f, "105 110 115 100")]
    public void Stats_change_with_each_stack_and_come_back(string effect, int intValue2, int intValue3, float floatValue1, float floatValue2, string expected)
    {
        using var run = new BuffRun(Row(1, most: 3, effects: [2]));
        run.Add(2, new BuffEffectRecord
        {
            EffectScript = effect,
            Inject = effect != nameof(StatChangeEffect),
            IntValue1 = Damage,
            IntValue2 = intValue2,
            IntValue3 = intValue3,
            FloatValue1 = floatValue1,
            FloatValue2 = floatValue2,
        });
        // This reference is kept through both passes, so each reading shows what the buff has done
        // to the same stat. For StatChangeEffect the 132 equals (100 + 10) * 1.2 and stays there
        // at the second and third stack.
        var damage = run.Squad.CurrentTotalStats.damage;
        damage.Init(100);
        // The second pass starts from what EndBuff left behind. A modifier that was not taken away
        // would raise its first number.
        for (int i = 0; i < 2; i++)
        {
            var seen = new List<float>();
            for (int stack = 0; stack < 3; stack++)
            {
                run.Add(1);
                seen.Add(damage.Value);
            }
            run.Holder.EndBuff(1);
            // The value after the end is appended as the fourth number, so it must be the base of
            // 100 again.
            Assert.Equal(expected, string.Join(" ", seen.Append(damage.Value).Select(value => value.ToString("0"))));
        }
    }

    [Fact]
    public void An_unknown_stat_changes_no_other()
    {
        using var run = new BuffRun(Row(1, effects: [2]));
        // An effect with a number that belongs to no stat must still load and run without an
        // error, because logged errors fail the test when the run is disposed.
        run.Add(2, new BuffEffectRecord { EffectScript = nameof(StatChangeStackEffect), Inject = true, IntValue1 = 99, FloatValue1 = 10 });
        var stats = run.Squad.CurrentTotalStats;
        float before = stats.maxHealth.Value;
        run.Add(1);
        Assert.Equal(before, stats.maxHealth.Value);
        Assert.Null(stats.GetStatInPerks((PerkStatType)99));
    }

    [Fact]
    public void Damage_over_time_grows_with_the_stacks_and_begins_anew_with_each_application()
    {
        // The first tick falls within the first Add and deals 10 for one stack. The second Add
        // brings no tick of its own, and the one at 0.5 s deals 20 for two stacks. At 1 s the buff
        // ends.
        using var run = new BuffRun(Row(1, most: 3, tick: 0.5f, effects: [2]));
        run.Add(2, new BuffEffectRecord { EffectScript = nameof(DOTWithDPSEffect), Inject = true, IntValue1 = 10 });
        for (int i = 0; i < 2; i++)
        {
            // The old hits go before the second round, which must start at 10 again and not go on
            // from 20.
            run.Hits.Hits.Clear();
            run.Add(1, run.Enemy);
            run.Add(1, run.Enemy);
            run.Run(1);
            Assert.Equal([10, 20], run.Hits.Hits.Select(hit => hit.trueDamage));
        }
    }

    [Fact]
    public void A_burn_flares_up_once_when_it_is_at_its_height()
    {
        // Buff 79 carries the traced effect, so the trace tells when the burn casts it.
        using var run = new BuffRun(Row(78, most: 9, tick: 0.2f, duration: 2, effects: [2]), Row(79, effects: [1]));
        run.Add(2, new BuffEffectRecord
        {
            EffectScript = nameof(BurnStackEffect),
            Inject = true,
            IntValue1 = VehicleConstants.ROGUE,
            IntValue2 = 3,
            IntValue3 = 1,
            FloatValue1 = 3
        });
        run.Add(78, run.Enemy);
        run.Run(0.5f);
        Assert.False(run.Enemy.HasBuff(79));
        run.Add(78, run.Enemy);
        run.Run(1);
        // Buff 79 lasts 1 s and has not ended yet, so no "end" stands in the trace.
        Assert.Equal("add trigger +1", run.Trace);
    }

    [Fact]
    public void A_paladin_in_reserve_helps_those_who_need_it_and_never_dies_of_it()
    {
        using var run = new BuffRun(Row(81, trigger: BuffEventType.OnBeAttacked, duration: 100, effects: [2]));
        run.Add(2, new BuffEffectRecord { EffectScript = nameof(PaladinReceiveDamage), Inject = true });
        run.Player.AddVehicleToInventory(VehicleConstants.PALADIN, 20, "test");
        // The slot is filled before its stats are read below, as an empty slot would have none to
        // give.
        run.Player.SetVehicleMapIDAtSlot(VehicleConstants.PALADIN, 1);
        var (own, paladin) = (run.Squad.CurrentTotalStats, run.Squad.GetTotalStatsAtSlot(1)!);
        var combat = run.Holder.Get<PlayerCombat>()!;
        run.Add(81);

        (float Own, float Paladin) Hit(float health, float damage)
        {
            own.health = own.maxHealth.Value * health;
            var before = (own.health, paladin.health);
            combat.TakeDamage(new DamageInfo(damage, 0, WMGunType.Neutral));
            return (before.Item1 - own.health, before.Item2 - paladin.health);
        }

        var (alone, none) = Hit(health: 1, damage: 50);
        var (helped, share) = Hit(health: 0.2f, damage: 50);
        Assert.Equal(0, none);
        // At a fifth of its health the squad must lose at least a tenth less than at full health,
        // while the paladin pays between 1 and 50.
        Assert.InRange(helped, 1, alone * 0.9f);
        Assert.InRange(share, 1, 50);
        // A share far beyond the paladin's health still leaves it at 1.
        Hit(health: 0.2f, damage: 1e7f);
        Assert.Equal(1, paladin.health);
    }
}
