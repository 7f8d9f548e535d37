namespace Drellix.Game.UI.Shared;

// Owned items in the lists of the garage.

public class ItemData : DataSelect
{
    /// <summary>What kind of thing it is: a key of its table.</summary>
    public int id;

    /// <summary>Which of the owned ones it is.</summary>
    public int MapID;

    /// <summary>The slot of the squad that holds it; -1 for none.</summary>
    public int slot;
}

public static class ItemDataExtensions
{
    /// <summary>Marks one of the items as chosen, and no other.</summary>
    /// <param name="mapID">-1 for none.</param>
    public static void Choose(this List<Data> items, int mapID)
    {
        foreach (var data in items)
            if (data is ItemData item) item.isChoose = mapID >= 0 && item.MapID == mapID;
    }
}

public class DataEquipment : ItemData
{
    public ItemType itemType;
}

public sealed class DataWeaponMod : DataEquipment
{
    public bool canSelect;
}

public sealed class DataCar : ItemData;

/// <summary>An empty place in the list of attachments.</summary>
public sealed class SpaceAttachmentData : Data;
