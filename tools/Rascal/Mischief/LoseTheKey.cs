namespace Drellix.Rascal.Mischief;

/// <summary>While the program is off, the key of the saved state is gone. Next time it is there again, unless the player has begun anew.</summary>
sealed class LoseTheKey : AMischief
{
    public override int Share => 3;

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        string ended = device.End(chance);
        bool isFound = SavedFiles.FindKey(device.Folder);
        if (!isFound) SavedFiles.LoseKey(device.Folder);
        device.Loss = Loss.Anything;
        return $"{ended}, {(isFound ? "found" : "lost")}";
    }
}
