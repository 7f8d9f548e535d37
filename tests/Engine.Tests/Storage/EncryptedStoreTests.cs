/*
 * Tests that saved games and preferences come back from disk after damage, interrupted or failed
 * writes and a changed password. Save writes texts through a store, Damage spoils a file on
 * purpose, and a newly opened store or Preferences then shows what can still be read. A store
 * keeps its latest state in game_state and the one before in game_state.previous, and it writes
 * through game_state.new. Errors are looked up in the log of the test's own world.
 */
using System.Text;

namespace Drellix.Engine.Tests.Storage;

public sealed class EncryptedStoreTests : IDisposable
{
    readonly World _world = new();
    readonly TestFolder _folder = new();

    public void Dispose()
    {
        _world.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void Saved_texts_come_back_and_cannot_be_read_in_the_file()
    {
        Save("old", "new");
        using var store = _folder.OpenStore();
        Assert.Equal("new", store.Get("text"));
        Assert.Equal("old", store.GetOlder("text"));
        Assert.Equal("", store.Get("other"));
        // The pattern takes in the previous copy as well. Latin1 turns each byte into one
        // character, so this searches the raw bytes.
        foreach (string file in Directory.GetFiles(_folder.Path, "game_state*"))
            Assert.DoesNotContain("new", Encoding.Latin1.GetString(File.ReadAllBytes(file)));
    }

    [Fact]
    public void A_folder_that_is_made_anew_is_nobody_elses_business()
    {
        // Unix file modes cannot be read on Windows.
        if (OperatingSystem.IsWindows()) return;
        string folder = _folder["player"];
        // The folder does not exist yet; the write has to make it, open to its owner alone.
        SafeFile.Write(Path.Combine(folder, "game_state"), "text"u8);
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(folder));
    }

    /// <summary>
    /// Each row names the damages as "file: how", separated by commas, then the text that must
    /// still be read, and whether an error is logged and the damaged file kept. A missing state
    /// leaves nothing to keep. Damage to one of the two key files costs nothing, since the other
    /// still serves.
    /// </summary>
    public static TheoryData<string, string, bool> Damages => new()
    {
        { "game_state: cut", "old", true },
        { "game_state: flip", "old", true },
        { "game_state: empty", "old", true },
        { "game_state: gone", "old", false },
        { "game_state.previous: flip", "new", true },
        { "game_state: flip, game_state.previous: cut", "", true },
        { "store.key: flip", "new", false },
        { "store.key: gone", "new", false },
        { "store.key.copy: cut", "new", false },
    };

    [Theory, MemberData(nameof(Damages))]
    public void Damage_costs_at_most_the_last_save_and_is_kept_aside(string damages, string expected, bool isKept)
    {
        Save("old", "new");
        foreach (var damage in damages.Split(", ").Select(each => each.Split(": "))) Damage(_folder[damage[0]], damage[1]);

        using (var store = _folder.OpenStore())
        {
            Assert.Equal(expected, store.Get("text"));
            Assert.Equal(isKept, _world.Log.Lines.Any(line => line.Level == LogLevel.Error));
            store.Set("text", "next"u8);
            // No Flush follows, so closing the store has to finish the write that is read back
            // below.
            store.Save();
        }
        Assert.Equal(isKept, Directory.GetFiles(_folder.Path, "*.damaged1").Length > 0);
        using var later = _folder.OpenStore();
        Assert.Equal("next", later.Get("text"));
    }

    /// <summary>
    /// The first opening finds the state only under the name game_state.new. It has to give it its
    /// proper name right away, because the next write reuses game_state.new and would destroy the
    /// only newest copy.
    /// </summary>
    [Fact]
    public void A_save_found_after_a_stop_survives_a_stop_in_the_next_one()
    {
        Save("old", "new");
        // Stopped after the new copy was complete, but before it had the file's name.
        File.Move(_folder["game_state"], _folder["game_state.new"]);
        using (var store = _folder.OpenStore()) Assert.Equal("new", store.Get("text"));
        // Stopped again while the next copy was being written.
        File.WriteAllText(_folder["game_state.new"], "cut");
        using (var store = _folder.OpenStore()) Assert.Equal("new", store.Get("text"));
    }

    [Theory]
    [InlineData("game_state.previous", "new")]
    [InlineData("game_state", null)]
    public void Only_the_newest_copy_has_to_be_open_to_the_game(string held, string? expected)
    {
        Save("old", "new");
        using var holder = new FileStream(_folder[held], FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        using var store = _folder.OpenStore();
        // When the newest copy is held by someone else, the store has to fail. Falling back to the
        // previous one would pass off "old" as the current state.
        if (expected is null) Assert.Throws<IOException>(() => store.Get("text"));
        else Assert.Equal(expected, store.Get("text"));
    }

    [Fact]
    public void A_password_set_later_still_reads_what_the_players_own_key_wrote()
    {
        Save("old", "new");
        using (var store = _folder.OpenStore("abcde12345"))
        {
            Assert.Equal("new", store.Get("text"));
            // From here on the state is written under the password, and the next opening has to
            // read that form too.
            store.Save();
        }
        using var later = _folder.OpenStore("abcde12345");
        Assert.Equal("new", later.Get("text"));
    }

    [Fact]
    public void A_state_waits_for_the_password_that_was_forgotten_at_a_start()
    {
        using (var store = _folder.OpenStore("abcde12345"))
        {
            store.Set("text", "saved"u8);
            store.Save();
        }
        // Opening without the password reports the state as lost but must leave it on disk, so
        // that the right password still finds it.
        using (var store = _folder.OpenStore()) Assert.True(store.IsLost);
        using var later = _folder.OpenStore("abcde12345");
        Assert.Equal((false, "saved"), (later.IsLost, later.Get("text")));
    }

    [Fact]
    public void A_save_that_fails_says_so_and_leaves_the_former_state()
    {
        Save("old", "new");
        using (var store = _folder.OpenStore())
        {
            store.Set("text", "lost"u8);
            // A folder in the place of the new file refuses to be written, like a full disk.
            Directory.CreateDirectory(_folder["game_state.new"]);
            store.Save();
            // Save itself reports nothing to its caller; Flush tells whether the state has reached
            // the disk.
            Assert.False(store.Flush());
            Assert.Contains(_world.Log.Lines, line => line.Text.StartsWith("The game could not be saved"));
            Assert.Equal("new", Read());

            Directory.Delete(_folder["game_state.new"]);
            // Nothing was set since the failure, so the store has to remember that its text is
            // still unsaved.
            store.Save();
            Assert.True(store.Flush());
        }
        Assert.Equal("lost", Read());
    }

    [Fact]
    public void Preferences_keep_their_kinds_and_survive_a_cut_file()
    {
        string path = _folder["preferences.json"];
        var preferences = new Preferences(path);
        preferences.Set("count", 3);
        preferences.Set("share", 0.25f);
        preferences.Save();
        // The name is only in the second save. After the file is cut, the former copy still gives
        // the count, but the name falls back to its default.
        preferences.Set("name", "Zoë");
        preferences.Save();

        var read = new Preferences(path);
        Assert.Equal((3, 0.25f, "Zoë", 9), (read.Get("count", 0), read.Get("share", 0f), read.Get("name", ""), read.Get("other", 9)));
        Damage(path, "cut");
        read = new Preferences(path);
        Assert.Equal((3, "none"), (read.Get("count", 0), read.Get("name", "none")));
    }

    [Fact]
    public void Preferences_that_are_saved_beside_the_game_are_there_when_it_ends()
    {
        string path = _folder["preferences.json"];
        var preferences = new Preferences(path);
        preferences.Set("count", 1);
        // This write may still be under way when Save is called. The older count of 1 must not end
        // up on disk after the 2.
        preferences.SaveSoon();
        preferences.Set("count", 2);
        preferences.Save();
        Assert.Equal(2, new Preferences(path).Get("count", 0));
    }

    [Fact]
    public void Preferences_that_did_not_reach_the_disk_are_written_by_the_next_save()
    {
        string path = _folder["preferences.json"];
        var preferences = new Preferences(path);
        preferences.Set("count", 1);
        // A folder under the name of the new file makes both saves fail, without an exception.
        Directory.CreateDirectory(path + ".new");
        preferences.SaveSoon();
        preferences.Save();
        Assert.False(File.Exists(path));
        Directory.Delete(path + ".new");
        // No value has changed since, so this writes only if the failed saves left the change
        // marked as unsaved.
        preferences.Save();
        Assert.Equal(1, new Preferences(path).Get("count", 0));
    }

    /// <summary>
    /// Opens a store of its own, so the text comes from disk and not from the memory of one that is
    /// still open.
    /// </summary>
    string Read()
    {
        using var store = _folder.OpenStore();
        return store.Get("text");
    }

    void Save(params string[] texts)
    {
        using var store = _folder.OpenStore();
        foreach (string text in texts)
        {
            store.Set("text", Encoding.UTF8.GetBytes(text));
            store.Save();
            // Flushing after each text makes it a complete save of its own. Saving "old" and then
            // "new" thus leaves "old" in the previous copy.
            store.Flush();
        }
    }

    /// <summary>
    /// The file must exist, and for a flip it must not be empty. A cut keeps the first half, and a
    /// flip changes one bit of the middle byte.
    /// </summary>
    static void Damage(string path, string how)
    {
        byte[] content = File.ReadAllBytes(path);
        switch (how)
        {
            // Returns at once, since the write at the end would bring the file back.
            case "gone": File.Delete(path); return;
            case "empty": content = []; break;
            case "cut": content = content[..(content.Length / 2)]; break;
            case "flip": content[content.Length / 2] ^= 1; break;
        }
        File.WriteAllBytes(path, content);
    }
}
