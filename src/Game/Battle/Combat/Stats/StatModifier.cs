namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>
/// One change of a stat. It may sit in several stats at once; whoever changes its value marks each of them dirty.
/// </summary>
/// <param name="order">Smaller ones apply first; the numbers of the types are the usual orders.</param>
/// <param name="source">Who made it.</param>
public sealed class StatModifier(float value, StatModType type, int order, object? source = null)
{
    public readonly StatModType type = type;
    public readonly int order = order;
    public readonly object? source = source;

    public StatModifier(float value, StatModType type, object? source = null) : this(value, type, (int)type, source)
    {
    }

    /// <summary>An amount, or a percent in hundreds.</summary>
    public float Value { get; private set; } = value;

    /// <summary>Ignores negative values.</summary>
    public void UpdateValue(float newValue)
    {
        if (newValue >= 0) Value = newValue;
    }

    public void ForceUpdateValue(float newValue) => Value = newValue;
}
