namespace Drellix.Game.Battle.Combat;

public sealed class LoadPlayerHealthSignal
{
    public float maxHealth;
}

public sealed class PlayerHealthChangeSignal
{
    public int slot;
    public float currentHealth;
    public float maxHealth;

    /// <summary>Fills it anew, for those who fire the same one again and again.</summary>
    public void Change(int s, float c, float m) => (slot, currentHealth, maxHealth) = (s, c, m);

    /// <summary>Tells the health of each vehicle that still drives, after a bonus for all of them.</summary>
    public static void FireForSquad(SignalBus signals, SquadStats squad)
    {
        for (int slot = 0; slot < squad.Totals.Length; slot++)
        {
            if (squad.Totals[slot] is not { health: > 0 } total) continue;
            signals.Fire(new PlayerHealthChangeSignal { slot = slot, currentHealth = total.health, maxHealth = total.maxHealth.Value });
        }
    }
}

public sealed class PlayerVirtualHealthChangeSignal
{
    public int slot;
    public float virtualHealthChange;
    public float totalVirtualHealth;
    public VirtualHealthType healthType;

    /// <summary>Fills it anew.</summary>
    public void Change(int s, float change, float total, VirtualHealthType t)
    {
        slot = s;
        virtualHealthChange = change;
        totalVirtualHealth = total;
        healthType = t;
    }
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

/// <summary>The vehicle on the field is lost.</summary>
public sealed class PlayerDieSignal;
