/*
 * Checks how raw key, letter and pointer events turn into key edges, typed text, back calls and
 * stick directions. Each test feeds events to World.Input, runs World.Loop to have them handled,
 * then reads the result. Events and frames must stay in the order written, since the rules under
 * test depend on which events share a frame and which step comes next.
 */
namespace Drellix.Engine.Tests.UI;

public class InputTests : WorldTest
{
    sealed class StepWatcher : Component
    {
        protected internal override void OnStep()
        {
            // Written through TraceHolder.Current because a component has no access to the test's
            // own Trace; TakeTrace reads the same entries.
            if (World.Input.WentDown(Key.Space)) TraceHolder.Current.Add($"step{World.Time.Step}");
        }
    }

    [Fact]
    public void A_short_press_is_seen_by_exactly_one_step_and_one_frame()
    {
        new SceneObject("Watcher").Add<StepWatcher>();
        // Down and up between two steps: frames of 5 ms, a step each fourth.
        World.Loop.Advance(0.005f);
        World.Input.PressKey(Key.Space);
        World.Input.ReleaseKey(Key.Space);
        World.Loop.Advance(0.005f);
        Assert.Equal((true, false), (World.Input.WentDown(Key.Space), World.Input.IsHeld(Key.Space)));
        // This third frame still comes before the first step, so the edge must be gone for frames
        // while it is kept for the step.
        World.Loop.Advance(0.005f);
        Assert.False(World.Input.WentDown(Key.Space));
        // Fifteen frames of 5 ms make 75 ms, enough for steps at 20, 40 and 60 ms. Only the first
        // may report the press.
        for (int i = 0; i < 12; i++) World.Loop.Advance(0.005f);
        Assert.Equal("step1", TakeTrace());
    }

    [Fact]
    public void Typing_keeps_its_rules_and_the_keys_to_itself()
    {
        var canvas = UIRect.Make("Canvas");
        var field = canvas.Add<InputField>("Field", size: new Vector2(300, 96));
        (field.Length, field.Digits) = (3, true);
        World.Input.Back += () => Trace.Add("back");
        World.Loop.Frames(1);
        World.Input.PressPointer(UITree.ToScreen(default));
        World.Input.ReleasePointer(UITree.ToScreen(default));
        // The x is no digit and 456 exceeds the length of 3, which leaves 123.
        foreach (char letter in "1x23456") World.Input.Type(letter);
        // Home and Delete take the 1, End and Backspace the 3, so 2 remains. W is never released:
        // it must not steer while the field has focus, yet shows up as UnitY in Axes once the
        // field is left.
        foreach (var key in new[] { Key.Home, Key.Delete, Key.End, Key.Backspace, Key.W }) World.Input.PressKey(key);
        World.Loop.Frames(1);
        Assert.Equal(("2", true, default), (field.Text, field.HasFocus, World.Input.Axes));

        // Escape first leaves the field, then is the back key, on release.
        foreach (var _ in "ab")
        {
            // In the second round the trace is still empty after this frame, which proves that the
            // release that followed leaving the field gave no back call.
            World.Input.PressKey(Key.Escape);
            World.Loop.Frames(1);
            Assert.Equal("", TakeTrace());
            World.Input.ReleaseKey(Key.Escape);
        }
        World.Loop.Frames(1);
        Assert.Equal(("back", false, Vector2.UnitY), (TakeTrace(), field.HasFocus, World.Input.Axes));
    }

    [Fact]
    public void The_stick_gives_full_directions_with_a_sticky_edge()
    {
        var area = UIRect.Make("Area");
        (area.Anchor, area.Hits) = (Anchor.Fill, true);
        // Switched off while the stick is wired, so that its parts and dead zones are set by the
        // time the area becomes active.
        area.Object.SetActive(false);
        var stick = area.Object.Add<Joystick>();
        stick.Background = area.Add<Panel>("Base", at: new Vector2(0, -600), size: new Vector2(200)).Rect;
        stick.Handle = stick.Background.Add<Panel>("Handle", size: new Vector2(80)).Rect;
        (stick.DeadZone, stick.SubDeadZone) = (0.4f, 0.2f);
        area.Object.SetActive(true);
        World.Loop.Frames(1);

        var start = UITree.ToScreen(new Vector2(100, 100));
        World.Input.PressPointer(start);
        // Way to the right of the start, in hundredths of the base's radius, and what comes out.
        foreach (var (way, value) in new[] { (30, 0), (50, 1), (30, 1), (15, 0), (30, 0), (41, 1) })
        {
            World.Input.MovePointer(start + new Vector2(way, 0));
            World.Loop.Frames(1);
            Assert.Equal(value, stick.Direction.X);
        }
        World.Input.MovePointer(start + new Vector2(0, 250));
        World.Loop.Frames(1);
        // The base is dragged along one radius behind the finger: 100 + 250 - 100 = 250.
        Assert.Equal((Vector2.UnitY, 250f), (stick.Direction, stick.Background.Position.Y));
        stick.ForceReset();
        Assert.Equal((default, -600f), (stick.Direction, stick.Background.Position.Y));
        World.Input.ReleasePointer(start);
        World.Input.PressKey(Key.A);
        World.Input.PressKey(Key.Up);
        World.Loop.Frames(1);
        // Left and up together would have a length of 1.41, so the direction must be normalized.
        Assert.Equal(1, stick.Direction.Length(), 0.001f);
        stick.TakesInput = false;
        Assert.Equal(default, stick.Direction);
    }
}
