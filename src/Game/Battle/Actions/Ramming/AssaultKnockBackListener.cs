namespace Drellix.Game.Battle.Actions;

/// <summary>Stands on a body that vehicles bounce off: it takes the ram damage and says what the vehicle suffers.</summary>
[Coming]
public class AssaultKnockBackListener : Component
{
    [Setting("Takes the ram damage; the one on this object by itself.")] protected ICombat? _combat;

    public float CaughtDamage { get; protected set; }

    /// <summary>Of the vehicle's full health.</summary>
    public float CaughtDamageByHpPercent { get; protected set; }

    /// <summary>A wreck stops nobody.</summary>
    public bool IsActive { get; protected set; }

    public virtual void TakeDame(float damage, WMGunType damageClass) => _combat?.TakeDamage(new DamageInfo(damage, 0, damageClass, KilledBy.PlayerTackle));
}
