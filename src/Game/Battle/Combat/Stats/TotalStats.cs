namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>What one vehicle of the squad fights with. Battles read and change nothing else.</summary>
public sealed class TotalStats
{
    public readonly Stat
        maxHealth = new(0),
        /// <summary>Shields at the start of a battle.</summary>
        virtualHealth = new(0),
        /// <summary>Of one hit of the gun.</summary>
        damage = new(0),
        /// <summary>Of ramming.</summary>
        contactDamage = new(0),
        defense = new(0),
        /// <summary>Percent of a hit that is gone before defence.</summary>
        damageReduction = new(0),
        movementSpeed = new(0),
        /// <summary>Shots a second.</summary>
        attackSpeed = new(0),
        /// <summary>Percent.</summary>
        critChance = new(0),
        critMultiply = new(0),
        bulletSpeed = new(0),
        /// <summary>Seconds that a bullet flies.</summary>
        lifeTime = new(0),
        regenCDSpeed = new(0);

    /// <summary>Of the drone and the attachments together.</summary>
    public readonly PerkStats perks;

    public int skillCharge;
    public WMGunType damageClass;

    /// <summary>At this moment; 0 or less is a wreck.</summary>
    public float health;

    /// <summary>The part of the maximum that only keeps the vehicle on the field.</summary>
    float _padding;

    /// <summary>By <see cref="StatDefinition"/>.</summary>
    readonly Stat[] _stats;

    public TotalStats(int charges, WMGunType dmgClass, PerkStats?[] perkStatsArray)
    {
        _stats = [maxHealth, damage, contactDamage, defense, damageReduction, movementSpeed, attackSpeed,
            critChance, critMultiply, bulletSpeed, lifeTime, regenCDSpeed];
        perks = new PerkStats(perkStatsArray);
        UpdateX(charges, dmgClass);
    }

    /// <summary>The maximum of which repairs, skills and hazards take their shares.</summary>
    public float FullHealth => MathF.Max(0, maxHealth.Value - _padding);

    /// <summary>World units a second. Slows that add up to more than all of it only stop the vehicle.</summary>
    public float Speed => MathF.Max(0, movementSpeed.Value);

    public void UpdatePerks(PerkStats?[] perkStatsArray) => perks.Update(perkStatsArray);

    /// <summary>Builds all stats anew and heals the vehicle. The modifiers of the battle are gone.</summary>
    /// <param name="bonuses">Of tuning, drone and squad: percent for each <see cref="BuffType"/>.</param>
    /// <param name="modAtkBonus">Percent; ramming does not profit from it.</param>
    /// <param name="extBuffs">Of the base and the VIP level: percent for each <see cref="BuffType"/>, on top of all others.</param>
    public void SetStats(VehicleStats vehicle, ReadOnlySpan<float> bonuses, float modAtkBonus, ReadOnlySpan<float> extBuffs)
    {
        maxHealth.Init(vehicle.health.Value * Raise(perks.healthPercent.Value + bonuses[(int)BuffType.Health]) * Raise(extBuffs[(int)BuffType.Health]));
        health = maxHealth.Value;
        _padding = 0;
        virtualHealth.Init(0);

        float attack = Raise(perks.damagePercent.Value + GetAttackBuff(bonuses)), outside = Raise(extBuffs[(int)BuffType.Attack]);
        damage.Init(vehicle.damage.Value * attack * outside * Raise(modAtkBonus));
        contactDamage.Init(vehicle.contactDamage.Value * attack * outside);

        defense.Init((vehicle.defense.Value + perks.defFlat.Value) * Raise(perks.defPercent.Value + bonuses[(int)BuffType.Def])
            * Raise(extBuffs[(int)BuffType.Def]));
        damageReduction.Init(vehicle.damageReduction.Value);
        SetBonus(perks.defPenetrationPercent, bonuses[(int)BuffType.DefPenetration]);
        SetBonus(perks.defPenetrationPowerPercent, bonuses[(int)BuffType.DefPenetrationPower]);

        movementSpeed.Init(vehicle.movementSpeed.Value);
        attackSpeed.Init(vehicle.attackSpeed.Value);
        critChance.Init(vehicle.critChance.Value * Raise(perks.critRatePercent.Value + bonuses[(int)BuffType.CritRate]));
        critMultiply.Init(vehicle.critMultiply.Value * Raise(perks.critHitMultPercent.Value + bonuses[(int)BuffType.CritMult]));
        bulletSpeed.Init(vehicle.bulletSpeed.Value);
        lifeTime.Init(vehicle.lifeTime.Value);
        regenCDSpeed.Init(bonuses[(int)BuffType.CDRegenSpeed]);

        SetBonus(perks.virtualHealthIncreaseOnKillPercent, bonuses[(int)BuffType.VirtualHPIncreaseOnKill]);
        SetBonus(perks.healthRecoveryOnKillPercent, bonuses[(int)BuffType.HPRecoveryOnKill]);
        SetBonus(perks.damageIncreaseOnKillPercent, bonuses[(int)BuffType.AtkIncreaseOnKill]);
    }

    /// <summary>The three kinds of attack bonus multiply each other.</summary>
    /// <returns>Percent.</returns>
    public static float GetAttackBuff(ReadOnlySpan<float> bonuses) =>
        100 * Raise(bonuses[(int)BuffType.Attack]) * Raise(bonuses[(int)BuffType.TypedAttack]) * Raise(bonuses[(int)BuffType.ClassAttack]) - 100;

    public void UpdateX(int charges, WMGunType dmgClass) => (skillCharge, damageClass) = (charges, dmgClass);

    /// <summary>Changes the maximum and heals to it.</summary>
    public void AdjustHealthAndMax(StatModifier modifier)
    {
        maxHealth.AddModifier(modifier);
        health = maxHealth.Value;
    }

    /// <summary>Health so that hardly anything can stop the vehicle. Shares of its health stay what they were.</summary>
    public void Pad(float extraHealth)
    {
        _padding += extraHealth;
        AdjustHealthAndMax(new StatModifier(extraHealth, StatModType.Flat));
    }

    /// <summary>The maximum of health for <see cref="StatDefinition.Health"/>.</summary>
    public Stat GetStat(StatDefinition stat)
    {
        if (IsKnown(stat)) return _stats[(int)stat];
        Log.Warning($"NEED MORE SWITCH CASE IN THIS: vehicles have no stat {stat}, so the maximum of health stands in.");
        return maxHealth;
    }

    /// <summary>Null for an unknown stat, so that what would change it changes no other.</summary>
    public Stat? GetStatByType(StatDefinition stat) => IsKnown(stat) ? _stats[(int)stat] : null;

    public void ApplyStatModifier(StatDefinition stat, StatModifier modifier)
    {
        if (IsKnown(stat)) _stats[(int)stat].AddModifier(modifier);
    }

    public void RemoveStatModifier(StatDefinition stat, StatModifier modifier)
    {
        if (IsKnown(stat)) _stats[(int)stat].RemoveModifier(modifier);
    }

    public void ApplyPerkStatModifier(PerkStatType perk, StatModifier modifier) => perks[perk]?.AddModifier(modifier);

    public void RemovePerkStatModifier(PerkStatType perk, StatModifier modifier) => perks[perk]?.RemoveModifier(modifier);

    /// <summary>Null for unknown kinds and for what abilities and drops read elsewhere.</summary>
    public Stat? GetStatInPerks(PerkStatType perk) => perk == PerkStatType.DMGInit ? perks.damagePercent : perks[perk];

    /// <summary>Removes the modifiers of the battle and heals to the maximum.</summary>
    public void Refresh()
    {
        foreach (var stat in _stats) stat.Clear();
        health = maxHealth.Value;
        perks.Refresh();
    }

    static float Raise(float percent) => 1 + NumberHelper.ToPercent(percent);

    static void SetBonus(Stat perk, float percent)
    {
        perk.ClearAll();
        if (percent > 0) perk.AddDefaultModifier(new StatModifier(percent, StatModType.Flat));
    }

    static bool IsKnown(StatDefinition stat) => stat is >= StatDefinition.Health and <= StatDefinition.RegenCDSpeed;
}
