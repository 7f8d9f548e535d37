/*
 * Checks when progress reaches the disk: soon after a change outside battles, later under a
 * pressed pointer, again after a failed write, and at once when the window loses focus. Earn opens
 * a scene and adds 45 coins; ReadSavedCoins then reads the file through a store of its own. A new
 * player has 300 coins, so a finished save shows 345, and 0 means that nothing was written.
 */
using Drellix.Game.Tests.App.Screens;

namespace Drellix.Game.Tests.App.Device;

public sealed class ApplicationEventHelperTests() : ScreenWorld("<Scene name='Level_1' is='Room'/>")
{
    [Theory]
    [InlineData("Room", true)]
    [InlineData("Level_1", false)]
    public void Outside_battles_a_change_is_saved_within_a_second(string scene, bool isSaved)
    {
        Earn(scene);
        World.Loop.Frames(60);
        Assert.Equal(isSaved ? 345 : 0, ReadSavedCoins());
    }

    /// <summary>A save takes a moment, which a list under the finger would show.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(4, 345)]
    public void A_busy_hand_puts_a_save_off_but_not_for_long(int seconds, int saved)
    {
        // The pointer is never released. After one second the save still waits for it; after four
        // it has gone ahead regardless.
        World.Input.PressPointer(new Vector2(10));
        Earn("Room");
        World.Loop.Frames(seconds * 60);
        Assert.Equal(saved, ReadSavedCoins());
    }

    [Fact]
    public void A_save_for_which_there_was_no_room_is_made_good_soon_after_there_is()
    {
        Earn("Room");
        // Ends any write under way, so that the folder meets only the save of the coins.
        World.Project.Resolve<LocalDataServices>().Flush();
        var obstacle = Directory.CreateDirectory(World.Folder["game_state.new"]);
        World.Loop.Frames(60);
        // The failing attempt must be over before the folder goes, or it might still succeed and
        // no second attempt would be tested.
        World.Project.Resolve<LocalDataServices>().Flush();
        obstacle.Delete();
        World.Loop.Frames(4 * 60);
        Assert.Equal(345, ReadSavedCoins());
    }

    [Fact]
    public void A_window_that_loses_the_focus_saves_even_a_battle()
    {
        Earn("Level_1");
        World.Focus(false);
        // No frame runs after the loss of focus, so the save has to happen within that call.
        Assert.Equal(345, ReadSavedCoins());
    }

    [Fact]
    public void The_chosen_language_outlives_a_crash()
    {
        Open("Room");
        InsecureDataServices.SetString("language", "de");
        World.Focus(false);
        // A new Preferences object reads the file again, so the value cannot come from memory.
        Assert.Equal("de", new Preferences(World.Folder["preferences.json"]).Get(InsecureDataServices.GetFinalKey("language"), ""));
    }

    void Earn(string scene)
    {
        Open(scene);
        SceneDirector.SetCurrentScene(scene);
        World.Project.Resolve<UserRecordManager>().AddCoin(45, "test");
    }

    /// <summary>What a start after a crash would find.</summary>
    int ReadSavedCoins()
    {
        // Closes the running store before the file is opened a second time, so this comes last in
        // a test. Closing does not save pending changes itself, or the cases that expect 0 would
        // fail.
        World.Project.Resolve<LocalDataServices>().Dispose();
        using var store = new EncryptedStore(World.Folder["game_state"], new StoreKey(World.Folder["store.key"]));
        string text = store.Get(LocalLoadData.UserKey);
        return text.Length == 0 ? 0 : Json.Read<UserRecord>(text).Data.Resource.Gold;
    }
}
