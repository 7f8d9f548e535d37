namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// A bonus on one number of a vehicle. It is taken off where it was put on, whichever vehicle is on the field by then, and is
/// never on twice.
/// </summary>
public sealed class StatBonus(StatModType type, float value = 0) : IDisposable
{
    readonly StatModifier _modifier = new(value, type);
    Stat? _stat;

    /// <summary>An amount, or percent. It may change while the bonus is on.</summary>
    public float Value
    {
        get => _modifier.Value;
        set
        {
            _modifier.ForceUpdateValue(value);
            _stat?.MarkDirty();
        }
    }

    /// <param name="stat">Null where there is no vehicle.</param>
    public void PutOn(Stat? stat)
    {
        TakeOff();
        _stat = stat;
        stat?.AddModifier(_modifier);
    }

    public void TakeOff()
    {
        _stat?.RemoveModifier(_modifier);
        _stat = null;
    }

    public void Dispose() => TakeOff();
}
