namespace Drellix.Game.Battle.Combat;

// Repairs and shields. A wreck gets neither.

public sealed partial class PlayerCombat
{
    const int MostHealTicks = 100;

    Routine? _healing;

    public void TakeHeal(HealInfo heal)
    {
        float lost = heal.healLostByPercent > 0 ? heal.healLostByPercent * (GetMaxHeath() - Health) / 100 : 0;
        Healing(heal.flatHeal + lost, heal.percentageHeal, isExtra: false, includeFX: false);
    }

    /// <param name="percent">Of maximum health.</param>
    /// <param name="isExtra">Answers another heal, so it isn't told as one.</param>
    public void Healing(float flatHeal, float percent, bool isExtra, bool includeFX)
    {
        if (IsDestroyed() || (flatHeal <= 0 && percent <= 0)) return;
        float max = GetMaxHeath(), before = Health, amount = ShareOfHealth(percent) + flatHeal, excess = before + amount - max;
        Current.health = Math.Clamp(before + amount, 0, max);
        FireHealthSignals();
        if (!isExtra)
        {
            _healingPlayerSignal.healAmount = amount;
            _signal.Fire(_healingPlayerSignal);
        }
        if (excess > 0)
        {
            _excessHealingPlayerSignal.excessAmount = excess;
            _signal.Fire(_excessHealingPlayerSignal);
        }
        if (includeFX && PoolServices.IsPoolContainsFX(PoolServices.EFFECT_POOL, HealEffect))
            PoolServices.SpawnEffect(HealEffect, Transform.Position, GameServices.RotIdentity, Transform);
        float gained = Health - before;
        if (gained > 0 && UITextDamageManager.Exists)
            UITextDamageManager.Instance.ShowText(gained, true, "+", "", Transform.Position, DamageType.PlayerHealing);
    }

    /// <summary>What goes beyond maximum health becomes a shield.</summary>
    /// <param name="percent">Of maximum health.</param>
    public void HealingUpgrade(int percent)
    {
        if (percent <= 0 || IsDestroyed()) return;
        float max = GetMaxHeath(), healed = Health + ShareOfHealth(percent);
        Current.health = MathF.Min(healed, max);
        if (healed > max) _virtualHealthManager.UpdateVirtualHeal(Slot, VirtualHealthType.FromHealingPower, healed - max);
        FireHealthSignals();
    }

    /// <summary>Heals at once and then again and again, in place of an earlier one. It ends with a swap and with the vehicle.</summary>
    /// <param name="duration">Seconds.</param>
    /// <param name="interval">Seconds.</param>
    /// <param name="percent">Of maximum health, each time.</param>
    public void GainHpOverTime(float duration, float interval, float percent)
    {
        Healing(0, percent, isExtra: false, includeFX: true);
        StopHealing();
        _healing = StartRoutine(HealAgain(Math.Clamp((int)(duration / interval) - 1, 1, MostHealTicks), interval, percent));
    }

    /// <param name="percent">Of maximum health.</param>
    public void HealingVirtualHealth(float percent) => BonusVirtualHealth(ShareOfHealth(percent));

    public void BonusVirtualHealth(float flatAmount)
    {
        if (flatAmount > 0 && !IsDestroyed()) _virtualHealthManager.UpdateVirtualHeal(Slot, VirtualHealthType.FromHealingPower, flatAmount);
    }

    /// <param name="percent">Of the maximum health of the slot's vehicle.</param>
    public void MinusVirtualHealth(float percent, int slot)
    {
        if (_squad.GetTotalStatsAtSlot(slot) is { health: > 0 } total) MinusVirtualHealthFlat(total.FullHealth * percent / 100, slot);
    }

    public void MinusVirtualHealthFlat(float flatAmount, int slot)
    {
        if (flatAmount > 0) _virtualHealthManager.UpdateVirtualHeal(slot, VirtualHealthType.FromHealingPower, -flatAmount);
    }

    public float GetVirtualHealthAtCurrent() => GetVirtualHealthAtSlot(Slot);

    public float GetVirtualHealthAtSlot(int slot) => _virtualHealthManager.GetTotalVirtualHealAtSlot(slot);

    /// <summary>Sets health, and raises its maximum, for a battle that follows a script.</summary>
    public void FreeWill(float hp, float maxHp)
    {
        Current.health = hp;
        Current.maxHealth.AddModifier(new StatModifier(maxHp, StatModType.Flat));
        FireHealthSignals();
    }

    IEnumerator<Wait> HealAgain(int times, float interval, float percent)
    {
        for (int i = 0; i < times; i++)
        {
            yield return Wait.Seconds(interval);
            Healing(0, percent, isExtra: false, includeFX: true);
        }
    }

    void StopHealing()
    {
        _healing?.Stop();
        _healing = null;
    }
}
