/*
 * Hands each call on a gun to its strategies one after another, in the order of the list. Clone
 * and SetBarrelAll together let a strategy such as WMFireNAdditionShootStrategy fire further
 * copies of the gun from barrels of their own.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>All strategies of one gun, those of the highest priority first.</summary>
public sealed class WMShootStrategyWrapper(IEnumerable<AWMShootStrategy> strategies) : WMBaseWrapper<AWMShootStrategy>(strategies)
{
    public void FindTarget()
    {
        foreach (var strategy in InterChangeModifiers) strategy.FindTarget();
    }

    public void Shoot(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
        foreach (var strategy in InterChangeModifiers) strategy.Shoot(instantStatMod, instantContactMod);
    }

    public void OnActive()
    {
        foreach (var strategy in InterChangeModifiers) strategy.OnActive();
    }

    public void OnDeActive()
    {
        foreach (var strategy in InterChangeModifiers) strategy.OnDeActive();
    }

    /// <summary>It comes last, whatever its priority.</summary>
    public void AddStratey(AWMShootStrategy strategy) => InterChangeModifiers.Add(strategy);

    /// <summary>
    /// Takes out each strategy with this id, and does nothing when there is none.
    /// </summary>
    public void RemoveStrategyById(int id) => InterChangeModifiers.RemoveAll(strategy => strategy.ID == id);

    /// <summary>
    /// OfType skips nulls, so a strategy whose Clone returns null, such as
    /// WMStackToFireProjectileShootStrategy, is absent from the copy.
    /// </summary>
    public WMShootStrategyWrapper Clone() => new(InterChangeModifiers.Select(static strategy => strategy.Clone()).OfType<AWMShootStrategy>());

    public void SetBarrelAll(Transform newBarrel)
    {
        foreach (var strategy in InterChangeModifiers) strategy.SetBarrel(newBarrel);
    }

    /// <param name="type">A <see cref="WMEffectType"/>.</param>
    public bool ContainType(int type)
    {
        foreach (var strategy in InterChangeModifiers)
            if ((int)strategy.EffectType == type) return true;
        return false;
    }
}
