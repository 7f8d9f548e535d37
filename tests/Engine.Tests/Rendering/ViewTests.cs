/*
 * Tests how objects learn that they come into view or leave it, and how sprites are listed and
 * drawn between steps. The constructor places a camera and a thing that starts out of its sight at
 * a height of 60. The tests then move, hide or step that thing, run frames so that the view is
 * judged anew, and read what its Listener wrote to the trace.
 */
namespace Drellix.Engine.Tests.Rendering;

public sealed class ViewTests : WorldTest
{
    sealed class Listener : Component, IViewListener
    {
        public void OnCameIntoView() => TraceHolder.Current.Add("in");

        public void OnLeftView() => TraceHolder.Current.Add("out");
    }

    readonly SceneObject _thing;

    public ViewTests()
    {
        var camera = new SceneObject("Camera");
        camera.Transform.Place(new Vector3(0, -18.5f, -36.7f), Rotations.FromEuler(-30, 0, 0));
        camera.Add<Camera>();
        _thing = new SceneObject("Thing");
        _thing.Transform.Position = new Vector3(0, 60, 0);
        _thing.Add<Listener>();
    }

    [Fact]
    public void An_object_hears_once_when_it_comes_and_when_it_has_gone()
    {
        // Two looks on one object count as one.
        _thing.Add<Sprite>();
        _thing.Add<ViewArea>();
        World.Loop.Frames(2);
        // Being out of sight from the start must not be reported as leaving.
        Assert.Equal("", TakeTrace());
        _thing.Transform.Position = new Vector3(0, 5, 0);
        World.Loop.Frames(2);
        Assert.Equal("in", TakeTrace());
        _thing.Transform.Position = new Vector3(40, 5, 0);
        World.Loop.Frames(2);
        Assert.Equal("out", TakeTrace());
    }

    [Fact]
    public void Hiding_counts_as_leaving()
    {
        _thing.Add<ViewArea>();
        _thing.Transform.Position = default;
        World.Loop.Frames(1);
        _thing.SetActive(false);
        // No frame runs between hiding and this check, so the call itself has to report the
        // leaving.
        Assert.Equal("in out", TakeTrace());
        _thing.SetActive(true);
        World.Loop.Frames(1);
        Assert.Equal("in", TakeTrace());
    }

    [Fact]
    public void Leaving_keeps_the_order_of_the_others()
    {
        var sprites = Enumerable.Range(0, 5).Select(i => new SceneObject($"{i}").Add<Sprite>()).ToArray();
        sprites[1].Enabled = false;
        sprites[3].Object.Destroy();
        World.Loop.Frames(1);
        sprites[1].Enabled = true;
        // Filling a hole with the last item would give 0 4 2 1. The sprite that was switched on
        // again joins at the end.
        Assert.Equal("0 2 4 1", string.Join(' ', World.Scenery.Sprites.Items.ToArray().Select(sprite => sprite!.Object.Name)));
    }

    [Fact]
    public void What_steps_move_is_drawn_evenly()
    {
        var look = _thing.Add<Sprite>();
        _thing.Transform.Position = default;
        World.Loop.During(StepPhase.Hooks, () => _thing.Transform.Position += new Vector3(0.1f, 0, 0));
        World.Loop.Frames(10);
        float before = 0;
        for (int frame = 0; frame < 12; frame++)
        {
            World.Loop.Frames(1);
            float drawn = (_thing.Transform.Position + look.Behind).X;
            // Steps run 50 times a second and frames 60 times, so the position alone moves by 0.1
            // in some frames and not at all in others. With Behind added, each frame has to
            // advance by 0.1 * 50 / 60, about 0.083. The first round only sets the value to
            // compare with.
            if (frame > 0) Assert.Equal(0.1f * 50 / 60, drawn - before, 0.002f);
            before = drawn;
        }
    }
}
