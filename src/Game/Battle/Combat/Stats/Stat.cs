namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>
/// A number of the battle: a base value with modifiers. Default modifiers belong to how the stat was built, the others to
/// the battle. The value is computed when it is read after a change.
/// </summary>
public sealed class Stat(float baseValue)
{
    readonly List<StatModifier> _defaultModifiers = [], _statModifiers = [];

    /// <summary>Default ones first, then sorted by their order.</summary>
    readonly List<StatModifier> _finalModifiers = [];

    bool _isDirty = true;
    float _value;

    public float BaseValue { get; private set; } = baseValue;

    public float Value
    {
        get
        {
            if (!_isDirty) return _value;
            _value = Calculate();
            _isDirty = false;
            return _value;
        }
    }

    /// <summary>A new base value, without the modifiers of the battle.</summary>
    public void Init(float value)
    {
        BaseValue = value;
        Clear();
    }

    public void AddDefaultModifier(StatModifier modifier)
    {
        _defaultModifiers.Add(modifier);
        Merge();
    }

    public void AddModifier(StatModifier modifier)
    {
        _statModifiers.Add(modifier);
        Merge();
    }

    /// <summary>Removes one occurrence.</summary>
    /// <returns>Whether there was one.</returns>
    public bool RemoveModifier(StatModifier modifier) => Remove(_statModifiers, modifier);

    public bool RemoveDefaultModifier(StatModifier modifier) => Remove(_defaultModifiers, modifier);

    /// <summary>Removes the modifiers of the battle.</summary>
    public void Clear()
    {
        _statModifiers.Clear();
        Merge();
    }

    /// <summary>Leaves nothing but the base value.</summary>
    public void ClearAll()
    {
        _defaultModifiers.Clear();
        Clear();
    }

    /// <summary>A modifier got another value.</summary>
    public void MarkDirty() => _isDirty = true;

    public override string ToString() => Value.ToString("F3");

    bool Remove(List<StatModifier> modifiers, StatModifier modifier)
    {
        bool isRemoved = modifiers.Remove(modifier);
        Merge();
        return isRemoved;
    }

    void Merge()
    {
        _isDirty = true;
        _finalModifiers.Clear();
        foreach (var modifier in _defaultModifiers) Insert(modifier);
        foreach (var modifier in _statModifiers) Insert(modifier);
    }

    /// <summary>Behind those of the same order.</summary>
    void Insert(StatModifier modifier)
    {
        int at = _finalModifiers.Count;
        while (at > 0 && _finalModifiers[at - 1].order > modifier.order) at--;
        _finalModifiers.Insert(at, modifier);
    }

    float Calculate()
    {
        float value = BaseValue, percents = 0;
        for (int i = 0; i < _finalModifiers.Count; i++)
        {
            var modifier = _finalModifiers[i];
            switch (modifier.type)
            {
                case StatModType.Flat:
                    value += modifier.Value;
                    break;
                case StatModType.PercentAdd:
                    percents += modifier.Value;
                    if (i + 1 < _finalModifiers.Count && _finalModifiers[i + 1].type == StatModType.PercentAdd) break;
                    value *= 1 + percents / 100;
                    percents = 0;
                    break;
                case StatModType.PercentMult:
                    value *= 1 + modifier.Value / 100;
                    break;
            }
        }
        return value;
    }
}
