/*
 * Checks which music plays in a battle, at its end and back home. The first test takes one game
 * through three battles in a row, so that whatever one result leaves behind would show in the next
 * battle. The second lets the squad fall and watches the music while the offer to revive is open.
 */
using Drellix.Game.Tests.Battle;

namespace Drellix.Game.Tests.App.Audio;

public sealed class BattleMusicTests
{
    /// <summary>After a battle all is silent but the music of its result. The next one may follow without a way home.</summary>
    [Fact]
    public void Each_battle_has_the_music_of_its_place_and_then_that_of_its_result()
    {
        using var game = new GameRun();
        game.LoadTables();
        var music = game.World.Audio.Music;
        foreach (var (scene, clip, end, result) in new[]
        {
            ("Level_0", "ost_ash_road", LevelState.Defeat, "ost_defeat"),
            ("Level_0", "ost_ash_road", LevelState.Victory, "ost_victory"),
            ("Level_10", "ost_scrapyard", LevelState.Defeat, "ost_defeat"),
        })
        {
            game.Open(scene);
            game.World.Loop.Frames(2);
            // From the second round on this also shows that a new battle lifts the silence that
            // the last result put on effects.
            AudioManager.Play2DSfx("coin_pickup");
            Assert.True(AudioManager.IsSfxPlaying("coin_pickup"));
            Assert.Equal(clip, music.Clip);
            LevelManager.Instance.State = end;
            // Setting the state stops the music at once and plays the short sound of the result.
            // The result's music only starts some frames later, hence the wait.
            Assert.Equal((false, true), (music.IsPlaying, AudioManager.IsSfxPlaying(end == LevelState.Victory ? "game_win" : "game_lose")));
            game.RunUntil(() => music.IsPlaying);
            Assert.Equal(result, music.Clip);
            AudioManager.Play2DSfx("coin_pickup");
            // This holds only if the new effect is refused and the one from the start of the
            // battle is over as well.
            Assert.False(AudioManager.IsSfxPlaying("coin_pickup"));
        }
        game.Open("SceneHome");
        game.World.Loop.Frames(2);
        Assert.Equal("ost_main_menu", music.Clip);
    }

    [Fact]
    public void A_battle_keeps_its_music_while_the_squad_may_come_back()
    {
        using var run = new BattleRun(scene: "LevelTimed_0");
        var music = run.World.Audio.Music;
        Assert.Equal("ost_two_minutes", music.Clip);
        run.Signals.Fire<PlayerNoMoreSignal>();
        var screens = run.World.Project.Resolve<IScreenManager>();
        run.RunUntil(() => screens.PresenterIsShowing<UIPopupRevivePresenter>());
        Assert.True(music.IsPlaying);
        // Nobody answers the popup, so the defeat has to come by itself within the limit.
        run.RunUntil(() => music.Clip == "ost_defeat", 30);
    }
}
