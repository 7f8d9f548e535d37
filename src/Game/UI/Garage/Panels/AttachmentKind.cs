using Drellix.Game.UI.Home.Cells;

namespace Drellix.Game.UI.Garage.Panels;

public sealed class AttachmentKind(UserRecordManager player, PlayerAttachmentBlueprint attachments) : EquipmentKind(player)
{
    public override ItemType Type => ItemType.Attachment;

    public override int FittedAt(int slot) => Player.GetAttachmentMapIDsAtSlot(slot) is [var first, ..] ? first : -1;

    /// <summary>What is fitted in the slot first; the others as the player has filtered and sorted them.</summary>
    public override List<Data> List(int slot)
    {
        var filter = CachedAttachmentFilter.Current;
        var items = Player.GetAttachments().AsEnumerable().Reverse().ToLookup(item => Player.GetSlotByAttachmentMapID(item.MapID) == slot);
        var others = items[false].Where(item => filter.PerkType == CachedAttachmentFilter.AllPerks
            || (int)attachments[item.ID].GetLevelRecord(0).GetPerkStatType() == filter.PerkType);
        others = filter.SortType == SortType.Ascending ? others.OrderBy(Worth) : others.OrderByDescending(Worth);
        return [.. items[true].Concat(others)
            .Select(item => new DataEquipment { id = item.ID, MapID = item.MapID, slot = Player.GetSlotByAttachmentMapID(item.MapID), itemType = Type })];

        float Worth(UpgradableItem item) =>
            filter.FilterType == FilterType.Value ? attachments[item.ID].GetPerkValue(item.Level) : attachments[item.ID].GetLevelRecord(item.Level).Rank;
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
