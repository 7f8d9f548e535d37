/*
 * Stuns units with a buff and checks that neither their own script nor whoever leads them moves
 * them before the stun is over. Fighters from PutFighter are judged by whether their
 * MainBehaviourAction runs, the others mainly by their place. AssertStands uses up 1.1 of the 1.2
 * seconds of a long stun, so whatever a test does after it begins a tenth of a second before the
 * end.
 */
namespace Drellix.Game.Tests.Battle.Units;

/// <summary>A unit that is stunned does nothing, whoever leads it.</summary>
public sealed class StunTests
{
    /// <summary>Rows of the table of buffs: for 1.2 and for 0.6 seconds.</summary>
    const int Long = 84, Short = 44;

    /// <summary>
    /// Made on first use and then shared by the tests that need a patrol or an ambush.
    /// </summary>
    static readonly Lazy<ContentIndex> _content = new(() => BattleRun.ContentWith("""
        <Template name="TestPatrol" is="Patrol" march="0 -10"/> <Template name="TestAmbush" is="Ambush" unit="Gunner" way="0 0, 0 -3, 0 -12" speed="3"/>
        """));

    [Fact]
    public void A_unit_is_stunned_until_its_last_stun_is_over()
    {
        using var run = new BattleRun();
        var (man, brain) = PutFighter(run);
        // The long stun comes first on purpose. At 0.9 seconds the short one (0.6) is over and the
        // long one (1.2) is not, so the end of the later stun must not wake him; at 1.4 both are
        // over.
        Stun(man, Long);
        Stun(man, Short);
        run.Run(0.9f);
        Assert.False(brain.IsRunning);
        run.Run(0.5f);
        Assert.True(brain.IsRunning);
    }

    /// <summary>Units out of sight are hidden, and come back as they were.</summary>
    [Fact]
    public void Who_comes_back_into_sight_in_his_stun_waits_for_its_end()
    {
        using var run = new BattleRun();
        var (man, brain) = PutFighter(run);
        Stun(man, Long);
        man.StopActions();
        man.SetActive(false);
        man.SetActive(true);
        // Starting the actions again would set his script going, although only the pause was ended
        // and not the stun. One second later he must still wait, and at 1.4 seconds he must be
        // awake.
        man.StartActions();
        run.Run(1);
        Assert.False(brain.IsRunning);
        run.Run(0.4f);
        Assert.True(brain.IsRunning);
    }

    [Fact]
    public void Nobody_marches_on_while_he_is_stunned()
    {
        using var run = new BattleRun(content: _content.Value);
        var patrol = run.World.Content.Make("TestPatrol", run.Level.Transform)!;
        patrol.Transform.Position = new Vector3(10, 60, 0);
        var men = patrol.GetAllBelow<BaseEnemy>();
        // The men come out of the patrol's template and not from run.Put, so the test fires the
        // spawn signal for each of them itself.
        foreach (var each in men) run.Signals.Fire(new EnemySpawnSignal { enemy = each });
        run.Run(1.5f);
        // Nobody comes behind him and pushes.
        var last = men[^1];
        AssertStands(run, last);
        // With the 1.1 seconds of AssertStands this makes 1.6, well past the end of the stun. The
        // patrol leads him again by then, so his own script has to stay at rest.
        run.Run(0.5f);
        Assert.False(last.Object.GetBelow<MainBehaviourAction>()!.IsRunning, "The end of the stun has begun his own script.");
    }

    /// <summary>A hit wakes it, but not before it can move.</summary>
    [Fact]
    public void A_wheelmine_that_is_hit_in_its_stun_comes_later()
    {
        using var run = new BattleRun();
        run.HoldFire();
        var mine = run.Put("Wheelmine", run.Squad.Transform.Position.X, run.Squad.Transform.Position.Y + 12);
        run.Run(0.6f);
        Stun(mine, Long);
        mine.TakeDamage(new DamageInfo(1, 0, WMGunType.Neutral, KilledBy.PlayerShot));
        // The place is taken after the hit. At 1.1 seconds the mine must be exactly there, and at
        // 1.6, with the stun over, it must have left.
        var place = mine.Transform.Position;
        run.Run(1.1f);
        Assert.Equal(place, mine.Transform.Position);
        run.Run(0.5f);
        Assert.NotEqual(place, mine.Transform.Position);
    }

    [Fact]
    public void A_chase_goes_on_after_a_stun()
    {
        using var run = new BattleRun();
        run.HoldFire();
        var tank = run.Put("WatchfulTank", 10, run.Squad.Transform.Position.Y + 17);
        run.RunUntil(() => tank.EnemyState.IsAggro, 4);
        AssertStands(run, tank);
        run.RunUntil(() => Vector3.Distance(tank.Transform.Position, run.Squad.Transform.Position) < tank.GetEnemyRecord().AttackRange, 6);
    }

    [Fact]
    public void Whoever_is_stunned_on_his_way_out_of_hiding_comes_later()
    {
        using var run = new BattleRun(content: _content.Value);
        var ambush = run.World.Content.Make("TestAmbush", run.Level.Transform)!;
        ambush.Transform.Position = new Vector3(10, 60, 0);
        var man = ambush.GetBelow<BaseEnemy>()!;
        run.Signals.Fire(new EnemySpawnSignal { enemy = man });
        run.Run(0.2f);
        ambush.Get<Ambusher>()!.Trigger();
        // The way is 12 long, so half a second after the trigger he is still on it when the stun
        // stops him. Only then can the last check see him go on downwards.
        run.Run(0.5f);
        AssertStands(run, man);
        var place = man.Transform.Position;
        run.Run(1);
        Assert.True(man.Transform.Position.Y < place.Y - 0.5f);
    }

    /// <summary>
    /// Returns only when the script runs, so that a script found at rest later was stopped by what
    /// the test did.
    /// </summary>
    static (BaseEnemy Man, MainBehaviourAction Brain) PutFighter(BattleRun run)
    {
        run.HoldFire();
        var man = run.Put("Gunner", run.Squad.Transform.Position.X, run.Squad.Transform.Position.Y + 8);
        var brain = man.Object.GetBelow<MainBehaviourAction>()!;
        run.RunUntil(() => brain.IsRunning, 3);
        return (man, brain);
    }

    /// <summary>
    /// The first tenth of a second lets the unit come to rest before its place is taken. The second
    /// after it ends at 1.1, still inside the stun of 1.2; a longer run here would measure a unit
    /// that is awake.
    /// </summary>
    static void AssertStands(BattleRun run, BaseEnemy unit)
    {
        Stun(unit, Long);
        run.Run(0.1f);
        var place = unit.Transform.Position;
        run.Run(1);
        Assert.Equal(0, Vector3.Distance(place, unit.Transform.Position), 0.05f);
    }

    static void Stun(BaseEnemy unit, int buff) => unit.AddBuff(buff, null, unit);
}
