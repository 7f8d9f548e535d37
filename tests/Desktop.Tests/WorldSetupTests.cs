/*
 * Checks that a new run waits for the player's folder while the run before still holds it. The
 * test plays that earlier run by taking the hold itself.
 */
using Drellix.Engine.Storage;

namespace Drellix.Desktop.Tests;

public sealed class WorldSetupTests : IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("drellix-test");

    public void Dispose() => _folder.Delete(recursive: true);

    /// <summary>That one still waits for the server's word when its window has gone.</summary>
    [Fact]
    public void Who_quits_and_starts_again_at_once_does_not_meet_the_run_before()
    {
        string content = _folder.CreateSubdirectory("content").FullName, data = _folder.CreateSubdirectory("player").FullName;
        File.WriteAllText(Path.Combine(content, "first.xml"), "<Scene name=\"First\"/>");
        var options = Options.Read(["--content", content, "--data", data, "--scene", "First"]);
        var before = new PlayerFolder(data);
        Assert.True(before.TryHold());
        // Lets go once, after half a second, on another thread. Setting up the world below has to
        // outlast this without reporting that the game is already running.
        using var end = new Timer(_ => before.LetGo(), null, dueTime: 500, Timeout.Infinite);

        using var world = WorldSetup.Make(options);
        WorldSetup.Open(world, options);
        Assert.DoesNotContain(world.Log.Lines, line => line.Text.Contains("already running"));
    }
}
