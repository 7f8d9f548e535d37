namespace Drellix.Game.Battle.Abilities;

/// <summary>Cuts whatever it touches, each time anew.</summary>
[Partner]
public sealed class ChainSawDrone : Component
{
    [Setting(PlaysOnce = true)] SceneObject? _hitEffect;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly IndexDriver _driver;

    /// <summary>Damage of a cut as a share of what the vehicle does in a second.</summary>
    public float DpsMultiply { get; set; }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.TryGetComponent<ICombat>() is not { } combat) return;
        combat.TakeDamage(_squadStats.GetKitHit(_driver.TryGetSlotByVehicleMapID(VehicleConstants.LACERATOR), DpsMultiply));
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity);
    }
}
