/*
 * Checks the lifetimes of three kinds of singleton: one that lives with its scene, one that
 * outlives it, and one where a newer instance replaces older ones. Each test works through the
 * small nested classes in a fresh world whose first scene is already open.
 */
namespace Drellix.Game.Tests.App.Singletons;

public sealed class SingletonTests : IDisposable
{
    readonly World _world = new();

    public SingletonTests() => _world.Scenes.Open("First");

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_manager_is_made_when_it_is_asked_for_and_ends_with_its_scene()
    {
        // Exists only looks; it is the first read of Instance that makes the manager.
        Assert.False(Manager.Exists);
        var first = Manager.Instance;
        Assert.Same(first, Manager.Instance);
        _world.Scenes.Unload(_world.Scenes.Active);
        Assert.False(Manager.Exists);
    }

    [Fact]
    public void The_first_persistent_one_stays_and_later_copies_end()
    {
        var first = Keeper.Instance;
        _world.Scenes.Unload(_world.Scenes.Active);
        _world.Scenes.Open("Second");
        var copy = new SceneObject("Copy").Add<Keeper>();
        // Steps a frame before checking that the late copy has been removed in favour of the first
        // keeper.
        _world.Loop.Frames(1);
        Assert.Same(first, Keeper.Instance);
        Assert.True(copy.Object.IsGone);
    }

    [Fact]
    public void Of_humble_ones_the_newest_stays()
    {
        // Unlike the other two kinds, asking for a Guide does not make one.
        Assert.Null(Guide.Instance);
        var (old, twin) = (new SceneObject("Old").Add<Guide>(), new SceneObject("Twin").Add<Guide>());
        // Two made in the same frame are equally new, so neither ends the other. After one frame a
        // third is newer than both, and both go.
        Assert.False(old.Object.IsGone);
        _world.Loop.Frames(1);
        var next = new SceneObject("New").Add<Guide>();
        Assert.True(old.Object.IsGone && twin.Object.IsGone);
        Assert.Same(next, Guide.Instance);
    }

    sealed class Manager : Singleton<Manager>;

    sealed class Keeper : PersistentSingleton<Keeper>;

    sealed class Guide : UglyHumbleSingleton<Guide>;
}
