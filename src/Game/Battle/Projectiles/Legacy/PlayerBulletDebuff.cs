namespace Drellix.Game.Battle.Projectiles;

/// <summary>What the older shots of the squad leave on whom they hit, besides harm. One list for all of them.</summary>
public sealed class PlayerBulletDebuff
{
    readonly List<Type> _types = [];

    /// <param name="type">An <see cref="IAffect"/>.</param>
    public void AddDebuff(Type type)
    {
        if (!_types.Contains(type)) _types.Add(type);
    }

    public void RemoveDebuff(Type type) => _types.Remove(type);

    public void ApplyDebuff(ICombat combat)
    {
        foreach (var type in _types) combat.TakeAffect(type);
    }
}
