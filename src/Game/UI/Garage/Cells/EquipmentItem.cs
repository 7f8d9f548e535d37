/*
 * Draws a weapon mod or a drone in the list. Both kinds share one path, and TypeOf decides at each
 * step which record or table is asked. Find reads level and newness from the player's record for
 * Show and Inspect, while CanSelect governs both the lock and the warning. Choosing fires a signal
 * with the map ID and leaves the squad unchanged here.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A weapon mod or a drone. It has no menu: the panel above the list fits it.</summary>
public sealed class EquipmentItem : BaseItem
{
    [Setting("The class of its damage.")] Image _dmgClassIcon;

    [Inject] readonly ResourceIconSO _icons;
    [Inject] readonly ClassIconSO _classIconSo;
    [Inject] readonly ItemBGSO _itemBG;
    [Inject] readonly WeaponModBlueprint _weaponModBlueprint;
    [Inject] readonly PlayerDroneBlueprint _playerDroneBlueprint;

    protected override void Show(ItemData data)
    {
        var (level, isNew) = Find(data);
        int rank = GameServices.ConvertLevelToRank(level);
        var frame = _itemBG.GetColorTextWithStar(rank);
        ShowItem(_icons.GetItemIcon(TypeOf(data), data.id), level, isNew, isLocked: !CanSelect(data));
        int highest = TypeOf(data) == ItemType.Mod ? _userRecordManager.GetModMaxLevel(data.MapID) : _userRecordManager.GetDroneMaxLevel(data.MapID);
        // The frame runs from the first to the last colour of its rank, so the array must not be
        // empty; a single colour serves for both ends. The highest rank counts from 0, hence the 1
        // added for the stars.
        ShowRank(rank, GameServices.ConvertLevelToRank(highest) + 1, new Paint(frame[0], frame[^1]), _itemBG.GetItemGroundWithStar(rank));
        var damage = TypeOf(data) == ItemType.Mod ? _weaponModBlueprint[data.id].GunType : _playerDroneBlueprint[data.id].DamageClass;
        _dmgClassIcon.Icon = _classIconSo.GetDMGClassIconWithType(damage);
    }

    protected override void OnChosen(ItemData data)
    {
        // Fired for a locked mod too, so listeners still learn of the choice; the toast then tells
        // why it cannot be fitted.
        _signal.Fire(new ChooseEquipmentSignal { mapID = data.MapID });
        if (!CanSelect(data)) ToastManager.Instance.ShowToast(ScriptLocalization.cannot_equip_mod, ToastManager.Instance.WarningColor, 0.5f, 1.5f);
    }

    protected override void Inspect(ItemData data)
    {
        if (!Find(data).IsNew) return;
        if (TypeOf(data) == ItemType.Mod) _userRecordManager.SetNewModInspectedByMapID(data.MapID);
        else _userRecordManager.SetNewDroneInspectedByMapID(data.MapID);
    }

    protected override bool IsKeptByVehicle(ItemData data) => (TypeOf(data) == ItemType.Mod
        ? _userRecordManager.GetVehicleItemByConstrainModMapID(data.MapID)
        : _userRecordManager.GetVehicleItemByConstrainDroneMapID(data.MapID)) is not null;

    /// <summary>
    /// The cast throws for data of another kind. Whatever is not a mod is treated as a drone by the
    /// callers.
    /// </summary>
    static ItemType TypeOf(ItemData data) => ((DataEquipment)data).itemType;

    /// <summary>
    /// Only a weapon mod can be refused; other data passes, drones among them.
    /// </summary>
    static bool CanSelect(ItemData data) => data is not DataWeaponMod { canSelect: false };

    (int Level, bool IsNew) Find(ItemData data)
    {
        // An item that is not owned yields level 0 and not new, so Show draws it at the lowest
        // level and Inspect writes nothing.
        if (TypeOf(data) == ItemType.Mod) return _userRecordManager.GetModItemByMapID(data.MapID) is { } mod ? (mod.Level, mod.IsNew) : default;
        return _userRecordManager.GetDroneItemByMapID(data.MapID) is { } drone ? (drone.Level, drone.IsNew) : default;
    }
}
