/*
 * Builds the objects through which garage screens read a kind of item, and finds single owned
 * items. Each Make method creates a new object and lets Fill connect it to its table, the player's
 * record and the shared stats. Only drones and weapons can be reached by ItemType; attachments and
 * mods have methods of their own.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>Gives the screens of the garage the access to the kind of item that they show.</summary>
public sealed class EquipmentInfos(
    UserRecordManager userRecordManager, PlayerDroneBlueprint playerDroneBlueprint, PlayerGunBlueprint playerGunBlueprint,
    PlayerAttachmentBlueprint playerAttachmentBlueprint, StatsBlueprint statsBlueprint, WMStatBlueprint wmStatBlueprint,
    WMLevelSkillBlueprint wmLevelSkillBlueprint, WeaponModBlueprint weaponModBlueprint)
{
    /// <summary>Null for kinds that cannot be enhanced.</summary>
    public IItemInfo? Make(ItemType type) => type switch
    {
        ItemType.Drone => MakeDrones(),
        ItemType.Weapon => Fill(new WeaponUpgradableItem(), playerGunBlueprint),
        _ => null,
    };

    public DroneUpgradableItem MakeDrones() => Fill(new DroneUpgradableItem(), playerDroneBlueprint);

    public AttachmentUpgradableItem MakeAttachments() => Fill(new AttachmentUpgradableItem(), playerAttachmentBlueprint);

    public ModUpgradableItem MakeMods()
    {
        // Mods take their skills and gun types from two further tables, which Fill does not know;
        // they are set before the object is handed out.
        var mods = Fill(new ModUpgradableItem(), wmStatBlueprint);
        mods.SetWMSkillBlueprint(wmLevelSkillBlueprint);
        mods.SetWMBlueprint(weaponModBlueprint);
        return mods;
    }

    /// <summary>The owned item.</summary>
    public RollStatsUpgradableItem? Find(ItemType type, int mapID) => type switch
    {
        ItemType.Drone => userRecordManager.GetDroneItemByMapID(mapID),
        ItemType.Weapon => userRecordManager.GetWeaponItemByMapID(mapID),
        _ => null,
    };

    /// <summary>
    /// Returns the same object with its own type kept, so that callers need no cast.
    /// </summary>
    TInfo Fill<TInfo, TRow>(TInfo info, GenericBlueprintByRow<int, TRow> table) where TInfo : IItemInfo where TRow : class, new()
    {
        info.SetBlueprint(table);
        info.SetUserRecord(userRecordManager);
        info.SetStatBlueprint(statsBlueprint);
        return info;
    }
}
