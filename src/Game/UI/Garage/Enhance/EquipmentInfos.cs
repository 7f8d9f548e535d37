using Drellix.Game.UI.Garage.Equipment;

namespace Drellix.Game.UI.Garage.Enhance;

/// <summary>Gives the tabs of the enhance screen the access to the kind of item that they show.</summary>
public sealed class EquipmentInfos(
    UserRecordManager userRecordManager, PlayerDroneBlueprint playerDroneBlueprint, PlayerGunBlueprint playerGunBlueprint, StatsBlueprint statsBlueprint)
{
    /// <summary>Null for kinds that cannot be enhanced.</summary>
    public IItemInfo? Make(ItemType type)
    {
        IItemInfo info;
        switch (type)
        {
            case ItemType.Drone:
                info = new DroneUpgradableItem();
                info.SetBlueprint(playerDroneBlueprint);
                break;
            case ItemType.Weapon:
                info = new WeaponUpgradableItem();
                info.SetBlueprint(playerGunBlueprint);
                break;
            default: return null;
        }
        info.SetUserRecord(userRecordManager);
        info.SetStatBlueprint(statsBlueprint);
        return info;
    }

    /// <summary>The owned item.</summary>
    public RollStatsUpgradableItem? Find(ItemType type, int mapID) => type switch
    {
        ItemType.Drone => userRecordManager.GetDroneItemByMapID(mapID),
        ItemType.Weapon => userRecordManager.GetWeaponItemByMapID(mapID),
        _ => null,
    };
}
