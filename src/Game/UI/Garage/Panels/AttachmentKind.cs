using System.Globalization;

namespace Drellix.Game.UI.Garage.Panels;

public sealed class AttachmentKind(UserRecordManager player, PlayerAttachmentBlueprint attachments) : EquipmentKind(player)
{
    public override ItemType Type => ItemType.Attachment;

    public override int FittedAt(int slot) => Player.GetAttachmentMapIDsAtSlot(slot) is [var first, ..] ? first : -1;

    public override List<Data> List(int slot) => Sort(
        Player.GetAttachments()
            .Select(item => new DataEquipment { id = item.ID, MapID = item.MapID, slot = Player.GetSlotByAttachmentMapID(item.MapID), itemType = Type }), slot);

    public override ItemFacts Describe(int mapID)
    {
        var item = Player.GetAttachmentItemByMapID(mapID)!;
        var level = attachments[item.ID].GetLevelRecord(item.Level);
        string perk = attachments[item.ID].GetPerkValue(item.Level).ToString("0.#", CultureInfo.InvariantCulture);
        return new ItemFacts(item.ID, LocalizationManager.GetTranslation(attachments[item.ID].Name), item.Level,
            level.Rank + 1, $"+{perk}%", World.Current.Texts.Format("slot_x", level.Slot));
    }

    public override string? Fit(int mapID, int slot)
    {
        if (!Player.CheckCapacityToAddAttachmentAtSlot(mapID, slot)) return LocalizationManager.GetTranslation("not_enough_capacity");
        if (!Player.CheckSameTypeAttachmentAtSlot(mapID, slot)) return LocalizationManager.GetTranslation("same_perk_type");
        Player.AddAttachmentMapIDAtSlot(mapID, slot);
        return null;
    }

    public override void Remove(int mapID, int slot) => Player.RemoveAttachmentMapIDAtSlot(mapID, slot, true);
}
