namespace Drellix.Game.Battle.Abilities;

/// <summary>Hurts whatever it touches, each time anew.</summary>
/// <param name="vehicleID">Whose kit it belongs to.</param>
[Partner]
public abstract class ADamageOnContact(int vehicleID) : Component
{
    [Setting("Where it has touched somebody.", PlaysOnce = true)] SceneObject? _hitEffect;
    [Inject] protected readonly KitValues _kitValues;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly IndexDriver _driver;

    /// <summary>Damage as a share of what the vehicle does in a second.</summary>
    protected abstract float DpsMultiply { get; }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.TryGetComponent<ICombat>() is not { } combat) return;
        combat.TakeDamage(_squadStats.GetKitHit(_driver, vehicleID, DpsMultiply));
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity);
    }
}
