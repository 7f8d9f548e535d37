/*
 * Checks when waits, delays, streams and routines go on, and what stops them. The tests drive the
 * world's loop by hand, either by a number of frames or by a given time, so that results can be
 * counted exactly. Local async methods and iterators begin a wait and note when they continue. The
 * first tests cover frames, rhythms, pauses and unseen time, the later ones the end of a
 * component, a scene or a whole world.
 */
namespace Drellix.Engine.Tests.Timing;

public class WaitTests : WorldTest
{
    [Fact]
    public void Frame_waits_are_exact_whichever_phase_asks()
    {
        var ends = new Dictionary<string, long>();
        async Task Ask(string phase)
        {
            long start = World.Time.Frame;
            await Delay.Frames(2);
            ends[phase] = World.Time.Frame - start;
        }
        bool asked = false;
        foreach (var phase in Enum.GetValues<FramePhase>())
            World.Loop.During(phase, () => { if (!asked) Ask(phase.ToString()).Forget(); });
        // The entry of 0 marks the step as having asked, in case one frame holds several steps.
        // The true count replaces it when the wait ends.
        World.Loop.During(StepPhase.Contacts, () => { if (!asked && !ends.ContainsKey("step")) { ends["step"] = 0; Ask("step").Forget(); } });
        World.Loop.Advance(0.02f);
        // Set only after a whole frame, so that each phase has asked once and the four frames that
        // follow start no new waits.
        asked = true;
        World.Loop.Frames(4);
        // The one more is the entry "step", which was asked from within a step.
        Assert.Equal(Enum.GetValues<FramePhase>().Length + 1, ends.Count);
        Assert.All(ends, end => Assert.Equal(2, end.Value));
    }

    /// <summary>Who waits for work that no thread has begun yet does it himself, and some work needs a world of its own.</summary>
    [Fact]
    public void A_world_that_ends_gives_way_to_the_one_before()
    {
        using (new World())
        {
        }
        Assert.Same(World, World.Current);
    }

    [Fact]
    public void A_run_that_repeats_goes_on_in_the_next_frame_however_long_a_worker_takes()
    {
        World.Loop.Repeats = true;
        long start = 0, end = 0;
        async Task Ask()
        {
            start = World.Time.Frame;
            // The worker sleeps 30 ms of real time, yet the result must arrive exactly one frame
            // later. The loop therefore has to wait for the worker instead of running ahead.
            await Workers.Run(() => Thread.Sleep(30));
            end = World.Time.Frame;
        }
        World.Loop.Frames(1);
        Ask().Forget();
        World.Loop.Frames(3);
        Assert.Equal(start + 1, end);
    }

    [Fact]
    public void Rhythms_carry_their_overshoot()
    {
        var owner = new SceneObject("bomber").Add<Tracer>();
        int bombs = 0, ticks = 0;
        IEnumerator<Wait> Drop()
        {
            while (true)
            {
                yield return Wait.Seconds(0.025f);
                bombs++;
            }
        }
        owner.StartRoutine(Drop());
        World.Streams.Interval(0.025f, Clock.Scaled).Listen(owner, _ => ticks++);
        // 600 frames are 10 s, which hold 400 spans of 0.025 s. If each span began at the frame
        // that ended the last, it would take two frames and only 300 would fit. One less is
        // allowed for rounding.
        World.Loop.Frames(600);
        Assert.InRange(bombs, 399, 400);
        Assert.InRange(ticks, 399, 400);
    }

    [Fact]
    public void At_time_scale_0_only_frames_and_real_time_go_on()
    {
        var done = new List<string>();
        async Task Ask(string name, Task wait)
        {
            await wait;
            done.Add(name);
        }
        World.Time.Scale = 0;
        Ask("scaled", Delay.Seconds(0.01f)).Forget();
        Ask("step", Delay.For(Wait.Step)).Forget();
        Ask("real", Delay.RealSeconds(0.05f)).Forget();
        Ask("frame", Delay.NextFrame()).Forget();
        long steps = World.Time.Step;
        // Ten frames last about 0.17 s, more than the 0.05 s of the real wait, so "scaled" and
        // "step" are missing only because of the scale.
        World.Loop.Frames(10);
        Assert.Equal(["frame", "real"], done);
        Assert.Equal(steps, World.Time.Step);
        World.Time.Scale = 1;
        World.Loop.Frames(3);
        Assert.Equal(4, done.Count);
    }

    [Fact]
    public void In_a_pause_nothing_on_the_field_starts_or_goes_on_but_screens_do()
    {
        var done = new List<string>();
        World.Time.Scale = 0;
        Begin(new SceneObject("unit"));
        Begin(UIRect.Make("screen").Object);
        World.Loop.Frames(3);
        // Sorted, because the order of the two doesn't matter here.
        Assert.Equal(["screen met", "screen started"], done.Order());
        World.Time.Scale = 1;
        World.Loop.Frames(1);
        Assert.Equal(4, done.Count);

        void Begin(SceneObject place)
        {
            var part = place.Add<Tracer>();
            part.OnHook = hook =>
            {
                if (hook == "started") done.Add($"{place.Name} started");
            };
            // The condition is true from the start, so nothing but the pause can hold the action
            // back.
            part.Later(Wait.Until(static () => true), () => done.Add($"{place.Name} met"));
        }
    }

    /// <summary>The countdown after a pause would else be over before anybody has seen it.</summary>
    [Fact]
    public void While_no_picture_is_shown_only_clocks_go_on()
    {
        var owner = new SceneObject("countdown").Add<Tracer>();
        int seconds = 0;
        bool isOver = false;
        World.Streams.Interval(1, Clock.Real).Listen(owner, _ => seconds++);
        owner.Later(Wait.RealSeconds(1), () => isOver = true);
        World.Loop.Frames(6);
        // Passes 0.1 s that is seen and 5 s that is not. With the twelve frames around it the
        // delay has known just 0.3 s, while the interval has counted the 5 s too.
        World.Loop.Advance(0.1f, unseen: 5);
        World.Loop.Frames(6);
        Assert.Equal(5, seconds);
        Assert.False(isOver);
        // 48 frames add 0.8 s, which brings the delay to about 1.1 s and past its end.
        World.Loop.Frames(48);
        Assert.True(isOver);
    }

    [Fact]
    public void A_wait_that_begins_in_a_step_lasts_as_long_after_many_pauses()
    {
        bool isPausing = true;
        float begun = 0, lasted = 0;
        async Task Ask()
        {
            begun = World.Time.RealNow;
            await Delay.Seconds(0.5f);
            lasted = World.Time.RealNow - begun;
        }
        // Switches between 0 and 1 at each frame while isPausing holds, which makes 200 pauses in
        // 400 frames. Afterwards the scale stays 1.
        World.Loop.During(FramePhase.Input, () => World.Time.Scale = isPausing && World.Time.Scale > 0 ? 0 : 1);
        World.Loop.During(StepPhase.Hooks, () => { if (!isPausing && begun == 0) Ask().Forget(); });
        World.Loop.Frames(400);
        isPausing = false;
        World.Loop.Frames(60);
        // Half a second, give or take a little more than two frames, so an error gathered over the
        // pauses would show.
        Assert.InRange(lasted, 0.46f, 0.54f);
    }

    [Fact]
    public void All_routines_of_a_component_end_also_when_the_end_of_one_ends_others()
    {
        var (owner, helper) = (new SceneObject("owner").Add<Tracer>(), new SceneObject("helper").Add<Tracer>());
        int running = 0;
        IEnumerator<Wait> Work(Action? end = null)
        {
            running++;
            try
            {
                while (true) yield return Wait.Step;
            }
            finally
            {
                // Stopping a routine has to dispose its iterator, or this block wouldn't run and
                // the count would stay up.
                running--;
                end?.Invoke();
            }
        }
        owner.StartRoutine(Work());
        for (int i = 0; i < 3; i++) helper.StartRoutine(Work());
        // Its end stops the helper's four, no three, routines while the owner is still going
        // through its own, so the two stops are nested.
        owner.StartRoutine(Work(helper.StopRoutines));
        owner.StopRoutines();
        Assert.Equal(0, running);
    }

    [Fact]
    public void Whoever_is_destroyed_does_nothing_more_that_he_put_off()
    {
        var owner = new SceneObject("enemy").Add<Tracer>();
        bool hasShot = false;
        // Shorter than a frame, so the action would fall due within the three frames if the owner
        // lived on.
        owner.Later(Wait.Seconds(0.01f), () => hasShot = true);
        World.Loop.During(FramePhase.Frame, owner.Object.Destroy);
        World.Loop.Frames(3);
        Assert.False(hasShot);
    }

    [Fact]
    public void A_task_without_a_token_ends_with_the_scene()
    {
        bool wentOn = false;
        async Task Run()
        {
            await Delay.Seconds(1);
            wentOn = true;
        }
        var task = Run();
        World.Scenes.Unload(World.Scenes.Active);
        // 100 frames are more than the second waited for, so the task would have gone on if
        // unloading the scene hadn't cancelled it.
        World.Loop.Frames(100);
        Assert.True(task.IsCanceled);
        Assert.False(wentOn);
    }

    /// <summary>A scene on its way would save the player once more, when the next run of the game may be reading already.</summary>
    [Fact]
    public void Nothing_goes_on_when_its_world_has_ended()
    {
        bool wentOn = false;
        async Task Run()
        {
            try
            {
                await Delay.Seconds(1, World.LifeToken);
            }
            finally
            {
                // Stands in a finally block so that a wait ended by cancellation would count as
                // going on too. Disposing the world must leave the method where it waits.
                wentOn = true;
            }
        }
        Run().Forget();
        World.Dispose();
        Assert.False(wentOn);
    }

    [Fact]
    public void Streams_end_with_their_component_and_may_be_disposed_in_their_own_tick()
    {
        var owner = new SceneObject("owner").Add<Tracer>();
        int ticks = 0, once = 0;
        World.Streams.EveryFrame.Listen(owner, _ => ticks++);
        IDisposable? self = null;
        self = World.Streams.EveryFrame.Listen(owner, _ => { once++; self!.Dispose(); });
        World.Loop.Frames(3);
        owner.Object.SetActive(false);
        World.Loop.Frames(3);
        owner.Object.Destroy();
        World.Loop.Frames(3);
        // The six ticks are three frames shown and three hidden, since hiding doesn't end a stream
        // but destroying does. The other listener disposed itself in its first tick.
        Assert.Equal((6, 1), (ticks, once));
    }
}
