/*
 * Carries the state of the player's vehicles to the battle: health, deaths, swaps, skills,
 * abilities and coins. Most are filled once through their public fields, while the two health
 * changes with a Change method can be refilled and fired again by the same sender.
 */
namespace Drellix.Game.App.Signals;

// What the squad tells the battle.

public sealed class LoadPlayerHealthSignal
{
    public float maxHealth;
}

/// <summary>
/// A sender may reuse one object through Change, so a receiver must copy the numbers it needs; a
/// kept reference would show the values of a later hit.
/// </summary>
public sealed class PlayerHealthChangeSignal
{
    public int slot;
    public float currentHealth;
    public float maxHealth;

    /// <summary>Fills it anew, for those who fire the same one again and again.</summary>
    public void Change(int s, float c, float m) => (slot, currentHealth, maxHealth) = (s, c, m);
}

/// <summary>
/// Reused in the same way as PlayerHealthChangeSignal. Change sets all four fields together, so
/// nothing is left over from the firing before.
/// </summary>
public sealed class PlayerVirtualHealthChangeSignal
{
    public int slot;
    public float virtualHealthChange;
    public float totalVirtualHealth;
    public VirtualHealthType healthType;

    /// <summary>Fills it anew.</summary>
    public void Change(int s, float change, float total, VirtualHealthType t) => (slot, virtualHealthChange, totalVirtualHealth, healthType) = (s, change, total, t);
}

public sealed class HealingPlayerSignal
{
    public float healAmount;
}

public sealed class ExcessHealingPlayerSignal
{
    public float excessAmount;
}

public sealed class DyingTriggerSignal;

public sealed class PlayerHitSignal;

public sealed class PlayerImmortalSignal
{
    public bool immortal;
}

public sealed class PlayerDieSignal;

public sealed class PlayerRespawnSignal;

public sealed class PlayerNoMoreSignal;

public sealed class PlayerReviveSignal
{
    public int Slot;
}

/// <summary>Another vehicle is about to take over.</summary>
public sealed class BeforeSwapPlayerSignal;

public sealed class PlayerTransChangeSignal;

public sealed class RammedEnemySignal;

public sealed class PlayerSpeedChangedSignal
{
    /// <summary>
    /// Has no usable default, so the sender must set it.
    /// </summary>
    public Type classType = null!;
    public float valuePercent;
    /// <summary>
    /// Kept apart from valuePercent, and false when left unset.
    /// </summary>
    public bool plus;
}

public sealed class PlayerSkillActiveSignal
{
    public int slot;
    public bool active;
}

public sealed class ActiveAbilitySignal;

public sealed class AbilityCountDownSignal
{
    public int vehicleID;
    public float timeLeft;
    public float maxTimer;
    public bool isChanneling;
}

public sealed class AbilityEndSignal;

public sealed class PlayerCooldownAbilitySignal
{
    public float timeDecrease;
}

public sealed class PlayerReceiveCoinSignal
{
    public int coinValue;
    public int totalCollected;
}

public sealed class PlayerObjectiveAlertSignal
{
    public bool on;
}

public sealed class UpdateDeBuffSignal
{
    public ADeBuffStat stat = null!;
}
