/*
 * Checks what a start of the game reports when another user of the system has saved the state in
 * its folder. Each test saves once through Save, which also lets go of the folder, then calls
 * StartAsOther, which takes away the write rights, drops root's rights where there are any, and
 * returns the store's Fault. On Windows the tests return at once, as they rest on Unix file modes
 * and user numbers.
 */
using System.Runtime.InteropServices;
using System.Runtime.Versioning;

namespace Drellix.Game.Tests.PlayerData;

/// <summary>Saved by another user of the system, such as by root.</summary>
public sealed class OtherUserTests : IDisposable
{
    const int Nobody = 65534;

    /// <summary>
    /// Execute on the folder lets others enter it. Write is left out, so they can create or replace
    /// nothing there.
    /// </summary>
    const UnixFileMode Open = UnixFileMode.UserRead | UnixFileMode.UserExecute | UnixFileMode.GroupRead | UnixFileMode.GroupExecute
        | UnixFileMode.OtherRead | UnixFileMode.OtherExecute;

    readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("")]
    [InlineData("store.key")]
    [InlineData("game_state")]
    public void A_state_that_may_not_be_read_is_neither_new_nor_in_use(string closed)
    {
        if (OperatingSystem.IsWindows()) return;
        Save();
        Assert.Equal(SavedStateFault.Forbidden, StartAsOther(closed));
    }

    /// <summary>Else each would undo what the other saves.</summary>
    [Fact]
    public void Only_one_of_two_users_plays_on_a_folder()
    {
        if (OperatingSystem.IsWindows()) return;
        Save();
        Assert.True(_world.Folder.TryHold());
        Assert.Equal(SavedStateFault.Locked, StartAsOther(null));
        _world.Folder.LetGo();
        Assert.Equal(SavedStateFault.None, StartAsOther(null));
    }

    void Save()
    {
        using (var store = new LocalDataServices(_world.Folder))
        {
            store.Init();
            store.Save(new GameSettings(), force: true);
        }
        // A folder that is still held would give Locked, and Forbidden would never be seen.
        _world.Folder.LetGo();
    }

    /// <summary>What a run finds that may read everything but this, and write nothing.</summary>
    [UnsupportedOSPlatform("windows")]
    SavedStateFault StartAsOther(string? closed)
    {
        var folder = new PlayerFolder(_world.Folder.Path);
        foreach (string file in Directory.GetFiles(folder.Path)) File.SetUnixFileMode(file, Open);
        File.SetUnixFileMode(folder.Path, Open);
        // Comes after the loop, which would open the file again, and before the change of user,
        // who may not change the modes of root's files.
        if (closed is not null) File.SetUnixFileMode(folder[closed], UnixFileMode.None);
        // Nothing is closed to root.
        if (Environment.IsPrivilegedProcess) _ = setfsuid(Nobody);
        try
        {
            using var store = new LocalDataServices(folder);
            store.Init();
            return store.Fault;
        }
        finally
        {
            // Root's rights come back first, because another user could not give the folder its
            // write right again.
            if (Environment.IsPrivilegedProcess) _ = setfsuid(0);
            folder.LetGo();
            File.SetUnixFileMode(folder.Path, Open | UnixFileMode.UserWrite);
        }
    }

    /// <summary>Whose rights this thread has to files.</summary>
    [DllImport("libc")]
    static extern int setfsuid(int user);
}
