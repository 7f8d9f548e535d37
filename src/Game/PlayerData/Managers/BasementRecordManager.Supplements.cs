namespace Drellix.Game.PlayerData.Managers;

// What unlocked supplements and the service center give.

public sealed partial class BasementRecordManager
{
    /// <summary>By kind; -1 is not worked out yet.</summary>
    readonly int[] _effects = new int[GameServices.GetEnumCount<SupplementItemType>()];

    [Inject] readonly SupplementItemBlueprint _supplements;
    [Inject] readonly ServiceCenterBonusStatBlueprint _serviceCenterBonuses;

    /// <summary>The records that the effects were worked out from. Another account brings others.</summary>
    (FactoryRecord?, ServiceCenterRecord?) _effectsOf;

    /// <summary>The sum of the unlocked supplements of a kind; for raw materials and rank caps the best one counts alone.</summary>
    public int GetInfoSupplementEffect(SupplementItemType type)
    {
        // Nothing is worked out for good before the table has loaded.
        if (_supplements.Count == 0) return 0;
        if (_effectsOf != (basement.FactoryRecord, basement.ServiceCenterRecord))
        {
            Array.Fill(_effects, -1);
            _effectsOf = (basement.FactoryRecord, basement.ServiceCenterRecord);
        }
        ref int effect = ref _effects[(int)type];
        if (effect != -1) return effect;
        effect = WorkOutEffect(basement.FactoryRecord.SupplementRecords, type);
        if (effect == 0) effect = WorkOutEffect(basement.ServiceCenterRecord.SupplementRecords, type);
        return effect;
    }

    /// <summary>Call it when a supplement of the kind was unlocked.</summary>
    public void ResetSaveInfoSupplement(SupplementItemType type) => _effects[(int)type] = -1;

    public SupplementItemData? GetSupplementData(int nodeID) => _supplements.GetSupplementItemData(nodeID);

    /// <summary>What the service center gives the squad; none at a level without a row.</summary>
    public ServiceCenterBonusStatData? GetSerCenBuffStatData() => _serviceCenterBonuses.GetValueOrDefault(basement.ServiceCenterRecord.Level);

    int WorkOutEffect(List<SupplementItemRecord> records, SupplementItemType type)
    {
        int sum = 0, last = 0, highest = -1;
        foreach (var record in records)
        {
            if (record.State != SupplementItemState.UNLOCKED || GetSupplementData(record.DataNodeID) is not { } data) continue;
            if (data.TypeID != (int)type || data.Level <= highest) continue;
            (last, highest) = (data.Info, data.Level);
            sum += data.Info;
        }
        return type is SupplementItemType.PassiveRawResource or SupplementItemType.FacilityRankCapIncrease ? last : sum;
    }
}
