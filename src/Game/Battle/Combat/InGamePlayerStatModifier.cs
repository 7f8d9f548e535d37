namespace Drellix.Game.Battle.Combat;

/// <summary>Bonuses that the squad picks up in a battle. They last until it is over.</summary>
public sealed class InGamePlayerStatModifier(SignalBus signalBus, SquadStats squadStats)
{
    readonly PowerActiveSignal _activeSignal = new();

    /// <summary>Kinds that no battle gives are ignored.</summary>
    /// <param name="modifier">Shared by all vehicles. Bonuses to health are percents, and wrecks get none.</param>
    public void ReceiveEffect(BuffType buffType, StatModifier modifier)
    {
        if (buffType is not (BuffType.Health or BuffType.CritRate or BuffType.Attack or BuffType.Def or BuffType.AttackSpeed or BuffType.MaxHP)) return;
        foreach (var total in squadStats.Totals)
            if (total is not null) Apply(total, buffType, modifier);
        if (buffType is BuffType.Health or BuffType.MaxHP) PlayerHealthChangeSignal.FireForSquad(signalBus, squadStats);
        (_activeSignal.buffType, _activeSignal.buffValue) = (buffType, modifier.Value);
        signalBus.Fire(_activeSignal);
    }

    static void Apply(TotalStats total, BuffType buffType, StatModifier modifier)
    {
        if (buffType is BuffType.Health or BuffType.MaxHP)
        {
            if (total.health <= 0) return;
            total.maxHealth.AddModifier(modifier);
            total.health += (buffType == BuffType.Health ? total.health : total.maxHealth.BaseValue) * modifier.Value / 100;
            return;
        }
        var stat = buffType switch
        {
            BuffType.CritRate => total.critChance,
            BuffType.Attack => total.damage,
            BuffType.Def => total.defense,
            _ => total.attackSpeed,
        };
        stat.AddModifier(modifier);
    }
}
