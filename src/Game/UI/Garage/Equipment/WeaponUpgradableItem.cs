namespace Drellix.Game.UI.Garage.Equipment;

/// <summary>Guns of the older kind. They have no options.</summary>
[Coming]
public sealed class WeaponUpgradableItem : IItemInfo
{
    UserRecordManager _userRecordManager = null!;
    PlayerGunBlueprint _playerGunBlueprint = null!;

    public void SetUserRecord(UserRecordManager userRecordManager) => _userRecordManager = userRecordManager;

    public void SetStatBlueprint(StatsBlueprint statsBlueprint)
    {
    }

    public void SetBlueprint<T>(GenericBlueprintByRow<int, T> blueprint) where T : class, new() => _playerGunBlueprint = (blueprint as PlayerGunBlueprint)!;

    public int GetCurrentLevel(int mapId) => _userRecordManager.GetWeaponItemByMapID(mapId)?.Level ?? 0;

    public int GetMaxLevel(int mapId) => _userRecordManager.GetWeaponMaxLevel(mapId);

    public bool AvailableHiddenData(int currentMapID) => _userRecordManager.CanUnlockNextRollStatOf(ItemType.Weapon, currentMapID);

    public void LimitBreak(int currentMapID) => _userRecordManager.BreakWeaponLimit(currentMapID);

    public bool CheckMaxLimitBreak(int currentMapID) => _userRecordManager.IsWeaponLimitMax(currentMapID);

    public bool Strengthening(int currentMapID, bool hasInsurance) => _userRecordManager.StrengtheningWeaponByMapID(currentMapID, hasInsurance);

    public string GetName(int id) => _playerGunBlueprint[id].Name;

    public float GetDPS(int mapID) => _userRecordManager.GetWeaponDPS(mapID);

    public List<DataRollStat> GetRollStatData(int currentMapID, bool isDefault, bool getAllData) => [];

    public List<Data> LoadDataWithID(int mapID, int choosingID) => [];
}
