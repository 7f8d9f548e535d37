namespace Drellix.Game.PlayerData.Managers;

// The craft trees of the tech lab. A node can be crafted once all that lead to it were; its record begins when it is first
// shown, and its id is its place in the list.

public sealed partial class BasementRecordManager
{
    /// <summary>For counts over all craft trees. The tree of weapons has this number too, and holds no nodes.</summary>
    const int AllTypes = -1;

    readonly UpdateTechLabCraftItem _updateCraftSignal = new();

    [Inject] readonly CraftItemBlueprint _craftTrees;

    List<CraftItemRecord> CraftItems => basement.TechLabRecord.GetCraftItemList();

    public CraftItemNodeCollection GetCraftItemCollectionWithType(ItemType type) => _craftTrees[(int)type].CraftItemNodeCollection;

    public CraftItemNodeData GetCraftBlueprintByID(ItemType type, int nodeID) => GetCraftItemCollectionWithType(type)[nodeID];

    /// <summary>-1 when no node makes the item.</summary>
    public int GetNodeIDByIDItem(int itemID, ItemType type) => GetCraftItemCollectionWithType(type).FirstOrDefault(node => node.ItemID == itemID)?.NodeID ?? -1;

    /// <summary>Begins one when there is none.</summary>
    public CraftItemRecord GetCraftItemRecord(CraftItemNodeData node)
    {
        if (FindCraft(node.TypeID, node.NodeID) is { } found) return found;
        using var passage = Meanwhile.Begin();
        var record = CreateCraftItemRecord(node);
        AddTechLabNewCraftItem(record);
        return record;
    }

    public CraftItemRecord CreateCraftItemRecord(CraftItemNodeData node)
    {
        int id = CraftItems.Count == 0 ? 0 : CraftItems.Max(each => each.ID) + 1;
        var record = new CraftItemRecord { ID = id, ItemTypeID = node.TypeID, ItemNodeID = node.NodeID };
        UpdateRequireNodeID(record);
        return record;
    }

    public void AddTechLabNewCraftItem(CraftItemRecord record)
    {
        CraftItems.Add(record);
        Tell(_updateCraftSignal, record.ID, UpdateDataAction.Update);
    }

    public CraftItemRecord? GetCraftItemRecordByType(ItemType type, int nodeID) => FindCraft((int)type, nodeID);

    public CraftItemRecord GetCraftItemByID(int id) => CraftItems[id];

    public CraftItemState GetCraftItemState(ItemType type, int nodeID) => GetCraftItemRecordByType(type, nodeID)?.State ?? CraftItemState.LOCK;

    public List<int> GetListUnlockedNodeIDWithType(ItemType type) =>
        [.. CraftItems.Where(record => record.ItemTypeID == (int)type && record.State == CraftItemState.CRAFTED).Select(record => record.ItemNodeID)];

    public void SetStateToCraftItem(int id, CraftItemState state)
    {
        var record = CraftItems[id];
        record.State = state;
        if (state == CraftItemState.PENDING) record.StartTime = -1;
        if (state == CraftItemState.CRAFTED) record.IsCraftedBefore = true;
        if (state == CraftItemState.CRAFTING) record.StartTime = TimeUtils.GetCurrentTimestampInSeconds();
        Tell(_updateCraftSignal, id, UpdateDataAction.Update);
    }

    public void UpdateRequireNodeID(CraftItemRecord record) =>
        record.RequireNodeID = GetCraftItemCollectionWithType((ItemType)record.ItemTypeID).GetRequirementsWithNodeID(record.ItemNodeID);

    public void UpdateAllRequireNodeID() => CraftItems.ForEach(UpdateRequireNodeID);

    /// <summary>In silence; it runs whenever a tree is shown.</summary>
    public void ScanUnlockableCraftItems()
    {
        foreach (var record in CraftItems)
            if (CanBegin(record)) record.State = CraftItemState.PENDING;
    }

    public void CheckUnlockableCraftItem(ItemType type, int nodeID)
    {
        if (GetCraftItemRecordByType(type, nodeID) is { } record && CanBegin(record)) SetStateToCraftItem(record.ID, CraftItemState.PENDING);
    }

    /// <summary>After a node was crafted.</summary>
    public void UpdateOutgoingNodeRecords(CraftItemNodeData node)
    {
        foreach (int next in node.OutgoingNode ?? []) CheckUnlockableCraftItem((ItemType)node.TypeID, next);
    }

    /// <summary>Seconds.</summary>
    public int GetTimeRequireCraft(CraftItemNodeData node) => node.TimeRequired;

    public bool IsNotSeenCraftTab(ItemType type) => (basement.TechLabRecord.NotifyTabs & TabBit(type)) != 0;

    public void SetSeenCraftTab(ItemType type) => basement.TechLabRecord.NotifyTabs &= (short)~TabBit(type);

    /// <param name="type">An <see cref="ItemType"/>, -1 for all.</param>
    public int GetItemCraftCompleted(int type)
    {
        long now = TimeUtils.GetCurrentTimestampInSeconds();
        return CraftsOf(type).Count(record => record.StartTime != -1 && record.StartTime + NodeOf(record).TimeRequired <= now);
    }

    /// <summary>What was never crafted and could be now, as long as the player has not looked at it.</summary>
    /// <inheritdoc cref="GetItemCraftCompleted"/>
    public int GetItemCraftReady(int type) => CraftsOf(type)
        .Count(record => record is { IsCraftedBefore: false, IsReveal: false, State: CraftItemState.PENDING } && CanPay(NodeOf(record)));

    bool CanPay(CraftItemNodeData node) => player.IsEnoughResource(node.RequireResources)
        && IsEnoughStaffSkill(node.StaffSkillReq[0], node.StaffSkillReq[1]) && IsFacilityReachedLevel(FacilityType.TechLab, node.LevelReq);

    /// <summary>A node before it that was never shown does not hold it up.</summary>
    bool CanBegin(CraftItemRecord record) => record.State == CraftItemState.LOCK
        && !CraftItems.Exists(each => each.ItemTypeID == record.ItemTypeID && !each.IsCraftedBefore && record.RequireNodeID.Contains(each.ItemNodeID));

    IEnumerable<CraftItemRecord> CraftsOf(int type) => CraftItems.Where(record => type == AllTypes || record.ItemTypeID == type);

    CraftItemRecord? FindCraft(int type, int nodeID) => CraftItems.Find(record => record.ItemTypeID == type && record.ItemNodeID == nodeID);

    bool IsInCraftTree(CraftItemRecord record) =>
        _craftTrees.TryGetValue(record.ItemTypeID, out var tree) && tree.CraftItemNodeCollection.ContainsKey(record.ItemNodeID);

    CraftItemNodeData NodeOf(CraftItemRecord record) => GetCraftBlueprintByID((ItemType)record.ItemTypeID, record.ItemNodeID);

    static int TabBit(ItemType type) => type switch
    {
        ItemType.Attachment => 1,
        ItemType.Drone => 2,
        ItemType.Weapon => 4,
        ItemType.Car => 8,
        _ => 0,
    };
}
