/*
 * Checks that a countdown whose screen is hidden when it runs out reports its end once, as soon as
 * the screen is shown again. The test hides the parent object and not the filler's own, as a
 * closing screen would. With 0 and 2 the screen is gone before the five seconds are over, with 100
 * it is never hidden.
 */
using Drellix.Game.Tests.App;

namespace Drellix.Game.Tests.UI.Base;

public sealed class TimeFillerTests
{
    /// <param name="hidden">Seconds after which its screen closes for a while.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(100)]
    public void What_ends_while_nobody_looks_ends_once_when_somebody_does(int hidden)
    {
        using var game = new GameRun("""<Scene name="Room"><Object name="Screen"><Object name="Sign"><TimeFiller/></Object></Object></Scene>""");
        game.Open("Room");
        game.World.Loop.Frames(2);
        int ends = 0;
        var filler = game.World.Scenes.FindFirst<TimeFiller>()!;
        var screen = filler.Transform.Parent!.Object;
        filler.Setup(5, () => ends++);
        filler.StartCountDown(TimeUtils.GetCurrentTimestampInSeconds() + 5);
        for (int second = 0; second < 10; second++)
        {
            if (second == hidden) screen.Hide();
            game.World.Loop.Frames(60);
        }
        // Hidden before the end, the callback has to wait; otherwise it has already run.
        Assert.Equal(hidden < 5 ? 0 : 1, ends);
        screen.Show();
        game.World.Loop.Frames(120);
        // Showing the screen must neither lose the end nor repeat it, and the filler has switched
        // its own object off.
        Assert.Equal((1, false), (ends, filler.Object.IsActive));
    }
}
