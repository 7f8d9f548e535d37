/*
 * Checks that a homing shot lets go of a target that went back to its pool, even when the pool
 * gives out the same object again elsewhere. It needs no battle, only a world, a pool and a
 * trajectory moved by hand.
 */
namespace Drellix.Game.Tests.Battle.Projectiles;

public sealed class HomingTests
{
    /// <summary>A fallen enemy goes back to its pool, and comes out of it again somewhere else.</summary>
    [Fact]
    public void A_homing_shot_does_not_turn_after_the_next_life_of_its_target()
    {
        using var world = new World();
        world.Scenes.Open("Test");
        var pool = new SceneObject("Pool").Add<Pool>();
        var template = new SceneObject("Unit");
        var target = pool.Take(template, new Vector3(0, 20, 0));
        var shot = new SceneObject("Shot").Transform;
        var flight = new WMHomingTrajectory(new WMTrajectoryModifierRecord { FloatArr = [300] });
        flight.Init(new TrajectoryInputParam(shot, null!, new BulletStat { bulletSpeed = 10, lifeTime = 5 }));
        flight.UpdateInfo(new TrajectoryParam { shootDirection = Quaternion.Identity, target = target.Transform });
        flight.UpdateMove(0.1f);
        pool.Return(target);
        // The reused target now stands to the side, so a shot still following it would gain some
        // X.
        Assert.Same(target, pool.Take(template, new Vector3(20, 0, 0)));
        flight.UpdateMove(0.1f);
        Assert.Equal(0, shot.Position.X);
    }
}
