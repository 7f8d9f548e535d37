using Drellix.Game.Battle.Projectiles;

namespace Drellix.Game.Tests.Battle;

public sealed class HazardTests
{
    static Transform Stand(BattleRun run, string template, Vector2 place)
    {
        var thing = run.World.Content.Make(template, run.Level.Transform)!;
        thing.Transform.Position = place.At(0);
        return thing.Transform;
    }

    static float HealthOf(BattleRun run) => run.Squad.Get<PlayerCombat>()!.Health;

    /// <summary>Both are hurt within seconds, and the squad is safe once it has left.</summary>
    [Theory]
    [InlineData("ArcTower", 3)]
    [InlineData("QuarterFence", 0)]
    [InlineData("HallSpikes", 0)]
    [InlineData("StrikePlace", 0)]
    [InlineData("RoofFall", 0)]
    [InlineData("BurntGround", 0)]
    public void A_hazard_hurts_friend_and_foe_who_stand_there(string template, float beside)
    {
        using var run = new BattleRun();
        var place = run.Squad.Transform.Position.Flat();
        Stand(run, template, place - new Vector2(beside, 0));
        var soldier = run.Put("Rifleman", place.X, place.Y + 1.2f);
        float health = HealthOf(run);
        run.RunUntil(() => HealthOf(run) < health && soldier.Health < soldier.MaxHealth, 8);
        run.Squad.Transform.Position += new Vector3(0, -30, 0);
        run.Run(0.2f);
        health = HealthOf(run);
        run.Run(7);
        Assert.Equal(health, HealthOf(run));
    }

    [Fact]
    public void Gas_hurts_after_a_while_and_not_in_a_shelter()
    {
        using var run = new BattleRun();
        var here = run.Squad.Transform.Position.Flat();
        float health = HealthOf(run);
        for (int i = 0; i < 4; i++) Stand(run, "GasCloud", here + new Vector2(i % 2 * 4 - 2, i / 2 * 4 - 2));
        run.Run(4.8f);
        Assert.Equal(health, HealthOf(run));
        run.Run(5.6f);
        float tick = (int)(health / 100);
        Assert.InRange(health - HealthOf(run), tick, 5 * tick);

        health = HealthOf(run);
        Stand(run, "GasShelter", here);
        run.Run(12);
        Assert.Equal(health, HealthOf(run));
    }

    [Fact]
    public void Ore_keeps_harm_from_those_around_it_until_it_breaks()
    {
        using var run = new BattleRun();
        var ore = Stand(run, "ShieldOre", new Vector2(10, 40));
        var near = run.Put("GunNest", 12, 42);
        var far = run.Put("GunNest", 10, 52);
        run.Run(0.2f);
        Hit(near);
        Hit(far);
        Assert.Equal((true, false), (near.Health == near.MaxHealth, far.Health == far.MaxHealth));
        ore.Object.Get<ICombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        run.Run(0.2f);
        Hit(near);
        Assert.True(near.Health < near.MaxHealth);

        static void Hit(BaseEnemy unit) => unit.TakeDamage(new DamageInfo(0, 10, WMGunType.Neutral));
    }

    [Fact]
    public void A_storm_halves_the_sight_of_the_squad_and_goes()
    {
        using var run = new BattleRun();
        var shooter = run.Squad.Get<PlayerShooter>()!.ShooterInfo!;
        float clear = shooter.currentRange;
        var storm = Stand(run, "SandStorm", run.Squad.Transform.Position.Flat());
        run.Run(1.5f);
        Assert.Equal(clear / 2, shooter.currentRange, 3);
        run.RunUntil(() => !storm.Object.IsActive, 17);
        Assert.Equal(clear, shooter.currentRange, 3);
    }

    [Fact]
    public void A_mirror_throws_shots_back()
    {
        using var run = new BattleRun();
        var place = run.Squad.Transform.Position;
        Stand(run, "MirrorWall", place.Flat() + new Vector2(0, 4));
        var nest = run.Put("GunNest", place.X, place.Y + 9);
        float health = HealthOf(run);
        run.RunUntil(() => run.World.Scenes.FindAll<VlyBullet>().Any(static shot => shot.Transform.Up.Y > 0.9f), 12);
        run.Run(3);
        Assert.Equal((health, nest.MaxHealth), (HealthOf(run), nest.Health));
    }
}
