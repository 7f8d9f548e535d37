/*
 * Checks debuffs that enemies carry: a burn, a time bomb and a mark that explodes on death, as
 * well as the fire of fuel barrels. Most tests use PutThree, which sets a marked enemy between a
 * near and a far one, so that both the effect and its reach can be seen. The rest cover enemies
 * that go inactive or return to the pool while a debuff is still on them.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class DebuffTests
{
    static (BaseEnemy Marked, BaseEnemy Near, BaseEnemy Far) PutThree(BattleRun battle)
    {
        battle.HoldFire();
        var here = battle.Squad.Transform.Position;
        var (marked, near, far) = (Put(0), Put(3.2f), Put(-6));
        // Waits until all three count as on screen, so that the tests start with the enemies known
        // to the level.
        battle.RunUntil(() => battle.Level.OnScreenEnemies.Count == 3, 3);
        return (marked, near, far);

        // The near one stands 3.2 from the marked one and the far one 6 on the other side; the
        // blast radius must fall between the two.
        BaseEnemy Put(float aside) => battle.Put("ArsenalTarget", here.X + aside, here.Y + 8);
    }

    [Fact]
    public void A_burn_ends_after_some_seconds()
    {
        using var battle = new BattleRun();
        var (marked, _, _) = PutThree(battle);
        marked.TakeAffect(typeof(IgniteDebuff));
        // The burn costs 5 to 10 % of full health and is over by six seconds. The further 1.5
        // seconds must not change the health at all.
        battle.Run(6);
        float burnt = marked.Health;
        Assert.InRange(burnt / marked.MaxHealth, 0.9f, 0.95f);
        battle.Run(1.5f);
        Assert.Equal(burnt, marked.Health);
    }

    [Fact]
    public void A_burn_goes_on_though_its_enemy_falls_asleep()
    {
        using var battle = new BattleRun();
        // At 100 units ahead the tank is soon switched off, yet the burn must go on costing health
        // while its object is inactive.
        var tank = battle.Put("LightTank", battle.Squad.Transform.Position.X, battle.Squad.Transform.Position.Y + 100);
        tank.TakeAffect(typeof(IgniteDebuff));
        battle.RunUntil(() => !tank.Object.IsActive, 2);
        battle.Run(5);
        Assert.InRange(tank.Health / tank.MaxHealth, 0.9f, 0.95f);
    }

    /// <summary>The pool gives his body to the next one.</summary>
    [Fact]
    public void A_burn_ends_with_whoever_is_run_over()
    {
        using var battle = new BattleRun();
        battle.HoldFire();
        var (template, place) = (battle.World.Content.Template("Rifleman")!, battle.Squad.Transform.Position + new Vector3(0, 9, 0));
        var man = PoolServices.SpawnEnemy(template, place).Object.Get<BaseEnemy>()!;
        battle.Run(0.2f);
        man.TakeAffect(typeof(IgniteDebuff));
        man.KnockOut();
        battle.RunUntil(() => !man.Object.IsActive, 8);
        // Proves that the pool really handed out the same object. Without this the next check
        // would pass trivially on a new enemy that never burned.
        Assert.Same(man, PoolServices.SpawnEnemy(template, place).Object.Get<BaseEnemy>());
        Assert.False(man.HasAffect(typeof(IgniteDebuff), out _));
    }

    [Fact]
    public void A_time_bomb_burns_those_beside_it()
    {
        using var battle = new BattleRun();
        var (marked, near, far) = PutThree(battle);
        marked.TakeAffect(typeof(TimeExplodeDebuff));
        // At 3.8 seconds the bomb has not gone off and has cost nothing. One second later it has
        // taken over a fifth of the carrier's health and set the near enemy alight.
        battle.Run(3.8f);
        Assert.Equal(marked.MaxHealth, marked.Health);
        battle.Run(1);
        Assert.True(marked.Health < marked.MaxHealth * 0.8f);
        Assert.True(near.HasAffect(typeof(IgniteDebuff), out _));
        Assert.False(far.HasAffect(typeof(IgniteDebuff), out _));
    }

    [Fact]
    public void Who_dies_with_a_mark_takes_others_along()
    {
        using var battle = new BattleRun();
        var (marked, near, far) = PutThree(battle);
        marked.TakeAffect(typeof(DeadExplodeDebuff));
        // The blast follows within the same call, so the neighbours are checked without running
        // the battle.
        marked.TakeDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
        Assert.True(near.Health < near.MaxHealth);
        Assert.Equal(far.MaxHealth, far.Health);
    }

    [Fact]
    public void A_mark_that_went_with_a_skill_is_left_again_by_the_next_hit()
    {
        using var battle = new BattleRun();
        var (marked, near, _) = PutThree(battle);
        marked.TakeAffect(typeof(DeadExplodeDebuff));
        // The signal falls between two identical marks. If it left a stale entry that kept the
        // second from taking hold, the death would hurt nobody.
        battle.Signals.Fire(new AbilityEndSignal());
        marked.TakeAffect(typeof(DeadExplodeDebuff));
        marked.TakeDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
        Assert.True(near.Health < near.MaxHealth);
    }

    [Fact]
    public void Fuel_that_runs_out_burns_whoever_stands_beside_the_barrels()
    {
        using var battle = new BattleRun();
        var (_, near, _) = PutThree(battle);
        var barrels = battle.World.Content.Make("FuelBarrels", battle.Level.Transform)!;
        barrels.Transform.Position = near.Transform.Position + new Vector3(0, 2.6f, 0);
        battle.Run(0.1f);
        barrels.Get<ICombat>()!.TakeDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
        // The fuel needs time to burn, so the damage is awaited for up to four seconds rather than
        // expected at once.
        battle.RunUntil(() => near.Health < near.MaxHealth, 4);
    }
}
