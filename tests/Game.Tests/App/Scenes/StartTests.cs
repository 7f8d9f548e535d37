namespace Drellix.Game.Tests.App.Scenes;

public sealed class StartTests : IDisposable
{
    readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_game_starts_goes_into_a_battle_and_comes_home()
    {
        _game.Open(new DrellixGame().FirstScene);
        float seconds = _game.RunUntil(() => _game.World.Scenes.Find("SceneHome") is not null);
        // The bar takes a second; what waits for workers counts more frames here than in a window.
        Assert.InRange(seconds, 1, 60);
        Assert.NotEmpty(_game.Get<HintBlueprint>());
        Assert.True(_game.Get<UserRecord>().Other!.Marked);

        _game.Get<SceneDirector>().LoadInnerLoadingScene("Level_trial");
        _game.RunUntil(() => _game.World.Scenes.Loaded is [{ Name: "Level_trial" }]);
        _game.Get<SceneDirector>().LoadInnerLoadingScene("SceneHome");
        _game.RunUntil(() => _game.World.Scenes.Loaded is [{ Name: "SceneHome" }]);
        Assert.Equal("SceneHome", _game.World.Scenes.Active.Name);
        Assert.Equal("", _game.Errors);
    }
}
