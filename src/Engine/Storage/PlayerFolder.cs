using System.Diagnostics;

namespace Drellix.Engine.Storage;

/// <summary>Where a player's saved state, settings and log are kept.</summary>
public sealed class PlayerFolder
{
    public const string LockName = "game.lock";

    /// <summary>Milliseconds between two looks whether the other run has ended.</summary>
    const int Nap = 20;

    FileStream? _lock;

    /// <summary>A folder that cannot be made is no reason to stop: the game says later that it cannot save.</summary>
    public PlayerFolder(string path)
    {
        Path = path;
        CanTake(0);
    }

    public string Path { get; }

    /// <summary>The usual place on this system, whether it is there already, can be made, or neither.</summary>
    public static PlayerFolder OfGame(string game) =>
        new(System.IO.Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), game));

    /// <summary>Makes a folder that is missing. The key of the saved state lies beside it, and is nobody else's business.</summary>
    internal static void Make(string path)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
        else Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    /// <summary>Tries to write so many bytes. A full or protected disk refuses.</summary>
    public bool CanTake(int bytes)
    {
        string trial = this["trial"];
        try
        {
            Make(Path);
            if (bytes == 0) return true;
            try
            {
                File.WriteAllBytes(trial, new byte[bytes]);
            }
            finally
            {
                File.Delete(trial);
            }
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Nothing can be saved in {Path}: {error.Message}");
            return false;
        }
    }

    /// <summary>Fails where this user may not see what is in the folder: all files would seem to be missing.</summary>
    /// <exception cref="UnauthorizedAccessException"/>
    public void Enter()
    {
        try
        {
            File.GetAttributes(this[LockName]);
        }
        catch (IOException)
        {
            // The file is missing, or the whole folder.
        }
    }

    /// <summary>
    /// Keeps other runs of the game out until this one lets go or ends, however it ends. Each run counts its own saves, so the
    /// one that ended last would undo what the other had saved.
    /// </summary>
    /// <returns>false while another run is here. Where no file can be made, nobody can save, so nobody is kept out.</returns>
    public bool TryHold()
    {
        // A protected disk refuses to write the file, but lets it be held.
        return _lock is not null || TryHold(FileMode.OpenOrCreate, FileAccess.ReadWrite) || TryHold(FileMode.Open, FileAccess.Read)
            || !File.Exists(this[LockName]);
    }

    /// <summary>Gives another run time to end.</summary>
    /// <param name="patience">Seconds.</param>
    public bool TryHold(float patience)
    {
        for (var waited = Stopwatch.StartNew(); !TryHold(); Thread.Sleep(Nap))
            if (waited.Elapsed.TotalSeconds >= patience) return false;
        return true;
    }

    bool TryHold(FileMode mode, FileAccess access)
    {
        try
        {
            _lock = new FileStream(this[LockName], mode, access, FileShare.None);
            return true;
        }
        catch (UnauthorizedAccessException)
        {
            // Whoever may not write the file can still hold it; who may not even read it keeps nobody out.
            return access == FileAccess.Read;
        }
        catch (IOException)
        {
            return false;
        }
    }

    public void LetGo()
    {
        _lock?.Dispose();
        _lock = null;
    }

    public string this[string file] => System.IO.Path.Combine(Path, file);
}
