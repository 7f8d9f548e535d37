namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// What passives make of the things that a skill sends out. The passives stand on the vehicle and fill it in; whatever comes
/// out of a pool reads it. Each kind of things has a class of its own, and no vehicle is in the squad twice.
/// </summary>
public sealed class KitValues
{
    readonly Dictionary<Type, object> _values = [];

    public T Of<T>() where T : class, new()
    {
        if (_values.TryGetValue(typeof(T), out var known)) return (T)known;
        var values = new T();
        _values.Add(typeof(T), values);
        return values;
    }
}
