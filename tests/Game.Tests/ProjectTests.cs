/*
 * Runs a world for 60 frames and expects 50 steps.
 */
namespace Drellix.Game.Tests;

public class ProjectTests
{
    [Fact]
    public void A_world_runs_without_a_window()
    {
        using var world = new World();
        world.Loop.Frames(60);
        Assert.Equal(50, world.Time.Step);
    }
}
