/*
 * Checks the project container on its own, without opening a scene, and what a pause of the
 * program sets off. The constructor installs the bindings, makes what is due at the start and then
 * starts it, and each test works on that running project. Only the last test needs a scene, so it
 * builds a GameRun of its own.
 */
namespace Drellix.Game.Tests.App;

public sealed class ProjectContainerTests : IDisposable
{
    readonly World _world = new();

    public ProjectContainerTests()
    {
        _world.Project.Install(new ProjectInstaller());
        _world.Project.MakeAtStart();
        _world.Project.Start();
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Services_of_the_whole_run_can_be_made()
    {
        foreach (var service in new[] { typeof(ILocalDataServices), typeof(NetworkMessageManager), typeof(GameClientTracker),
            typeof(TimeWrapper), typeof(IClientLog), typeof(InsecureAnalytic) })
            _world.Project.Resolve(service);
        // A service may be resolved and still have logged an error while it was made, so the log
        // is checked too.
        Assert.DoesNotContain(_world.Log.Lines, line => line.Level == LogLevel.Error);
    }

    [Fact]
    public void Pausing_and_resuming_tell_the_game()
    {
        var heard = new List<bool>();
        _world.Project.Signals.Subscribe<ApplicationPauseSignal>(signal => heard.Add(signal.PauseStatus));
        // With a second helper in the world each pause could be heard twice.
        Assert.Single(_world.Scenes.FindAll<ApplicationEventHelper>());
        _world.Pause(true);
        _world.Pause(false);
        Assert.Equal([true, false], heard);
    }

    [Fact]
    public void A_pause_saves_even_when_a_listener_fails()
    {
        string saved = _world.Folder["game_state"];
        _world.Project.Resolve<ILocalDataServices>().StoreAllToLocal();
        _world.Project.Signals.Subscribe<ApplicationPauseSignal>(() => throw new InvalidOperationException());
        // The first save has to be on disk before it is deleted; otherwise a late write could pass
        // for the one that the pause makes.
        SpinWait.SpinUntil(() => File.Exists(saved), 60_000);
        File.Delete(saved);
        _world.Pause(true);
        Assert.True(SpinWait.SpinUntil(() => File.Exists(saved), 60_000));
    }

    [Fact]
    public void Catalogues_are_bound_under_their_own_class()
    {
        using var game = new GameRun("""
            <AssetLabel name="nature"/>
            <Scene name="Start"><ScriptableInstaller soList="nature"/></Scene>
            """);
        game.Open("Start");
        Assert.Equal("nature", game.World.Scenes.Active.Container.Resolve<AssetLabel>().Name);
    }
}
