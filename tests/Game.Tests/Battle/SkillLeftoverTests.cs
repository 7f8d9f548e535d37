namespace Drellix.Game.Tests.Battle;

public sealed class SkillLeftoverTests
{
    /// <summary>Seconds in which every skill and what it has sent out comes to its end.</summary>
    const float LongEnough = 14;

    static readonly string[] _pools = [PoolServices.OBJECT_POOL, PoolServices.BULLET_POOL];

    [Theory]
    [InlineData(VehicleConstants.JEEP)]
    [InlineData(VehicleConstants.LACERATOR)]
    [InlineData(VehicleConstants.PATHFINDER)]
    [InlineData(VehicleConstants.MAELSTROM)]
    [InlineData(VehicleConstants.NEMESIS)]
    [InlineData(VehicleConstants.SENTINEL)]
    [InlineData(VehicleConstants.ROGUE)]
    [InlineData(VehicleConstants.HARVESTER)]
    [InlineData(VehicleConstants.PALADIN)]
    [InlineData(VehicleConstants.APPARITION)]
    [InlineData(VehicleConstants.MIRAGE)]
    [InlineData(VehicleConstants.RIFT)]
    public void A_skill_leaves_nothing_behind_when_its_vehicle_is_swapped_lost_or_home_again(int vehicle)
    {
        using var run = new VehicleRun(vehicle, vehicle == VehicleConstants.JEEP ? VehicleConstants.LACERATOR : VehicleConstants.JEEP, [1, 2, 4]);
        var stats = run.Stats;
        var complaints = new List<string>();
        run.Battle.World.Log.Written += line => complaints.Add(line.Text);
        run.Battle.Run(2);

        UseSkill(run);
        run.Battle.Run(LongEnough);

        UseSkill(run);
        run.Battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[1].Click();
        ExpectNothing(run, stats, "the swap");

        run.Battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[0].Click();
        run.Battle.Run(4);
        UseSkill(run);
        run.Combat.TakeHPRemoval(stats.health);
        ExpectNothing(run, stats, "the loss");

        run.Battle.Revive();
        run.Battle.Run(4);
        UseSkill(run);
        var load = run.Battle.World.Scenes.Load("Gallery");
        run.Battle.RunUntil(() =>
        {
            Thread.Sleep(1);
            return load.IsDone;
        }, 100);
        run.Battle.Run(0.1f);
        ExpectNoBonus(stats, "the way home");
        Assert.Empty(complaints);
    }

    static void UseSkill(VehicleRun run)
    {
        var enemy = run.Put(0, 7, "GunNest");
        run.Battle.Signals.Fire<ActiveAbilitySignal>();
        run.Battle.Run(1.5f);
        enemy.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
    }

    /// <summary>Hits go on, since some shields wait for them.</summary>
    static void ExpectNothing(VehicleRun run, TotalStats stats, string occasion)
    {
        for (int i = 0; i < LongEnough; i++)
        {
            run.Battle.Run(1);
            run.Combat.TakeDamage(1);
        }
        ExpectNoBonus(stats, occasion);
        var left = run.Battle.World.Scenes.FindAll<Component>().Select(static part => part.Object).Distinct()
            .Where(thing => _pools.Any(pool => run.Battle.World.Pools.Find(pool)?.HasOut(thing) == true)).Select(static thing => thing.Name);
        Assert.True(!left.Any(), $"{string.Join(", ", left)} is still there after {occasion}.");
    }

    static void ExpectNoBonus(TotalStats stats, string occasion)
    {
        for (var kind = StatDefinition.Health; kind <= StatDefinition.RegenCDSpeed; kind++)
        {
            var stat = stats.GetStat(kind);
            Assert.True(MathF.Abs(stat.Value - stat.BaseValue) < 0.001f, $"{kind} is {stat.Value} in place of {stat.BaseValue} after {occasion}.");
        }
    }
}
