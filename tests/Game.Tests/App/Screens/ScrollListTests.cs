/*
 * Checks the recycling lists: which row template a record gets, where the rows start, and how a
 * row is scrolled into the middle. KindRow is the row of both templates and remembers the index it
 * was given, so the tests can read back what each cell shows. Show opens a scene, makes the named
 * view and returns its list, and the rows appear one frame after LoadData.
 */
namespace Drellix.Game.Tests.App.Screens;

public sealed class Small : Data;

public sealed class Large : Data;

public sealed class KindRow : AdvanceCellView
{
    [Setting] string _shows = "";
    [Setting] float _length;

    public int First { get; private set; }

    /// <summary>
    /// Matches the class name of the records this template is for, such as Small.
    /// </summary>
    public override string Type => _shows;

    public override float CellViewSize(Data data) => _length;

    public override void SetData(IReadOnlyList<object> data, int firstIndex) => First = firstIndex;
}

public sealed class ScrollListTests() : ScreenWorld("""
    <View name="SmallRow" size="100 100"><KindRow shows="Small" length="100"/></View>
    <View name="LargeRow" size="100 250"><KindRow shows="Large" length="250"/></View>
    <View name="ByKind" size="400 900">
      <List name="rows" ends="clamped" anchor="fill"><ScrollRectEnsureVisible/> <AdvanceScrollView cellViewTemplates="SmallRow, LargeRow"/></List>
    </View>
    <View name="ByName" size="400 900">
      <List name="rows" anchor="fill">
          <AdvanceListScrollView numberOfCellsPerRow="3" nameTypeData="Small, Large" cellViewTemplate="SmallRow, LargeRow" cellViewSize="120, 300"/></List>
    </View>
    <Scene name="Lists" is="Room"/>
    """)
{
    [Theory]
    [InlineData("ByKind", "0@0 1@250 2@350 3@600 4@700")]
    [InlineData("ByName", "0@0 3@300 6@420")]
    public void Records_choose_their_rows(string view, string rows)
    {
        var list = Show(view);
        list.LoadData([new Large(), new Small(), new Large(), new Small(), new Small(), new Large(), new Small()]);
        World.Loop.Frames(1);
        var scroller = list.Get<RecyclingList>()!;
        Assert.Equal(rows, string.Join(" ", scroller.Cells.Take(5).Select(cell => $"{((KindRow)cell).First}@{scroller.StartOf(cell.RowIndex)}")));
    }

    [Fact]
    public void A_position_brings_a_row_to_the_middle_and_stays_when_all_fits()
    {
        var list = Show("ByKind");
        var scroller = list.Get<RecyclingList>()!;
        var visible = list.Get<ScrollRectEnsureVisible>()!;
        list.LoadData([.. Enumerable.Range(0, 40).Select(_ => new Small())]);
        World.Loop.Frames(1);
        var eighth = (UIRect)scroller.Cells[8].Transform;
        // The row at index 8 spans 800 to 900 of 4000, far enough from both ends of a list 900
        // high to reach its middle.
        visible.ForceScrollNormalizedToTarget(eighth);
        Assert.Equal(scroller.Rect.Centre.Y, eighth.Centre.Y, 0.5f);
        Assert.True(visible.CheckTargetVisibility(eighth));

        list.LoadData([new Small()]);
        World.Loop.Frames(1);
        // A single row of 100 fits into 900, so there is nothing to scroll and the position is one
        // on both axes.
        Assert.Equal(Vector2.One, visible.GetNormalizedPosition((UIRect)scroller.Cells[0].Transform));
    }

    DataScrollView Show(string view)
    {
        Open("Lists");
        // Looked up by the base class, so one test can serve both kinds of list.
        return World.Content.Make(view)!.GetBelow<DataScrollView>()!;
    }
}
