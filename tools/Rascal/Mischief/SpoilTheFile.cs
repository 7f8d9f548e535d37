using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Mischief;

/// <summary>While the program is off, the saved state is cut short, emptied or deleted; sometimes the copy before it, too.</summary>
sealed class SpoilTheFile : AMischief
{
    public override int Share => 3;

    public override string Do(Career career, Random chance)
    {
        string ended = career.Device.End(chance), state = Path.Combine(career.Device.Folder, LocalDataServices.FileName);
        bool isAll = chance.Next(4) == 0;
        foreach (string file in isAll ? SafeFile.CopiesOf(state).ToArray() : [state]) Spoil(file, chance);
        career.Device.Loss = Loss.Anything;
        return $"{ended}, {(isAll ? "all copies" : "the last copy")}";
    }

    static void Spoil(string file, Random chance)
    {
        if (!File.Exists(file)) return;
        switch (chance.Next(3))
        {
            case 0: File.Delete(file); break;
            case 1: File.WriteAllBytes(file, []); break;
            default: SavedFiles.Cut(file, chance); break;
        }
    }
}
