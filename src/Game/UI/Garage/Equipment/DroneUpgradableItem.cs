/*
 * Supplies what RollStatItemInfo leaves open for drones, and adds their upgrade price, names, rank
 * and option rows. The base class builds the lists and calls back into ItemAt, SlotOf, GetRank and
 * IsKeptByVehicle. GetRollStatData walks the rolled options of one drone and has RowOf turn each
 * into figures for its present, lowest and highest roll. The user record, the stats table and the
 * drone table must be set before these are used.
 */
namespace Drellix.Game.UI.Garage;

public sealed class DroneUpgradableItem : RollStatItemInfo, IItemInfo
{
    /// <summary>Stands for the critical rate, which is no option of its own.</summary>
    const int CritRate = -1;

    PlayerDroneBlueprint _playerDroneBlueprint = null!;

    protected override ItemType Type => ItemType.Drone;

    protected override List<RollStatsUpgradableItem> Items => _userRecordManager.GetDrones();

    public override string ToString() => "drone";

    /// <summary>
    /// A table of another type becomes null here and fails at the first lookup.
    /// </summary>
    public void SetBlueprint<T>(GenericBlueprintByRow<int, T> blueprint) where T : class, new() => _playerDroneBlueprint = (blueprint as PlayerDroneBlueprint)!;

    public void RemoveEquipment(int slot) => _userRecordManager.SetEmptyDroneMapIDAtSlot(slot, true);

    public bool CheckSwappable(int mapID, int newSlot) => true;

    public void ChangeEquipment(int mapId, int slot) => _userRecordManager.SetDroneMapIDAtSlot(mapId, slot);

    public int GetMaxLevel(int mapId) => _userRecordManager.GetDroneMaxLevel(mapId);

    /// <summary>
    /// The record of the present level holds the price of leaving it: a drone at level 3 pays the
    /// UpgradeCost of record 3. An unknown map id costs default.
    /// </summary>
    public ResourceRecord GetResourceUpgrade(int mapId) =>
        Find(mapId) is { } drone ? _playerDroneBlueprint[drone.ID].GetLevelRecord(drone.Level).UpgradeCost : default;

    public bool Upgrade(int mapId) => _userRecordManager.UpgradeDroneByMapID(mapId);

    public void LimitBreak(int currentMapID) => _userRecordManager.BreakDroneLimit(currentMapID);

    public bool CheckMaxLimitBreak(int currentMapID) => _userRecordManager.IsDroneLimitMax(currentMapID);

    public bool Strengthening(int currentMapID, bool hasInsurance) => _userRecordManager.StrengtheningDroneByMapID(currentMapID, hasInsurance);

    /// <summary>
    /// The id is the key in the drone table, as AddData stores it in a record's id, and not a map
    /// id.
    /// </summary>
    public string GetName(int id) => _playerDroneBlueprint[id].Name;

    /// <summary>
    /// The base class sorts by this when the filter is Rank.
    /// </summary>
    public override int GetRank(int mapID) => GameServices.ConvertLevelToRank(GetCurrentLevel(mapID));

    public float GetDPS(int mapID) => _userRecordManager.GetDroneDPS(mapID);

    public List<DataRollStat> GetRollStatData(int currentMapID, bool isDefault, bool getAllData)
    {
        var rows = new List<DataRollStat>();
        if (Find(currentMapID) is not { } item) return rows;
        var drone = _playerDroneBlueprint[item.ID];
        float[] perks = drone.GetPerks();
        foreach (var option in item.RollStats)
        {
            // Keeps an option when its being a default stat equals isDefault; getAllData lets both
            // groups through.
            if (!getAllData && drone.DefaultStats.Contains(option.ID) != isDefault) continue;
            // Damage comes from the record of the drone's level and so changes with it. The other
            // options take their figure from the perks array, where the option's ID is the index.
            bool isDamage = option.ID == (int)PerkStatType.DMGInit;
            rows.Add(RowOf(option, isDamage ? drone.GetLevelRecord(item.Level).Damage : perks[option.ID]));
            if (isDamage) rows.Add(new DataRollStat { index = CritRate, value = Format(drone.CritRate), isLock = true, isAvailable = option.Available });
        }
        return rows;
    }

    /// <summary>One drone is always chosen, so that the panel has something to show.</summary>
    public override List<Data> LoadData(int currentMapID)
    {
        var list = base.LoadData(currentMapID);
        // With -1 the base chooses what the slot holds, but an empty slot would leave nothing
        // chosen. The first record of the list is then taken.
        if (currentMapID < 0) ItemSorting.ChooseFirstItem(list);
        return list;
    }

    protected override int ItemAt(int slot) => _userRecordManager.GetDroneMapIDAtSlot(slot);

    protected override int SlotOf(int mapID) => _userRecordManager.GetSlotByDroneMapID(mapID);

    protected override bool IsKeptByVehicle(int mapID) => _userRecordManager.GetVehicleItemByConstrainDroneMapID(mapID) is not null;

    DataRollStat RowOf(RollStat option, float full)
    {
        // The two figures are floats, so they are compared within a margin: 12.0004 against 12
        // counts as the best roll. The comparison uses the unrounded values, not the texts with
        // one decimal.
        const float Hair = 0.001f;
        // RollValues must hold at least one value and run from worst to best, since its first and
        // last entries give the range.
        int[] rolls = _statsBlueprint[option.ID].RollValues;
        float value = RollServices.GetRolledValue(full, option.Value), highest = RollServices.GetRolledValue(full, rolls[^1]);
        return new DataRollStat
        {
            index = option.ID,
            value = Format(value),
            minValue = Format(RollServices.GetRolledValue(full, rolls[0])),
            maxValue = Format(highest),
            isLock = option.Locked,
            isAvailable = option.Available,
            isMax = option.Available && MathF.Abs(value - highest) < Hair,
        };
    }

    static string Format(float value) => Figures.Number(value, "F1");
}
