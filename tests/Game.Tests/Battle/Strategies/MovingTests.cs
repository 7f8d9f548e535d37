/*
 * Watches how infantry and vehicles move when left to themselves: circling, holding a post,
 * turning at the road's edge and shielding an ally. The tests step the battle in short slices and
 * sum or compare positions, because a single look at the end would miss a unit that went out and
 * came back.
 */
namespace Drellix.Game.Tests.Battle.Strategies;

public sealed class MovingTests
{
    [Fact]
    public void A_raider_circles_the_squad_at_a_distance()
    {
        using var battle = new BattleRun();
        var raider = battle.Put("Raider", 10, 14);
        battle.Run(2);
        float nearest = float.MaxValue;
        var before = raider.Transform.Position;
        float way = 0;
        // Up to 4 seconds in slices of 0.1. The squad may shoot here, so the loop ends early if
        // the raider is destroyed.
        for (int i = 0; i < 40 && !raider.IsDestroyed(); i++)
        {
            battle.Run(0.1f);
            way += Vector3.Distance(before, raider.Transform.Position);
            before = raider.Transform.Position;
            nearest = MathF.Min(nearest, Vector3.Distance(before, battle.Squad.Transform.Position));
        }
        Assert.True(way > 3, $"It went {way}.");
        Assert.True(nearest > 2, $"It came as near as {nearest}.");
    }

    [Theory]
    [InlineData("Marksman")]
    [InlineData("RoofGunner")]
    public void Who_comes_back_from_the_pool_looks_ahead_and_holds_his_new_post(string name)
    {
        using var battle = new BattleRun();
        battle.HoldFire();
        var template = battle.World.Content.Template(name)!;
        var squad = battle.Squad.Transform.Position;
        // The second man comes after the first has gone inactive, and his post is 10 units from
        // the old one. If he kept the old post he would leave the new one and fail the distance
        // check.
        foreach (float side in (ReadOnlySpan<float>)[-5, 5])
        {
            var post = squad + new Vector3(side, 9, 0);
            var man = PoolServices.SpawnEnemy(template, post).Object.Get<BaseEnemy>()!;
            // Checked before the battle takes a step, so the body must face down the road from the
            // moment of the spawn.
            Assert.True(Rotations.AreNear(Heading.OfUnit(-Vector3.UnitY), man.RotateBody.Rotation, 0.01f));
            battle.Signals.Fire(new EnemySpawnSignal { enemy = man });
            battle.Run(3);
            Assert.InRange(Vector3.Distance(post, man.Transform.Position), 0, 1);
            man.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
            battle.RunUntil(() => !man.Object.IsActive, 10);
        }
    }

    [Fact]
    public void Raiders_at_the_edges_of_the_road_turn_round()
    {
        using var battle = new BattleRun();
        battle.HoldFire();
        battle.Protect();
        BaseEnemy[] raiders = [battle.Put("Raider", 1, 3), battle.Put("Raider", 19, 3)];
        battle.Run(6);
        // Each call of WayOf runs the battle for 2 seconds, so the second raider is measured after
        // the first, not together with it.
        Assert.All(raiders, raider => Assert.InRange(WayOf(raider, battle), 3, 30));
    }

    [Fact]
    public void A_shieldbearer_steps_between_its_ally_and_the_squad()
    {
        using var battle = new BattleRun();
        battle.HoldFire();
        var ally = battle.Put("GunNest", 6, 13);
        var bearer = battle.Put("Shieldbearer", 10, 14);
        battle.Run(6);
        var way = (battle.Squad.Transform.Position - ally.Transform.Position).Flat();
        var stand = (bearer.Transform.Position - ally.Transform.Position).Flat();
        // The projection gives the share of the way from ally to squad: 0 at the ally, 1 at the
        // squad. With way (0, -10) and stand (0.3, -4) it is 40 / 100 = 0.4.
        Assert.Equal(0.4f, Vector2.Dot(stand, way) / way.LengthSquared(), 0.1f);
        // The cross product divided by the length is the distance sideways from that line, 0.3 in
        // the same example.
        Assert.True(MathF.Abs(stand.X * way.Y - stand.Y * way.X) / way.Length() < 0.6f, $"It stands {stand} from its ally, the squad {way}.");
    }

    /// <summary>World units in two seconds.</summary>
    static float WayOf(BaseEnemy unit, BattleRun battle)
    {
        float way = 0;
        for (int i = 0; i < 20; i++)
        {
            var before = unit.Transform.Position;
            battle.Run(0.1f);
            way += Vector3.Distance(before, unit.Transform.Position);
        }
        return way;
    }
}
