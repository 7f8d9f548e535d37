/*
 * Answers the garage screens' questions about attachments and passes their changes on to
 * UserRecordManager. Screens name an attachment by its map id; Find turns that into the player's
 * item, and LevelOf into the table record for the item's present level, which gives its size and
 * rank. Lists are built anew on each call and nothing is cached here. SetUserRecord and
 * SetBlueprint have to run before items are looked up. GetDataAttachmentsAtSlot and GetTextSlot
 * count places from the same sizes, so a change to how one counts belongs in the other too.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Attachments. A slot holds as many as its vehicle has room for.</summary>
public sealed class AttachmentUpgradableItem : IItemInfo
{
    UserRecordManager _userRecordManager = null!;
    PlayerAttachmentBlueprint _playerAttachmentBlueprint = null!;

    public void SetUserRecord(UserRecordManager userRecordManager) => _userRecordManager = userRecordManager;

    /// <summary>Attachments have no options.</summary>
    public void SetStatBlueprint(StatsBlueprint statsBlueprint)
    {
    }

    public override string ToString() => "attachment";

    /// <summary>
    /// The cast gives null for a table of another type, and such a mistake shows at the first
    /// lookup, not here.
    /// </summary>
    public void SetBlueprint<T>(GenericBlueprintByRow<int, T> blueprint) where T : class, new() =>
        _playerAttachmentBlueprint = (blueprint as PlayerAttachmentBlueprint)!;

    public void RemoveEquipment(int slot)
    {
        _userRecordManager.SetEmptyAttachmentMapIDsAtSlot(slot, true);
        _userRecordManager.RefreshConstrains();
    }

    public void RemoveEquipment(int mapID, int slot) => _userRecordManager.RemoveAttachmentMapIDAtSlot(mapID, slot, true);

    public bool CheckAttachmentInSlot(int mapID, int slot) => _userRecordManager.GetAttachmentMapIDsAtSlot(slot)?.Contains(mapID) == true;

    /// <summary>Attachments are added to a slot, which asks for room and perk; none takes the place of another.</summary>
    public bool CheckSwappable(int mapID, int newSlot) => false;

    public void ChangeEquipment(int mapId, int slot) => _userRecordManager.AddAttachmentMapIDAtSlot(mapId, slot);

    public int GetCurrentLevel(int mapId) => Find(mapId)?.Level ?? 0;

    public int GetMaxLevel(int mapId) => _userRecordManager.GetAttachmentMaxLevel(mapId);

    public bool Upgrade(int mapId) => _userRecordManager.UpgradeAttachmentByMapID(mapId);

    /// <summary>
    /// Takes a map id and resolves it to the item first, since the table is keyed by the item's own
    /// ID. An unknown map id gives an empty name.
    /// </summary>
    public string GetName(int id) => Find(id) is { } attachment ? _playerAttachmentBlueprint[attachment.ID].Name : "";

    public int GetRank(int mapID) => Find(mapID) is { } attachment ? LevelOf(attachment).Rank : 0;

    public void AddData(List<Data> list, int mapID, int slot, bool isChoose) =>
        list.Add(new DataEquipment { id = _userRecordManager.GetAttachmentIDByMapID(mapID), MapID = mapID, slot = slot, itemType = ItemType.Attachment });

    /// <summary>
    /// The map id isn't read: order and filters come from the cached filter, and no record is
    /// marked as chosen.
    /// </summary>
    public List<Data> LoadData(int currentMapID)
    {
        var filter = CachedAttachmentFilter.Current;
        return LoadData(filter.SortType, filter.FilterType, filter.PerkType);
    }

    public List<Data> LoadData(SortType sortType, FilterType filterType) => LoadData(sortType, filterType, CachedAttachmentFilter.AllPerks);

    /// <summary>What the chosen slot holds, whatever its perk; then the others, sorted.</summary>
    /// <param name="perkType">A <see cref="PerkStatType"/>, or all.</param>
    public List<Data> LoadData(SortType sortType, FilterType filterType, int perkType)
    {
        var list = new List<Data>();
        int chosen = BaseItem.CurrentSlot;
        // Fitted attachments pass by both the perk filter and the sort. A slot without a list
        // counts as empty.
        foreach (int fitted in _userRecordManager.GetAttachmentMapIDsAtSlot(chosen) ?? []) AddData(list, fitted, chosen, false);
        // AsEnumerable selects LINQ's Reverse, which leaves the source list in its own order. The
        // sort below is stable, so attachments of equal worth stay in this reversed order.
        var others = _userRecordManager.GetAttachments().AsEnumerable().Reverse()
            .Where(item => _userRecordManager.GetSlotByAttachmentMapID(item.MapID) != chosen && HasPerk(item));
        foreach (var item in others.Sorted(sortType, Worth)) AddData(list, item.MapID, _userRecordManager.GetSlotByAttachmentMapID(item.MapID), false);
        return list;

        // The perk is read from level record 0, so an item's present level has no say in whether
        // it passes.
        bool HasPerk(UpgradableItem item) =>
            perkType == CachedAttachmentFilter.AllPerks || (int)_playerAttachmentBlueprint[item.ID].GetLevelRecord(0).GetPerkStatType() == perkType;

        // Any filter type but Value sorts by rank.
        float Worth(UpgradableItem item) =>
            filterType == FilterType.Value ? _playerAttachmentBlueprint[item.ID].GetPerkValue(item.Level) : LevelOf(item).Rank;
    }

    /// <summary>There is no choice among attachments of one kind.</summary>
    public List<Data> LoadDataWithID(int mapID, int choosingID) => [];

    /// <summary>
    /// The places of a slot. An attachment that takes several is followed by cells without an id of their own, and each by a
    /// gap. Free places end the list.
    /// </summary>
    public List<Data> GetDataAttachmentsAtSlot(int slot)
    {
        var places = new List<Data>();
        // With room for 5 and attachments of sizes 2 and 1, the list is item, extra cell, gap,
        // item, gap, then 5 - 3 = 2 free places. Gaps use up no room, so the list is longer than
        // the capacity.
        int free = _userRecordManager.GetCapacityAtSlot(slot);
        foreach (int mapID in _userRecordManager.GetAttachmentMapIDsAtSlot(slot) ?? [])
        {
            // A map id without an item gets no cell and takes no room; GetTextSlot leaves it out
            // as well.
            if (Find(mapID) is not { } attachment) continue;
            AddData(places, mapID, slot, false);
            int size = LevelOf(attachment).Slot;
            // Starts at 1 because AddData has already put in the first cell. The extra cells carry
            // the owner's map id, so they can be traced back to it.
            for (int i = 1; i < size; i++) places.Add(PlaceOf(mapID, slot));
            places.Add(new SpaceAttachmentData());
            free -= size;
        }
        for (int i = 0; i < free; i++) places.Add(PlaceOf(-1, slot));
        return places;
    }

    /// <summary>Used of all places.</summary>
    public string GetTextSlot(int slot)
    {
        int used = 0;
        foreach (int mapID in _userRecordManager.GetAttachmentMapIDsAtSlot(slot) ?? [])
            if (Find(mapID) is { } attachment) used += LevelOf(attachment).Slot;
        return $"{used}/{_userRecordManager.GetCapacityAtSlot(slot)}";
    }

    /// <summary>What all attachments of a slot add up to.</summary>
    public List<Data> GetRollStatData(int slot)
    {
        var rows = new List<Data>();
        // The position in this array becomes the row's index, so rows for zero values are left out
        // without renumbering the others.
        float[] perks = _userRecordManager.GetPerkAttachmentAtSlot(slot);
        for (int i = 0; i < perks.Length; i++)
            if (perks[i] != 0) rows.Add(new DataRollStat { index = i, value = Figures.Number(perks[i], "F1") });
        return rows;
    }

    /// <summary>
    /// An id of -1 marks a cell that isn't the head of an attachment; a map id of -1 as well means
    /// that the place is free.
    /// </summary>
    static DataEquipment PlaceOf(int mapID, int slot) => new() { id = -1, MapID = mapID, slot = slot, itemType = ItemType.Attachment };

    UpgradableItem? Find(int mapID) => _userRecordManager.GetAttachmentItemByMapID(mapID);

    PlayerAttachmentLevelRecord LevelOf(UpgradableItem attachment) => _playerAttachmentBlueprint[attachment.ID].GetLevelRecord(attachment.Level);
}
