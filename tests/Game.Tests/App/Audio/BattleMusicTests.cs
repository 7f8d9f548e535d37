namespace Drellix.Game.Tests.App.Audio;

public sealed class BattleMusicTests
{
    /// <summary>After a battle all is silent. The next one may follow without a way home.</summary>
    [Fact]
    public void Each_battle_is_heard_and_has_the_music_of_its_place()
    {
        using var game = new GameRun();
        game.LoadTables();
        foreach (var (scene, music) in new[] { ("Level_0", "ost_ash_road"), ("Level_0", "ost_ash_road"), ("Level_10", "ost_scrapyard") })
        {
            AudioManager.TemporaryStopAll();
            game.Open(scene);
            game.World.Loop.Frames(2);
            AudioManager.Play2DSfx("coin_pickup");
            Assert.True(AudioManager.IsSfxPlaying("coin_pickup"));
            Assert.Equal(music, game.World.Audio.Music.Clip);
            LevelManager.Instance.State = LevelState.Defeat;
            Assert.Equal((false, true), (game.World.Audio.Music.IsPlaying, AudioManager.IsSfxPlaying("game_lose")));
        }
    }
}
