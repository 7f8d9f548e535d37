/*
 * Plays the start of the game with its real content, from the first scene to the tutorial battle,
 * then home, and then through the first scene again with the tutorial step completed. The same
 * first scene must lead to the battle the first time and to home the second.
 */
namespace Drellix.Game.Tests.App.Scenes;

public sealed class StartTests : IDisposable
{
    readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_game_starts_in_the_first_battle_and_at_home_once_that_was_played()
    {
        _game.Open(new DrellixGame().FirstScene);
        float seconds = _game.RunUntil(() => _game.World.Scenes.Find("Level_tut") is not null);
        // The bar takes a second; what waits for workers counts more frames here than in a window.
        Assert.InRange(seconds, 1, 60);
        Assert.NotEmpty(_game.Get<HintBlueprint>());

        _game.Get<SceneDirector>().LoadInnerLoadingScene("SceneHome");
        // The pattern asks for exactly one loaded scene, so it also waits until the page with the
        // bar is gone.
        _game.RunUntil(() => _game.World.Scenes.Loaded is [{ Name: "SceneHome" }]);
        _game.Get<UserRecordManager>().SetCompleteStep((int)TutorialIndex.IntroGuide);
        _game.Open(new DrellixGame().FirstScene);
        _game.RunUntil(() => _game.World.Scenes.Loaded is [{ Name: "SceneHome" }]);
        Assert.True(_game.Get<UserRecord>().Other!.Marked);
        Assert.Equal("SceneHome", _game.World.Scenes.Active.Name);
        Assert.Equal("", _game.Errors);
    }
}
