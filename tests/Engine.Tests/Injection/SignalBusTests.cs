/*
 * Checks who hears a signal and for how long. A type is declared on the bus of a container,
 * handlers subscribe to it, and Fire calls them at once. The tests cover changes made while a
 * signal is being fired, containers inside each other, and subscriptions tied to the life or the
 * switch of a component.
 */
namespace Drellix.Engine.Tests.Injection;

public class SignalBusTests : WorldTest
{
    sealed class Hit
    {
        public int Amount;
    }

    [Fact]
    public void Changes_during_a_fire_hold_from_the_next_one()
    {
        var bus = World.Project.Signals;
        bus.Declare<Hit>();
        var heard = new List<string>();
        void Late(Hit hit) => heard.Add("late");
        void Second(Hit hit) => heard.Add("second");
        void First(Hit hit)
        {
            heard.Add("first");
            bus.Unsubscribe<Hit>(Second);
            bus.Subscribe<Hit>(Late);
            if (hit.Amount > 0) bus.Fire(new Hit());
        }
        bus.Subscribe<Hit>(First);
        // Subscribing the same handler twice counts once, or "first" would be heard more often.
        bus.Subscribe<Hit>(First);
        bus.Subscribe<Hit>(Second);
        bus.Fire(new Hit { Amount = 1 });
        // The outer fire calls First, which removes Second, adds Late and fires again. That inner
        // fire gives "first" and "late". Back in the outer one, Second is no longer called, and
        // Late isn't either, since it came after that fire had begun.
        Assert.Equal(["first", "first", "late"], heard);
    }

    [Fact]
    public void Signals_go_to_the_nearest_container_that_declares_them()
    {
        World.Project.Signals.Declare<Hit>(optional: true);
        var actor = World.Project.MakeChild("actor");
        var other = World.Project.MakeChild("other");
        // Only actor declares the type for itself. What other subscribes to goes up to the
        // project's bus.
        actor.Signals.Declare<Hit>(optional: true);
        int inside = 0, outside = 0;
        actor.Signals.Subscribe<Hit>(() => inside++);
        other.Signals.Subscribe<Hit>(() => outside++);
        actor.Signals.Fire<Hit>();
        Assert.Equal((1, 0), (inside, outside));
        World.Project.Signals.Fire<Hit>();
        Assert.Equal((1, 1), (inside, outside));
        // Disposing a container ends the subscriptions made through it, even those that went to
        // its parent.
        other.Dispose();
        World.Project.Signals.Fire<Hit>();
        Assert.Equal((1, 1), (inside, outside));
    }

    sealed class Listener : Component
    {
        [Inject] SignalBus _signals = null!;

        public int Heard { get; private set; }

        /// <summary>
        /// Nothing here unsubscribes; the test relies on that happening when the component is
        /// destroyed.
        /// </summary>
        protected internal override void OnCreated() => _signals.Subscribe<Hit>(Hear);

        void Hear(Hit hit) => Heard++;
    }

    [Fact]
    public void A_subscription_ends_with_its_component_and_an_undeclared_type_is_named()
    {
        var bus = World.Project.Signals;
        bus.Declare<Hit>(optional: true);
        var listener = new SceneObject("ear").Add<Listener>();
        bus.Fire<Hit>();
        listener.Object.SetActive(false);
        bus.Fire<Hit>();
        listener.Object.Destroy();
        bus.Fire<Hit>();
        // Two of three: an inactive object still hears, a destroyed one doesn't.
        Assert.Equal(2, listener.Heard);
        // Listener serves as a signal type here only because nobody has declared it.
        Assert.Contains("Listener", Assert.Throws<InvalidOperationException>(() => bus.Fire(new Listener())).Message);
    }

    [Fact]
    public void A_component_listens_as_long_as_it_lives_or_is_on()
    {
        World.Project.Signals.Declare<Hit>(optional: true);
        var ear = new SceneObject("ear").Add<Tracer>();
        int always = 0, on = 0, thisTime = 0;
        ear.Listen<Hit>(() => always++);
        ear.Enabled = false;
        // Asked for while the component is off, so it begins with the next switching on and
        // returns with each later one.
        ear.ListenWhileOn<Hit>(() => on++);
        World.Project.Signals.Fire<Hit>();
        Assert.Equal((1, 0, 0), (always, on, thisTime));

        ear.Enabled = true;
        // Asked for while the component is on, so it lasts only until the next switching off. That
        // is why thisTime stays at 1 below while on goes up to 2.
        ear.ListenWhileOn<Hit>(() => thisTime++);
        World.Project.Signals.Fire<Hit>();
        Assert.Equal((2, 1, 1), (always, on, thisTime));

        ear.Enabled = false;
        ear.Enabled = true;
        World.Project.Signals.Fire<Hit>();
        Assert.Equal((3, 2, 1), (always, on, thisTime));

        ear.Object.Destroy();
        World.Project.Signals.Fire<Hit>();
        Assert.Equal((3, 2, 1), (always, on, thisTime));
    }
}
