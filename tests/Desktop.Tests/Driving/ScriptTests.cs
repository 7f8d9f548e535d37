/*
 * Runs short scripts against a small screen and checks what their commands do, how they fail, and
 * which texts TextCheck reports as too large. The constructor builds a label, a button that writes
 * "Played" into it, and a hidden cover over both. Run takes turns between a step of the script and
 * a frame of the world, so taps, waits and delays go on together.
 */
using Drellix.Desktop.Driving;
using Drellix.Engine.Timing;
using Drellix.Engine.UI.Widgets;

namespace Drellix.Desktop.Tests.Driving;

public sealed class ScriptTests : IDisposable
{
    readonly World _world = new();
    readonly UIRect _canvas;
    readonly Label _answer;
    readonly Panel _cover;

    public ScriptTests()
    {
        _world.Scenes.Open("Test");
        _canvas = UIRect.Make("Screen");
        _canvas.Size = UIRect.Screen;
        _answer = _canvas.Add<Label>("answer", at: new Vector2(0, 300), size: new Vector2(400, 100));
        // Without a place of its own it stands in the middle of the canvas, where the drag of one
        // test begins and ends; a drag that goes nowhere acts as a tap.
        var button = _canvas.Add<Button>("play", size: new Vector2(300, 100));
        button.Text = "Play";
        button.OnClick.Add(() => _answer.Text = "Played");
        // Added last, so it lies over the button. It is off until a test needs something in the
        // way.
        _cover = _canvas.Add<Panel>("cover", size: UIRect.Screen);
        _cover.Rect.Hits = true;
        _cover.Object.SetActive(false);
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The tap after "quit" would fail if it were still run, so each case also shows that "quit"
    /// ends the script.
    /// </summary>
    [Theory]
    [InlineData("tap play")]
    [InlineData("tap PLAY")]
    [InlineData("drag 540 960 540 960 0.1")]
    public void Commands_act_like_a_player(string command) => Run("wait 0.1", command, "expect answer Played", "quit", "tap nothing");

    /// <summary>Such as what a server says.</summary>
    [Fact]
    public void A_text_may_come_a_while_after_it_is_expected()
    {
        // Not awaited: the delay passes while Run drives the frames, and "expect" has to keep
        // looking for at least those 3 seconds.
        Answer().Forget();
        Run("expect answer Played");

        async Task Answer()
        {
            await Delay.Seconds(3);
            _answer.Text = "Played";
        }
    }

    [Theory]
    [InlineData("tap play", "\"Screen/cover\" lies on top of it.")]
    [InlineData("tap stop", "nothing of this name or text is shown.")]
    [InlineData("wait Garage 0.5", "it did not appear within 0.5 seconds.")]
    [InlineData("expect answer Played", "it has no text.")]
    [InlineData("hold W x", "\"x\" is no number.")]
    [InlineData("read cover", "\"cover\" is still there after 100 taps.")]
    [InlineData("jump", "there is no such command.")]
    public void A_failing_command_says_which_and_why(string command, string reason)
    {
        _cover.Object.SetActive(true);
        var error = Assert.Throws<ScriptException>(() => Run("# a comment", command));
        Assert.StartsWith($"test:2: {command}: {reason}", error.Message);
    }

    [Theory]
    [InlineData("Fits", "")]
    [InlineData("Does not fit into its place", "\"Does not fit into its place\" is ")]
    [InlineData("<sprite=1>500\n", "\"<sprite=1>500\n\" is ")]
    public void Texts_that_are_too_large_for_their_place_are_found(string text, string found)
    {
        (_answer.Font, _answer.Text, _answer.Wrap, _answer.Rect.Size) = ("40", text, false, new Vector2(400, 60));
        _world.Loop.Frames(1);
        var output = new StringWriter();
        new TextCheck(_world).Write(output);
        Assert.StartsWith(found, output.ToString());
        // Every text starts with the empty one, so the line above proves nothing for a text that
        // fits; this one demands that nothing at all is written then.
        Assert.Equal(found.Length == 0, output.ToString().Length == 0);
    }

    /// <summary>The first name has half left a strip on a plate, the second one is seen.</summary>
    [Fact]
    public void What_has_scrolled_out_of_a_strip_does_not_stick_out_of_its_plate()
    {
        var plate = _canvas.Add<Panel>("plate", size: new Vector2(400, 200));
        plate.Fill = Drellix.Engine.Rendering.Colour.White;
        var strip = plate.Rect.Add<Scroll>("strip", size: new Vector2(400, 100));
        strip.Axis = ScrollAxis.Horizontal;
        var names = strip.Rect.Add<Panel>("names", size: new Vector2(900, 100));
        foreach (float x in (float[])[-350, 0]) names.Rect.Add<Label>("name", at: new Vector2(x, 0), size: new Vector2(200, 100)).Text = "Tuning kit";
        _world.Loop.Frames(1);
        // Set between two frames, so that the check sees the places after scrolling.
        strip.Offset = new Vector2(150, 0);
        _world.Loop.Frames(1);
        var output = new StringWriter();
        new TextCheck(_world).Write(output);
        Assert.Empty(output.ToString());
    }

    void Run(params string[] lines)
    {
        var script = new Script(_world, "test", lines);
        // The limit turns a script that hangs into a failed test. A command that fails throws out
        // of Advance, and so out of Run, to the caller.
        for (int i = 0; i < 20000 && !script.IsOver; i++)
        {
            script.Advance();
            _world.Loop.Frames(1);
        }
        Assert.True(script.IsOver);
    }
}
