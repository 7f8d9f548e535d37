/*
 * Checks the life of pooled objects: made ahead, taken, returned at once or later, and taken
 * again. The constructor registers the templates and makes a store whose pool holds two shots from
 * the start, which each test then uses. Shell records how often it was injected, created and
 * enabled, and Flash stands in for an effect that says when it is over.
 */
using Drellix.Engine.Tests.Content;

namespace Drellix.Engine.Tests.Pools;

public class PoolTests : ContentTest
{
    readonly Pool _pool;

    public PoolTests()
    {
        Use("<Template name='Shot'><Shell/><Object name='Tip'/></Template><Template name='Blast'>"
            + "<Flash/></Template><Template name='Store'><Pool preload='Shot=2'/></Template>");
        _pool = World.Content.Make("Store")!.Get<Pool>()!;
    }

    sealed class Shell : Component
    {
        /// <summary>
        /// Filled in before the method below is called, which that method checks.
        /// </summary>
        [Inject] SignalBus _bus = null!;
        [Setting] public int Power = 1;

        public int Injected, Created;
        public Action? WhenOff;

        /// <summary>
        /// Adds 1 per call, or 100 if the field was not yet set, so a total of 1 proves both a
        /// single call and the right order.
        /// </summary>
        [Inject] void Take() => Injected += _bus is null ? 100 : 1;

        protected internal override void OnCreated() => Created++;
        /// <summary>
        /// Writes place and parent at the moment of switching on, which shows whether both were set
        /// by then.
        /// </summary>
        protected internal override void OnEnabled() => TraceHolder.Current.Add($"{Transform.Position.X}@{Transform.Parent!.Object.Name}");
        protected internal override void OnDisabled() => WhenOff?.Invoke();
    }

    sealed class Flash : Component, IOneShot
    {
        public bool IsOver { get; set; }
        public bool IsEndless => false;
    }

    SceneObject Take(float x = 0, Transform? parent = null) => _pool.Take("Shot", new Vector3(x, 0, 0), parent);

    [Fact]
    public void An_object_is_made_once_and_placed_before_it_is_switched_on()
    {
        // The two shots made ahead have not been switched on.
        Assert.Empty(Trace);
        Assert.Same(_pool, World.Pools["Store"]);
        var first = Take(3);
        var shell = first.Get<Shell>()!;
        shell.Power = 7;
        _pool.Return(first);
        // A second return of the same object must have no effect.
        _pool.Return(first);
        var parent = new SceneObject("Rack").Transform;
        var again = Take(5, parent);
        Assert.Same(first, again);
        Assert.Equal("3@Store 5@Rack", TakeTrace());
        // The second life brings no new injection or creation and keeps the changed Power; the
        // generation alone has moved on.
        Assert.Equal((1, 1, 7, 2), (shell.Injected, shell.Created, shell.Power, first.Generation));
        Assert.NotEqual(Take().Name, Take().Name);
    }

    [Fact]
    public void A_return_while_the_parent_is_switched_off_or_destroyed_saves_the_object()
    {
        var rack = new SceneObject("Rack");
        // Destroying has to be the second case, since the first needs the rack again afterwards.
        foreach (var end in new Action[] { () => rack.SetActive(false), () => rack.Destroy() })
        {
            rack.SetActive(true);
            var shot = Take(1, rack.Transform);
            // The return comes from within the rack's own switching off, while the shot is still
            // its child.
            shot.Get<Shell>()!.WhenOff = () => _pool.Return(shot);
            end();
            World.Loop.Frames(1);
            var next = Take(2);
            Assert.True(next.IsAlive() && next.IsActive);
            Assert.Same(_pool.Transform, next.Transform.Parent);
            // Returning switches the object off too, which would otherwise call the pool again
            // from inside.
            next.Get<Shell>()!.WhenOff = null;
            _pool.Return(next);
        }
    }

    [Fact]
    public void Foreign_objects_are_refused_unless_asked_otherwise()
    {
        var stranger = new SceneObject("Stranger");
        _pool.Return(stranger);
        Assert.Contains("did not hand out", Faults);
        Assert.True(stranger.IsActive);
        _pool.Return(stranger, Foreign.Deactivate);
        Assert.False(stranger.IsActive);
        _pool.Return(stranger, Foreign.Destroy);
        Assert.False(stranger.IsAlive());

        var adopted = new SceneObject("Shot");
        // Its name is the one thing that ties this object to the Shot store. The shots made ahead
        // wait there too, but the last one returned goes out first.
        _pool.Adopt(adopted);
        Assert.True(_pool.HasOut(adopted));
        _pool.Return(adopted);
        Assert.Same(adopted, Take());
    }

    [Fact]
    public void A_late_return_does_not_touch_the_next_life()
    {
        var shot = Take();
        var held = new Held<Shell>(shot.Get<Shell>()!);
        _pool.ReturnAfter(shot, 0.1f);
        _pool.Return(shot);
        // A held component outlives the return and is lost when the object is taken again.
        Assert.NotNull(held.Value);
        Assert.Same(shot, Take());
        Assert.Null(held.Value);
        World.Loop.Frames(12);
        // The delayed return belonged to the earlier life. The same delay below does bring the
        // object back, so 12 frames are long enough to tell.
        Assert.True(_pool.HasOut(shot));
        _pool.ReturnAfter(shot, 0.1f);
        World.Loop.Frames(12);
        Assert.False(_pool.HasOut(shot));
    }

    [Fact]
    public void A_live_object_as_template_has_a_store_of_its_own()
    {
        var shot = Take();
        shot.Get<Shell>()!.Power = 9;
        var split = _pool.Take(shot, default);
        Assert.Equal(9, split.Get<Shell>()!.Power);
        _pool.Return(split);
        // A plain shot has the template's Power again, so the copy did not go into the store of
        // the template.
        Assert.Equal(1, Take().Get<Shell>()!.Power);
        Assert.Same(split, _pool.Take(shot, default));
    }

    [Fact]
    public void A_finished_effect_returns_by_itself_a_manual_one_waits()
    {
        var template = World.Content.Template("Blast")!;
        var (alone, manual) = (_pool.TakeEffect(template, default, Quaternion.Identity, scale: 3), _pool.Take(template, default));
        Assert.Equal(new Vector3(3), alone.Transform.Scale);
        World.Loop.Frames(2);
        Assert.True(_pool.HasOut(alone));
        foreach (var each in new[] { alone, manual }) each.Get<Flash>()!.IsOver = true;
        World.Loop.Frames(1);
        // Both effects are over, but just the one from TakeEffect is watched and brought back.
        Assert.Equal((false, true), (_pool.HasOut(alone), _pool.HasOut(manual)));
    }
}
