namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Stats;

/// <summary>
/// A modifier that grows and shrinks with the stacks of a buff. It stays on its stats when the buff ends, at 0, so that the
/// next application allocates nothing.
/// </summary>
sealed class StackedModifier(StatModType type)
{
    readonly StatModifier _modifier = new(0, type);
    readonly List<Stat> _stats = [];
    float _total;

    /// <summary>Puts it on these stats alone. The squad drops all modifiers when it is repaired, hence anew for each application.</summary>
    public void PutOn(params ReadOnlySpan<Stat?> stats)
    {
        foreach (var stat in _stats) stat.RemoveModifier(_modifier);
        _stats.Clear();
        foreach (var stat in stats)
        {
            if (stat is null) continue;
            stat.AddModifier(_modifier);
            _stats.Add(stat);
        }
    }

    /// <summary>The sum may fall below 0; the modifier then keeps its last value.</summary>
    public void Add(float amount) => Set(_total + amount);

    public void Clear() => Set(0);

    void Set(float total)
    {
        _total = total;
        _modifier.UpdateValue(total);
        foreach (var stat in _stats) stat.MarkDirty();
    }
}
