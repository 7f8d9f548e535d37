/*
 * Checks how the 1080 x 1920 canvas is fitted into a window and how the pointer is translated back
 * to it.
 */
using Drellix.Desktop.Windowing;

namespace Drellix.Desktop.Tests.Windowing;

public class ViewportTests
{
    [Theory]
    [InlineData(1080, 1920, 0, 0, 1080, 1920)]
    [InlineData(1920, 1080, 656, 0, 608, 1080)]
    [InlineData(540, 1200, 0, 120, 540, 960)]
    [InlineData(1, 1, 0, 0, 1, 1)]
    public void The_canvas_stands_whole_in_the_middle_of_any_window(int width, int height, int x, int y, int shownWidth, int shownHeight)
    {
        // In 1920 x 1080 the width is 1080 * 9 / 16 = 607.5, shown as 608, and (1920 - 608) / 2 =
        // 656 is left on each side.
        var viewport = Viewport.Fit(width, height);
        Assert.Equal((x, y, shownWidth, shownHeight), (viewport.X, viewport.Y, viewport.Width, viewport.Height));
    }

    [Fact]
    public void The_pointer_counts_from_the_lower_left_of_the_canvas()
    {
        // The canvas is 540 wide here, from 690 to 1230, at half its size. The window counts y
        // downwards. A pointer 100 to the left of it gives -200 and is not held at the edge.
        var viewport = Viewport.Fit(1920, 960);
        Assert.Equal(new Vector2(0, 0), viewport.ToScreen(new Vector2(690, 960)));
        Assert.Equal(new Vector2(1080, 1920), viewport.ToScreen(new Vector2(1230, 0)));
        Assert.Equal(-200, viewport.ToScreen(new Vector2(590, 0)).X);
    }
}
