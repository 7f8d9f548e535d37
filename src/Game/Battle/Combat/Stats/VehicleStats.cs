/*
 * Holds a vehicle's own numbers, which Update sets and Refresh frees of battle modifiers.
 * TotalStats.SetStats reads their values and combines them with the bonuses into stats of its own,
 * so a change here reaches those totals only at the next SetStats.
 */
namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>What a vehicle and its gun bring by themselves, at their level.</summary>
public sealed class VehicleStats
{
    /// <summary>Every gun starts with it.</summary>
    public const float CriticalMultiply = 2;

    public readonly Stat
        health = new(0),
        damage = new(0),
        contactDamage = new(0),
        defense = new(0),
        damageReduction = new(0),
        movementSpeed = new(0),
        attackSpeed = new(0),
        critChance = new(0),
        critMultiply = new(CriticalMultiply),
        bulletSpeed = new(0),
        lifeTime = new(0);

    /// <summary>
    /// All parameters are floats, so swapped arguments still compile; defence comes before damage
    /// here, unlike in the fields.
    /// </summary>
    public void Update(float hp, float def, float dmg, float contactDmg, float speed, float fireRate, float critRate, float speedBullet, float bulletLifeTime)
    {
        health.Init(hp);
        damage.Init(dmg);
        contactDamage.Init(contactDmg);
        defense.Init(def);
        // With a base of 0, percent modifiers alone leave it at 0; it takes a flat one to raise
        // it.
        damageReduction.Init(0);
        movementSpeed.Init(speed);
        attackSpeed.Init(fireRate);
        critChance.Init(critRate);
        critMultiply.Init(CriticalMultiply);
        bulletSpeed.Init(speedBullet);
        lifeTime.Init(bulletLifeTime);
    }

    /// <summary>Removes the modifiers of the battle.</summary>
    public void Refresh()
    {
        // Clear keeps the base value and default modifiers, so the numbers of the last Update
        // remain.
        health.Clear();
        damage.Clear();
        contactDamage.Clear();
        defense.Clear();
        damageReduction.Clear();
        movementSpeed.Clear();
        attackSpeed.Clear();
        critChance.Clear();
        critMultiply.Clear();
        bulletSpeed.Clear();
        lifeTime.Clear();
    }
}
