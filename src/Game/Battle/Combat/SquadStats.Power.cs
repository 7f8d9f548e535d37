namespace Drellix.Game.Battle.Combat;

// Damage a second and power: of the squad as it stands, and of vehicles as they would be.

public sealed partial class SquadStats
{
    /// <summary>Of the slot's gun and drone with what the battle changed; 0 when there is no vehicle.</summary>
    public float GetDPSAtSlot(int slot) =>
        GetTotalStatsAtSlot(slot) is { } total ? GetDPS(GetVehicleId(slot), total, indexer.TryGetIDBySlot(slot, ItemType.Drone), _drones[slot]) : 0;

    public float GetCurrentDPS() => GetDPSAtSlot(CurrentSlot);

    public float GetSquadDPS()
    {
        float sum = 0;
        for (int slot = 0; slot < SlotCount; slot++) sum += GetDPSAtSlot(slot);
        return sum;
    }

    /// <summary>With what the squad gives to it.</summary>
    public int GetPowerAtSlot(int slot) =>
        player.GetVehicleIDAtSlot(slot) >= 0 && GetTotalStatsAtSlot(slot) is { } total ? GetPower(total, GetDPSAtSlot(slot)) : 0;

    /// <summary>The power of a vehicle with its own equipment, without what a squad gives; at its first level when it is not owned.</summary>
    /// <param name="extend">Levels above its own.</param>
    /// <param name="extendEffective">More bonuses, by <see cref="BuffType"/>.</param>
    public int GetTemporaryPowerOfVehicleAtSlot(int vehicleID, int slot, int extend = 0, float[]? extendEffective = null) =>
        IsSlot(slot) && vehicleID >= 0 ? GetPower(Preview(vehicleID, extend, extendEffective, out float dps), dps) : 0;

    public int GetPowerOfVehicle(int vehicleID) => GetTemporaryPowerOfVehicleAtSlot(vehicleID, 0);

    /// <summary>At its next level, if there is one.</summary>
    public int GetNextPowerOfVehicle(int vehicleID) => GetTemporaryPowerOfVehicleNextLevel(vehicleID, 0);

    /// <summary>At its next level, if there is one.</summary>
    public int GetTemporaryPowerOfVehicleNextLevel(int vehicleID, int slot)
    {
        bool isComplete = player.GetVehicleItemByID(vehicleID) is { } item && item.Level >= _vehicleTable.GetMaxLevelOfVehicle(vehicleID);
        return GetTemporaryPowerOfVehicleAtSlot(vehicleID, slot, isComplete ? 0 : 1);
    }

    public int GetTotalPowerOfSquad()
    {
        int sum = 0;
        for (int slot = 0; slot < SlotCount; slot++) sum += GetPowerOfVehicle(player.GetVehicleIDAtSlot(slot));
        return sum;
    }

    /// <summary>Of all vehicles that the player owns.</summary>
    public int GetTotalPowerOfAll() => player.GetVehicles().Sum(vehicle => GetPowerOfVehicle(vehicle.ID));

    /// <param name="effective">More bonuses, by <see cref="BuffType"/>.</param>
    public int GetTemporaryDPSOfVehicle(int vehicleID, float[]? effective = null)
    {
        if (vehicleID < 0) return 0;
        Preview(vehicleID, 0, effective, out float dps);
        return (int)dps;
    }

    /// <summary>Adds what a vehicle's drone and attachments give to bonuses by <see cref="BuffType"/>.</summary>
    public void UpdateBuffListByRollStats(float[] buff, int vehicleID, out float defFlat)
    {
        defFlat = 0;
        if (player.GetVehicleItemByID(vehicleID) is not { } item) return;
        PerkStats? drone = GetDroneOf(item) is { } droneItem ? Build(null, droneItem).perks : null;
        foreach (var perks in new[] { drone, Build(null, item.Constrain.AttachmentMapIDs).perks })
        {
            if (perks is null) continue;
            buff[(int)BuffType.Health] += perks.healthPercent.Value;
            buff[(int)BuffType.Def] += perks.defPercent.Value;
            buff[(int)BuffType.Attack] += perks.damagePercent.Value;
            defFlat += perks.defFlat.Value;
        }
    }

    /// <summary>Evolution gives no bonuses.</summary>
    public void UpdateBuffListByEvo(float[] buff, int evo)
    {
    }

    /// <summary>What the bonuses make of a vehicle's ramming and of its drone's shots.</summary>
    /// <returns>0 without a drone.</returns>
    public float CalculateDroneAtk(int vehicleID, float baseContactDmg, float atkBuff, float baseDmgBuff, float extAtkBuff, out float contactDmg)
    {
        float raise = (1 + (atkBuff + baseDmgBuff) / 100) * (1 + extAtkBuff / 100);
        contactDmg = raise * baseContactDmg;
        return player.GetVehicleItemByID(vehicleID) is { } item && GetDroneOf(item) is { } drone ? raise * Build(null, drone).damage.Value : 0;
    }

    /// <summary>Computes a vehicle as if it stood alone in the squad, on stats of its own.</summary>
    TotalStats Preview(int vehicleID, int extend, float[]? extra, out float dps)
    {
        var item = player.GetVehicleItemByID(vehicleID);
        var droneItem = item is null ? null : GetDroneOf(item);
        var vehicle = Build((VehicleStats?)null, vehicleID, item is null ? _vehicleTable[vehicleID].StartingLevel : item.Level + extend);
        var drone = droneItem is null ? null : Build(null, droneItem);
        var attachments = item is null ? null : Build(null, item.Constrain.AttachmentMapIDs);
        var bonuses = GetOwnBonuses(item, droneItem);
        AddBuff(bonuses, extra ?? []);
        var total = Build(null, vehicleID, vehicle, drone, attachments, bonuses, GetModBonus(item?.Constrain.ModMapIDs));
        dps = GetDPS(vehicleID, total, droneItem?.ID ?? -1, drone);
        return total;
    }

    RollStatsUpgradableItem? GetDroneOf(ConstrainUpgradableItem item) => player.GetDroneItemByMapID(item.Constrain.DroneMapID);

    /// <summary>Fire rates are those of the tables.</summary>
    float GetDPS(int vehicleID, TotalStats total, int droneID, DroneStats? drone)
    {
        float dps = 0;
        if (_vehicleTable.TryGetValue(vehicleID, out var vehicle))
        {
            var gun = _gunTable[vehicle.GunID];
            dps = GameServices.CalculateDPS(total.damage.Value, gun.FireRate, gun.NoShots, total.critMultiply.Value, total.critChance.Value, gun.DPSMultiplier);
        }
        if (drone is not null && _droneTable.TryGetValue(droneID, out var record))
            dps += GameServices.CalculateDPS(drone.damage.Value, record.FireRate, record.NoShots,
                drone.critMultiply.Value, drone.critChance.Value, record.DPSMultiplier);
        return dps;
    }

    static int GetPower(TotalStats total, float dps) => (int)GameServices.CalculatePower(total.maxHealth.Value, total.defense.Value, dps);
}
