/*
 * Checks how the scene director moves between scenes: which signals it fires, when it saves, which
 * assets it releases, and which load wins when several overlap. Each test starts in SceneHome,
 * begins loads through the director and runs frames until their tasks complete. The current scene
 * name is static, so the constructor sets it anew for each test. The classes at the end are props
 * that the scenes in the content name, and a scene source that holds one load back.
 */
using System.Runtime.CompilerServices;

namespace Drellix.Game.Tests.App.Scenes;

public sealed class SceneDirectorTests : IDisposable
{
    readonly GameRun _game = new("""
        <Scene name="SceneHome"/>
        <Scene name="Level_1"/>
        <Scene name="Level_2"><Object name="Loader"><AssetUser/></Object></Scene>
        <Scene name="Level_3">
          <Object name="Manager"><LonelyManager/></Object> <Object layer="Obstacle"><BoxCollider size="4"/></Object>
          <Object layer="EnemyShot" at="-1 0"><CircleCollider radius="0.5" trigger="true"/></Object>
        </Scene>
        <Template name="Rock"/> <Template name="Tree"/>
        """);

    readonly SceneDirector _director;

    public SceneDirectorTests()
    {
        _game.Open("SceneHome");
        _director = _game.Get<SceneDirector>();
        // The home scene was opened through the world and not through the director, so the name is
        // set by hand; it could otherwise still be that of an earlier test.
        SceneDirector.SetCurrentScene("SceneHome");
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_load_tells_both_ends_saves_between_them_and_releases_what_the_old_scene_used()
    {
        var rock = GameAssets.LoadAssetAsync<SceneObject>("Rock");
        _game.RunUntil(() => rock.IsDone);
        _game.World.Loop.Frames(1);
        string saved = _game.World.Folder["game_state"];
        // With the old file gone, its return at the end of the test proves that the load itself
        // saved.
        File.Delete(saved);
        var trace = new List<string>();
        // Reading the handle at both signals shows when the release falls: Rock is still valid at
        // the start and no longer at the finish.
        _game.Signals.Subscribe<StartLoadingNewSceneSignal>(() => trace.Add($"start {SceneDirector.CurrentSceneName} {rock.IsValid}"));
        _game.Signals.Subscribe<FinishLoadingNewSceneSignal>(() =>
            trace.Add($"finish {SceneDirector.CurrentSceneName} {SceneDirector.CurrentSceneNameCombined} {rock.IsValid}"));

        var load = _director.LoadSingleSceneInBuildAsync("Level_1");
        _game.RunUntil(() => load.IsCompleted);

        // The combined name drops the number: Level_1 becomes Level.
        Assert.Equal(["start SceneHome True", "finish Level_1 Level False"], trace);
        Assert.Equal("Level_1", Assert.Single(_game.World.Scenes.Loaded).Name);
        _game.RunUntil(() => File.Exists(saved));
    }

    [Fact]
    public void A_scene_out_of_turn_knows_nothing_of_what_was_played()
    {
        var tracker = _game.Get<GameClientTracker>();
        tracker.SetCurrentLevel(7, LevelDifficulty.Hard);
        tracker.SetCurrentMission(2, 3);
        tracker.AddSelection(0, 0, -1);
        // Leaves a pause open on purpose, so that the time scale of 1 below shows that EndPlay
        // lifts it.
        _game.Get<TimeWrapper>().PauseFor(this);
        new DrellixGame().EndPlay(_game.World);
        Assert.Equal((-1, -1, false, 1), (tracker.CurrentLevel, tracker.CurrentMission, tracker.IsInMission, _game.World.Time.Scale));
    }

    [Fact]
    public void From_battle_to_battle_the_new_scene_keeps_what_it_loads()
    {
        var first = _director.LoadSingleSceneInBuildAsync("Level_1");
        _game.RunUntil(() => first.IsCompleted);
        var old = GameAssets.LoadAssetAsync<SceneObject>("Rock");
        _game.RunUntil(() => old.IsDone);

        // AssetUser loads Tree while Level_2 is being built, close to the moment when the assets
        // of Level_1 are released. Rock has to go and Tree has to stay, so the release must tell
        // the two apart.
        var second = _director.LoadSingleSceneInBuildAsync("Level_2");
        _game.RunUntil(() => second.IsCompleted);
        _game.World.Loop.Frames(2);

        Assert.False(old.IsValid);
        Assert.True(_game.World.Scenes.FindFirst<AssetUser>()!.Tree.IsValid);
    }

    [Fact]
    public void A_slow_load_that_was_overtaken_says_no_more_where_the_player_is()
    {
        var slow = new SlowSource(_game.World.Scenes.Source!, "Level_1");
        // Level_1 now waits for Done, so the later request for SceneHome finishes first. When
        // Level_1 is let go afterwards, its end must not overwrite the name of the scene where the
        // player is.
        _game.World.Scenes.Source = slow;
        SceneDirector.SetCurrentScene(SceneNames.InnerLoading);
        var battle = _director.LoadSingleSceneInBuildAsync("Level_1");
        var home = _director.LoadSingleSceneInBuildAsync("SceneHome");
        _game.RunUntil(() => home.IsCompleted);
        slow.Done.SetResult();
        _game.RunUntil(() => battle.IsCompleted);
        Assert.Equal("SceneHome", SceneDirector.CurrentSceneName);
    }

    [Fact]
    public void A_page_with_the_bar_that_is_about_to_go_asks_for_no_scene()
    {
        _director.LoadInnerLoadingScene("Level_1");
        _director.LoadHomeMenuScene();
        // No frame runs between these calls, so the request for home is already made when the page
        // asks for its next scene; Level_1 must not come back through it.
        _director.LoadNextScene(additive: true);
        Assert.Equal("SceneHome", SceneDirector.CurrentSceneName);
    }

    /// <summary>Whatever still knows one thing of a scene keeps all of it in the memory.</summary>
    [Fact]
    public void A_battle_that_is_over_is_forgotten()
    {
        var battle = FightAndLeave();
        // Collects all generations and waits for it, so the root can only be alive if something
        // still refers to it.
        GC.Collect();
        Assert.False(battle.IsAlive);
    }

    [Fact]
    public void A_scene_that_cannot_be_loaded_brings_the_player_home()
    {
        var first = _director.LoadSingleSceneInBuildAsync("Level_1");
        _game.RunUntil(() => first.IsCompleted);

        // The content has no Level_7, so this load is bound to fail, and the director has to go
        // home by itself.
        _director.LoadInnerLoadingScene("Level_7");
        _game.RunUntil(() => _game.World.Scenes.Find("SceneHome") is not null);

        Assert.Equal("SceneHome", SceneDirector.CurrentSceneName);
        Assert.Single(_game.World.Scenes.Loaded);
    }

    /// <summary>A method of its own, so that no local variable holds on to the battle.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference FightAndLeave()
    {
        var load = _director.LoadSingleSceneInBuildAsync("Level_3");
        _game.RunUntil(() => load.IsCompleted);
        // The frames let LonelyManager start and subscribe, and let the circle at -1 0 with radius
        // 0.5 meet the box of size 4 that it lies in. The scene is thus known to the signals, the
        // singleton and the colliders before it is left.
        _game.World.Loop.Frames(10);
        var battle = new WeakReference(_game.World.Scenes.Active.Root);
        var home = _director.LoadSingleSceneInBuildAsync("SceneHome");
        _game.RunUntil(() => home.IsCompleted);
        _game.World.Loop.Frames(10);
        return battle;
    }
}

/// <summary>Listens for what happens rarely.</summary>
sealed class LonelyManager : Singleton<LonelyManager>
{
    [Inject] readonly SignalBus _signalBus;

    /// <summary>
    /// Nothing here ends the subscription, so the battle is only forgotten if the signal bus lets
    /// go of it when the scene ends.
    /// </summary>
    protected override void OnStarted() => _signalBus.Subscribe<TimeScaleChangeSignal>(OnChange);

    void OnChange()
    {
    }
}

/// <summary>Has one scene ready only when the test says so.</summary>
sealed class SlowSource(ISceneSource scenes, string slow) : ISceneSource
{
    public TaskCompletionSource Done { get; } = new();

    public bool Has(string scene) => scenes.Has(scene);

    public async Task Prepare(string scene, CancellationToken token)
    {
        // The wait ignores the token, so a cancelled load also stays under way until the test sets
        // Done. Other scenes pass straight through.
        if (scene == slow) await Done.Task;
        await scenes.Prepare(scene, token);
    }

    public SceneObject Build(string scene) => scenes.Build(scene);
}

sealed class AssetUser : Component
{
    public AssetHandle Tree { get; private set; } = AssetHandle.None;

    protected override void OnCreated()
    {
        Tree = GameAssets.LoadAssetAsync<SceneObject>("Tree");
        // Waits on the spot, so the asset is loaded before the building of the scene goes on.
        Tree.Wait();
    }
}
