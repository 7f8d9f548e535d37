/*
 * Checks how a container makes objects and hands them what they need. Bindings are made on
 * World.Project, and Create or Resolve then fills constructor parameters, marked fields and marked
 * methods. The small classes here write down the order in which that happens.
 */
namespace Drellix.Engine.Tests.Injection;

public class ContainerTests : WorldTest
{
    interface IGun;

    sealed class Gun : IGun, IInitializable, IDisposable
    {
        public void Initialize() => TraceHolder.Current.Add("gun.start");

        public void Dispose() => TraceHolder.Current.Add("gun.end");
    }

    class Base
    {
        [Inject] IGun _gun = null!;

        public List<string> Calls { get; } = [];

        /// <summary>
        /// The field must be filled before this runs, and with the same instance, or "two guns" is
        /// written.
        /// </summary>
        [Inject] void Take(Gun gun) => Calls.Add(ReferenceEquals(gun, _gun) ? "base" : "two guns");

        /// <summary>
        /// Nothing binds Uri, so this optional method is passed over in silence instead of failing
        /// the creation.
        /// </summary>
        [Inject(Optional = true)] void Never(Uri nothing) => Calls.Add("never");
    }

    sealed class Derived(string name) : Base
    {
        public string Name { get; } = name;

        [Inject] void TakeToo(Gun gun) => Calls.Add("derived");
    }

    [Fact]
    public void One_instance_serves_all_its_types_and_hooks_run_base_first()
    {
        World.Project.BindAll<Gun>();
        // The child has no bindings of its own and finds the gun in its parent.
        var scene = World.Project.MakeChild("scene");
        var made = scene.Create<Derived>("x");
        Assert.Equal(["base", "derived"], made.Calls);
        Assert.Equal("x", made.Name);

        World.Project.Start();
        // A second Start must not initialize the gun again: the trace holds gun.start only once.
        World.Project.Start();
        World.Project.Dispose();
        Assert.Equal("gun.start gun.end", TakeTrace());
    }

    sealed class Part(string name, string of)
    {
        /// <summary>
        /// The constructor takes "wheel" and "jeep" first, so "spare" is what remains for this
        /// field.
        /// </summary>
        [Inject] readonly string _more = "";

        public override string ToString() => $"{name} of {of}, {_more}";
    }

    [Fact]
    public void Extra_values_are_taken_in_order_each_once() =>
        Assert.Equal("wheel of jeep, spare", World.Project.Create<Part>("wheel", "jeep", "spare").ToString());

    sealed class Egg(Hen hen)
    {
        public Hen Hen { get; } = hen;
    }

    sealed class Hen(Egg egg)
    {
        public Egg Egg { get; } = egg;
    }

    [Fact]
    public void What_is_missing_or_circular_is_named()
    {
        World.Project.Bind<Egg>();
        World.Project.Bind<Hen>();
        Assert.Contains("Egg", Assert.Throws<InvalidOperationException>(() => World.Project.Resolve<Egg>()).Message);
        // No gun is bound in this test, and the message has to name the missing type, not just the
        // class being made.
        Assert.Contains("IGun", Assert.Throws<InvalidOperationException>(() => World.Project.Create<Derived>("x")).Message);
    }
}
