namespace Drellix.Game.Battle.Combat;

/// <summary>The squad as whatever hits or heals it sees it: always the vehicle on the field.</summary>
[Coming]
public sealed class PlayerCombat : Component, ICombat
{
    SquadStats _squad = null!;
    DamageTakenInfo _damageTakenInfo;

    [Inject]
    void Init(SquadStats stats) => _squad = stats;

    public PlayerAbility PlayerAbility => Get<PlayerAbility>()!;

    public DamageTakenInfo DamageTakenInfo => _damageTakenInfo;

    public float Health => _squad.CurrentTotalStats.health;

    public float GetMaxHeath() => _squad.CurrentTotalStats.maxHealth.Value;

    public void TakeHeal(HealInfo heal)
    {
    }

    public void TakeDamage(DamageInfo damage)
    {
    }

    public void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass)
    {
    }

    /// <summary>Lasting effects don't touch the squad.</summary>
    public void TakeAffectDamage(DamageInfo damage)
    {
    }

    public void TakeAffect(Type affect)
    {
    }

    public bool IsDestroyed() => Health <= 0;

    /// <summary>Takes health past all defences.</summary>
    public void TakeHPRemoval(float amount)
    {
    }

    /// <summary>What abilities and powers would let through of a hit, without using them up.</summary>
    public void CalculateDamageBaseOnPlayerDefend(int slot, float baseDamage, out float damageOut) => damageOut = baseDamage;

    /// <summary>Passes a hit through abilities and powers.</summary>
    public void ApplyDefendOnPlayer(int slot, float baseDamage, out float damageOut, out float healingOut, KilledBy killedBy) => (damageOut, healingOut) = (baseDamage, 0);

    public void ApplyStatModifier(StatDefinition stat, StatModifier modifier) => _squad.CurrentTotalStats.ApplyStatModifier(stat, modifier);

    public void RemoveStatModifier(StatDefinition stat, StatModifier modifier) => _squad.CurrentTotalStats.RemoveStatModifier(stat, modifier);

    public void ApplyPerkStatModifier(PerkStatType perk, StatModifier modifier) => _squad.CurrentTotalStats.ApplyPerkStatModifier(perk, modifier);

    public void RemovePerkStatModifier(PerkStatType perk, StatModifier modifier) => _squad.CurrentTotalStats.RemovePerkStatModifier(perk, modifier);

    public Stat GetStat(StatDefinition stat) => _squad.CurrentTotalStats.GetStat(stat);
}
