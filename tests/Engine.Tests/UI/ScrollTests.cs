/*
 * Checks dragging, throwing, wheel turns, elastic ends, recycled rows and page snapping. Drag and
 * Turn send pointer events to World.Input and run the frames between them, after which the tests
 * read offsets and pages. An offset grows as later content comes into view, and the vertical
 * NormalPosition runs the other way, from 1 at the top to 0 at the end. Where a throw or a drag
 * threshold has a say, a range is checked and not one value.
 */
namespace Drellix.Engine.Tests.UI;

public class ScrollTests : WorldTest
{
    readonly UIRect _canvas;

    public ScrollTests() => _canvas = UIRect.Make("Canvas");

    /// <summary>
    /// Moves by way, in screen units, in ten equal parts with a frame after each. The last part
    /// ends at the full way, so the release adds no jump. With resting frames the finger stands
    /// still before it lifts, which takes the speed out of the throw.
    /// </summary>
    void Drag(Vector2 from, Vector2 way, int restingFrames = 0)
    {
        var at = UITree.ToScreen(from);
        World.Input.PressPointer(at);
        World.Loop.Frames(1);
        for (int i = 1; i <= 10; i++)
        {
            World.Input.MovePointer(at + way * i / 10);
            World.Loop.Frames(1);
        }
        World.Loop.Frames(restingFrames);
        World.Input.ReleasePointer(at + way);
        World.Loop.Frames(1);
    }

    [Fact]
    public void A_drag_scrolls_instead_of_tapping_and_goes_to_the_view_of_its_axis()
    {
        var outer = _canvas.Add<Scroll>("Outer", size: new Vector2(400));
        (outer.Axis, outer.Ends) = (ScrollAxis.Horizontal, ScrollEnds.Clamped);
        var wide = outer.Rect.Add<Panel>("Wide", size: new Vector2(1000, 400));
        var inner = wide.Rect.Add<Scroll>("Inner", Anchor.Fill);
        inner.Ends = ScrollEnds.Clamped;
        var tall = inner.Rect.Add<Panel>("Tall", size: new Vector2(1000, 900));
        tall.Rect.Add<Button>("Button", Anchor.Fill).OnClick.Add(() => Trace.Add("tap"));
        World.Loop.Frames(1);
        // X is overwritten with 1, so only the vertical position is compared: the view starts at
        // its top.
        Assert.Equal(Vector2.One, inner.NormalPosition with { X = 1 });

        Drag(default, new Vector2(5, 100));
        // The inner view lies nearer to the finger, and the way is mostly vertical, which is its
        // axis. The sideways part of 5 must not reach the outer one.
        Assert.InRange(inner.Offset.Y, 80, 500);
        Assert.Equal(0, outer.Offset.X);
        Drag(default, new Vector2(-100, 5));
        Assert.InRange(outer.Offset.X, 80, 600);
        Assert.Equal("", TakeTrace());
        // So short a way is still a tap, whereas the two drags before it clicked nothing.
        Drag(default, new Vector2(4, 4));
        Assert.Equal("tap", TakeTrace());

        inner.NormalPosition = new Vector2(0, 0.5f);
        // The content is 500 higher than the view, and half of that is 250.
        Assert.Equal(250, inner.Offset.Y);
        outer.NormalPosition = new Vector2(0.25f, 0);
        // The content is 600 wider than the view, and a quarter of that is 150, counted from the
        // left.
        Assert.Equal(150, outer.Offset.X);
    }

    [Fact]
    public void A_finger_throws_a_list_unless_it_rests_before_it_leaves()
    {
        var list = _canvas.Add<Scroll>("List", size: new Vector2(400));
        list.Rect.Add<Panel>("Long", size: new Vector2(400, 4000));
        World.Loop.Frames(1);
        Drag(default, new Vector2(0, 150), restingFrames: 30);
        World.Loop.Frames(60);
        // After the rest the list stays about where the finger left it, at 150 or a little less.
        Assert.InRange(list.Offset.Y, 130, 151);
        Drag(default, new Vector2(0, 150));
        World.Loop.Frames(60);
        // Two drags alone reach 300 at most, so 350 or more needs the throw.
        Assert.InRange(list.Offset.Y, 350, 800);
    }

    [Fact]
    public void The_wheel_moves_the_nearest_list_that_has_more_to_show()
    {
        var outer = _canvas.Add<Scroll>("Outer", size: new Vector2(400));
        var column = outer.Rect.Add<Panel>("Column", size: new Vector2(400, 900));
        var strip = column.Rect.Add<Scroll>("Strip", Anchor.Fill);
        strip.Axis = ScrollAxis.Horizontal;
        strip.Rect.Add<Panel>("Row", size: new Vector2(1000, 900));

        Turn(new Vector2(0, -1));
        // The strip is nearer but horizontal, so a vertical turn passes it by as long as the outer
        // list has its 500 left to scroll.
        Assert.True(outer.Offset.Y > 100 && strip.Offset == default);
        Turn(new Vector2(1, 0));
        Assert.InRange(strip.Offset.X, 100, 600);

        strip.Offset = default;
        // Now the column is as high as the outer view, which has nothing more to show, so the same
        // vertical turn moves the strip sideways.
        column.Rect.Size = new Vector2(400);
        Turn(new Vector2(0, -1));
        Assert.InRange(strip.Offset.X, 100, 600);
    }

    [Fact]
    public void The_wheel_turns_whole_pages()
    {
        var pages = _canvas.Add<Pages>("Pages", size: new Vector2(400));
        // The layout's Row needs its full name here, because the ListCell nested in this class is
        // called Row too.
        var row = pages.Rect.Add<Drellix.Engine.UI.Layout.Row>("Row", new Anchor(Vector2.Zero, new Vector2(0, 1), new Vector2(0, 0.5f)));
        for (int i = 0; i < 3; i++) row.Rect.Add<Panel>($"Page{i}", size: new Vector2(400));
        Turn(new Vector2(0, -0.5f));
        // Half a turn is not enough for a page, but it is remembered, and the next half completes
        // it.
        Assert.Equal(0, pages.Page);
        Turn(new Vector2(0, -0.5f));
        Assert.Equal((1, 400f), (pages.Page, pages.Offset.X));
    }

    /// <summary>
    /// The first frame lays out what the test has just built or resized, before the pointer is put
    /// on it. The 60 frames after the turn let the movement come to rest.
    /// </summary>
    void Turn(Vector2 wheel)
    {
        World.Loop.Frames(1);
        World.Input.MovePointer(UITree.ToScreen(default));
        World.Input.TurnWheel(wheel);
        World.Loop.Frames(60);
    }

    [Fact]
    public void Elastic_ends_give_way_and_spring_back()
    {
        var scroll = _canvas.Add<Scroll>("Scroll", size: new Vector2(400));
        var content = scroll.Rect.Add<Panel>("Content", size: new Vector2(400, 900));
        World.Loop.Frames(1);
        var at = UITree.ToScreen(default);
        World.Input.PressPointer(at);
        World.Input.MovePointer(at - new Vector2(0, 150));
        World.Loop.Frames(1);
        // The finger pulls 150 past the start and the content gives way by less than that, hence
        // an offset above -150.
        Assert.InRange(scroll.Offset.Y, -149, -20);
        World.Input.ReleasePointer(at - new Vector2(0, 150));
        World.Loop.Frames(90);
        Assert.Equal(0, scroll.Offset.Y);
        // The content's top edge is back at 200, half the height of the view.
        Assert.True((content.Rect.CanvasArea.Max.Y, 200f) is var (top, edge) && MathF.Abs(top - edge) < 0.01f);
    }

    sealed class Row : ListCell
    {
        public int First { get; private set; }

        /// <summary>
        /// Ignores the data and keeps only the index, so a test can tell whether a reused cell was
        /// filled for the row it now shows.
        /// </summary>
        public override void SetData(IReadOnlyList<object> data, int firstIndex) => First = firstIndex;
    }

    /// <summary>Rows of 100, 0 and 50 in turn.</summary>
    sealed class Source(ListCell template, int count) : IListDelegate
    {
        public int Made { get; private set; }

        public int GetNumberOfCells(RecyclingList scroller) => count;

        public float GetCellViewSize(RecyclingList scroller, int dataIndex) => (dataIndex % 3) switch { 0 => 100, 1 => 0, _ => 50 };

        /// <summary>
        /// TakeCell supplies the cell and SetData must run each time, since a reused cell still
        /// holds its former index. Made keeps the largest number of children the content had at one
        /// time.
        /// </summary>
        public ListCell? GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
        {
            var cell = scroller.TakeCell(template);
            cell?.SetData([], dataIndex);
            Made = Math.Max(Made, scroller.Content!.ChildCount);
            return cell;
        }
    }

    [Fact]
    public void A_list_of_mixed_rows_keeps_only_those_in_view_and_jumps_to_any()
    {
        var pattern = UIRect.Make("Row").Object;
        // Off while the Row is added, then on again and moved 5000 aside, beyond the list's view.
        pattern.SetActive(false);
        var template = pattern.Add<Row>();
        pattern.SetActive(true);
        pattern.Transform.LocalPosition = new Vector3(5000, 0, 0);
        var list = _canvas.Add<RecyclingList>("List", size: new Vector2(400, 300));
        (list.Gap, list.Ends) = (10, ScrollEnds.Clamped);
        var source = new Source(template, 3000);
        list.Delegate = source;
        list.JumpToDataIndex(1500, completed: () => Trace.Add("jumped"));
        // The jump was asked for before the list's first frame, so its completion waits for that
        // frame.
        Assert.Equal("", TakeTrace());
        World.Loop.Frames(1);
        Assert.Equal("jumped", TakeTrace());
        Assert.Equal(1500, list.Cells.First(cell => cell.RowIndex >= 1500).RowIndex);
        Assert.All(list.Cells, cell => Assert.Equal(cell.RowIndex, ((Row)cell).First));

        // With the space before it, so the row begins 10 below the top.
        var shown = (UIRect)list.Cells.First(cell => cell.RowIndex == 1500).Transform;
        // The list's top is at 150, and the gap of 10 lies above the row.
        Assert.Equal(140, shown.CanvasArea.Max.Y, 0.1f);

        list.JumpToDataIndex(99999);
        // An index beyond the end stops at the last row, with no frame needed.
        Assert.Equal(2999, list.EndIndex);
        Assert.Equal(0, list.NormalPosition.Y, 0.001f);
        list.JumpToDataIndex(0, seconds: 0.2f, ease: Ease.InCirc, completed: () => Trace.Add("there"));
        World.Loop.Frames(20);
        Assert.Equal(("there", 0), (TakeTrace(), list.StartIndex));
        // Three rows with their gaps take 180, so a view of 300 shows about five. At most 16
        // children in spite of 3000 rows and several jumps shows that cells are used again.
        Assert.InRange(source.Made, 4, 16);

        list.Delegate = new Source(template, 0);
        list.ReloadData(0);
        // With no rows the end index is -1, one below the first valid index.
        Assert.Equal((-1, 0), (list.EndIndex, list.Cells.Count));

        // The rows stand before the content has grown to its new length.
        list.Delegate = new Source(template, 3000);
        list.ReloadData(0);
        World.Loop.Frames(1);
        Assert.Equal(150, ((UIRect)list.Cells[0].Transform).CanvasArea.Max.Y, 0.1f);
    }

    [Fact]
    public void Pages_snap_to_the_nearest()
    {
        var pages = _canvas.Add<Pages>("Pages", size: new Vector2(300));
        var row = pages.Rect.Add<Engine.UI.Layout.Row>("Row", new Anchor(new Vector2(0, 0.5f)));
        for (int i = 0; i < 3; i++) row.Rect.Add<Panel>("Page", size: new Vector2(300));
        pages.Page = 2;
        World.Loop.Frames(2);
        Assert.Equal(600, pages.Offset.X);
        pages.Page = 0;
        pages.OnPage.Add(() => Trace.Add($"{pages.Page}"));
        Drag(default, new Vector2(-200, 0));
        World.Loop.Frames(30);
        // A pull of 200 is more than half of a 300 page, so page 1 is nearest. It is told once;
        // the listener was added after the page had been set to 0.
        Assert.Equal((300, "1"), (MathF.Round(pages.Offset.X), TakeTrace()));
        pages.Page = 7;
        // Page 7 is held to the last one, 2, and both the offset and the listener follow at once.
        Assert.Equal((600, "2"), (MathF.Round(pages.Offset.X), TakeTrace()));

        pages.Turn(0);
        World.Loop.Frames(3);
        // Hidden in the middle of the turn, the view must stand at its target when it is shown
        // again.
        pages.Object.Hide();
        pages.Object.Show();
        World.Loop.Frames(1);
        Assert.Equal(0, pages.Offset.X);
    }
}
