/*
 * Checks what happens when the disk refuses a save: the player is told once, and the save is tried
 * again until it succeeds. SaveOnto puts a folder in the way of the new file or removes it, saves,
 * and reports whether a toast appeared. Writing runs beside the frame loop, so the tests wait in
 * real time for its outcome.
 */
using Drellix.Game.Tests.App.Screens;

namespace Drellix.Game.Tests.App.Device;

public sealed class SaveWatchTests : ScreenWorld
{
    /// <summary>A folder in the place of the new copy refuses it, like a full disk.</summary>
    string Obstacle => World.Folder["game_state.new"];

    ILocalDataServices Store => World.Project.Resolve<ILocalDataServices>();

    [Fact]
    public void A_disk_that_takes_no_saves_is_told_once_until_one_succeeds()
    {
        Open("Room");
        World.Content.Make("ToastLayer");
        // The calls run from left to right and build on each other: a second failure stays silent,
        // and only a success in between makes the next failure news again.
        Assert.Equal("told silent", $"{SaveOnto(isFull: true)} {SaveOnto(isFull: true)}");
        Assert.Equal("silent told", $"{SaveOnto(isFull: false)} {SaveOnto(isFull: true)}");
    }

    [Fact]
    public void What_the_disk_did_not_take_is_saved_in_a_battle_as_soon_as_there_is_room()
    {
        Open("Room");
        World.Content.Make("ToastLayer");
        SaveOnto(isFull: true);
        // Progress is not saved by itself during a battle, but a failed save is still made good
        // there.
        SceneDirector.SetCurrentScene("Level_0");
        Directory.Delete(Obstacle);
        Assert.True(SpinWait.SpinUntil(() =>
        {
            World.Loop.Frames(10);
            return !Store.HasFailed;
        }, 60_000));
    }

    /// <summary>
    /// Call it with isFull false only after a call with true, since deleting a folder that is not
    /// there throws.
    /// </summary>
    string SaveOnto(bool isFull)
    {
        // An earlier save may still be on its way.
        World.Project.Resolve<LocalDataServices>().Flush();
        if (isFull) Directory.CreateDirectory(Obstacle);
        else Directory.Delete(Obstacle);
        // The log keeps earlier failures, so only a count above this one proves that the present
        // save has failed.
        int failures = CountFailures();
        Store.StoreAllToLocal();
        Assert.True(SpinWait.SpinUntil(() => isFull ? CountFailures() > failures : !Store.HasFailed, 60_000));
        World.Loop.Frames(5);
        bool isTold = World.Scenes.FindFirst<ToastManager>()!.Object.GetBelow<Label>() is not null;
        // The toast goes by itself.
        World.Loop.Frames(300);
        return isTold ? "told" : "silent";

        int CountFailures() => World.Log.Lines.Count(line => line.Text.Contains("could not be saved"));
    }
}
