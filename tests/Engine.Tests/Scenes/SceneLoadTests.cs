/*
 * Tests loading and unloading of scenes: the order in which a new scene comes up, what happens to
 * objects made during an unload, and failed loads. Source hands a test's own build function to
 * World.Scenes, while the project, service, installer and user classes write to the trace as each
 * is reached. Loads advance only as the loop runs frames.
 */
namespace Drellix.Engine.Tests.Scenes;

public class SceneLoadTests : WorldTest
{
    sealed class Source(Func<SceneObject> build) : ISceneSource
    {
        /// <summary>
        /// Only "Next" is known, so a load of another name fails without reaching Build.
        /// </summary>
        public bool Has(string scene) => scene == "Next";

        public Task Prepare(string scene, CancellationToken token) => Task.CompletedTask;

        public SceneObject Build(string scene) => build();
    }

    sealed class Service : IInitializable
    {
        public Service() => TraceHolder.Current.Add("service.made");

        public void Initialize() => TraceHolder.Current.Add("service.start");
    }

    sealed class Project : IInstaller
    {
        public void Install(Container container)
        {
            TraceHolder.Current.Add("project.install");
            container.BindAll<Service>().AtStart();
        }
    }

    sealed class SceneInstaller : InstallerComponent
    {
        [Inject] Service _service = null!;

        /// <summary>
        /// The service is injected before Install is called; otherwise the trace would read "no
        /// service".
        /// </summary>
        public override void Install(Container container) => TraceHolder.Current.Add(_service is null ? "no service" : "scene.install");
    }

    sealed class User : Tracer
    {
        [Inject] void Take(Service service) => TraceHolder.Current.Add("user.injected");
    }

    [Fact]
    public void A_scene_starts_in_its_fixed_order()
    {
        World.ProjectInstaller = new Project();
        World.Scenes.Source = new Source(() =>
        {
            // Attach calls no hooks during the build. Created and on have to wait until installing
            // and injecting are done, as the expected trace shows.
            var root = new SceneObject(World, "Next", new Transform());
            root.Attach(new User());
            root.Attach(new SceneInstaller());
            return root;
        });
        var old = World.Scenes.Active;
        var load = World.Scenes.Load("Next");
        load.AllowActivation = false;
        World.Loop.Frames(3);
        // With activation held back, the load stops at 0.9 and the old scene stays loaded.
        Assert.Equal(0.9f, load.Progress);
        Assert.True(old.IsLoaded);
        load.AllowActivation = true;
        World.Loop.Frames(1);
        Assert.True(load.IsDone);
        Assert.False(old.IsLoaded);
        World.Loop.Frames(1);
        // The service starts in the frame after activation, ahead of the first started hook.
        Assert.Equal("project.install service.made scene.install user.injected Next.created Next.on service.start Next.started Next.frame", TakeTrace());
    }

    [Fact]
    public void What_the_last_hooks_of_a_scene_make_goes_with_it()
    {
        SceneObject? late = null;
        new SceneObject("manager").Add<Tracer>().OnHook = hook =>
        {
            if (hook != "destroyed") return;
            // This object is made while its scene is already being unloaded. It must go with the
            // scene and never get its created hook.
            late = new SceneObject("late");
            late.Add<Tracer>();
        };
        World.Scenes.Unload(World.Scenes.Active);
        World.Loop.Frames(2);
        Assert.NotNull(late);
        Assert.DoesNotContain("late.created", Trace);
        Assert.Empty(World.Scenes.FindAll<Tracer>(withInactive: true));
        Assert.Same(World.Scenes.Survivors, World.Scenes.Active);
    }

    [Fact]
    public void A_failed_load_is_reported_and_leaves_the_old_scene()
    {
        World.Scenes.Source = new Source(() => throw new InvalidOperationException("torn"));
        var old = World.Scenes.Active;
        // The first name fails because its build throws, the second because the source does not
        // have it.
        foreach (var name in new[] { "Next", "Nowhere" })
        {
            var load = World.Scenes.Load(name);
            World.Loop.Frames(3);
            Assert.NotNull(load.Error);
        }
        Assert.True(old.IsLoaded);
        Assert.Same(old, World.Scenes.Active);
    }
}
