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

    public readonly PerkStats perks = new();

    public WMGunType damageClass;

    float _ownDamage;

    public void Update(WMGunType dmgClass, float fireRate, float dmg, float critRate, float speedBullet, float bulletLifeTime, ReadOnlySpan<float> perkValues)
    {
        damageClass = dmgClass;
        attackSpeed.Init(fireRate);
        damage.Init(_ownDamage = dmg);
        critChance.Init(critRate);
        critMultiply.Init(VehicleStats.CriticalMultiply);
        bulletSpeed.Init(speedBullet);
        lifeTime.Init(bulletLifeTime);
        perks.Update(perkValues);
    }

    /// <summary>The drone profits from what raises the attack of its vehicle.</summary>
    /// <param name="attackBuff">Percent of tuning and squad.</param>
    /// <param name="extBuff">Percent of the base and the VIP level.</param>
    public void RaiseDamage(float attackBuff, float extBuff) => damage.Init(_ownDamage * (1 + attackBuff / 100) * (1 + extBuff / 100));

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
