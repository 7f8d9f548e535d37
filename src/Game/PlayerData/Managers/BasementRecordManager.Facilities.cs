/*
 * Answers questions about the base's facilities and applies changes to their level, rank and
 * expansion time. Capacity, price, building time and look come from the blueprint row of a rank,
 * read through RankRow, and supplement effects are worked in where they apply. The level is stored
 * but derived: CalculateAllFacilityLevel sums the stat points of the staff present, so it has to
 * run after staff have moved. Methods that change a record end in TellFacility, which fires the
 * signal for that type. FindFacility gives null for places such as the waiting room, and the
 * queries then fall back to 0, -1 or null.
 */
namespace Drellix.Game.PlayerData.Managers;

// Facilities: their level comes from the staff in them, their rank is bought and gives room.

public sealed partial class BasementRecordManager
{
    const int WaitingRoomCapacity = 300, MedicalBayCapacity = 999;

    /// <summary>The highest rank without supplements.</summary>
    const int RankCap = 6;

    /// <summary>
    /// Keyed by the number of the FacilityType. GetFacilityName copes with a missing row; the other
    /// readers index directly and need one.
    /// </summary>
    [Inject] readonly FacilityConfigBlueprint _facilities;

    /// <summary>
    /// The two fixed sizes are not raised by supplements. The others take the capacity of their
    /// present rank plus the supplement effect.
    /// </summary>
    public int GetFacilityCapacity(FacilityType type) => type switch
    {
        FacilityType.WaitingRoom => WaitingRoomCapacity,
        FacilityType.MedicalBay => MedicalBayCapacity,
        _ => (FindFacility(type) is { } facility ? GetFacilityCapacity(type, facility.Rank) : 0)
            + GetInfoSupplementEffect(SupplementItemType.FacilityCapacityIncrease),
    };

    /// <summary>Without supplements.</summary>
    public int GetFacilityCapacity(FacilityType type, int rank) => RankRow(type, rank).RankCapacity;

    /// <summary>
    /// Exactly at capacity counts as full, and so does a facility that holds more than its
    /// capacity.
    /// </summary>
    public bool IsFacilityFull(FacilityType type) => GetStaffQuantity(type) >= GetFacilityCapacity(type);

    public int GetFacilityLevel(FacilityType type) => FindFacility(type)?.Level ?? 0;

    public int GetRankFacility(FacilityType type) => FindFacility(type)?.Rank ?? 0;

    public bool IsFacilityReachedLevel(FacilityType type, int level) => GetFacilityLevel(type) >= level;

    /// <summary>
    /// RankRow indexes with ranks from 1 up to this count, so the table needs a row for each of
    /// them, without gaps.
    /// </summary>
    public int GetMaxRankFacility(FacilityType type) => _facilities[(int)type].RankDataCollection.Count;

    /// <summary>What the staff in a facility bring together.</summary>
    public int GetTotalPoint(FacilityType type) => FindFacility(type) is null ? 0 : SumPoints(GetStaffInFacility(type), type);

    public int GetLevelWithPoint(FacilityType type, int points)
    {
        // Climbs from 0 and stops at the first level that has no row or asks for more points. If
        // levels 1 to 3 asked for 10, 25 and 40, then 30 points would give level 2. The thresholds
        // must rise with the level, because nothing beyond the first failure is looked at.
        var levels = _facilities[(int)type].LevelDataCollection;
        int level = 0;
        while (levels.TryGetValue(level + 1, out var next) && points >= next.PointForLevel) level++;
        return level;
    }

    /// <summary>
    /// A forecast that moves nobody. The points are subtracted without a check that these staff are
    /// in the facility, so pass only those who are.
    /// </summary>
    public int GetLevelWhenRemoveStaffs(IEnumerable<StaffRecord> staffs, FacilityType type) =>
        FindFacility(type) is null ? 0 : GetLevelWithPoint(type, GetTotalPoint(type) - SumPoints(staffs, type));

    /// <summary>
    /// The counterpart for arrivals: staff who are already inside would be counted twice.
    /// </summary>
    public int GetLevelWhenInsertStaffs(IEnumerable<StaffRecord> staffs, FacilityType type) =>
        FindFacility(type) is null ? 0 : GetLevelWithPoint(type, GetTotalPoint(type) + SumPoints(staffs, type));

    /// <summary>-1 while no work for the next rank goes on.</summary>
    public long GetStartTimeUpRankFacility(FacilityType type) => FindFacility(type)?.StartExpandTime ?? -1;

    public void SetStartTimeUpRankFacility(FacilityType type, long time)
    {
        // A type without a record is ignored. Passing -1 marks the work as ended, since
        // IsExpanding tests for that value.
        if (FindFacility(type) is not { } facility) return;
        facility.StartExpandTime = time;
        TellFacility(type);
    }

    public bool IsExpanding(FacilityType type) => GetStartTimeUpRankFacility(type) != -1;

    /// <summary>Seconds.</summary>
    public long GetTimeExpandReq(FacilityType type, int rank)
    {
        long time = RankRow(type, rank).TimeExpand;
        // The effect is a percentage, and the saving is cut to whole seconds: 3600 seconds with an
        // effect of 15 save 540 and leave 3060.
        return time - (long)((float)time * GetInfoSupplementEffect(SupplementItemType.ConstructionTimeReduce) / 100);
    }

    public ResourceRecord[] GetUpRankResourceRecords(FacilityType type, int towardRank) => RankRow(type, towardRank).RankResourceRequired;

    /// <summary>
    /// Null means only that the type has no record. At the highest rank the clamp in RankRow yields
    /// the price of that same rank again.
    /// </summary>
    public ResourceRecord[]? GetUpRankResourceRequired(FacilityType type) =>
        FindFacility(type) is { } facility ? GetUpRankResourceRecords(type, facility.Rank + 1) : null;

    /// <summary>Number of the look that a rank gives; places without ranks have one look.</summary>
    public int GetRankModel3D(FacilityType type, int rank) => FindFacility(type) is null ? 0 : RankRow(type, rank).RankModel;

    public void UpRankFacility(FacilityType type, int amount)
    {
        if (FindFacility(type) is not { } facility) return;
        // A negative amount lowers the rank, but not below 1. The supplement cap, the price and
        // StartExpandTime are not handled here, so ask CanFacilityRankUpgrade beforehand.
        facility.Rank = Math.Clamp(facility.Rank + amount, 1, GetMaxRankFacility(type));
        TellFacility(type);
    }

    public bool CanFacilityRankUpgrade(FacilityType type, out string message, out ResourceRequireState state)
    {
        (message, state) = Check();
        return state == ResourceRequireState.OK;

        (string, ResourceRequireState) Check()
        {
            if (FindFacility(type) is not { } facility) return ("Not a type facility", ResourceRequireState.UNKNOWN);
            // The supplement effect is a cap in itself, not an addition to RankCap: 0 leaves 6,
            // and 8 makes it 8. The table has the last word, so 8 with only 7 rows becomes 7.
            int cap = Math.Min(Math.Max(RankCap, GetInfoSupplementEffect(SupplementItemType.FacilityRankCapIncrease)), GetMaxRankFacility(type));
            // Has to come before the price check, because at the top of the table the next rank
            // would be clamped back and its price would mean nothing.
            if (facility.Rank >= cap) return (ScriptLocalization.need_unlock_rank_cap, ResourceRequireState.NEED_UNLOCK_NODE);
            return player.IsEnoughResource(GetUpRankResourceRecords(type, facility.Rank + 1))
                ? ("Ok", ResourceRequireState.OK)
                : (ScriptLocalization.not_enough_resource, ResourceRequireState.NOT_ENOUGH_RESOURCE);
        }
    }

    /// <summary>One is full, and no work on it goes on.</summary>
    public bool CanAnyFacilityExpand()
    {
        // Walks the enum by number, so the order of FacilityType decides which types are looked
        // at.
        for (var type = FacilityType.Barrack; type <= FacilityType.MedicalBay; type++)
            if (IsFacilityFull(type) && !IsExpanding(type)) return true;
        return false;
    }

    public string GetFacilityName(FacilityType type) =>
        LocalizationManager.GetTranslation(_facilities.GetValueOrDefault((int)type)?.Name ?? type.GetDescription());

    /// <summary>A term.</summary>
    public string GetFacilityDescription(FacilityType type) => _facilities[(int)type].Description;

    /// <summary>Works out the levels after staff came, went or moved.</summary>
    public void CalculateAllFacilityLevel()
    {
        CalculateLevel(FacilityType.Barrack);
        CalculateLevel(FacilityType.Factory);
        CalculateLevel(FacilityType.TechLab);
        CalculateLevel(FacilityType.ServiceCenter);
    }

    void CalculateLevel(FacilityType type)
    {
        // Null is ruled out because CalculateAllFacilityLevel passes only types for which
        // FindFacility returns a record.
        var facility = FindFacility(type)!;
        int before = facility.Level, level = GetLevelWithPoint(type, GetTotalPoint(type));
        // Without a change nothing is fired, so recalculating often costs listeners nothing.
        if (level == before) return;
        // Stored before the signals go out, so that a handler asking for the level gets the new
        // one.
        facility.Level = level;
        if (type == FacilityType.ServiceCenter) signalBus.Fire<StatsChangedSignal>();
        (_changeLevelSignal.type, _changeLevelSignal.levelBefore, _changeLevelSignal.levelAfter) = (type, before, level);
        signalBus.Fire(_changeLevelSignal);
        TellFacility(type);
    }

    /// <summary>Only facilities in which staff work.</summary>
    IFacilityRecord? FindFacility(FacilityType type) => type switch
    {
        FacilityType.Barrack => basement.BarrackRecord,
        FacilityType.TechLab => basement.TechLabRecord,
        FacilityType.Factory => basement.FactoryRecord,
        FacilityType.ServiceCenter => basement.ServiceCenterRecord,
        _ => null,
    };

    /// <summary>The nearest rank that exists.</summary>
    FacilityRankData RankRow(FacilityType type, int rank) => _facilities[(int)type].RankDataCollection[Math.Clamp(rank, 1, GetMaxRankFacility(type))];

    /// <summary>Anything changed but the list that a facility keeps.</summary>
    void TellFacility(FacilityType type)
    {
        switch (type)
        {
            case FacilityType.Barrack: signalBus.Fire<UpdateBarrackNoDeploymentSignal>(); break;
            case FacilityType.TechLab: signalBus.Fire<UpdateTechLabNoCraftItem>(); break;
            case FacilityType.Factory: signalBus.Fire<UpdateFactoryNoSupplementItemSignal>(); break;
            case FacilityType.ServiceCenter: signalBus.Fire<UpdateServiceCenterNoSupplement>(); break;
        }
    }

    /// <summary>
    /// The number of the facility type is also the index of the stat that counts there, so
    /// renumbering the enum would mix up the stats.
    /// </summary>
    static int SumPoints(IEnumerable<StaffRecord> staffs, FacilityType type) => staffs.Sum(staff => staff.StatPoints[(int)type]);
}
