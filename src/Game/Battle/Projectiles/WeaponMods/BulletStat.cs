/*
 * Holds the numbers that a bullet shoots with and turns them into damage infos. At the start of a
 * shot ResetStat overwrites them all, either from the squad's totals or from another BulletStat.
 * Modifiers then change them in place, and GenerateDamageInfo reads what they are at the moment of
 * a hit. Changes therefore build on each other within a shot and vanish with the next reset.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>The numbers of one shot. Chances are percents.</summary>
public sealed class BulletStat
{
    float _defPenetrationPercent, _defPenetrationPowerPercent;
    WMGunType _dmgClass;

    /// <summary>World units a second.</summary>
    public float bulletSpeed;

    /// <summary>Seconds of flight.</summary>
    public float lifeTime;

    public BulletStat()
    {
    }

    /// <summary>For bullets that are none of the vehicle on the field.</summary>
    public BulletStat(
        float damage, float critChance, float critMultiply, float defPenetrationPercent, float defPenetrationPowerPercent,
        WMGunType dmgClass, float bulletSpeed, float lifeTime)
    {
        Damage = damage;
        CritChance = critChance;
        CritMultiply = critMultiply;
        _defPenetrationPercent = defPenetrationPercent;
        _defPenetrationPowerPercent = defPenetrationPowerPercent;
        _dmgClass = dmgClass;
        this.bulletSpeed = bulletSpeed;
        this.lifeTime = lifeTime;
    }

    /// <summary>Of one hit, before it is rolled.</summary>
    public float Damage { get; private set; }

    public float CritChance { get; set; }

    public float CritMultiply { get; set; }

    public void ResetStat(TotalStats stat)
    {
        Damage = stat.damage.Value;
        CritChance = stat.critChance.Value;
        CritMultiply = stat.critMultiply.Value;
        _defPenetrationPercent = stat.perks.defPenetrationPercent.Value;
        _defPenetrationPowerPercent = stat.perks.defPenetrationPowerPercent.Value;
        _dmgClass = stat.damageClass;
        bulletSpeed = stat.bulletSpeed.Value;
        lifeTime = stat.lifeTime.Value;
    }

    /// <summary>
    /// Copies value by value, so what modifiers do to this one leaves the source as it was for the
    /// next shot.
    /// </summary>
    public void ResetStat(BulletStat stat)
    {
        Damage = stat.Damage;
        CritChance = stat.CritChance;
        CritMultiply = stat.CritMultiply;
        _defPenetrationPercent = stat._defPenetrationPercent;
        _defPenetrationPowerPercent = stat._defPenetrationPowerPercent;
        _dmgClass = stat._dmgClass;
        bulletSpeed = stat.bulletSpeed;
        lifeTime = stat.lifeTime;
    }

    /// <param name="percent">-20 takes a fifth away.</param>
    public void ChangeDamageByPercentage(float percent) => ChangeDamageByApply(Damage * (1 + percent / 100));

    /// <summary>
    /// Replaces the damage instead of adding to it, and anything below 0 becomes 0: a change of
    /// -150 percent on 40 would give -20 and ends at 0.
    /// </summary>
    public void ChangeDamageByApply(float damage) => Damage = MathF.Max(0, damage);

    /// <summary>
    /// Works on the current speed, so 10 raised by 50 percent twice is 22.5, not 20.
    /// </summary>
    public void ChangeSpeedByPercentage(float percent) => bulletSpeed *= 1 + percent / 100;

    public DamageInfo GenerateDamageInfo(Vector3 positionContact, float scaleRatio)
    {
        // The ratio counts for this hit only, as Damage itself is not changed.
        float rolled = GameServices.CalculateDamage(Damage * scaleRatio, 1, CritChance, CritMultiply, out var type);
        return new DamageInfo(rolled, 0, _dmgClass, KilledBy.PlayerShot, type, _defPenetrationPercent, _defPenetrationPowerPercent, positionContact);
    }

    /// <summary>The damage counts as percent of the target's health.</summary>
    public DamageInfo GeneratePercentDamageInfo(Vector3 positionContact)
    {
        var hit = GenerateDamageInfo(positionContact, 1);
        // The rolled amount moves from one field to the other: a roll of 5 becomes 5 percent of
        // health and no plain damage.
        return hit with { trueDamage = 0, damageByHpPercent = hit.trueDamage };
    }
}
