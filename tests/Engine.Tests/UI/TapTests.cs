/*
 * Checks which control or world object a tap reaches, and when a press must not become a click.
 * AddButton makes buttons that write their name to the trace, Tap presses and releases with a
 * frame after each, and TakeTrace returns the names in order and empties the trace. Tests that
 * need several events within one frame call World.Input directly instead of Tap.
 */
namespace Drellix.Engine.Tests.UI;

public class TapTests : WorldTest
{
    readonly UIRect _canvas;

    public TapTests() => _canvas = UIRect.Make("Canvas");

    Button AddButton(string name, Vector2 at, Vector2 size, UIRect? parent = null)
    {
        var button = (parent ?? _canvas).Add<Button>(name, at: at, size: size);
        // The name is traced by the first listener, so listeners that a test adds run after it.
        button.OnClick.Add(() => Trace.Add(name));
        return button;
    }

    void Tap(float x, float y)
    {
        var at = UITree.ToScreen(new Vector2(x, y));
        World.Input.PressPointer(at);
        World.Loop.Frames(1);
        World.Input.ReleasePointer(at);
        World.Loop.Frames(1);
    }

    [Fact]
    public void A_tap_goes_to_what_is_seen_on_top()
    {
        AddButton("low", default, new Vector2(200));
        var high = AddButton("high", new Vector2(50, 0), new Vector2(200));
        World.Loop.Frames(1);
        Tap(0, 0);
        // Low spans -100 to 100 and high -50 to 150, so at 0 they overlap and at -80 there is only
        // low.
        Tap(-80, 0);
        Assert.Equal("high low", TakeTrace());

        // Lifted without taking taps, as a tutorial does.
        (high.Rect.Order, high.Rect.Hits) = (91, false);
        World.Loop.Frames(1);
        // High is on top but takes no hits, so the tap falls through to low.
        Tap(0, 0);
        // A shield over all of it, on a canvas of its own.
        var shield = UIRect.Make("Shield");
        (shield.Anchor, shield.Hits, shield.Order) = (Anchor.Fill, true, 5);
        World.Loop.Frames(1);
        // Order 5 puts the shield above low, and high still takes no hits, so nothing is traced.
        Tap(0, 0);
        // With null in place of false the button takes hits again, and its order of 91 lifts it
        // over the shield.
        high.Rect.Hits = null;
        World.Loop.Frames(1);
        Tap(0, 0);
        shield.IsShown = false;
        (high.Rect.Order, high.Interactable) = (null, false);
        World.Loop.Frames(1);
        // A button that is not interactable still covers what lies under it, so low is not tapped
        // either.
        Tap(0, 0);
        Assert.Equal("low high", TakeTrace());
    }

    [Fact]
    public void A_second_tap_in_a_frame_does_not_reach_what_the_first_has_closed()
    {
        var page = _canvas.Add<Panel>("Page", Anchor.Fill).Rect;
        AddButton("buy", new Vector2(200, 0), new Vector2(100), page);
        AddButton("leave", new Vector2(-200, 0), new Vector2(100), page).OnClick.Add(() => page.Hits = false);
        World.Loop.Frames(1);
        // All three taps wait for the same frame. The second one's listener stops the page from
        // taking hits, so the third must be tested against the page as it is then.
        foreach (float x in new[] { 200f, -200f, 200f })
        {
            var at = UITree.ToScreen(new Vector2(x, 0));
            World.Input.PressPointer(at);
            World.Input.ReleasePointer(at);
        }
        World.Loop.Frames(1);
        Assert.Equal("buy leave", TakeTrace());
    }

    /// <summary>Rows of a list are filled again for other things.</summary>
    [Fact]
    public void What_came_anew_after_the_finger_went_down_takes_no_click()
    {
        var row = AddButton("row", default, new Vector2(100));
        AddButton("fill", new Vector2(200, 0), new Vector2(100)).OnClick.Add(FillAgain);
        World.Loop.Frames(1);
        var at = UITree.ToScreen(default);
        World.Input.PressPointer(at, 1);
        World.Loop.Frames(1);
        // Pointer 1 still holds the row while it is hidden and shown, so its release must not
        // click what the row stands for now.
        FillAgain();
        World.Input.ReleasePointer(at, 1);
        World.Loop.Frames(1);
        Assert.Equal("", TakeTrace());

        var fill = UITree.ToScreen(new Vector2(200, 0));
        World.Input.PressPointer(fill);
        World.Input.ReleasePointer(fill);
        // Queued behind the tap that fills the row again, in the same frame. This tap is lost; the
        // row in the trace comes from the Tap after the frame.
        World.Input.PressPointer(at, 1);
        World.Input.ReleasePointer(at, 1);
        World.Loop.Frames(1);
        Tap(0, 0);
        Assert.Equal("fill row", TakeTrace());

        void FillAgain()
        {
            row.Object.Hide();
            row.Object.Show();
        }
    }

    [Theory]
    [InlineData(false, "choose buy")]
    [InlineData(true, "choose")]
    public void A_held_control_is_not_tapped_after_another_one_where_fingers_take_turns(bool takesTurns, string tapped)
    {
        AddButton("buy", new Vector2(200, 0), new Vector2(100));
        AddButton("choose", new Vector2(-200, 0), new Vector2(100));
        World.Input.TakesTurns = takesTurns;
        World.Loop.Frames(1);
        Vector2 buy = UITree.ToScreen(new Vector2(200, 0)), choose = UITree.ToScreen(new Vector2(-200, 0));
        // Buy goes down first and is lifted last, around the whole tap on choose. If fingers take
        // turns, the tap on choose uses up the hold on buy.
        World.Input.PressPointer(buy);
        World.Input.PressPointer(choose, 1);
        World.Input.ReleasePointer(choose, 1);
        World.Input.ReleasePointer(buy);
        World.Loop.Frames(1);
        Assert.Equal(tapped, TakeTrace());
        // Only that one hold was lost; a new tap on buy counts.
        Tap(200, 0);
        Assert.Equal("buy", TakeTrace());
    }

    [Fact]
    public void Small_controls_are_felt_around_them_but_never_through_a_neighbour()
    {
        _canvas.Add<Panel>("Ground", Anchor.Fill).Fill = Colour.White;
        AddButton("small", default, new Vector2(20));
        AddButton("other", new Vector2(60, 0), new Vector2(60));
        World.Loop.Frames(1);
        // The button ends at 10, so this point is 30 beside and 20 above it and is still felt. At
        // 35 the tap lies inside the other button, which begins at 30, and -60 is too far from
        // both.
        Tap(-40, 30);
        Tap(35, 0);
        Tap(-60, 0);
        Assert.Equal("small other", TakeTrace());
    }

    [Fact]
    public void A_held_button_sinks_onto_its_edge_with_all_that_stands_on_it()
    {
        var button = AddButton("one", default, new Vector2(100));
        (button.Fill, button.Edge) = (Colour.White, new Rim(Colour.Black, 12));
        button.Rect.Add<Image>("Icon", size: new Vector2(20)).Icon = "star";
        World.Loop.Frames(1);
        var painter = new PainterLog();
        Assert.Equal("plate -50 -50 100x100; star -10 -10 20x20", painter.Draw(World));
        World.Input.PressPointer(UITree.ToScreen(default));
        World.Loop.Frames(10);
        // Held, the button stands 9 lower, less than its edge of 12, and the icon goes down by the
        // same 9.
        Assert.Equal("plate -50 -59 100x100; star -10 -19 20x20", painter.Draw(World));
        // Released outside the button, so it rises again without a click.
        World.Input.ReleasePointer(UITree.ToScreen(new Vector2(200)));
        World.Loop.Frames(20);
        Assert.Equal(("plate -50 -50 100x100; star -10 -10 20x20", ""), (painter.Draw(World), TakeTrace()));
    }

    [Fact]
    public void Things_of_the_world_are_tapped_where_no_node_covers_them()
    {
        new SceneObject("Camera") { Transform = { LocalPosition = new Vector3(0, 0, -20) } }.Add<Camera>();
        foreach (float x in new[] { 0f, 0.4f })
        {
            // The second box stands 0.4 to the right and 0.4 further from the camera.
            var box = new SceneObject($"{x}") { Transform = { LocalPosition = new Vector3(x, 0, x) } }.Add<TapBox>();
            box.OnClick.Add(() => Trace.Add(box.Object.Name));
        }
        World.Loop.Frames(1);
        Tap(0, 0);
        // The first tap meets the box at 0, this one the box at 0.4, and the one at 300 neither.
        // Once the button covers the middle, it takes the tap there instead of the box.
        Tap(100, 0);
        Tap(300, 0);
        AddButton("node", default, new Vector2(100));
        World.Loop.Frames(1);
        Tap(0, 0);
        Assert.Equal("0 0.4 node", TakeTrace());
    }

    [Fact]
    public void Listeners_may_leave_within_a_click()
    {
        var button = AddButton("one", default, new Vector2(100));
        // Runs after the name is traced and before the next listener, which must then be skipped
        // within the same click. The second click finds no listeners at all.
        button.OnClick.Add(() => button.OnClick.RemoveAll());
        button.OnClick.Add(() => Trace.Add("never"));
        // Click called from code works on an inactive object too.
        button.Object.SetActive(false);
        button.Click();
        button.Click();
        Assert.Equal("one", TakeTrace());
    }

    [Fact]
    public void Of_a_group_one_is_on_and_every_change_is_told()
    {
        var toggles = new Toggle[3];
        for (int i = 0; i < toggles.Length; i++)
        {
            // A copy for each round: the listener runs after the loop, when the shared i is
            // already 3 and outside the array.
            int number = i;
            // Each toggle has a parent of its own, so it is the group's name that ties them
            // together.
            toggles[i] = UIRect.Make("Cell", _canvas).Add<Toggle>("Toggle", at: new Vector2(i * 100, 0), size: new Vector2(90));
            toggles[i].Group = "tabs";
            toggles[i].OnChange.Add(() => Trace.Add($"{number}{(toggles[number].Value ? "on" : "off")}"));
        }
        toggles[0].Value = true;
        World.Loop.Frames(1);
        Tap(200, 0);
        Tap(200, 0);
        // The toggle that goes off is told before the one that comes on. The second tap on the one
        // that is on changes nothing and tells nothing.
        Assert.Equal("0on 0off 2on", TakeTrace());
        Assert.Equal([false, false, true], toggles.Select(toggle => toggle.Value));
    }
}
