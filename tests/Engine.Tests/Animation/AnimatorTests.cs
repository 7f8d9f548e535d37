/*
 * Tests the Animator with motions written as XML: changes of state, blended clips, tracks, events,
 * speeds and layers. Most tests get their figure from Make and drive it with numbers, switches and
 * triggers. Time passes only through World.Loop, 60 frames to a second, so the counts of frames
 * follow from the times in the XML. Stepper and TestBehaviour note their calls in the shared
 * trace, which TakeTrace gives as text.
 */
using Drellix.Engine.Tests.Content;

namespace Drellix.Engine.Tests.Animation;

public class AnimatorTests : ContentTest
{
    /// <summary>
    /// The tests lean on these numbers. A Go with blend="0" changes at once, one without it crosses
    /// over for some frames. "left" and "right" hold the figure at x = 1 and x = 3 and last 1 and 3
    /// seconds, so place and length show how they are mixed.
    /// </summary>
    const string Figure = """
        <Motions name="Figure" numbers="Move, Kind" switches="IsDead" triggers="Shoot">
          <Clip name="stand" time="1"/>
          <Clip name="walk" time="1" loop="true"><Track name="Leg" turn="0 0 0 0, 0.5 0 0 40, 1 0 0 0"/><Event time="0.5" do="Step 2"/></Clip>
          <Clip name="fire" time="0.4"><Track name="Gun" at="0 0, 0.1 0 0 -1, 0.4 0"/><Event time="0" do="Step"/></Clip>
          <Clip name="left" time="1"><Track name="this" at="0 1 0 0, 1 1 0 0"/></Clip>
          <Clip name="right" time="3"><Track name="this" at="0 3 0 0, 1 3 0 0"/></Clip>
          <Layer>
            <State name="idle" clip="stand"><Go to="move" when="Move above 0" blend="0"/></State>
            <State name="move" clip="walk"><Go to="idle" when="Move=0"/></State>
            <State name="shoot" clip="fire"><TestBehaviour/><Go to="idle" when="end" blend="0"/></State>
            <State name="dead" clip="left, right" by="Kind"/>
            <Any><Go to="dead" when="IsDead" blend="0"/><Go to="shoot" when="Shoot, !IsDead"/></Any>
          </Layer>
        </Motions>
        <Template name="Man"><Animator motions="Figure"/><Stepper/><Object name="Hip"><Object name="Leg"/></Object><Object name="Gun" at="0 1 2"/></Template>
        """;

    Animator Make()
    {
        Use(Figure);
        var made = World.Content.Make("Man")!.Get<Animator>()!;
        // A slip in the XML shows up here and not as a puzzling failure later on.
        Assert.Equal("", Faults);
        return made;
    }

    [Fact]
    public void States_follow_their_conditions_and_old_ones_stay_current_while_they_cross()
    {
        var animator = Make();
        Assert.Equal("idle", animator.State().Name);
        animator.SetNumber("Move", 1);
        World.Loop.Frames(1);
        Assert.Equal("move", animator.State().Name);
        animator.Trigger("Shoot");
        // The way to "shoot" has no blend of 0, so after 4 frames "move" is still the current
        // state, and after 8 it no longer is.
        World.Loop.Frames(4);
        Assert.Equal("move", animator.State().Name);
        World.Loop.Frames(4);
        Assert.Equal("shoot", animator.State().Name);
        // The shot lasts 0.4 s, or 24 frames. At its end the figure goes to "idle" and, as Move is
        // still 1, on to "move".
        World.Loop.Frames(30);
        Assert.Equal("move", animator.State().Name);
        animator.SetOn("IsDead");
        // Both ways out of any state are asked for at once; "shoot" also demands !IsDead, so
        // "dead" wins.
        animator.Trigger("Shoot");
        World.Loop.Frames(30);
        Assert.Equal("dead", animator.State().Name);

        // Switching the object off and on starts it afresh, in the first state and with its
        // switches cleared.
        animator.Object.SetActive(false);
        animator.Object.SetActive(true);
        Assert.Equal("idle", animator.State().Name);
        Assert.False(animator.IsSet(Animator.IdOf("IsDead")));
    }

    [Fact]
    public void Others_go_on_when_one_leaves()
    {
        // Make loads the motions once and the other two figures share them. The first is destroyed
        // and the second switched off, after which the third must still be moved on.
        var all = new[] { Make(), World.Content.Make("Man")!.Get<Animator>()!, World.Content.Make("Man")!.Get<Animator>()! };
        all[0].Object.Destroy();
        World.Loop.Frames(2);
        all[1].Object.SetActive(false);
        World.Loop.Frames(2);
        all[2].SetNumber("Move", 1);
        World.Loop.Frames(1);
        Assert.Equal("move", all[2].State().Name);
        Assert.Equal("", Faults);
    }

    [Theory]
    [InlineData(0f, 1f, 1f)]
    [InlineData(0.5f, 2f, 2f)]
    [InlineData(1f, 3f, 3f)]
    [InlineData(7f, 3f, 3f)]
    public void A_number_blends_clips_and_their_lengths(float kind, float place, float length)
    {
        // Kind 0.5 takes half of each clip: x = 0.5 * 1 + 0.5 * 3 = 2, and the length likewise. A
        // Kind of 7 is beyond the last clip and counts as 1.
        var animator = Make();
        animator.SetNumber("Kind", kind);
        animator.SetOn("IsDead");
        World.Loop.Frames(2);
        Assert.Equal(place, animator.Transform.LocalPosition.X, 1e-4f);
        Assert.Equal(length, animator.State().Length, 1e-4f);
    }

    [Fact]
    public void Clips_add_to_the_rest_pose_which_others_may_change()
    {
        var animator = Make();
        var (leg, gun) = (animator.Transform.FindDeep("Leg")!, animator.Transform.FindDeep("Gun")!);
        animator.SetNumber("Move", 1);
        World.Loop.Frames(1);
        // After half a second the track stands at 40 degrees. The 10 set from outside before each
        // frame are taken as the new rest pose, so the sum is 50 and does not grow from frame to
        // frame.
        for (int i = 0; i < 30; i++)
        {
            // Somebody else turns the leg while it walks.
            leg.LocalEuler = new Vector3(0, 0, 10);
            World.Loop.Frames(1);
        }
        Assert.Equal(50, leg.LocalEuler.Z, 0.5f);
        animator.SetNumber("Move", 0);
        World.Loop.Frames(20);
        // Once the walk has faded out, the rest pose set from outside is left, not the one from
        // the template.
        Assert.Equal(10, leg.LocalEuler.Z, 0.01f);

        animator.Play("shoot");
        // 6 frames are 0.1 s, where the track is at -1; the gun rests at z = 2, so it stands at 1.
        World.Loop.Frames(6);
        Assert.Equal(1, gun.LocalPosition.Z, 0.01f);
        animator.Enabled = false;
        // A disabled animator leaves the pose as it is. Enabled again, it plays the shot to its
        // end, and the gun returns to exactly 2.
        World.Loop.Frames(30);
        Assert.Equal(1, gun.LocalPosition.Z, 0.01f);
        animator.Enabled = true;
        World.Loop.Frames(30);
        Assert.Equal(2, gun.LocalPosition.Z);
    }

    [Fact]
    public void Events_and_behaviours_run_once_each_whatever_the_length_of_a_frame()
    {
        var animator = Make();
        animator.SetNumber("Move", 1);
        World.Loop.Frames(1);
        animator.Speed = 20;
        // One long frame of 0.1 s at speed 20 covers 2 s, which is two rounds of the walk, so its
        // event at 0.5 has to come twice.
        World.Loop.Advance(0.1f);
        Assert.Equal("2 2", TakeTrace());
        animator.Speed = 1;
        animator.Play("shoot");
        World.Loop.Frames(3);
        // The event at time 0 runs once, after the state is entered and before its first frame.
        Assert.Equal("enter 0 frame frame frame", TakeTrace());
        // With the 3 frames before, this makes 25, one more than the 24 of the clip, so the state
        // has been left.
        World.Loop.Frames(22);
        Assert.EndsWith("frame exit", TakeTrace());
    }

    [Fact]
    public void A_figure_plays_one_clip_through_and_goes_on_with_another()
    {
        Use("""
            <Motions name="Badge"><Clip name="appear" time="0.5"/><Clip name="shine" time="1" loop="true"/></Motions>
            <Template name="Rank"><Animator motions="Badge"/></Template>
            """);
        var animator = World.Content.Make("Rank")!.Get<Animator>()!;
        int over = 0;
        animator.PlayThrough("appear", "shine", () => over++);
        // "appear" takes 30 frames, so after 28 it is still playing and nothing has been called.
        World.Loop.Frames(28);
        Assert.Equal(("appear", 0), (animator.State().Name, over));
        World.Loop.Frames(90);
        Assert.Equal(("shine", 1), (animator.State().Name, over));

        animator.PlayThrough("appear", "shine", () => over++);
        // Playing something else breaks off the run, and its action is never called: the count
        // stays at 1.
        animator.Play("shine");
        World.Loop.Frames(90);
        Assert.Equal(("shine", 1), (animator.State().Name, over));
    }

    [Fact]
    public void Numbers_set_the_speed_of_a_state_and_weights_the_strength_of_a_layer()
    {
        Use("""
            <Motions name="Gun" numbers="ShootSpeed">
              <Clip name="fire" time="1" loop="true"><Event time="0.5" do="Step 1"/></Clip>
              <Clip name="lean" time="1"><Track name="this" at="0 4 0 0, 1 4 0 0"/></Clip>
              <Layer><State name="shoot" clip="fire" speed="ShootSpeed"/></Layer>
              <Layer weight="0"><State name="lean" clip="lean" speed="0.5"/></Layer>
            </Motions>
            <Template name="Turret"><Animator motions="Gun"/><Stepper/></Template>
            """);
        var animator = World.Content.Make("Turret")!.Get<Animator>()!;
        World.Loop.Frames(60);
        // ShootSpeed starts at 0, so the clip stands still and never reaches its event.
        Assert.Equal("", TakeTrace());
        animator.SetNumber("ShootSpeed", 3);
        animator.SetWeight(1, 0.25f);
        World.Loop.Frames(60);
        // At speed 3, one second holds three rounds, and so three events.
        Assert.Equal("1 1 1", TakeTrace());
        // A quarter of the weight gives a quarter of the track's 4.
        Assert.Equal(1, animator.Transform.LocalPosition.X, 1e-4f);
        // The second layer has run for 2 s at half speed. Its first second counts too, though its
        // weight was 0 then.
        Assert.Equal(1, animator.State(1).Time, 0.02f);
    }

    [Fact]
    public void A_hundred_and_fifty_soldiers_allocate_nothing()
    {
        // Called for the motions it loads; the figure it makes is one more beside the 150.
        Make();
        var animators = new Animator[150];
        for (int i = 0; i < animators.Length; i++)
        {
            animators[i] = World.Content.Make("Man")!.Get<Animator>()!;
            animators[i].SetNumber("Move", i % 2);
        }
        // Lets whatever is set up in the first frames happen before the measuring. Every second
        // figure walks, the others stand.
        World.Loop.Frames(120);
        Garbage.ExpectNone(() => World.Loop.Frames(60));
    }
}

/// <summary>
/// Receives the events of the clips: "Step" calls the method without a number and leaves a 0, "Step
/// 2" the other one with 2.
/// </summary>
sealed class Stepper : Component
{
    public void Step() => TraceHolder.Current.Add("0");

    public void Step(int foot) => TraceHolder.Current.Add(foot.ToString());
}

/// <summary>
/// Created by its name within the "shoot" state of the figure, and told when that state begins,
/// runs and ends.
/// </summary>
sealed class TestBehaviour : StateBehaviour
{
    public override void OnEnter(in StateInfo state) => TraceHolder.Current.Add("enter");

    public override void OnFrame(in StateInfo state) => TraceHolder.Current.Add("frame");

    public override void OnExit(in StateInfo state) => TraceHolder.Current.Add("exit");
}
