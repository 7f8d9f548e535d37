/*
 * Puts single special bullets into a running battle and checks how they fly, whom they hurt and
 * when they are gone. Each test owns its BattleRun, moves it on by a known number of seconds and
 * compares health or position before and after. The beam is built as a plain scene object by Make,
 * while the others are spawned through PoolServices from templates.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class SpecialBulletTests
{
    /// <summary>
    /// The template name follows from the type, so LaserBullet asks for "LaserBulletTrial". The
    /// object is placed before prepare runs, so the component starts from its final position.
    /// </summary>
    static SceneObject Make<T>(BattleRun battle, Vector3 place, Action<T> prepare) where T : Component, new()
    {
        var made = battle.World.Content.Make(typeof(T).Name + "Trial")!;
        made.Transform.Position = place;
        prepare(made.Get<T>()!);
        return made;
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_beam_hurts_the_first_in_its_way_or_all(bool isPiercing)
    {
        using var battle = new BattleRun();
        battle.HoldFire();
        var near = battle.Put("Gunner", 3, 20);
        var far = battle.Put("Gunner", 3, 23);
        float nearHealth = near.Health, farHealth = far.Health;
        // Both gunners stand at x 3, at y 20 and 23, so the beam from y 16 meets the near one
        // first.
        Make<LaserBullet>(battle, new Vector3(3, 16, 0), beam => beam.UpdateBullet(12, 0.4f, isPiercing, Colour.White, isSpawnBullet: false, 0.25f));
        battle.Run(0.3f);
        Assert.True(near.Health < nearHealth);
        Assert.Equal(isPiercing, far.Health < farHealth);
    }

    [Fact]
    public void A_cannon_shell_lands_after_its_time_and_hurts_the_squad()
    {
        using var battle = new BattleRun();
        var combat = battle.Squad.Get<PlayerCombat>()!;
        var squad = battle.Squad.Transform.Position;
        var shell = PoolServices.SpawnBezierBullet(battle.World.Content.Template("TroopCanonBulletTrial")!, squad + new Vector3(0, 9, 0))!;
        shell.Shoot(0, [squad + new Vector3(0, 9, 0), squad + new Vector3(0, 5, -8), squad]);
        // The shell must still be harmless after 1 second and have hurt the squad by 1.4.
        battle.Run(1);
        Assert.Equal(combat.GetMaxHeath(), combat.Health);
        battle.Run(0.4f);
        Assert.True(combat.Health < combat.GetMaxHeath());
    }

    [Fact]
    public void A_stop_bullet_lies_in_wait()
    {
        using var battle = new BattleRun();
        var bullet = (StopBullet)PoolServices.SpawnBullet(battle.World.Content.Template("StopBulletTrial")!, new Vector3(3, 16, 0))!;
        bullet.CustomShot(0);
        battle.Run(0.7f);
        float y = bullet.Transform.Position.Y;
        // It began at y 16, so it has flown 4 to 6 units. It must then rest at exactly this
        // height, and be gone after 1.7 seconds in all.
        Assert.InRange(y, 20, 22);
        battle.Run(0.4f);
        Assert.Equal(y, bullet.Transform.Position.Y);
        battle.Run(0.6f);
        Assert.False(bullet.IsActive);
    }

    [Fact]
    public void An_arm_of_a_bullet_hurts_like_the_bullet_itself()
    {
        using var battle = new BattleRun();
        var combat = battle.Squad.Get<PlayerCombat>()!;
        var beside = battle.Squad.Transform.Position + new Vector3(1.6f, 0.9f, 0);
        var bullet = PoolServices.SpawnBullet(battle.World.Content.Template("TentacleBulletTrial")!, beside)!;
        Assert.Equal(9, bullet.Transform.Find("Root")!.ChildCount);
        battle.Run(0.1f);
        Assert.True(combat.Health < combat.GetMaxHeath());
        Assert.False(bullet.IsActive);
    }
}
