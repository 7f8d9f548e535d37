namespace Drellix.Game.PlayerData.Records;

/// <summary>An owned thing with a number of its own.</summary>
public interface IMapItem
{
    int ID { get; }

    int MapID { get; }

    bool IsNew { get; set; }
}

/// <summary>An attachment; the base of vehicles, guns and drones.</summary>
public class UpgradableItem : IMapItem
{
    /// <summary>Row of the item's table.</summary>
    public int ID { get; set; }

    /// <summary>Unique within its list.</summary>
    public int MapID { get; set; }

    public int Level { get; set; }

    /// <summary>Limit breaks done.</summary>
    public int BreakLimit { get; set; }

    /// <summary>The player has not looked at it yet.</summary>
    public bool IsNew { get; set; }
}

/// <summary>A weapon mod.</summary>
public sealed class SubUpgradableItem : IMapItem
{
    public int ID { get; set; }

    public int MapID { get; set; }

    public int Level { get; set; }

    /// <summary>Of the mod's skill.</summary>
    public int SubLevel { get; set; }

    public bool IsNew { get; set; }
}

/// <summary>A skin.</summary>
public sealed class RegularItem
{
    public int ID { get; set; }

    public bool IsNew { get; set; }
}

/// <summary>A vehicle passive.</summary>
public sealed class PassiveItem
{
    public int ID { get; set; }

    public int Level { get; set; }

    public bool IsNew { get; set; }
}

/// <summary>A tuning node that a vehicle has unlocked; its level starts at 0.</summary>
public sealed class TuningNodeItem
{
    public int ID { get; set; }

    public int Level { get; set; }
}
