namespace Drellix.Game.Battle.Projectiles;

/// <summary>Parts of one kind, those of the highest priority first. Equal ones stay in the order in which they came.</summary>
public abstract class WMBaseWrapper<T> where T : class, IInterChangeModifier
{
    protected WMBaseWrapper(IEnumerable<T> modifiers)
    {
        foreach (var modifier in modifiers) AddModManual(modifier);
    }

    public List<T> InterChangeModifiers { get; } = [];

    public void AddModManual(T newMod)
    {
        int at = InterChangeModifiers.Count;
        while (at > 0 && InterChangeModifiers[at - 1].Priority < newMod.Priority) at--;
        InterChangeModifiers.Insert(at, newMod);
    }

    public bool ContainModifier(int id) => Find(id) is not null;

    public void OnDeActiveAll()
    {
        foreach (var modifier in InterChangeModifiers) modifier.OnDeActive();
    }

    protected T? Find(int id)
    {
        foreach (var modifier in InterChangeModifiers)
            if (modifier.ID == id) return modifier;
        return null;
    }
}
