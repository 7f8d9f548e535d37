/*
 * Tests how the game starts when its saved state cannot be read or the disk takes no writing. Each
 * test prepares the folder first; then Start opens the loading scene and runs frames until the
 * game has begun or the question window is open. A click on one of its buttons decides how things
 * go on, and the files on the disk or the window itself show the result.
 */
namespace Drellix.Game.Tests.Net;

public sealed class SavedStateCheckTests : StartWorld
{
    string SavedFile => World.Folder["game_state"];

    bool IsStarted => Steps.Texts.Count > 0;

    SavedStatePresenter? Window => Screens.GetPresenterByType<SavedStatePresenter>() is { ScreenStatus: ScreenStatus.Opened } window ? window : null;

    void Start()
    {
        Open("FakeLoading");
        Wait(() => IsStarted || Window is not null);
    }

    /// <summary>
    /// The game moves only as frames run, so each look at the condition runs one first. After 60
    /// seconds without success the test fails.
    /// </summary>
    void Wait(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        World.Loop.Frames(1);
        return condition();
    }, 60_000));

    [Fact]
    public void Over_a_damaged_state_nothing_is_written_until_the_player_starts_anew()
    {
        File.WriteAllText(SavedFile, "damaged");
        Start();
        Assert.False(IsStarted);
        // Neither a pause nor a direct Save may touch the damaged file while the question is open.
        World.Pause(true);
        World.Project.Resolve<UserRecordManager>().Save();
        Assert.Equal("damaged", File.ReadAllText(SavedFile));

        Window!.View.BtnYes!.Click();
        Wait(() => IsStarted && File.Exists(SavedFile + ".damaged1") && File.Exists(SavedFile));
        Assert.Null(Window);
        Assert.Equal("damaged", File.ReadAllText(SavedFile + ".damaged1"));
    }

    [Fact]
    public void Who_leaves_is_asked_again_next_time()
    {
        var folder = Directory.CreateTempSubdirectory("drellix");
        // SavedFile asks World.Folder at each call, so the folder has to change before the file is
        // written.
        World.Folder = new PlayerFolder(folder.FullName);
        File.WriteAllText(SavedFile, "damaged");
        Start();
        Window!.View.BtnNo!.Click();
        World.Loop.Frames(2);
        Assert.True(World.IsQuitting);

        var next = new LocalDataServices(new PlayerFolder(folder.FullName));
        next.Init();
        Assert.Equal(SavedStateFault.Damaged, next.Fault);
        folder.Delete(recursive: true);
    }

    [Fact]
    public void A_state_that_another_program_holds_is_left_alone()
    {
        File.WriteAllText(SavedFile, "whole");
        using (new FileStream(SavedFile, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            Start();
            Assert.False(Window!.View.BtnNo!.Object.IsActive);
            World.Project.Resolve<UserRecordManager>().Save();
            World.Pause(true);
        }
        // Read only once the stream is closed, since FileShare.None would refuse this read as
        // well.
        Assert.Equal("whole", File.ReadAllText(SavedFile));
    }

    [Fact]
    public void A_disk_that_takes_nothing_can_be_tried_again_or_played_without()
    {
        // A folder in the place of the trial file refuses to be written, like a full disk.
        Directory.CreateDirectory(World.Folder["trial"]);
        Start();
        Window!.View.BtnYes!.Click();
        World.Loop.Frames(5);
        Assert.NotNull(Window);
        Assert.False(IsStarted);
        Window!.View.BtnNo!.Click();
        Wait(() => IsStarted);
    }
}
