namespace Drellix.Game.Battle.Combat.Hits;

/// <summary>The damage that shots of the squad carry, and what it is on a target.</summary>
public static class DamageServices
{
    /// <summary>More damage on a target that is weak to it.</summary>
    const float _affectedPercent = 0.2f;

    /// <summary>The damage of a hit before defence.</summary>
    /// <param name="state">1 when the target is weak to it.</param>
    public static float DamageOut(in DamageInfo info, float maxHealth, out int state, WMGunType[]? weakness)
    {
        float damage = info.trueDamage + info.damageByHpPercent * maxHealth / 100;
        bool isWeak = weakness is not null && info.damageClass != WMGunType.Neutral && Array.IndexOf(weakness, info.damageClass) >= 0;
        state = isWeak ? 1 : 0;
        return isWeak ? damage * (1 + _affectedPercent) : damage;
    }

    /// <summary>Rolls a shot of the gun.</summary>
    public static DamageInfo CreateDamageByPlayerShot(float damageMultiply, TotalStats stats, Vector3 position) =>
        CreateDamageByPlayerShot(damageMultiply, stats.damage, stats.critChance, stats.critMultiply, stats.perks, stats.damageClass, position);

    /// <summary>Rolls a shot of the drone.</summary>
    public static DamageInfo CreateDamageByPlayerShot(float damageMultiply, DroneStats stats, Vector3 position) =>
        CreateDamageByPlayerShot(damageMultiply, stats.damage, stats.critChance, stats.critMultiply, stats.perks, stats.damageClass, position);

    static DamageInfo CreateDamageByPlayerShot(float damageMultiply, Stat damage, Stat critChance,
        Stat critMultiply, PerkStats perks, WMGunType damageClass, Vector3 position)
    {
        float trueDamage = GameServices.CalculateDamage(damage.Value, damageMultiply, critChance.Value, critMultiply.Value, out var type);
        return new DamageInfo(trueDamage, 0, damageClass, KilledBy.PlayerShot, type, perks.defPenetrationPercent.Value,
            perks.defPenetrationPowerPercent.Value, position);
    }
}
