/*
 * Runs signals, routines and delays through many rounds and checks that they allocate nothing once
 * warmed up. Gunner joins the three: each time it is enabled it starts its prepared volley and
 * puts off a rest, and each shot is fired as a signal that it hears itself. The other tests use a
 * Tracer to check what starting a routine again and hiding a component do to work already under
 * way.
 */
namespace Drellix.Engine.Tests.Timing;

/// <summary>What a battle does all the time, and must do without garbage.</summary>
public class SteadyStateTests : WorldTest
{
    sealed class Shot;

    /// <summary>Comes and goes, hears of shots, fires volleys in a routine and rests between them.</summary>
    sealed class Gunner : Component
    {
        Routine _volley = null!;
        Action _rested = null!;

        public int Heard { get; private set; }

        public int Fired { get; private set; }

        public int Rests { get; private set; }

        protected internal override void OnCreated()
        {
            _volley = PrepareRoutine(Volley(2));
            // Kept in a field because a lambda written in OnEnabled would make a new delegate at
            // each appearance.
            _rested = () => Rests++;
            ListenWhileOn<Shot>(() => Heard++);
        }

        protected internal override void OnEnabled()
        {
            _volley.Start();
            Later(Wait.StepSeconds(0.1f), _rested);
        }

        /// <summary>
        /// Returns IEnumerable rather than IEnumerator, because a prepared routine must be able to
        /// go through it from the beginning again.
        /// </summary>
        IEnumerable<Wait> Volley(int shots)
        {
            for (int i = 0; i < shots; i++)
            {
                Fired++;
                Container.Signals.Fire<Shot>();
                yield return Wait.StepSeconds(0.04f);
            }
        }
    }

    [Fact]
    public void Signals_routines_and_delays_leave_no_garbage()
    {
        World.Project.Signals.Declare<Shot>(optional: true);
        var gunner = new SceneObject("gunner").Add<Gunner>();
        void Appear()
        {
            gunner.Object.SetActive(false);
            gunner.Object.SetActive(true);
            World.Loop.Steps(10);
        }
        // These rounds come before the measurement, so that what is allocated once, on first use,
        // isn't counted.
        for (int i = 0; i < 50; i++) Appear();
        int before = gunner.Fired;
        Garbage.ExpectNone(Appear);
        // An appearance fires two shots, so 2 to 10 allow for one to five measured rounds. The
        // rests below follow the same sum: 50 rounds of warming up and at most five more.
        Assert.InRange(gunner.Fired - before, 2, 10);
        Assert.Equal(gunner.Fired, gunner.Heard);
        Assert.InRange(gunner.Rests, 50, 55);
    }

    [Fact]
    public void A_prepared_routine_starts_anew_at_any_time()
    {
        var owner = new SceneObject("owner").Add<Tracer>();
        var said = new List<string>();
        Routine? routine = null;
        bool again = true;
        IEnumerable<Wait> Talk()
        {
            said.Add("one");
            yield return Wait.StepSeconds(0.04f);
            said.Add("two");
            if (again) routine!.Start();
            again = false;
            yield return Wait.StepSeconds(0.04f);
            said.Add("three");
        }
        routine = owner.PrepareRoutine(Talk());
        routine.Start();
        World.Loop.Steps(1);
        routine.Start();
        World.Loop.Steps(20);
        // The first run is replaced before its "two". The second says "one" and "two" and then
        // starts the routine anew from inside itself, so its "three" never comes. The third run
        // goes through to the end.
        Assert.Equal(["one", "one", "two", "one", "two", "three"], said);
        Assert.True(routine.IsDone);
    }

    [Fact]
    public void What_a_hidden_component_put_off_is_not_done()
    {
        var owner = new SceneObject("owner").Add<Tracer>();
        int done = 0;
        owner.Later(Wait.StepSeconds(0.1f), () => done++);
        // Hiding drops the delay for good, and showing the object again doesn't revive it. The
        // second delay below proves that the component can still put things off.
        owner.Object.SetActive(false);
        owner.Object.SetActive(true);
        World.Loop.Steps(10);
        Assert.Equal(0, done);
        owner.Later(Wait.StepSeconds(0.1f), () => done++);
        World.Loop.Steps(10);
        Assert.Equal(1, done);
    }
}
