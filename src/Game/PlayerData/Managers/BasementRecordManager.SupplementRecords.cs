/*
 * Keeps one list of supplement records for the factory and one for the service center, and moves a
 * record from LOCK through PENDING to UNLOCKED. Changes of state here pass through
 * SetSupplementState, which writes the record first and then fires the signal of its facility.
 * Unlocking one also scans the rest of that facility, so that those waiting for it become PENDING,
 * and drops the stored effect of its kind, which GetInfoSupplementEffect then works out again.
 */
namespace Drellix.Game.PlayerData.Managers;

// Which supplements of the factory and the service center are locked, can be had, or are unlocked. A record begins when its
// node is first shown and stays for good.

public sealed partial class BasementRecordManager
{
    readonly UpdateFactorySupplementItemSignal _updateFactorySupplementSignal = new();
    readonly UpdateServiceCenterSupplement _updateServiceSupplementSignal = new();

    public SupplementItemData[] GetAllSupplementItemDatas() => [.. _supplements];

    /// <summary>
    /// Null while the node has no record in that facility.
    /// </summary>
    public SupplementItemRecord? GetSupplementItemRecord(int nodeID, FacilityType facility) =>
        SupplementsOf(facility).Find(record => record.DataNodeID == nodeID);

    public SupplementItemRecord? GetFactorySupplementItemRecordByID(int id) => GetAllFSupplementItemRecords().Find(record => record.ID == id);

    public SupplementItemRecord? GetServiceSupplementItemRecordByID(int id) => GetAllServiceSupplementItemRecords().Find(record => record.ID == id);

    public List<SupplementItemRecord> GetAllFSupplementItemRecords() => basement.FactoryRecord.SupplementRecords;

    public List<SupplementItemRecord> GetAllServiceSupplementItemRecords() => basement.ServiceCenterRecord.SupplementRecords;

    public SupplementItemRecord CreateNewSupplementItemRecord(SupplementItemData data, FacilityType facility)
    {
        // Only a warning: SupplementsOf gives the factory's list for whatever is not the service
        // center, so the record is still made and told of there.
        if (!HasSupplements(facility)) Log.Warning($"Wrong type facility: {facility}. The factory takes its supplement.");
        var records = SupplementsOf(facility);
        using var passage = Meanwhile.Begin();
        // One above the highest ID in this list: 0, 1 and 4 give 5. Max throws on an empty list,
        // hence the 0. The two facilities count separately, so an ID means something only together
        // with its facility.
        var record = new SupplementItemRecord { ID = records.Count == 0 ? 0 : records.Max(each => each.ID) + 1, DataNodeID = data.NodeID };
        records.Add(record);
        TellSupplement(record, facility, UpdateDataAction.Add);
        return record;
    }

    public void SetStateToFactorySupplementItem(SupplementItemRecord record, SupplementItemState state) =>
        SetSupplementState(record, FacilityType.Factory, state);

    public void SetStateToServiceSupplementItem(SupplementItemRecord record, SupplementItemState state) =>
        SetSupplementState(record, FacilityType.ServiceCenter, state);

    /// <summary>It is paid for. Those that waited for it can be had now.</summary>
    public void UnlockSupplement(SupplementItemRecord record, FacilityType facility)
    {
        // The state must change before the scan, which takes a requirement as met only if its
        // record is already UNLOCKED.
        SetSupplementState(record, facility, SupplementItemState.UNLOCKED);
        ScanUnlockableSupplementItem(facility);
        // A node without a row has no kind to reset, and WorkOutEffect passes over it too.
        if (GetSupplementData(record.DataNodeID) is { } row) ResetSaveInfoSupplement((SupplementItemType)row.TypeID);
    }

    /// <summary>A locked one can be had once all that it needs are unlocked.</summary>
    public void CheckUnlockableSupplementItem(SupplementItemRecord record, FacilityType facility)
    {
        // Only LOCK moves on, so a scan never sets a PENDING or UNLOCKED record back.
        if (record.State != SupplementItemState.LOCK || !HasSupplements(facility)) return;
        int[] needed = _supplements.GetRequirementsWithNodeID(record.DataNodeID) ?? [];
        // Without requirements this is true at once. A needed node that has no record yet counts
        // as not unlocked: with 3 UNLOCKED and 5 PENDING, a supplement that needs both stays
        // locked.
        if (Array.TrueForAll(needed, node => GetSupplementItemRecord(node, facility) is { State: SupplementItemState.UNLOCKED }))
            SetSupplementState(record, facility, SupplementItemState.PENDING);
    }

    public void ScanUnlockableSupplementItem(FacilityType facility)
    {
        if (!HasSupplements(facility)) return;
        using var passage = Meanwhile.Begin();
        // One pass is enough in whatever order, since it only sets PENDING, and that meets
        // nobody's requirement. The list must not change during the loop, or the enumeration
        // throws.
        foreach (var record in SupplementsOf(facility)) CheckUnlockableSupplementItem(record, facility);
    }

    /// <summary>What the service center gives at a level, to show it.</summary>
    public List<DataBonusStat> GetBonusStat(int level) =>
        [.. (_serviceCenterBonuses.GetValueOrDefault(level)?.Effect ?? []).Select(each => new DataBonusStat { type = each.Type, amount = each.Amount })];

    List<SupplementItemRecord> SupplementsOf(FacilityType facility) =>
        facility == FacilityType.ServiceCenter ? GetAllServiceSupplementItemRecords() : GetAllFSupplementItemRecords();

    void SetSupplementState(SupplementItemRecord record, FacilityType facility, SupplementItemState state)
    {
        record.State = state;
        TellSupplement(record, facility, UpdateDataAction.Update);
    }

    void TellSupplement(SupplementItemRecord record, FacilityType facility, UpdateDataAction action)
    {
        if (facility == FacilityType.ServiceCenter) Tell(_updateServiceSupplementSignal, record.ID, action);
        else Tell(_updateFactorySupplementSignal, record.ID, action);
    }

    static bool HasSupplements(FacilityType facility) => facility is FacilityType.Factory or FacilityType.ServiceCenter;
}
