using Drellix.Game.Tests.App;

namespace Drellix.Game.Tests.DevTools;

public sealed class ToolSceneTests
{
    [Theory]
    [InlineData("HomeTools")]
    [InlineData("PassTools")]
    [InlineData("BaseTools")]
    [InlineData("GarageTools")]
    [InlineData("TutorialTools")]
    [InlineData("Gallery")]
    [InlineData("DevTools")]
    [InlineData("Motions")]
    public void A_tool_opens_as_the_first_scene_of_a_run(string scene)
    {
        using var game = new GameRun();
        game.Open(scene);
        game.World.Loop.Frames(20);
        Assert.Equal("", game.Errors);
    }
}
