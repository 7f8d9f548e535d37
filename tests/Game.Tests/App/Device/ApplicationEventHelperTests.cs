using Drellix.Game.Tests.App.Screens;

namespace Drellix.Game.Tests.App.Device;

public sealed class ApplicationEventHelperTests() : ScreenWorld("<Scene name='Level_1' is='Room'/>")
{
    const int FramesOfAMinute = 60 * 60;

    [Theory]
    [InlineData("Room", true)]
    [InlineData("Level_1", false)]
    public void Outside_battles_a_change_is_saved_within_a_minute(string scene, bool isSaved)
    {
        Open(scene);
        SceneDirector.SetCurrentScene(scene);
        World.Project.Resolve<UserRecordManager>().AddCoin(45, "test");
        World.Loop.Frames(FramesOfAMinute);
        Assert.Equal(isSaved ? 345 : 0, ReadSavedCoins());
    }

    [Fact]
    public void A_window_that_loses_the_focus_saves_even_a_battle()
    {
        Open("Level_1");
        SceneDirector.SetCurrentScene("Level_1");
        World.Project.Resolve<UserRecordManager>().AddCoin(45, "test");
        World.Focus(false);
        Assert.Equal(345, ReadSavedCoins());
    }

    [Fact]
    public void The_chosen_language_outlives_a_crash()
    {
        Open("Room");
        InsecureDataServices.SetString("language", "de");
        World.Focus(false);
        Assert.Equal("de", new Preferences(World.Folder["preferences.json"]).Get(InsecureDataServices.GetFinalKey("language"), ""));
    }

    /// <summary>What a start after a crash would find.</summary>
    int ReadSavedCoins()
    {
        World.Project.Resolve<LocalDataServices>().Dispose();
        using var store = new EncryptedStore(World.Folder["game_state"], new StoreKey(World.Folder["store.key"]));
        string text = store.Get(LocalLoadData.UserKey);
        return text.Length == 0 ? 0 : Json.Read<UserRecord>(text).Data.Resource.Gold;
    }
}
