/*
 * Checks that battles take over the display's rate at 30, 60 and 90, fall back to 60 at 144 or an
 * unknown 0, and return to 60 afterwards.
 */
namespace Drellix.Game.Tests.App.Device;

public sealed class GameBoosterTests
{
    [Theory]
    [InlineData(30, 30)]
    [InlineData(60, 60)]
    [InlineData(90, 90)]
    [InlineData(144, 60)]
    [InlineData(0, 60)]
    public void Battles_follow_the_display(int display, int expected)
    {
        using var world = new World();
        world.Loop.DisplayRate = display;
        GameBooster.SetGaming();
        Assert.Equal(expected, world.Loop.FrameRate);
        GameBooster.SetNormal();
        Assert.Equal(60, world.Loop.FrameRate);
    }
}
