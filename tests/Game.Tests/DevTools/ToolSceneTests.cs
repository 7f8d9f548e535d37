/*
 * Opens developer scenes and a single screen as the start of a run, with nothing loaded before
 * them, and lets 20 frames pass, after which the run may have no errors.
 */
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

    [Fact]
    public void A_screen_that_is_looked_at_alone_finds_the_services_of_home()
    {
        using var game = new GameRun();
        var window = game.World.Content.Template("UIPopupSetting")!;
        // The template must be set before the scene opens, as the showroom for this window is what
        // shows it. SettingControls in the scene proves that it was really built.
        game.World.Part<Exhibit>().Template = window;
        game.Open(new DrellixGame().ShowroomOf(window)!);
        game.World.Loop.Frames(20);
        Assert.Equal("", game.Errors);
        Assert.NotNull(game.World.Scenes.FindFirst<SettingControls>());
    }
}
