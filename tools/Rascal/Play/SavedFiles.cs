using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Play;

/// <summary>What can happen to the files of a player.</summary>
static class SavedFiles
{
    const string Lost = ".lost";

    static readonly string[] _keys = ["store.key", "store.key.copy"];

    static readonly string[] _begun = ["trial", SafeFile.NewOf(LocalDataServices.FileName), SafeFile.NewOf("preferences.json")];

    /// <summary>All but the mark of the run that holds them.</summary>
    public static void Copy(string from, string to)
    {
        foreach (string file in Directory.GetFiles(from))
            if (Path.GetFileName(file) != PlayerFolder.LockName) File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
    }

    /// <summary>The last save had only begun: the state before it is there, and beside it a part of the new one.</summary>
    public static void CutLastSave(string folder, Random chance)
    {
        string state = Path.Combine(folder, LocalDataServices.FileName), previous = SafeFile.PreviousOf(state), next = SafeFile.NewOf(state);
        if (!File.Exists(previous)) return;
        File.Move(state, next, overwrite: true);
        File.Move(previous, state);
        Cut(next, chance);
    }

    /// <summary>A full disk, as far as the game can tell: folders stand where it would begin its new files.</summary>
    public static void Refuse(string folder, bool isFull)
    {
        foreach (string name in _begun)
        {
            string path = Path.Combine(folder, name);
            if (isFull) File.Delete(path);
            if (isFull) Directory.CreateDirectory(path);
            else if (Directory.Exists(path)) Directory.Delete(path);
        }
    }

    public static bool AreRefused(string folder) => Directory.Exists(Path.Combine(folder, _begun[0]));

    public static void LoseKey(string folder) => MoveKeys(folder, "", Lost);

    /// <returns>false when it was not lost, or when a new one has taken its place.</returns>
    public static bool FindKey(string folder) => !File.Exists(Path.Combine(folder, _keys[0])) && MoveKeys(folder, Lost, "");

    static bool MoveKeys(string folder, string from, string to)
    {
        bool isMoved = false;
        foreach (string key in _keys)
        {
            string path = Path.Combine(folder, key);
            if (!File.Exists(path + from)) continue;
            File.Move(path + from, path + to, overwrite: true);
            isMoved = true;
        }
        return isMoved;
    }

    public static void Cut(string file, Random chance)
    {
        using var stream = new FileStream(file, FileMode.Open);
        stream.SetLength(chance.NextInt64(stream.Length));
    }
}
