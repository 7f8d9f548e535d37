/*
 * Builds the stats of each squad slot from the player's items and the tables. OnLoadBlueprint
 * starts from nothing, UpdateSquad refills what is there, and during a battle both only set
 * _isOutdated. UpdateSlot makes vehicle, drone and attachments first, because the total is
 * computed from them together with tuning, party, mod and outside bonuses. Each Build overload
 * fills the object it is given or makes a new one for null, which lets previews run without
 * touching the squad.
 */
namespace Drellix.Game.Battle.Combat;

// How the stats of a slot come about: its parts from their rows, then the total with all bonuses. Previews use the same steps.

public sealed partial class SquadStats
{
    /// <summary>
    /// In percent. A mod's bonus is held between 0 and this, so 130 counts as 100 and -5 as 0.
    /// </summary>
    const float HighestModBonus = 100;

    [Inject] readonly PlayerVehicleBlueprint _vehicleTable;
    [Inject] readonly PlayerGunBlueprint _gunTable;
    [Inject] readonly PlayerDroneBlueprint _droneTable;
    [Inject] readonly PlayerAttachmentBlueprint _attachmentTable;
    [Inject] readonly WMStatBlueprint _modTable;
    [Inject] readonly VehicleTuningBlueprint _tuningTable;
    [Inject] readonly StrengtheningBlueprint _strengtheningTable;

    void OnLoadBlueprint()
    {
        _isOutdated = _isFighting;
        if (_isFighting) return;
        CurrentSlot = 0;
        for (int slot = 0; slot < SlotCount; slot++)
        {
            (_vehicles[slot], _drones[slot], _attachments[slot], Totals[slot]) = (null, null, null, null);
            // Locked slots keep the nulls set above. For the others UpdateSlot finds no old
            // objects and makes new ones.
            if (player.IsSlotUnlocked(slot)) UpdateSlot(slot);
        }
    }

    /// <summary>Keeps the stats' objects, since guns and bullets hold on to them.</summary>
    void UpdateSquad()
    {
        // Outside a battle this clears the mark, as the stats are then brought up to date right
        // here or when the tables load.
        _isOutdated = _isFighting;
        // The player's record may change before the tables have loaded.
        if (_isFighting || _vehicleTable.Count == 0) return;
        for (int slot = 0; slot < SlotCount; slot++) UpdateSlot(slot);
    }

    void UpdateSlot(int slot)
    {
        var item = player.GetVehicleItemByMapID(player.GetVehicleMapIDAtSlot(slot));
        var drone = player.GetDroneItemByMapID(player.GetDroneMapIDAtSlot(slot));
        _vehicles[slot] = item is null ? null : Build(_vehicles[slot], item.ID, item.Level);
        _drones[slot] = drone is null ? null : Build(_drones[slot], drone);
        // Not null even without attachments: the sums are then all 0.
        _attachments[slot] = Build(_attachments[slot], player.GetAttachmentMapIDsAtSlot(slot));
        if (item is null)
        {
            // A null total marks the slot as empty for other methods, even if a drone is still
            // assigned to it.
            Totals[slot] = null;
            return;
        }
        var bonuses = GetOwnBonuses(item, drone);
        AddBuff(bonuses, GetPartyBuff(item.ID));
        Totals[slot] = Build(Totals[slot], item.ID, _vehicles[slot]!, _drones[slot], _attachments[slot], bonuses, GetModBonus(player.GetModMapIDsAtSlot(slot)));
    }

    VehicleStats Build(VehicleStats? stats, int vehicleID, int level)
    {
        var vehicle = _vehicleTable[vehicleID];
        var gun = _gunTable[vehicle.GunID];
        var own = vehicle.GetLevelRecord(level);
        stats ??= new VehicleStats();
        // The gun has no level of its own here; its damage is read at the vehicle's level.
        stats.Update(own.GetHP(), own.Def, gun.GetLevelRecord(level).Damage, own.ContactDamage,
            vehicle.MovementSpeed, gun.FireRate, gun.CritRate, gun.Speed, gun.LifeTime);
        return stats;
    }

    DroneStats Build(DroneStats? stats, RollStatsUpgradableItem item) => Build(stats, item.ID, item.Level, item.GetRollValueAtID);

    /// <param name="roll">The roll of each perk kind, in percent.</param>
    DroneStats Build(DroneStats? stats, int droneID, int level, Func<int, int> roll)
    {
        var drone = _droneTable[droneID];
        // The position in GetPerks is the number passed to roll. The DMGInit roll is used once
        // more below, for the base damage.
        float[] perks = [.. drone.GetPerks().Select((value, kind) => RollServices.GetRolledValue(value, roll(kind)))];
        float damage = RollServices.GetRolledValue(drone.GetLevelRecord(level).Damage, roll((int)PerkStatType.DMGInit));
        stats ??= new DroneStats();
        stats.Update(drone.DamageClass, drone.FireRate, damage, drone.CritRate, drone.Speed, drone.LifeTime, perks);
        return stats;
    }

    AttachmentStats Build(AttachmentStats? stats, List<int>? mapIDs)
    {
        // One place for each perk kind. Attachments add up, so 5 and 3 of the same kind give 8,
        // and ids without an item are passed over.
        var sum = new float[GameServices.GetEnumCount<PerkStatType>()];
        foreach (int mapID in mapIDs ?? [])
            if (player.GetAttachmentItemByMapID(mapID) is { } item) AddBuff(sum, _attachmentTable[item.ID].GetLevelRecord(item.Level).GetPerks());
        stats ??= new AttachmentStats();
        stats.Update(sum);
        return stats;
    }

    /// <param name="bonuses">Percent for each <see cref="BuffType"/>.</param>
    /// <param name="modBonus">Percent of attack.</param>
    TotalStats Build(TotalStats? total, int vehicleID, VehicleStats vehicle, DroneStats? drone, AttachmentStats? attachments, float[] bonuses, float modBonus)
    {
        var record = _vehicleTable[vehicleID];
        PerkStats?[] perks = [drone?.perks, attachments?.perks];
        // Kept apart from bonuses and handed on as a separate array, so don't add it to them as
        // well.
        var outside = GetAllExternalBuff();
        total ??= new TotalStats(record.Charges, record.DamageClass, []);
        total.UpdateX(record.Charges, record.DamageClass);
        total.UpdatePerks(perks);
        total.SetStats(vehicle, bonuses, modBonus, outside);
        // Changes the drone object that was passed in. Previews compute damage a second after this
        // step and so include the raise.
        drone?.RaiseDamage(TotalStats.GetAttackBuff(bonuses), outside[(int)BuffType.Attack]);
        return total;
    }

    /// <summary>Of the vehicle's tuning and its strengthened drone.</summary>
    float[] GetOwnBonuses(ConstrainUpgradableItem? item, RollStatsUpgradableItem? drone)
    {
        // Without a vehicle the drone's strengthening doesn't count either.
        if (item is null) return new float[GameServices.GetEnumCount<BuffType>()];
        var bonuses = _tuningTable.GetBuffList(item.ID, item.ListNode);
        if (drone is null) return bonuses;
        var strengthening = _strengtheningTable.GetBuffList(GameServices.ConvertLevelToRank(drone.Level), drone.StrengtheningLevel);
        // Strengthening gives no attack here: tuning with attack 10 and health 3, plus
        // strengthening with attack 20 and health 5, makes attack 10 and health 8.
        strengthening[(int)BuffType.Attack] = 0;
        AddBuff(bonuses, strengthening);
        return bonuses;
    }

    /// <summary>Only the first mod that is still owned counts.</summary>
    float GetModBonus(List<int>? mapIDs)
    {
        foreach (int mapID in mapIDs ?? [])
            if (player.GetModItemByMapID(mapID) is { } mod) return Math.Clamp(_modTable[mod.Level].AtkBonus, 0, HighestModBonus);
        // Reached with no list, an empty one, or one whose mods are all gone.
        return 0;
    }
}
