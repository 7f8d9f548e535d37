/*
 * Checks where rows, columns and grids put their children, and that a widget that throws does not
 * stop the rest. Fill adds panels to a layout, a frame arranges them, and Corners turns the result
 * into text. Positions are measured from the parent's centre with y upwards, so a row 400 wide
 * begins at -200.
 */
namespace Drellix.Engine.Tests.UI;

public class LayoutTests : WorldTest
{
    /// <summary>
    /// Gives the left and top edge of each child, rounded to whole units, in child order.
    /// </summary>
    static string Corners(Widget parent) =>
        string.Join(" ", parent.Rect.Children.Cast<UIRect>().Select(child => child.AreaIn(parent.Rect)).Select(area => $"{area.Min.X:0},{area.Max.Y:0}"));

    /// <summary>
    /// Anchors are written as words. A size of 0 goes with "wide" or "tall", where the layout sets
    /// that side.
    /// </summary>
    static void Fill(Widget parent, params (float X, float Y, string Anchor)[] children)
    {
        foreach (var (x, y, anchor) in children)
        {
            Anchor.TryParse(anchor, out var side);
            parent.Rect.Add<Panel>("Child", side, size: new Vector2(x, y));
        }
    }

    [Fact]
    public void Children_stand_in_lines_and_share_the_rest()
    {
        var canvas = UIRect.Make("Canvas");
        var row = canvas.Add<Row>("Row", size: new Vector2(400, 100));
        (row.Gap, row.Pad, row.Align) = (new Vector2(10), new Sides(20), Alignment.Left);
        Fill(row, (50, 20, ""), (0, 20, "wide top"), (60, 0, "tall"));
        var column = canvas.Add<Column>("Column", size: new Vector2(200, 10));
        (column.Gap, column.Fit) = (new Vector2(5), true);
        Fill(column, (50, 20, "left"), (50, 30, "right"), (0, 40, "wide"));
        World.Loop.Frames(1);
        // Inside the padding 360 is left. Less the fixed 50 and 60 and two gaps of 10, the wide
        // child gets 230, so the lefts are -180, -180 + 60 = -120 and -120 + 240 = 120.
        Assert.Equal("-180,10 -120,30 120,30", Corners(row));
        Assert.Equal((230, 60), (row.Rect.ChildList[1] is UIRect wide ? wide.Width : 0, ((UIRect)row.Rect.ChildList[2]).Height));
        // Fit replaces the height of 10 by 20 + 30 + 40 and two gaps of 5, which is 100.
        Assert.Equal((new Vector2(200, 100), "-100,50 50,25 -100,-10"), (column.Rect.Size, Corners(column)));

        // A child may be moved meanwhile; a change lays out anew.
        var first = (UIRect)column.Rect.ChildList[0];
        first.AnchoredPosition += new Vector2(7, 0);
        World.Loop.Frames(1);
        // The shift of 7 survives a frame in which nothing else in the column has changed.
        Assert.StartsWith("-93,50", Corners(column));
        column.Rect.ChildList[1].Object.SetActive(false);
        World.Loop.Frames(1);
        // Without the middle child 20 + 5 + 40 = 65 is left, and arranging again drops the shift.
        Assert.Equal(65, column.Rect.Height);
        Assert.StartsWith("-100,", Corners(column));
    }

    sealed class Broken : Widget
    {
        protected internal override void Arrange() => throw new InvalidOperationException("arrange");

        protected internal override void Draw(IPainter painter) => throw new InvalidOperationException("draw");
    }

    [Fact]
    public void A_broken_widget_does_not_take_the_others_along()
    {
        var canvas = UIRect.Make("Canvas");
        canvas.Add<Broken>("Broken");
        canvas.Add<Panel>("Sound", size: new Vector2(10)).Fill = Colour.White;
        World.Loop.Frames(1);
        Assert.Equal("plate -5 -5 10x10", new PainterLog().Draw(World));
        // One frame and one drawing log one line each, in that order.
        Assert.Equal(["arrange", "draw"], World.Log.Lines.Select(line => line.Text.Contains("arrange") ? "arrange" : "draw"));
    }

    [Fact]
    public void A_grid_fills_rows_of_equal_cells()
    {
        var grid = UIRect.Make("Canvas").Add<Grid>("Grid");
        (grid.Columns, grid.Gap) = (2, new Vector2(10, 20));
        Fill(grid, (50, 20, ""), (30, 40, "left top"), (50, 40, ""));
        World.Loop.Frames(1);
        // Cells take the largest width and height, 50 and 40, so the grid is 2 x 50 + 10 by 2 x 40
        // + 20. The first child is only 20 high and is centred in its cell, which puts its top at
        // 40 instead of 50.
        Assert.Equal((new Vector2(110, 100), "-55,40 5,50 -55,-10"), (grid.Rect.Size, Corners(grid)));
    }

    [Fact]
    public void The_last_row_of_a_grid_can_be_filled_by_what_is_left()
    {
        var grid = UIRect.Make("Canvas").Add<Grid>("Grid", size: new Vector2(110, 60));
        (grid.Columns, grid.Gap, grid.Stretch) = (2, new Vector2(10, 20), true);
        Fill(grid, (0, 20, "wide"), (0, 20, "wide"), (0, 20, "wide"));
        World.Loop.Frames(1);
        Assert.Equal("-55,30 5,30 -55,-10", Corners(grid));
        // The third child is alone in its row and gets both cells and the gap: 50 + 10 + 50.
        Assert.Equal([50, 50, 110], grid.Rect.ChildList.Cast<UIRect>().Select(static child => child.Width));
        grid.Rect.ChildList[0].Object.Hide();
        grid.Rect.ChildList[1].Object.Hide();
        World.Loop.Frames(1);
        // The only child left forms a single row of 20, centred in the height of 60, so its top is
        // at 10.
        Assert.EndsWith("-55,10", Corners(grid));
    }
}
