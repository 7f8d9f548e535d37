namespace Drellix.Rascal.Pasts;

/// <summary>What a player may have become before he begins to try everything. A new one is a class in this folder; nothing else names it.</summary>
abstract class APast
{
    /// <summary>The game's reason for all that he has got.</summary>
    protected const string Why = "rascal";

    /// <summary>How often it comes, beside the others.</summary>
    public virtual int Share => 10;

    /// <summary>He has won some levels, and the tables are read.</summary>
    public abstract void Give(Device device, Random chance);

    /// <summary>As much of everything that one can have a number of.</summary>
    protected static void Pay(Device device, Random chance, int least, int most)
    {
        foreach (var type in Past.Amounts) device.Player.AddResource(new ResourceRecord(type, 0, chance.Next(least, most)), Why);
    }

    protected static void Hire(Device device, int people)
    {
        var basement = device.Get<BasementRecordManager>();
        for (; people > 0; people--) basement.SaveNewStaff(basement.CreateNewStaff(-1));
    }
}
