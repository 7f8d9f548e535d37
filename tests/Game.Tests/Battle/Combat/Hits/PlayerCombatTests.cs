/*
 * Follows hits and heals through PlayerCombat: abilities, shields, defence, health and the signals
 * sent on the way. The test runner creates the class anew for each case, so the constructor's
 * stats and subscriptions start fresh, and Dispose closes the run. Tests set Stats directly to
 * choose a starting point, call Combat, and compare health with the messages in _heard, whose
 * order matters.
 */
using Drellix.Game.Battle.Combat.BuffSystem;
using Drellix.Game.Tests.Battle.Combat.BuffSystem;
using BuffTypes = Drellix.Game.Battle.Combat.Stats.BuffType;

namespace Drellix.Game.Tests.Battle.Combat.Hits;

/// <summary>One vehicle with 1000 health and a defence of 100, which lets 85.47 % through.</summary>
public sealed class PlayerCombatTests : IDisposable
{
    /// <summary>
    /// Buff 1 is triggered and ended by the same event, so one hit shows as "trigger +1 end". It
    /// does nothing until a test adds it.
    /// </summary>
    readonly BuffRun _run = new(BuffRun.Row(1, trigger: BuffEventType.OnBeAttacked, end: BuffEventType.OnBeAttacked, duration: 100));
    readonly List<string> _heard = [];

    public PlayerCombatTests()
    {
        Stats.maxHealth.Init(1000);
        Stats.defense.Init(100);
        Stats.health = 1000;
        _run.Signals.Subscribe<PlayerHitSignal>(() => _heard.Add("hit"));
        _run.Signals.Subscribe<PlayerDieSignal>(() => _heard.Add("die"));
        _run.Signals.Subscribe<HealingPlayerSignal>(signal => _heard.Add($"heal {signal.healAmount}"));
        _run.Signals.Subscribe<ExcessHealingPlayerSignal>(signal => _heard.Add($"excess {signal.excessAmount}"));
        _run.Signals.Subscribe<PlayerVirtualHealthChangeSignal>(signal => _heard.Add($"shield {signal.virtualHealthChange:0.##} "
            + $"to {signal.totalVirtualHealth:0.##}"));
    }

    PlayerCombat Combat => _run.World.Project.Resolve<PlayerCombat>();

    TotalStats Stats => _run.Squad.CurrentTotalStats;

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(100, 0, 0, 0, 0, 85.47f)]
    [InlineData(0, 10, 0, 0, 0, 85.47f)]
    [InlineData(100, 0, 20, 0, 0, 68.38f)]
    [InlineData(100, 0, 0, 101, 100, 100)]
    [InlineData(100, 0, 0, 101, 50, 92.17f)]
    [InlineData(100, 0, 0, 101, 0, 85.47f)]
    [InlineData(0, 0, 0, 0, 0, 0)]
    public void Defence_takes_its_share(float damage, float percent, float reduction, float penetrationRate, float penetrationPower, float expected)
    {
        // Percent damage counts from the maximum, so 10 percent of 1000 equals a hit of 100. A
        // reduction of 20 leaves 85.47 * 0.8 = 68.38. Penetration with a power of 50 halves the
        // defence and lets 92.17 through. A hit of 0 still counts as received.
        Stats.damageReduction.Init(reduction);
        Combat.TakeDamage(new DamageInfo(damage, percent, WMGunType.Neutral, defPenetrationRate: penetrationRate, defPenetrationPowerRate: penetrationPower));
        Assert.Equal(1000 - expected, Combat.Health, 0.01f);
        Assert.Equal(expected, Combat.TotalDamage, 0.01f);
        Assert.Equal(1, Combat.DamageTakenInfo.TotalHitReceivedCount);
    }

    [Fact]
    public void Shields_of_abilities_go_first_and_health_last()
    {
        // Without defence the amounts stay whole numbers.
        Stats.defense.Init(0);
        Combat.BonusVirtualHealth(50);
        Combat.TakeDamage(30);
        Assert.Equal((1000, 20, 30, 30), (Combat.Health, Combat.GetVirtualHealthAtCurrent(), Combat.TotalDamage, Combat.DamageSlots[0]));
        // The shield takes its last 20 and health the other 100. TotalDamage above already counted
        // the 30 that the shield alone had taken.
        Combat.TakeDamage(120);
        Assert.Equal((900, 0), (Combat.Health, Combat.GetVirtualHealthAtCurrent()));
        Assert.Equal(["shield 50 to 50", "shield -30 to 20", "hit", "shield -20 to 0", "hit"], _heard);
    }

    [Fact]
    public void Abilities_may_turn_a_hit_into_a_heal()
    {
        Stats.health = 500;
        // The ability swallows the first hit and ends with it. That hit gives 40 health and sends
        // no "hit", while the second lands in full.
        Combat.PlayerAbility.AddDefendAbility(new Absorber(BuffEventType.OnBeAttacked));
        Combat.TakeDamage(100);
        Assert.Equal(540, Combat.Health);
        Combat.TakeDamage(100);
        Assert.Equal(540 - 85.47f, Combat.Health, 0.01f);
        Assert.Equal(["heal 40", "hit"], _heard);
    }

    [Fact]
    public void Hits_tell_the_buffs_and_count_while_nothing_can_hurt()
    {
        _run.Add(1);
        _ = _run.Trace;
        var counts = new List<int>();
        _run.Signals.Subscribe<HitCountSignal>(signal => counts.Add(signal.hitCount));
        Enter(LevelState.FacingBoss);
        // Before the boss fight a hit neither hurts nor reaches the buffs.
        Combat.TakeDamage(100);
        Assert.Equal((1000, ""), (Combat.Health, _run.Trace));
        Enter(LevelState.StartedBossFight);
        Combat.TakeDamage(100);
        Assert.Equal("trigger +1 end", _run.Trace);
        Enter(LevelState.Victory);
        Combat.TakeDamage(100);
        // Three hits fall, but a single signal tells of 2, and health drops by just one of them.
        Assert.Equal([2], counts);
        Assert.Equal(1000 - 85.47f, Combat.Health, 0.01f);
    }

    [Fact]
    public void A_hit_that_may_kill_is_known_before_it_does()
    {
        Stats.health = 80;
        Combat.TakeDamage(100);
        // The 85.47 that get through exceed the 80 left, so the flag is set.
        Assert.True(Combat.DamageTakenInfo.MayBeFatal);
        Assert.Equal((0, true), (Combat.Health, Combat.IsDestroyed()));
        // A destroyed vehicle is not healed: no "heal" is heard, and the next hit sends "hit" but
        // no second "die".
        Combat.Healing(10, 0, false, false);
        Combat.TakeDamage(100);
        Assert.Equal(["die", "hit", "hit"], _heard);
        Assert.Equal(0, Combat.Health);
    }

    [Fact]
    public void A_hit_destroys_a_vehicle_whose_maximum_is_gone()
    {
        // Minus 120 percent pushes the maximum below 0, so even a hit of 1 must end at 0 and not
        // at a negative health.
        Stats.maxHealth.AddModifier(new StatModifier(-120, StatModType.PercentAdd));
        Combat.TakeDamage(1);
        Assert.Equal((0, true), (Combat.Health, Combat.IsDestroyed()));
    }

    [Fact]
    public void Healing_stops_at_the_maximum_and_tells_the_rest()
    {
        Stats.health = 800;
        Combat.Healing(0, 50, isExtra: false, includeFX: false);
        // The signal tells the full 500, although just 200 fit, and the other 300 are told as
        // excess.
        Assert.Equal(["heal 500", "excess 300"], _heard);
        Stats.health = 900;
        // 30 percent of the maximum are 300: 100 fill up the health and 200 become a shield.
        Combat.HealingUpgrade(30);
        Assert.Equal((1000, 200), (Combat.Health, Combat.GetVirtualHealthAtCurrent()));
        Stats.health = 600;
        // 10, 5 percent of 1000 and half of the missing 400 make 260.
        Combat.TakeHeal(new HealInfo(10, 5, 50));
        Assert.Equal(860, Combat.Health);
    }

    [Theory]
    [InlineData(5, 1, 5)]
    [InlineData(0.5f, 1, 2)]
    public void Healing_over_time_begins_at_once(float duration, float interval, int heals)
    {
        Stats.health = 100;
        // Each heal is 5 percent of 1000, and the first comes within this call. A duration shorter
        // than the interval still gives one more.
        Combat.GainHpOverTime(duration, interval, 5);
        Assert.Equal(150, Combat.Health);
        // Ten seconds pass, longer than either case lasts, so extra heals would show.
        for (int i = 0; i < 100; i++) _run.World.Loop.Advance(0.1f);
        Assert.Equal(100 + 50 * heals, Combat.Health);
    }

    [Fact]
    public void Bonuses_of_the_battle_raise_health_of_living_vehicles()
    {
        var modifier = _run.World.Project.Resolve<InGamePlayerStatModifier>();
        Stats.health = 600;
        // The maximum grows by 200, and health gains the same 200.
        modifier.ReceiveEffect(BuffTypes.MaxHP, new StatModifier(20, StatModType.PercentAdd));
        Assert.Equal((1200, 800), (Combat.GetMaxHeath(), Combat.Health));
        // The maximum gains 10 percent of the base of 1000, but health gains 10 percent of its
        // present 800.
        modifier.ReceiveEffect(BuffTypes.Health, new StatModifier(10, StatModType.PercentAdd));
        Assert.Equal((1300, 880), (Combat.GetMaxHeath(), Combat.Health));
        // A destroyed vehicle gets neither health nor a higher maximum from the bonus.
        Stats.health = 0;
        modifier.ReceiveEffect(BuffTypes.MaxHP, new StatModifier(20, StatModType.PercentAdd));
        Assert.Equal((1300, 0), (Combat.GetMaxHeath(), Combat.Health));
    }

    void Enter(LevelState state) => _run.Signals.Fire(new LevelStateChangedSignal { State = state });

    sealed class Absorber(BuffEventType end) : BaseDefendAbility(0, end)
    {
        public override int Priority => 0;

        /// <summary>
        /// Lets no damage through and adds 40 to the healing it was handed instead of replacing it.
        /// </summary>
        public override void Defend(float baseDamage, float heal, out float damage, out float healing, KilledBy killedBy) => (damage, healing) = (0, heal + 40);
    }
}
