namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>The drone in one slot of the squad.</summary>
public sealed class DroneStats
{
    public readonly Stat
        /// <summary>Shots a second.</summary>
        attackSpeed = new(0),
        damage = new(0),
        /// <summary>Percent.</summary>
        critChance = new(0),
        critMultiply = new(VehicleStats.CriticalMultiply),
        bulletSpeed = new(0),
        /// <summary>Seconds that a bullet flies.</summary>
        lifeTime = new(0);

    public readonly PerkStats perks;

    public WMGunType damageClass;

    public DroneStats(WMGunType dmgClass, float fireRate, float dmg, float critRate, float speedBullet, float bulletLifeTime, ReadOnlySpan<float> perkValues)
    {
        perks = new PerkStats(perkValues);
        Update(dmgClass, fireRate, dmg, critRate, speedBullet, bulletLifeTime, perkValues);
    }

    public void Update(WMGunType dmgClass, float fireRate, float dmg, float critRate, float speedBullet, float bulletLifeTime, ReadOnlySpan<float> perkValues)
    {
        damageClass = dmgClass;
        attackSpeed.Init(fireRate);
        damage.Init(dmg);
        critChance.Init(critRate);
        critMultiply.Init(VehicleStats.CriticalMultiply);
        bulletSpeed.Init(speedBullet);
        lifeTime.Init(bulletLifeTime);
        perks.Update(perkValues);
    }

    /// <summary>Removes the modifiers of the battle.</summary>
    public void Refresh()
    {
        attackSpeed.Clear();
        damage.Clear();
        critChance.Clear();
        critMultiply.Clear();
        bulletSpeed.Clear();
        lifeTime.Clear();
        perks.Refresh();
    }
}
