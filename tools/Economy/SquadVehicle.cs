namespace Drellix.Economy;

/// <summary>What can be raised step by step. In the order in which equal needs are met.</summary>
enum Step { Drone, Level, Mod, Tuning }

/// <summary>The first vehicle of the game with what is fitted to it. -1 is none.</summary>
sealed class SquadVehicle(int level = 0, int drone = -1, int mod = -1, int tuning = 0)
{
    readonly int[] _steps = [drone, level, mod, tuning];

    public int this[Step step]
    {
        get => _steps[(int)step];
        set => _steps[(int)step] = value;
    }

    public int Level => this[Step.Level];

    /// <summary>The game's own stats of it. The bonuses are percents.</summary>
    /// <param name="attachments">Attack and health.</param>
    /// <param name="outside">Of the base.</param>
    /// <param name="party">Of the squad.</param>
    /// <param name="dps">Damage a second of gun and drone.</param>
    public TotalStats GetStats(GameTables tables, double attachments, double outside, double party, out float dps)
    {
        var record = tables.Vehicles[0];
        var gun = tables.Guns[record.GunID];
        var vehicle = new VehicleStats();
        vehicle.Update((float)Curves.Raise(record.GetLevelRecord(0).Hp, Level), Curves.Defence(Level),
            (float)Curves.Raise(gun.GetLevelRecord(0).Damage, Level), 0, 0, gun.FireRate, gun.CritRate, 0, 0);

        var perks = new float[GameServices.GetEnumCount<PerkStatType>()];
        perks[(int)PerkStatType.HPPercent] = perks[(int)PerkStatType.DMGPercent] = (float)attachments;
        float tuned = (float)(Parameters.TuningBonus * this[Step.Tuning]);
        var bonuses = new float[GameServices.GetEnumCount<BuffType>()];
        bonuses[(int)BuffType.Attack] = bonuses[(int)BuffType.Health] = tuned + (float)party;
        bonuses[(int)BuffType.Def] = tuned;
        var fromBase = new float[bonuses.Length];
        fromBase[(int)BuffType.Attack] = fromBase[(int)BuffType.Health] = fromBase[(int)BuffType.Def] = (float)outside;

        var total = new TotalStats(record.Charges, record.DamageClass, [new PerkStats(perks)]);
        total.SetStats(vehicle, bonuses, (float)Math.Min(100, Parameters.ModBonus * (this[Step.Mod] + 1)), fromBase);
        dps = GameServices.CalculateDPS(total.damage.Value, gun.FireRate, gun.NoShots, total.critMultiply.Value, total.critChance.Value, gun.DPSMultiplier);
        if (this[Step.Drone] < 0) return total;

        var drone = tables.Drones[0];
        var stats = new DroneStats();
        stats.Update(drone.DamageClass, drone.FireRate, (float)Curves.RaiseDrone(drone.GetLevelRecord(0).Damage, this[Step.Drone]),
            drone.CritRate, 0, 0, new float[perks.Length]);
        stats.RaiseDamage(TotalStats.GetAttackBuff(bonuses), (float)outside);
        dps += GameServices.CalculateDPS(stats.damage.Value, drone.FireRate, drone.NoShots,
            stats.critMultiply.Value, stats.critChance.Value, drone.DPSMultiplier);
        return total;
    }
}
