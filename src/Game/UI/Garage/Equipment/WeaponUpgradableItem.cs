/*
 * Supplies what RollStatItemInfo leaves open for guns by passing each question to the weapon
 * methods of UserRecordManager. Lists, levels and lookups by map id come from the base class.
 * Option rows, the upgrade price and the DPS range aren't defined here, so IItemInfo's defaults
 * answer for them.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>Guns of the older kind. They have no options.</summary>
public sealed class WeaponUpgradableItem : RollStatItemInfo, IItemInfo
{
    PlayerGunBlueprint _playerGunBlueprint = null!;

    protected override ItemType Type => ItemType.Weapon;

    protected override List<RollStatsUpgradableItem> Items => _userRecordManager.GetWeapons();

    public override string ToString() => "weapon";

    /// <summary>
    /// A table of another type becomes null here and fails at the first GetName.
    /// </summary>
    public void SetBlueprint<T>(GenericBlueprintByRow<int, T> blueprint) where T : class, new() => _playerGunBlueprint = (blueprint as PlayerGunBlueprint)!;

    public void RemoveEquipment(int slot) => _userRecordManager.SetEmptyWeaponMapIDAtSlot(slot, true);

    /// <summary>
    /// The record decides whether a gun may go to the new slot, while drones may go to any.
    /// </summary>
    public bool CheckSwappable(int mapID, int newSlot) => _userRecordManager.IsWeaponSwappable(mapID, newSlot);

    public void ChangeEquipment(int mapId, int slot) => _userRecordManager.SetWeaponMapIDAtSlot(mapId, slot);

    public int GetMaxLevel(int mapId) => _userRecordManager.GetWeaponMaxLevel(mapId);

    public bool Upgrade(int mapId) => _userRecordManager.UpgradeWeaponByMapID(mapId);

    public void LimitBreak(int currentMapID) => _userRecordManager.BreakWeaponLimit(currentMapID);

    public bool CheckMaxLimitBreak(int currentMapID) => _userRecordManager.IsWeaponLimitMax(currentMapID);

    public bool Strengthening(int currentMapID, bool hasInsurance) => _userRecordManager.StrengtheningWeaponByMapID(currentMapID, hasInsurance);

    /// <summary>
    /// The id is the key in the gun table, not a map id.
    /// </summary>
    public string GetName(int id) => _playerGunBlueprint[id].Name;

    public float GetDPS(int mapID) => _userRecordManager.GetWeaponDPS(mapID);

    protected override int ItemAt(int slot) => _userRecordManager.GetWeaponMapIDAtSlot(slot);

    protected override int SlotOf(int mapID) => _userRecordManager.GetSlotByWeaponMapID(mapID);

    /// <summary>
    /// Keeps a gun that is tied to a vehicle out of the list of free items of its kind.
    /// </summary>
    protected override bool IsKeptByVehicle(int mapID) => _userRecordManager.GetVehicleItemByConstrainWeaponMapID(mapID) is not null;
}
