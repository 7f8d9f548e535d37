using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Play;

/// <summary>What can happen to the files of a player.</summary>
static class SavedFiles
{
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

    public static void Cut(string file, Random chance)
    {
        using var stream = new FileStream(file, FileMode.Open);
        stream.SetLength(chance.NextInt64(stream.Length));
    }
}
