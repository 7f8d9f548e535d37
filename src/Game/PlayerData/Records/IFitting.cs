namespace Drellix.Game.PlayerData.Records;

/// <summary>What is fitted in a slot or on a vehicle, by map ids; -1 is none.</summary>
public interface IFitting
{
    int WeaponMapID { get; set; }

    int DroneMapID { get; set; }

    List<int> ModMapIDs { get; set; }

    List<int> AttachmentMapIDs { get; set; }

    int SkinID { get; set; }
}

public static class Fitting
{
    /// <summary>Mods and attachments are lists, the rest is one item.</summary>
    public static List<int>? ListOf(this IFitting fitting, ItemType type) => type switch
    {
        ItemType.Mod => fitting.ModMapIDs,
        ItemType.Attachment => fitting.AttachmentMapIDs,
        _ => null,
    };

    public static int Get(this IFitting fitting, ItemType type) => type switch
    {
        ItemType.Weapon => fitting.WeaponMapID,
        ItemType.Drone => fitting.DroneMapID,
        ItemType.Skin => fitting.SkinID,
        _ => -1,
    };

    public static void Set(this IFitting fitting, ItemType type, int id)
    {
        switch (type)
        {
            case ItemType.Weapon: fitting.WeaponMapID = id; break;
            case ItemType.Drone: fitting.DroneMapID = id; break;
            case ItemType.Skin: fitting.SkinID = id; break;
        }
    }

    /// <returns>Whether it was another one.</returns>
    public static bool Change(this IFitting fitting, ItemType type, int id)
    {
        if (fitting.Get(type) == id) return false;
        fitting.Set(type, id);
        return true;
    }

    public static bool Holds(this IFitting fitting, ItemType type, int id) => fitting.ListOf(type)?.Contains(id) ?? fitting.Get(type) == id;
}
