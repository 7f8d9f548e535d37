namespace Drellix.Game.Battle.Abilities;

/// <summary>All powers of the squad, and the road of a hit through those that defend.</summary>
public sealed class PlayerPower : Component
{
    readonly List<ADefendPower> _defendPowers = [];

    public void Defend(float baseDamage, out float damage)
    {
        damage = baseDamage;
        foreach (var power in _defendPowers)
            if (power.IsActive) power.Defend(damage, out damage);
    }

    /// <summary>What to expect of <see cref="Defend"/>, without using anything up.</summary>
    public void GetInfo(float baseDamage, out float damage)
    {
        damage = baseDamage;
        foreach (var power in _defendPowers)
            if (power.IsActive) damage = power.GetOutDamageOnly(damage);
    }

    protected override void OnStarted()
    {
        Object.GetAllBelow(_defendPowers, withInactive: true);
        _defendPowers.Sort(static (one, other) => other.Priority.CompareTo(one.Priority));
    }
}
