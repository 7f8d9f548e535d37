using System.Runtime.InteropServices;

namespace Drellix.Engine.Storage;

/// <summary>
/// A file that is replaced whole: the new text reaches the disk before it takes the old one's name, and the old one stays
/// beside it. Whatever moment the program or the machine stops at, one complete copy can be read.
/// </summary>
public static class SafeFile
{
    /// <summary>Tries on Windows, and milliseconds between two, while another program looks at a file.</summary>
    const int Tries = 10, Pause = 50;

    public static string NewOf(string path) => path + ".new";

    public static string PreviousOf(string path) => path + ".previous";

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        string fresh = NewOf(path);
        // Somebody may have moved or deleted the folder meanwhile; what the game still knows begins a new one.
        PlayerFolder.Make(Path.GetDirectoryName(path)!);
        using (var file = Create(fresh))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        UseNew(path);
    }

    /// <summary>Nobody but its owner reads it.</summary>
    static FileStream Create(string path)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None, BufferSize = 1 };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(path, options);
    }

    /// <summary>
    /// Gives the complete new copy the file's name. Also the last step of a write that was cut off: until it is done, the
    /// next write would begin by emptying the newest copy.
    /// </summary>
    public static void UseNew(string path)
    {
        // Replacing never leaves a moment without the file, as moving the old one away first would.
        if (File.Exists(path)) Replace(path);
        else File.Move(NewOf(path), path);
        FlushFolder(Path.GetDirectoryName(path)!);
    }

    /// <summary>A virus scanner or a backup opens each new file for a moment, in which Windows refuses to replace it.</summary>
    static void Replace(string path)
    {
        for (int left = OperatingSystem.IsWindows() ? Tries : 1; ; left--)
        {
            try
            {
                File.Replace(NewOf(path), path, PreviousOf(path));
                return;
            }
            catch (Exception error) when (left > 1 && error is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(Pause);
            }
        }
    }

    /// <summary>The copies that may hold the last complete state.</summary>
    public static IEnumerable<string> CopiesOf(string path) => new[] { path, NewOf(path), PreviousOf(path) }.Where(File.Exists);

    /// <summary>Moves a damaged file out of the way, for whoever wants to mend it; gives its new path.</summary>
    public static string SetAside(string path)
    {
        string aside = FreeNameFor(path);
        File.Move(path, aside);
        return aside;
    }

    public static string CopyAside(string path)
    {
        string aside = FreeNameFor(path);
        File.Copy(path, aside);
        return aside;
    }

    public static bool HasAside(string path) => File.Exists(AsideOf(path, 1));

    static string FreeNameFor(string path)
    {
        int number = 1;
        while (File.Exists(AsideOf(path, number))) number++;
        return AsideOf(path, number);
    }

    static string AsideOf(string path, int number) => $"{path}.damaged{number}";

    /// <summary>New names live in the folder, which has to reach the disk too.</summary>
    static void FlushFolder(string folder)
    {
        if (OperatingSystem.IsWindows()) return;
        int handle = open(folder, 0);
        if (handle < 0) return;
        _ = fsync(handle);
        _ = close(handle);
    }

#pragma warning disable SYSLIB1054, CA2101
    [DllImport("libc", CharSet = CharSet.Ansi, BestFitMapping = false, ThrowOnUnmappableChar = true)]
    static extern int open(string path, int flags);

    [DllImport("libc")]
    static extern int fsync(int handle);

    [DllImport("libc")]
    static extern int close(int handle);
#pragma warning restore SYSLIB1054, CA2101
}
