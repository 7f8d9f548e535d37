/*
 * Tests the order and number of hooks that components receive from creation to destruction,
 * including changes made from within a hook. Tracer and EarlyTracer write the object's name and
 * the hook to the shared trace, and EarlyTracer comes first within a pass. OnHook lets a test act
 * in the middle of a pass. TakeTrace returns what was written and empties the trace, so each check
 * covers only what happened since the last one.
 */
namespace Drellix.Engine.Tests.Scenes;

public class LifecycleTests : WorldTest
{
    SceneObject Make(string name, Transform? parent = null) => new(name, parent);

    [Fact]
    public void Created_hooks_of_a_tree_run_before_its_first_enabled_hook()
    {
        var top = Make("a");
        // While the top is inactive, adding components calls no hooks, so both objects get theirs
        // together when it is switched on.
        top.SetActive(false);
        top.Add<Tracer>();
        Make("b", top.Transform).Add<EarlyTracer>();
        top.SetActive(true);
        Assert.Equal("b.created a.created b.on a.on", TakeTrace());

        World.Loop.Frames(1);
        Assert.Equal("b.started a.started b.frame a.frame", TakeTrace());

        top.SetActive(false);
        top.SetActive(true);
        // Switching off and on again repeats neither created nor started.
        Assert.Equal("b.off a.off b.on a.on", TakeTrace());
    }

    [Fact]
    public void A_destroyed_object_is_missing_at_once_and_ends_with_the_frame()
    {
        var one = Make("one");
        var tracer = one.Add<Tracer>();
        World.Loop.Frames(1);
        Trace.Clear();

        one.Destroy();
        Assert.False(tracer.IsAlive());
        Assert.Null(one.Get<Tracer>());
        // The object already counts as gone, but its last hooks wait for the end of the frame, and
        // it gets no frame hook before them.
        Assert.Empty(Trace);
        World.Loop.Frames(1);
        Assert.Equal("one.off one.destroyed", TakeTrace());
    }

    [Fact]
    public void A_component_ends_once_and_takes_along_what_it_owned_while_it_was_off()
    {
        var shot = new SceneObject("shot").Add<Tracer>();
        shot.Enabled = false;
        using var owned = new CancellationTokenSource();
        // Cancelling the token would write "kept" if this registration were still alive. It shows
        // that the component disposes what it owns even though it was off.
        shot.Own(owned.Token.Register(() => Trace.Add("kept")));
        TakeTrace();
        shot.Destroy();
        // The component is now due to end twice, by its own Destroy and with its scene, yet
        // destroyed may come only once. There is no off, because it was off already.
        World.Scenes.Unload(World.Scenes.Active);
        World.Loop.Frames(1);
        owned.Cancel();
        Assert.Equal("shot.destroyed", TakeTrace());
    }

    [Fact]
    public void What_joins_a_pass_is_called_in_the_next_and_what_leaves_no_more()
    {
        var last = Make("last");
        var first = Make("first").Add<EarlyTracer>();
        last.Add<Tracer>();
        World.Loop.Frames(1);
        Trace.Clear();

        first.OnHook = hook =>
        {
            if (hook != "frame") return;
            // Clearing the hook makes the change happen in the first frame only.
            first.OnHook = null;
            last.SetActive(false);
            Make("new").Add<Tracer>();
        };
        World.Loop.Frames(1);
        // The object switched off by the hook loses its turn in the running pass. The new one is
        // created and enabled at once, but gets neither started nor frame before the next frame.
        Assert.Equal("first.frame last.off new.created new.on", TakeTrace());
        World.Loop.Frames(1);
        Assert.Equal("new.started first.frame new.frame", TakeTrace());
    }

    [Fact]
    public void What_comes_while_others_start_starts_before_its_own_first_frame()
    {
        var first = Make("first").Add<EarlyTracer>();
        first.OnHook = hook =>
        {
            if (hook == "started") Make("new").Add<Tracer>();
        };
        Trace.Clear();
        World.Loop.Frames(1);
        // Made while others start, the new object still joins this frame's pass, and its started
        // is slipped in right before its first frame hook.
        Assert.Equal("first.started new.created new.on first.frame new.started new.frame", TakeTrace());
    }

    [Fact]
    public void A_game_may_quit_within_its_frame()
    {
        // The label, body, agent and camera are there so that several systems have work left when
        // the world ends under them.
        var canvas = UIRect.Make("Canvas");
        canvas.Add<Label>("Text").Text = "Bye";
        Make("body").Add<Body>();
        Make("walker").Add<PathAgent>();
        Make("eye").Add<Camera>();
        Make("quitter").Add<EarlyTracer>().OnHook = hook =>
        {
            if (hook == "frame") World.Quit();
        };
        World.Loop.Frames(1);
        // Splitting drops what came before the first frame. The rest shows that off and destroyed
        // still arrive within the frame that quits.
        Assert.Equal("quitter.frame quitter.off quitter.destroyed", TakeTrace().Split("started ")[1]);
        Assert.DoesNotContain(World.Log.Lines, static line => line.Level == LogLevel.Error);
    }

    [Fact]
    public void A_failing_hook_is_logged_with_its_owner_and_the_others_go_on()
    {
        // Created and on have already run when the hook is set, so the failures come from the
        // hooks of the next frame.
        Make("bad").Add<Tracer>().OnHook = _ => throw new InvalidOperationException("broken");
        Make("good").Add<Tracer>();
        Trace.Clear();
        World.Loop.Frames(1);
        Assert.Contains("good.frame", Trace);
        Assert.Contains(World.Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("bad") && line.Text.Contains("broken"));
    }

    [Fact]
    public void Moving_below_an_inactive_parent_switches_off_and_keeps_the_place()
    {
        var parent = Make("parent");
        parent.Transform.Position = new Vector3(5, 0, 0);
        // With the parent both moved and turned, the place is kept only if the local position is
        // worked out anew.
        parent.Transform.Euler = new Vector3(0, 0, 90);
        parent.SetActive(false);
        var child = Make("child");
        child.Transform.Position = new Vector3(1, 2, 3);
        child.Add<Tracer>();
        Trace.Clear();

        child.Transform.SetParent(parent.Transform);
        Assert.Equal("child.off", TakeTrace());
        Assert.True(Vectors.AreEqual(new Vector3(1, 2, 3), child.Transform.Position));
        // The object's own switch stays on; it is inactive only through its parent. That is why
        // leaving the parent brings it back without SetActive.
        Assert.True(child.IsSwitchedOn);
        Assert.False(child.IsActive);

        child.Transform.SetParent(null, keepWorld: false);
        Assert.Equal("child.on", TakeTrace());
    }

    [Fact]
    public void A_routine_ends_when_its_object_is_hidden_but_not_when_only_the_component_is_off()
    {
        var runner = Make("runner").Add<Tracer>();
        int ticks = 0;
        IEnumerator<Wait> Tick()
        {
            while (true)
            {
                ticks++;
                yield return Wait.NextFrame;
            }
        }
        var routine = runner.StartRoutine(Tick());
        // Starting a routine runs it up to its first yield at once, before any frame.
        Assert.Equal(1, ticks);
        runner.Enabled = false;
        World.Loop.Frames(2);
        // Two frames add two ticks although the component is off.
        Assert.Equal(3, ticks);
        runner.Object.SetActive(false);
        World.Loop.Frames(2);
        Assert.Equal(3, ticks);
        Assert.True(routine.IsDone);

        runner.Object.SetActive(true);
        routine = runner.StartRoutine(Tick());
        runner.Destroy();
        World.Loop.Frames(2);
        // Only the tick of the start was added, so destroying the component ends its routine
        // before the next frame.
        Assert.Equal(4, ticks);
        Assert.True(routine.IsDone);
    }
}
