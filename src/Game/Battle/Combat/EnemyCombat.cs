namespace Drellix.Game.Battle.Combat;

/// <summary>Health and defence of an enemy.</summary>
public sealed class EnemyCombat
{
    /// <summary>Of the table; changes of the battle go on top.</summary>
    float _baseDef, _cachedMaxHealth;

    float _def;

    /// <summary>Percent.</summary>
    float _runtimeBuffHealth;

    /// <summary>The defence that the next hit meets. A change of defence counts from the hit after that.</summary>
    float _cacheDef;

    public float Health { get; private set; }

    public float MaxHealth { get; private set => field = MathF.Max(0, value); }

    /// <summary>Damage classes that hurt more.</summary>
    public WMGunType[]? Weakness { get; private set; }

    /// <summary>An enemy that comes back alive keeps its health.</summary>
    public void Bind(float hp, float def, WMGunType[]? weakness)
    {
        Weakness = weakness;
        _def = _baseDef = _cacheDef = MathF.Max(0, def);
        _cachedMaxHealth = hp;
        MaxHealth = hp * (1 + _runtimeBuffHealth / 100);
        if (Health <= 0) Health = MaxHealth;
    }

    /// <summary>Raises the maximum, and health in proportion.</summary>
    /// <param name="additional">Percent.</param>
    public void AddRuntimeBuffHealth(float additional)
    {
        _runtimeBuffHealth += additional;
        if (MaxHealth <= 1) return;
        float newMax = _cachedMaxHealth * (1 + _runtimeBuffHealth / 100);
        Health *= newMax / MaxHealth;
        MaxHealth = newMax;
    }

    /// <summary>The hit ignores a part of the defence.</summary>
    /// <param name="defDecreasePercent">How much.</param>
    public void UpdateDefWhenHit(float defDecreasePercent) => _cacheDef = Math.Clamp(_def * (1 - defDecreasePercent / 100), 0, _def);

    /// <summary>Never above the defence of the table.</summary>
    public void UpdateFlatDef(float defIncrease) => _def = Math.Clamp(_def + defIncrease, 0, _baseDef);

    /// <param name="percent">Of the defence of the table.</param>
    public void UpdateDefByPercent(float percent) => _def = MathF.Max(0, _def + percent / 100 * _baseDef);

    public float GetDamageTaken(float trueDamage) => trueDamage * (1 - GameServices.GetDamageReductionFromDef(_cacheDef));

    public void MinusHealth(float damageTaken)
    {
        Health -= damageTaken;
        _cacheDef = _def;
    }

    /// <summary>Enemies get nothing for the health that they have lost.</summary>
    public void Healing(HealInfo heal) => Health = Math.Clamp(Health + heal.flatHeal + heal.percentageHeal * MaxHealth / 100, 0, MaxHealth);
}
