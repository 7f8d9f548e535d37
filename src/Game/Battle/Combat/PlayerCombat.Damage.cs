using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Combat;

// The way of a hit: buffs, abilities and powers, defence, shields, health.

public sealed partial class PlayerCombat
{
    /// <summary>A plain hit.</summary>
    public void TakeDamage(float trueDamage) => TakeDamage(new DamageInfo(trueDamage, 0, WMGunType.Neutral));

    /// <summary>While it is off, hits do nothing. A new state of the level decides anew.</summary>
    public void SetHealthDamage(bool isOn) => _healthDamageEnabled = isOn;

    public void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass)
    {
        if (ShareOfHealth(healthPercent) > 0) TakeDamage(new DamageInfo(0, healthPercent, damageClass, killedBy));
    }

    public void TakeDamage(DamageInfo damage)
    {
        _damageTakenInfo.IncreaseHitCount();
        _damageTakenInfo.Reset();
        if (!_healthDamageEnabled) return;
        float income = damage.trueDamage + ShareOfHealth(damage.damageByHpPercent);
        if (income <= 0) return;

        int slot = Slot;
        var stats = Current;
        _damageTakenInfo.DamageIncome = income;
        _buffHolder.TriggerBuffs(BuffEventType.OnBeAttacked);
        PlayerAbility.GetDefendInfo(slot, income, out float met, out _);
        _playerPower.GetInfo(met, out _damageTakenInfo.DamageTakenBeforeReduction);
        float defRate = GameServices.CalculateDefRate(stats.damageReduction.Value, GetDefenceAgainst(damage));
        // Before the powers: one of them is used up below, when it stops the hit.
        float reduced = MathF.Max(0, defRate * met);
        CalculateDamageBaseOnPlayerDefend(slot, reduced, out _damageTakenInfo.DamageTakenAfterReduction);
        float shields = _virtualHealthManager.GetTotalVirtualHealAtSlot(slot);
        _damageTakenInfo.MayBeFatal = _damageTakenInfo.DamageTakenAfterReduction >= shields + stats.health;
        _buffHolder.TriggerBuffs(BuffEventType.OnBeforeApplyDamage);

        ApplyDefendOnPlayer(slot, reduced, out float final, out float healing, damage.killedBy);
        _damageTakenInfo.FinalDamageTaken = final;
        if (final > 0) Suffer(slot, final, shields);
        else if (healing > 0) Healing(healing, 0, isExtra: false, includeFX: false);
        _buffHolder.EndBuffs(BuffEventType.OnBeAttacked);
        PlayerAbility.AutoRemoveDefendAt(slot, BuffEventType.OnBeAttacked);
    }

    /// <summary>Lasting effects don't touch the squad.</summary>
    public void TakeAffectDamage(DamageInfo damage)
    {
    }

    public void TakeAffect(Type affect)
    {
    }

    /// <summary>Takes health past all defences.</summary>
    public void TakeHPRemoval(float amount)
    {
        Current.health -= amount;
        ShowDamage(amount);
        FireHealthSignals();
    }

    /// <summary>What abilities and powers would let through of a hit, without using them up.</summary>
    public void CalculateDamageBaseOnPlayerDefend(int slot, float baseDamage, out float damageOut)
    {
        PlayerAbility.GetDefendInfo(slot, baseDamage, out float damage, out _);
        _playerPower.GetInfo(damage, out damageOut);
    }

    /// <summary>Passes a hit through abilities and powers.</summary>
    public void ApplyDefendOnPlayer(int slot, float baseDamage, out float damageOut, out float healingOut, KilledBy killedBy)
    {
        PlayerAbility.Defend(slot, baseDamage, out float damage, out healingOut, killedBy);
        _playerPower.Defend(damage, out damageOut);
    }

    /// <summary>The defence that is left if the hit penetrates it.</summary>
    float GetDefenceAgainst(in DamageInfo damage)
    {
        float def = Current.defense.Value;
        return damage.defPenetrationRate > 0 && GameServices.GetResultByRate(damage.defPenetrationRate)
            ? MathF.Min(def, MathF.Max(0, def * (1 - damage.defPenetrationPowerRate / 100)))
            : def;
    }

    void Suffer(int slot, float damage, float shields)
    {
        float left = damage;
        if (shields > LeastShield) _virtualHealthManager.TakeDamage(slot, damage, out left);
        if (Health > 0 && left > 0)
        {
            Current.health = Math.Clamp(Health - left, 0, GetMaxHeath());
            FireHealthSignals();
        }
        DamageSlots[slot] = DamageSlots.GetValueOrDefault(slot) + damage;
        _damageTakenInfo.TotalDamageTaken += damage;
        ShowDamage(damage);
        _signal.Fire<PlayerHitSignal>();
        VibrationManager.VibrateMedium();
    }

    void ShowDamage(float damage)
    {
        if (UITextDamageManager.Exists) UITextDamageManager.Instance.ShowText(damage, true, Transform.Position, DamageType.PlayerHit, 0);
    }
}
