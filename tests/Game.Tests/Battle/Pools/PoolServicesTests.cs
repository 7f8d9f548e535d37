/*
 * Checks how PoolServices hands out, takes back and switches off objects, using a small game
 * written as markup. The constructor opens the Battle scene, which has a bullet pool and an object
 * pool but no others, and Dispose ends the game. xUnit makes a new instance for each test, so no
 * pool carries objects over to another test.
 */
using Drellix.Game.Tests.App;

namespace Drellix.Game.Tests.Battle.Pools;

public sealed class PoolServicesTests : IDisposable
{
    readonly GameRun _game = new("""
        <Scene name="Battle"><Object name="BulletPool"><Pool/></Object> <Object name="ObjectPool"><Pool/></Object> <Object name="Placed"/></Scene>
        <Scene name="Other"/>
        <Template name="Shot"><VlyBullet/></Template>
        <Template name="Drop"/>
        """);

    public PoolServicesTests() => _game.Open("Battle");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_bullet_comes_back_to_life()
    {
        var template = _game.World.Content.Template("Shot")!;
        var bullet = PoolServices.SpawnBullet(template, Vector3.UnitX)!;
        PoolServices.DeSpawnBullet(bullet);
        Assert.False(bullet.Object.IsActive);
        // The same instance must return and be active again, without a log line that mentions a
        // bullet.
        Assert.Same(bullet, PoolServices.SpawnBullet(template, Vector3.UnitY));
        Assert.True(bullet.Object.IsActive);
        Assert.DoesNotContain(_game.World.Log.Lines, line => line.Text.Contains("bullet"));
    }

    [Fact]
    public void What_was_placed_by_hand_is_switched_off_or_destroyed()
    {
        // Placed stands last in the scene's markup, hence the last child of the root.
        var placed = _game.World.Scenes.Loaded[0].Root.Transform.Children.Last().Object;
        PoolServices.DeSpawnObject(placed, destroyIfNotPooled: false);
        Assert.False(placed.IsActive);
        PoolServices.DeSpawnObject(placed, destroyIfNotPooled: true);
        Assert.True(placed.IsGone);
    }

    [Fact]
    public void A_load_that_ends_after_its_scene_puts_nothing_into_the_next()
    {
        var spawn = PoolServices.SpawnObjectAsync("Drop", default, Quaternion.Identity);
        // The scene goes while the load is still pending, so the task must end as canceled instead
        // of placing a Drop elsewhere.
        _game.World.Scenes.Unload(_game.World.Scenes.Loaded[0]);
        _game.RunUntil(() => spawn.IsCompleted);
        Assert.True(spawn.IsCanceled);
    }

    [Fact]
    public void A_scene_may_lack_pools()
    {
        Assert.Null(PoolServices.GetPoolTransform(""));
        Assert.Null(PoolServices.GetPoolTransform("EnemyPool"));
        Assert.False(PoolServices.IsPoolContainsFX("EffectPool", "Smoke"));
        // Must get past the pools this scene lacks and still switch off the one for bullets.
        PoolServices.DisableAllPools();
        Assert.False(PoolServices.BulletPoolTransform.Object.IsActive);
    }
}
