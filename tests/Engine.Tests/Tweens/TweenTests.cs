/*
 * Moves one object with tweens and checks its position, the callbacks and the handles as time is
 * advanced by hand. Most tests start a tween on the shared transform, advance the loop by frames
 * or seconds, and compare the result. Callbacks write to Trace where their order matters, and
 * TakeTrace hands over what has gathered so far. The tests reach from clocks, eases and loops
 * through kills and sequences to routines that wait and to garbage.
 */
namespace Drellix.Engine.Tests.Tweens;

public class TweenTests : WorldTest
{
    readonly Transform _at;

    /// <summary>
    /// xUnit makes a new instance for each test case, so each begins with an object of its own at
    /// the origin.
    /// </summary>
    public TweenTests() => _at = new SceneObject("thing").Transform;

    [Theory]
    [InlineData(Clock.Scaled, 1, 30, 0.5f)]
    [InlineData(Clock.Scaled, 0, 30, 0f)]
    [InlineData(Clock.Real, 0, 30, 0.5f)]
    [InlineData(Clock.Step, 1, 30, 0.5f)]
    [InlineData(Clock.Scaled, 1, 60, 1f)]
    public void Each_clock_moves_its_own_tweens(Clock clock, float scale, int frames, float expected)
    {
        World.Time.Scale = scale;
        var run = _at.MoveTo(new Vector3(1, 0, 0), 1).WithEase(Ease.Linear).On(clock);
        World.Loop.Frames(frames);
        // The tolerance is a little more than one frame, which moves the object by 1/60 or about
        // 0.017.
        Assert.Equal(expected, _at.Position.X, 0.021f);
        Assert.Equal(expected < 1, run.IsActive);
    }

    [Fact]
    public void Every_ease_begins_at_0_and_ends_at_1()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, ease.At(0), 1e-3f);
            Assert.Equal(1, ease.At(1), 1e-3f);
            // Eases may overshoot, so only leaps are ruled out: no hundredth of the time may
            // change the value by 0.15 or more.
            for (float t = 0; t < 1; t += 0.01f) Assert.True(MathF.Abs(ease.At(t + 0.01f) - ease.At(t)) < 0.15f, $"{ease} leaps at {t}");
        }
        // The first half of this ease is 2t², which gives 0.125 at 0.25. In the curve below, 0.6
        // lies halfway between the points at 0.2 and 1, so its value is 0.5.
        Assert.True(Easing.TryParse("in-out-quad", out var named) && named.At(0.25f) == 0.125f);
        Assert.True(Easing.TryParse("0 0, 0.2 1, 1 0", out var curve) && MathF.Abs(curve.At(0.6f) - 0.5f) < 1e-5f);
        Assert.False(Easing.TryParse("quick", out _));
        // The times of a curve's points may not go backwards.
        Assert.False(Curve.TryParse("0.5 1, 0.2 1", out _));
    }

    /// <summary>
    /// A pass takes two of the six seconds. Restart is back at 0 when a pass ends, BackAndForth
    /// runs its second pass in reverse, and Incremental adds 2 with each pass and so ends at 6.
    /// </summary>
    [Theory]
    [InlineData(LoopKind.Restart, "1 0 1 0 1 2", 2f)]
    [InlineData(LoopKind.BackAndForth, "1 2 1 0 1 2", 2f)]
    [InlineData(LoopKind.Incremental, "1 2 3 4 5 6", 6f)]
    public void Loops_go_on_as_their_kind_says(LoopKind kind, string expected, float end)
    {
        int ends = 0;
        var run = _at.MoveTo(new Vector3(2, 0, 0), 2).WithEase(Ease.Linear).On(Clock.Real).Loop(3, kind).OnComplete(() => ends++);
        for (int i = 0; i < 6; i++)
        {
            World.Loop.Advance(1);
            Trace.Add(MathF.Round(_at.Position.X).ToString());
        }
        Assert.Equal(expected, TakeTrace());
        // OnComplete comes once after the third pass, not after each.
        Assert.Equal((1, end, false), (ends, _at.Position.X, run.IsActive));
    }

    [Fact]
    public void Killing_and_destroying_end_a_tween_as_promised()
    {
        void Start() => _at.MoveTo(new Vector3(2, 0, 0), 2).On(Clock.Real).OnComplete(() => Trace.Add("end"));
        Start();
        World.Loop.Advance(0.5f);
        _at.Object.SetActive(false);
        float before = _at.Position.X;
        World.Loop.Advance(0.5f);
        Assert.True(_at.Position.X > before, "a hidden target goes on");

        // Without "complete" the tween stops where it is and its callback is dropped, as the empty
        // trace and the position below 2 show.
        World.Tweens.KillAll(_at.Object);
        World.Loop.Advance(2);
        Assert.Equal("", TakeTrace());
        Assert.True(_at.Position.X < 2);

        Start();
        // With "complete" the target jumps to the end value and the callback runs before KillAll
        // returns.
        World.Tweens.KillAll(_at.Object, complete: true);
        Assert.Equal("end", TakeTrace());
        Assert.Equal(2, _at.Position.X);

        Start();
        _at.Object.Destroy();
        World.Loop.Advance(3);
        Assert.Equal("", TakeTrace());
    }

    [Fact]
    public void What_a_completion_begins_outlives_the_kill_that_completed()
    {
        TweenRun next = default;
        // The callback starts a tween on the same target while the kill is still at work, and the
        // kill may not take that one with it.
        _at.MoveTo(Vector3.One, 1).OnComplete(() => next = _at.MoveTo(Vector3.Zero, 1));
        _at.KillTweens(complete: true);
        Assert.True(next.IsActive);
        Assert.Equal(Vector3.One, _at.Position);
    }

    [Fact]
    public void An_old_handle_never_touches_the_next_tween()
    {
        var old = _at.MoveTo(Vector3.One, 1).On(Clock.Real);
        // Lasts as long as the tween, so the old handle belongs to a finished run when it is
        // killed below.
        World.Loop.Advance(1);
        var next = _at.MoveTo(Vector3.Zero, 1).On(Clock.Real);
        old.Kill();
        Assert.True(next.IsActive);
    }

    [Fact]
    public void Sequences_play_parts_in_order_whatever_the_length_of_a_frame()
    {
        void Play(float frame)
        {
            // The round before left the object at x 4 and y 3, so each starts from the origin
            // again.
            _at.Position = default;
            var nested = World.Tweens.Sequence(_at).Append(_at.MoveTo(Axis.Y, 3, 1)).Call(() => Trace.Add("y" + _at.Position.Y));
            // One pass lasts 2.5 s: 1 s of moving with the scaling beside it, 0.5 s of rest and 1
            // s for the nested sequence. The call at 1.2 s falls into the rest although it is
            // added last. Two passes take 5 s, which the limit of 5.1 s below covers.
            World.Tweens.Sequence(_at).On(Clock.Real).Loop(2).OnComplete(() => Trace.Add("end"))
                .Append(_at.MoveTo(Axis.X, 4, 1).OnComplete(() => Trace.Add("x" + _at.Position.X)))
                .Join(_at.ScaleTo(2, 0.5f)).Interval(0.5f).Append(nested).CallAt(1.2f, () => Trace.Add("call"));
            for (float time = 0; time < 5.1f; time += frame) World.Loop.Advance(frame);
        }
        // The frame of 6 s is longer than both passes together, so a single advance must still
        // make each call in order and with the part's end value in place.
        foreach (float frame in new[] { 0.1f, 0.7f, 6 })
        {
            Play(frame);
            Assert.Equal("x4 call y3 x4 call y3 end", TakeTrace());
        }
    }

    [Fact]
    public void Hits_and_shakes_come_to_rest_where_they_began()
    {
        _at.LocalPosition = Vector3.One;
        var starts = new Func<TweenRun>[]
        {
            () => _at.PunchPosition(new Vector3(0.5f, 0, 0), 0.5f), () => _at.ShakePosition(0.5f, Vector3.One),
            () => _at.JumpTo(new Vector3(1, 1, 1), 2, 2, 0.5f),
        };
        foreach (var start in starts)
        {
            start();
            float far = 0;
            for (int i = 0; i < 31; i++)
            {
                World.Loop.Frames(1);
                far = MathF.Max(far, Vector3.Distance(Vector3.One, _at.LocalPosition));
            }
            // The lower limit proves that something moved at all, and the upper one leaves room
            // for the jump's height of 2.
            Assert.InRange(far, 0.25f, 2.01f);
            Assert.Equal(0, Vector3.Distance(Vector3.One, _at.LocalPosition), 1e-5f);
        }
    }

    [Fact]
    public void Values_are_whole_where_they_must_be_and_exact_where_they_are_large()
    {
        // A float has 24 bits for its digits and couldn't hold such numbers exactly. The target is
        // 2^53 - 1.
        long cash = 9_007_199_254_740_001;
        int count = 0;
        var seen = new List<int>();
        World.Tweens.To(_at, () => cash, value => cash = value, 9_007_199_254_740_991, 0.1f);
        // The setter notes each value it is given, so a skipped or repeated-out-of-order whole
        // number would show in the list.
        World.Tweens.To(_at, () => count, value => seen.Add(count = value), 3, 1).WithEase(Ease.Linear);
        World.Loop.Frames(61);
        Assert.Equal(9_007_199_254_740_991, cash);
        Assert.Equal([0, 1, 2, 3], seen.Distinct());
    }

    [Fact]
    public void Routines_wait_for_tweens()
    {
        var owner = _at.Object.Add<Tracer>();
        Trace.Clear();
        IEnumerator<Wait> Go()
        {
            yield return Wait.For(_at.MoveTo(Vector3.One, 0.1f));
            Trace.Add("routine");
        }
        owner.StartRoutine(Go());
        // The tween lasts six frames, so five are too few and the five after them are enough.
        World.Loop.Frames(5);
        Assert.DoesNotContain("routine", Trace);
        World.Loop.Frames(5);
        Assert.Contains("routine", Trace);
    }

    [Fact]
    public void Tweens_over_static_properties_allocate_nothing()
    {
        void Play()
        {
            for (int i = 0; i < 50; i++)
            {
                _at.PunchScale(Vector3.One, 0.2f);
                World.Tweens.Sequence(_at).Append(_at.MoveTo(Vector3.One, 0.1f)).Append(_at.TurnTo(new Vector3(0, 0, 90), 0.1f));
                World.Loop.Frames(1);
            }
            // 20 frames outlast the 0.2 s of the last tweens, so no round leaves running ones to
            // the next.
            World.Loop.Frames(20);
        }
        // Rounds of the same size run first, so that storage which grows with the number of tweens
        // has grown before the measurement.
        for (int i = 0; i < 40; i++) Play();
        Garbage.ExpectNone(() => Play());
    }
}
