using System.Text;

namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>What drones and attachments add, in percents in hundreds unless said otherwise.</summary>
public sealed class PerkStats
{
    static readonly string[] _labels =
    [
        "", "Hp: {0}\n", "Def: {0}\n", "DMGOnKill: {0}\n", "DefFlat: {0}\n", "HpOnKill: {0}\n", "VirtualHpOnKill: {0}\n", "", "", "",
        "CritMult: {0}\n", "StatusResistance: {0}\n", "DefPen: {0}\n", "DefPenPower: {0}\n", "DMGPercent: {0}", "CritRatePercent: {0}",
    ];

    public readonly Stat
        healthPercent = new(0),
        defPercent = new(0),
        damageIncreaseOnKillPercent = new(0),
        /// <summary>Defence points.</summary>
        defFlat = new(0),
        healthRecoveryOnKillPercent = new(0),
        virtualHealthIncreaseOnKillPercent = new(0),
        critHitMultPercent = new(0),
        statusResistancePercent = new(0),
        /// <summary>The chance of a hit that ignores defence.</summary>
        defPenetrationPercent = new(0),
        /// <summary>How much defence such a hit ignores.</summary>
        defPenetrationPowerPercent = new(0),
        damagePercent = new(0),
        critRatePercent = new(0);

    /// <summary>By <see cref="PerkStatType"/>; null for kinds that have no stat.</summary>
    readonly Stat?[] _stats;

    public PerkStats() => _stats =
    [
        null, healthPercent, defPercent, damageIncreaseOnKillPercent, defFlat, healthRecoveryOnKillPercent,
        virtualHealthIncreaseOnKillPercent, null, null, null,
        critHitMultPercent, statusResistancePercent, defPenetrationPercent, defPenetrationPowerPercent, damagePercent, critRatePercent,
    ];

    /// <param name="perks">A value for each <see cref="PerkStatType"/>.</param>
    public PerkStats(ReadOnlySpan<float> perks) : this() => Update(perks);

    /// <summary>The sum of the base values of others.</summary>
    public PerkStats(PerkStats?[] parts) : this() => Update(parts);

    /// <summary>Null for kinds that have no stat.</summary>
    public Stat? this[PerkStatType type] => (uint)type < (uint)_stats.Length ? _stats[(int)type] : null;

    /// <summary>New base values, without the modifiers of the battle.</summary>
    public void Update(ReadOnlySpan<float> perks)
    {
        for (int i = 0; i < _stats.Length; i++) _stats[i]?.Init(perks[i]);
    }

    public void Update(PerkStats?[] parts) => Update(GetPerksAsArray(parts));

    /// <summary>Removes the modifiers of the battle.</summary>
    public void Refresh()
    {
        foreach (var stat in _stats) stat?.Clear();
    }

    public override string ToString()
    {
        var text = new StringBuilder();
        for (int i = 0; i < _stats.Length; i++)
            if (_stats[i] is { } stat) text.AppendFormat(_labels[i], stat);
        return text.ToString();
    }

    static float[] GetPerksAsArray(PerkStats?[] parts)
    {
        var sum = new float[GameServices.GetEnumCount<PerkStatType>()];
        foreach (var part in parts)
            for (int i = 0; i < sum.Length; i++) sum[i] += part?._stats[i]?.BaseValue ?? 0;
        return sum;
    }
}
