using Drellix.Game.UI.Home.Cells;
using Drellix.Game.UI.Home.Icons;

namespace Drellix.Game.UI.Garage.Cells;

/// <summary>A weapon mod, a drone or an attachment.</summary>
public sealed class EquipmentItem : BaseItem
{
    const int MostStars = 10;

    [Inject] readonly ResourceIconSO _icons;
    [Inject] readonly PlayerAttachmentBlueprint _attachments;

    protected override void Show(ItemData data)
    {
        var (level, isNew) = Find(data);
        bool isLocked = data is DataWeaponMod { canSelect: false };
        ShowItem(_icons.GetItemIcon(TypeOf(data), data.id), level, MostStars, isNew, isLocked);
        if (TypeOf(data) == ItemType.Attachment) ShowStars(_attachments[data.id].GetLevelRecord(level).Rank + 1);
    }

    protected override bool ShowAction(ItemData data)
    {
        if (data is DataWeaponMod { canSelect: false })
        {
            ToastManager.Instance.ShowToast(ScriptLocalization.cannot_equip_mod, ToastManager.Instance.WarningColor, 0.5f, 1.5f);
            return false;
        }
        if (data.slot == CurrentSlot) SetStateButton(LocalizationManager.GetTranslation("remove"), () => _signal.Fire<RemoveEquipmentSignal>(), "danger");
        else
            SetStateButton(LocalizationManager.GetTranslation("select"),
                () => _signal.Fire(new ChangeEquipmentSignal { mapID = data.MapID, id = data.id, itemType = TypeOf(data) }), "bone");
        return true;
    }

    protected override void OnChosen(ItemData data)
    {
        if (Find(data).IsNew) Inspect(data);
        _signal.Fire(new ChooseEquipmentSignal { mapID = data.MapID });
    }

    protected override bool IsKeptByVehicle(ItemData data) => TypeOf(data) switch
    {
        ItemType.Mod => _userRecordManager.GetVehicleItemByConstrainModMapID(data.MapID),
        ItemType.Drone => _userRecordManager.GetVehicleItemByConstrainDroneMapID(data.MapID),
        _ => _userRecordManager.GetVehicleItemByConstrainAttachmentMapID(data.MapID),
    } is not null;

    static ItemType TypeOf(ItemData data) => ((DataEquipment)data).itemType;

    (int Level, bool IsNew) Find(ItemData data) => TypeOf(data) switch
    {
        ItemType.Mod => _userRecordManager.GetModItemByMapID(data.MapID) is { } mod ? (mod.Level, mod.IsNew) : default,
        ItemType.Drone => _userRecordManager.GetDroneItemByMapID(data.MapID) is { } drone ? (drone.Level, drone.IsNew) : default,
        _ => _userRecordManager.GetAttachmentItemByMapID(data.MapID) is { } attachment ? (attachment.Level, attachment.IsNew) : default,
    };

    void Inspect(ItemData data)
    {
        if (TypeOf(data) == ItemType.Mod) _userRecordManager.SetNewModInspectedByMapID(data.MapID);
        else if (TypeOf(data) == ItemType.Drone) _userRecordManager.SetNewDroneInspectedByMapID(data.MapID);
        else _userRecordManager.SetNewAttachmentInspectedByMapID(data.MapID);
    }
}
