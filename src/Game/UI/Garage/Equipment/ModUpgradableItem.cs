/*
 * Answers the garage screens' questions about weapon mods and passes their changes on to
 * UserRecordManager. Three tables serve it: the stat table prices levels, the skill table gives
 * names and prices skill levels, and the mod table tells which class of gun a mod fits.
 * SetBlueprint fills just the first, so SetWMSkillBlueprint and SetWMBlueprint must be called too
 * before names, skill prices or lists are asked for. The LoadData overload with a gun class does
 * the work for the other ways of loading.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Weapon mods. Their skill rises apart from their level.</summary>
public sealed class ModUpgradableItem : IItemInfo
{
    UserRecordManager _userRecordManager = null!;
    WMStatBlueprint _wmStatBlueprint = null!;
    WMLevelSkillBlueprint _wmLevelSkillBlueprint = null!;
    WeaponModBlueprint _weaponModBlueprint = null!;

    public void SetUserRecord(UserRecordManager userRecordManager) => _userRecordManager = userRecordManager;

    /// <summary>Mods have no options.</summary>
    public void SetStatBlueprint(StatsBlueprint statsBlueprint)
    {
    }

    public override string ToString() => "weapon_mod";

    public void SetBlueprint<T>(GenericBlueprintByRow<int, T> blueprint) where T : class, new() => _wmStatBlueprint = (blueprint as WMStatBlueprint)!;

    public void SetWMSkillBlueprint(WMLevelSkillBlueprint wmLevelSkillBlueprint) => _wmLevelSkillBlueprint = wmLevelSkillBlueprint;

    public void SetWMBlueprint(WeaponModBlueprint weaponModBlueprint) => _weaponModBlueprint = weaponModBlueprint;

    public void RemoveEquipment(int slot)
    {
        // Empties the slot first, so that the constraints are worked out again from the emptied
        // state.
        _userRecordManager.SetEmptyModMapIDsAtSlot(slot, true);
        _userRecordManager.RefreshConstrains();
    }

    public void RemoveEquipment(int mapID, int slot) => _userRecordManager.RemoveModMapIDAtSlot(mapID, slot, true);

    public bool CheckSwappable(int mapID, int newSlot) => true;

    public void ChangeEquipment(int mapId, int slot) => _userRecordManager.AddModMapIDAtSlot(mapId, slot);

    public int GetCurrentLevel(int mapId) => Find(mapId)?.Level ?? 0;

    public int GetMaxLevel(int mapId) => _userRecordManager.GetModMaxLevel(mapId);

    /// <summary>
    /// This price depends on the level alone, not on which mod it is. An unknown map id counts as
    /// level 0 and gets the price of that level.
    /// </summary>
    public ResourceRecord GetResourceUpgrade(int mapId) => _wmStatBlueprint.GetResourceToUpgrade(GetCurrentLevel(mapId));

    public bool Upgrade(int mapId) => _userRecordManager.UpgradeModByMapID(mapId);

    /// <summary>The level of its skill, from 0.</summary>
    public int GetCurrentSubLevel(int mapId) => Find(mapId)?.SubLevel ?? 0;

    public int GetMaxSkillLevel(int mapId) => _userRecordManager.GetModMaxSubLevel(mapId);

    /// <summary>
    /// Unlike the price of a level, this one depends on the mod's ID as well as on its skill level.
    /// An unknown map id costs default.
    /// </summary>
    public ResourceRecord GetResourceUpgradeSkill(int mapId) =>
        Find(mapId) is { } mod ? _wmLevelSkillBlueprint.GetResourceToUpgrade(mod.ID, mod.SubLevel) : default;

    public bool UpgradeSubLevel(int mapId) => _userRecordManager.UpgradeSkillModByMapID(mapId);

    /// <summary>
    /// Takes a map id, while the table is keyed by the mod's own ID.
    /// </summary>
    public string GetName(int id) => Find(id) is { } mod ? _wmLevelSkillBlueprint[mod.ID].Name : "";

    /// <summary>
    /// Through the interface a mod is added as neither chosen nor selectable; the longer overload
    /// is needed to set either.
    /// </summary>
    public void AddData(List<Data> list, int mapID, int slot, bool isChoose) => AddData(list, mapID, slot, isChoose: false, canSelect: false);

    public void AddData(List<Data> list, int mapID, int slot, bool isChoose, bool canSelect)
    {
        if (Find(mapID) is not { } mod) return;
        list.Add(new DataWeaponMod { id = mod.ID, MapID = mapID, slot = slot, itemType = ItemType.Mod, isChoose = isChoose, canSelect = canSelect });
    }

    /// <summary>
    /// The interface gives no gun class, so this and the next two use Crush, and their own
    /// arguments don't change the result.
    /// </summary>
    public List<Data> LoadData(int currentMapID) => LoadData(-1, WMGunType.Crush);

    public List<Data> LoadData(SortType sortType, FilterType filterType) => LoadData(-1, WMGunType.Crush);

    public List<Data> LoadDataWithID(int mapID, int choosingID) => LoadData(-1, WMGunType.Crush);

    /// <summary>The mod of the chosen slot, then those that fit guns of a class, then the others; of each the newest first.</summary>
    public List<Data> LoadData(int mapID, WMGunType type)
    {
        var list = new List<Data>();
        int chosen = BaseItem.CurrentSlot, fitted = _userRecordManager.GetModMapIDAtSlot(chosen);
        // The fitted mod is selectable whatever its gun class; the others must fit the given
        // class.
        if (fitted >= 0) AddData(list, fitted, chosen, mapID == fitted || mapID < 0, canSelect: true);
        var others = _userRecordManager.GetMods().AsEnumerable().Reverse().Where(mod => _userRecordManager.GetSlotByModMapID(mod.MapID) != chosen);
        // True sorts above false, so the descending order puts fitting mods first, and the stable
        // sort keeps the reversed order within both groups. Of stored mods A (fits), B and C
        // (fits) the list becomes C, A, B.
        foreach (var mod in others.OrderByDescending(Fits)) AddData(list, mod.MapID, _userRecordManager.GetSlotByModMapID(mod.MapID), false, Fits(mod));
        // Sets the mark anew on the whole list: the fitted mod ends up chosen if there is one,
        // else the first of the others.
        ItemSorting.ChooseFirstItem(list);
        return list;

        bool Fits(SubUpgradableItem mod) => _weaponModBlueprint[mod.ID].GunType == type;
    }

    SubUpgradableItem? Find(int mapID) => _userRecordManager.GetModItemByMapID(mapID);
}
