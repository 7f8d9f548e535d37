/*
 * Raises levels, sub-levels, break limits and the strengthening of owned items, and works out the
 * DPS of guns and drones. An upgrade looks the item up and compares it with its ceiling, which
 * mostly comes from the length of a level table; a missing item, or one at the ceiling, gives
 * false and changes nothing. Changes of level then go through TellNewStats, while broken limits
 * send the inventory signal alone.
 */
namespace Drellix.Game.PlayerData.Managers;

// Levels, limit breaks and strengthening of owned items. The costs are spent before.

public sealed partial class UserRecordManager
{
    const int HighestAttachmentLevel = 1, HighestStrengthening = 10;

    /// <summary>Row of the strengthening table that serves every drone.</summary>
    const int StrengtheningRank = 0;

    /// <summary>Critical hits of guns and drones do twice the damage, before any bonus.</summary>
    const float CriticalMultiplier = 2;

    [Inject] readonly PlayerGunBlueprint _guns;
    [Inject] readonly PlayerDroneBlueprint _drones;
    [Inject] readonly StrengtheningBlueprint _strengthening;
    [Inject] readonly WMStatBlueprint _modLevels;
    [Inject] readonly WMLevelSkillBlueprint _modSkills;

    public int GetVehicleMaxLevel(int id) => id < 0 ? 0 : _vehicles.GetMaxLevelOfVehicle(id);

    /// <summary>
    /// Levels start at 0, so a table of 10 rows ends at level 9; drones, attachments and mods are
    /// counted the same way. A gun that is not found gives 0, which leaves nothing to rise to.
    /// </summary>
    public int GetWeaponMaxLevel(int mapID) => GetWeaponItemByMapID(mapID) is { } gun ? _guns[gun.ID].GunLevelCollection.Count - 1 : 0;

    public int GetDroneMaxLevel(int mapID) => GetDroneItemByMapID(mapID) is { } drone ? _drones[drone.ID].DroneLevelCollection.Count - 1 : 0;

    public int GetAttachmentMaxLevel(int mapID) =>
        GetAttachmentItemByMapID(mapID) is { } attachment ? _attachments[attachment.ID].AttachmentLevelCollection.Count - 1 : 0;

    /// <summary>The same for every mod.</summary>
    public int GetModMaxLevel(int mapID) => mapID < 0 ? 0 : _modLevels.Count - 1;

    /// <summary>
    /// Counted by the mod's own skill table, apart from the level that GetModMaxLevel limits for
    /// all mods alike.
    /// </summary>
    public int GetModMaxSubLevel(int mapID) => GetModItemByMapID(mapID) is { } mod ? _modSkills[mod.ID].LevelCollection.Count - 1 : 0;

    /// <summary>It has another level, and the player can pay for it.</summary>
    public bool CanUpgradeVehicle(int mapID) =>
        GetVehicleItemByMapID(mapID) is { } vehicle && vehicle.Level < GetVehicleMaxLevel(vehicle.ID)
        && IsEnoughResource(_vehicles[vehicle.ID].GetLevelRecord(vehicle.Level).UpgradeCost);

    /// <inheritdoc cref="CanUpgradeVehicle"/>
    public bool CanUpgradeSquad() => Enumerable.Range(0, SlotCount).Any(slot => CanUpgradeVehicle(GetVehicleMapIDAtSlot(slot)));

    public bool UpgradeVehicleByMapID(int mapID)
    {
        if (GetVehicleItemByMapID(mapID) is not { } vehicle || vehicle.Level >= GetVehicleMaxLevel(vehicle.ID)) return false;
        vehicle.Level++;
        TellNewStats(ItemType.Car, mapID);
        // Both checks take the level after the increment, so they have to stay below it.
        CheckUnlockPassiveWithLevel(vehicle.ID, vehicle.Level);
        CheckUpgradePartyBuffWithLevel(vehicle.ID, vehicle.Level);
        return true;
    }

    /// <summary>
    /// A missing gun reaches Upgrade as null together with a maximum of 0, and is refused there
    /// because of the null.
    /// </summary>
    public bool UpgradeWeaponByMapID(int mapID) => Upgrade(GetWeaponItemByMapID(mapID), ItemType.Weapon, GetWeaponMaxLevel(mapID));

    public bool UpgradeDroneByMapID(int mapID) => Upgrade(GetDroneItemByMapID(mapID), ItemType.Drone, GetDroneMaxLevel(mapID));

    /// <summary>An attachment rises once.</summary>
    public bool UpgradeAttachmentByMapID(int mapID)
    {
        // The constant alone sets the bound here, whatever GetAttachmentMaxLevel reads from the
        // table: level 0 passes and level 1 does not. The pattern also turns away a missing
        // attachment.
        if (GetAttachmentItemByMapID(mapID) is not { Level: < HighestAttachmentLevel } attachment) return false;
        attachment.Level++;
        TellNewStats(ItemType.Attachment, mapID);
        return true;
    }

    public bool UpgradeModByMapID(int mapID)
    {
        if (GetModItemByMapID(mapID) is not { } mod || mod.Level >= GetModMaxLevel(mapID)) return false;
        mod.Level++;
        TellNewStats(ItemType.Mod, mapID);
        return true;
    }

    public bool UpgradeSkillModByMapID(int mapID)
    {
        if (GetModItemByMapID(mapID) is not { } mod || mod.SubLevel >= GetModMaxSubLevel(mapID)) return false;
        mod.SubLevel++;
        TellNewStats(ItemType.Mod, mapID);
        return true;
    }

    /// <summary>Vehicles don't evolve here.</summary>
    public bool EvoVehicleByMapID(int mapID) => false;

    public int GetVehicleBreakLimit(int id) => GetVehicleItemByID(id)?.BreakLimit ?? 0;

    public int GetWeaponBreakLimit(int mapID) => GetWeaponItemByMapID(mapID)?.BreakLimit ?? 0;

    public int GetDroneBreakLimit(int mapID) => GetDroneItemByMapID(mapID)?.BreakLimit ?? 0;

    /// <summary>
    /// Takes the vehicle's id, where the two methods below take a map id. The signal carries the
    /// item's MapID either way.
    /// </summary>
    public void BreakVehicleLimit(int id) => BreakLimit(GetVehicleItemByID(id), ItemType.Car);

    public void BreakWeaponLimit(int mapID) => BreakLimit(GetWeaponItemByMapID(mapID), ItemType.Weapon);

    public void BreakDroneLimit(int mapID) => BreakLimit(GetDroneItemByMapID(mapID), ItemType.Drone);

    /// <summary>Limits can be broken without end, like those that follow.</summary>
    public bool IsVehicleLimitMax(int id) => false;

    public bool IsWeaponLimitMax(int mapID) => false;

    public bool IsDroneLimitMax(int mapID) => false;

    /// <summary>Tries the next level. A failure costs a level, unless it is insured.</summary>
    public bool StrengtheningDroneByMapID(int mapID, bool hasInsurance)
    {
        // Refuses a missing drone and one at level 10 before anything is rolled, so the row asked
        // for below is never above 10.
        if (GetDroneItemByMapID(mapID) is not { StrengtheningLevel: < HighestStrengthening } drone) return false;
        int before = drone.StrengtheningLevel;
        // The rate is that of the level aimed at. From level 4 the record of level 5 is rolled:
        // success gives 5, failure gives 3, or 4 with insurance. At level 0 a failure costs
        // nothing, which keeps the level from going below zero.
        bool isStronger = GameServices.GetResultByRate(_strengthening[StrengtheningRank].GetStrengtheningLevelRecord(before + 1).Rate);
        if (isStronger) drone.StrengtheningLevel++;
        else if (!hasInsurance && before > 0) drone.StrengtheningLevel--;
        // An insured failure, or one at level 0, has changed nothing, so no signal goes out.
        if (drone.StrengtheningLevel != before) TellNewStats(ItemType.Drone, mapID);
        return isStronger;
    }

    /// <summary>Guns of the older kind cannot be strengthened.</summary>
    public bool StrengtheningWeaponByMapID(int mapID, bool hasInsurance) => false;

    /// <summary>Of the gun's first level.</summary>
    public float GetWeaponDPS(int mapID)
    {
        if (GetWeaponItemByMapID(mapID) is not { } item) return 0;
        var gun = _guns[item.ID];
        return GameServices.CalculateDPS(gun.GetLevelRecord(0).Damage, gun.FireRate, gun.NoShots, CriticalMultiplier, gun.CritRate, gun.DPSMultiplier);
    }

    public float GetDroneDPS(int mapID)
    {
        if (GetDroneItemByMapID(mapID) is not { } item) return 0;
        var drone = _drones[item.ID];
        float damage = RollServices.GetRolledValue(drone.GetLevelRecord(item.Level).Damage, item.GetRollValueAtID(PerkStatType.DMGInit));
        // The bonus is added to the base multiplier: a roll of 50 with a PerkCritHitMultiplier of
        // 100 gives 0.5 * 1 + 2 = 2.5, and a roll of 0 leaves 2.
        float critical = item.GetRollValueAtID(PerkStatType.CritHitMultiPercent) / 100f * (drone.PerkCritHitMultiplier / 100) + CriticalMultiplier;
        return GameServices.CalculateDPS(damage, drone.FireRate, drone.NoShots, critical, drone.CritRate, drone.DPSMultiplier);
    }

    bool Upgrade(UpgradableItem? item, ItemType type, int highest)
    {
        if (item is null || item.Level >= highest) return false;
        item.Level++;
        TellNewStats(type, item.MapID);
        return true;
    }

    void BreakLimit(UpgradableItem? item, ItemType type)
    {
        if (item is null) return;
        item.BreakLimit++;
        SendNwUpdateInventoryItemSignal(type, UpdateDataAction.Update, item.MapID);
    }

    /// <summary>The squad fights with them from now on, if the item is fitted.</summary>
    void TellNewStats(ItemType type, int mapID)
    {
        // Only a fitted item has a slot from 0 up; the inventory signal below goes out for the
        // others too.
        if (FindSlot(type, mapID) >= 0) StatsChanged();
        SendNwUpdateInventoryItemSignal(type, UpdateDataAction.Update, mapID);
    }
}
