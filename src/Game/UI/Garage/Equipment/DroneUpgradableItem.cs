using System.Globalization;
using Drellix.Game.UI.Home.Cells;

namespace Drellix.Game.UI.Garage.Equipment;

[Coming]
public sealed class DroneUpgradableItem : IItemInfo
{
    /// <summary>Stands for the critical rate, which is no option of its own.</summary>
    const int CritRate = -1;

    UserRecordManager _userRecordManager = null!;
    PlayerDroneBlueprint _playerDroneBlueprint = null!;
    StatsBlueprint _statsBlueprint = null!;

    public void SetUserRecord(UserRecordManager userRecordManager) => _userRecordManager = userRecordManager;

    public void SetStatBlueprint(StatsBlueprint statsBlueprint) => _statsBlueprint = statsBlueprint;

    public void SetBlueprint<T>(GenericBlueprintByRow<int, T> blueprint) where T : class, new() => _playerDroneBlueprint = (blueprint as PlayerDroneBlueprint)!;

    public int GetCurrentLevel(int mapId) => _userRecordManager.GetDroneItemByMapID(mapId)?.Level ?? 0;

    public int GetMaxLevel(int mapId) => _userRecordManager.GetDroneMaxLevel(mapId);

    public bool AvailableHiddenData(int currentMapID) => _userRecordManager.CanUnlockNextRollStatOf(ItemType.Drone, currentMapID);

    public void LimitBreak(int currentMapID) => _userRecordManager.BreakDroneLimit(currentMapID);

    public bool CheckMaxLimitBreak(int currentMapID) => _userRecordManager.IsDroneLimitMax(currentMapID);

    public bool Strengthening(int currentMapID, bool hasInsurance) => _userRecordManager.StrengtheningDroneByMapID(currentMapID, hasInsurance);

    public string GetName(int id) => _playerDroneBlueprint[id].Name;

    public float GetDPS(int mapID) => _userRecordManager.GetDroneDPS(mapID);

    public List<DataRollStat> GetRollStatData(int currentMapID, bool isDefault, bool getAllData)
    {
        var rows = new List<DataRollStat>();
        if (_userRecordManager.GetDroneItemByMapID(currentMapID) is not { } item) return rows;
        var drone = _playerDroneBlueprint[item.ID];
        float[] perks = drone.GetPerks();
        foreach (var option in item.RollStats)
        {
            if (!getAllData && drone.DefaultStats.Contains(option.ID) != isDefault) continue;
            bool isDamage = option.ID == (int)PerkStatType.DMGInit;
            rows.Add(RowOf(option, isDamage ? drone.GetLevelRecord(item.Level).Damage : perks[option.ID]));
            if (isDamage) rows.Add(new DataRollStat { index = CritRate, value = Format(drone.CritRate), isLock = true, isAvailable = option.Available });
        }
        return rows;
    }

    public List<Data> LoadDataWithID(int mapID, int choosingID)
    {
        var materials = new List<Data>();
        if (_userRecordManager.GetDroneItemByMapID(mapID) is not { } item) return materials;
        foreach (var other in _userRecordManager.GetDrones().AsEnumerable().Reverse())
        {
            if (other.ID != item.ID || other.MapID == mapID || _userRecordManager.GetSlotByDroneMapID(other.MapID) >= 0) continue;
            if (_userRecordManager.GetVehicleItemByConstrainDroneMapID(other.MapID) is not null) continue;
            materials.Add(new DataEquipment { id = other.ID, MapID = other.MapID, slot = -1, itemType = ItemType.Drone, isChoose = other.MapID == choosingID });
        }
        return materials;
    }

    DataRollStat RowOf(RollStat option, float full)
    {
        const float Hair = 0.001f;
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

    static string Format(float value) => value.ToString("F1", CultureInfo.InvariantCulture);
}
