namespace Drellix.Rascal.Mischief;

/// <summary>While the program is off, the key of the saved state is gone. Next time it is there again, unless the player has begun anew.</summary>
sealed class LoseTheKey : AMischief
{
    public override int Share => 3;

    public override string Do(Career career, Random chance)
    {
        string ended = career.Device.End(chance);
        bool isFound = SavedFiles.FindKey(career.Device.Folder);
        if (!isFound) SavedFiles.LoseKey(career.Device.Folder);
        return $"{ended}, {(isFound ? "found" : "lost")}";
    }
}
