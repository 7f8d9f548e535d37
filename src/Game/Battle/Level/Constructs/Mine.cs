/*
 * The first contact that belongs to an ICombat takes the damage; effect, shake and sound follow,
 * then the mine goes back to its pool or is destroyed.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Blows up under the first that touches it, friend or foe.</summary>
public sealed class Mine : Component
{
    [Setting("Row in the table of static enemies.")] int _id = 10;
    [Setting("The explosion.", Required = true)] SceneObject _explodeEffect;
    [Setting("Size of the explosion.")] float _scaleFactor = 1;
    [Inject] readonly StaticEnemyBlueprint _blueprint;

    bool _explode;

    /// <summary>
    /// Makes one that comes out of the pool live again; without this it would not explode a second
    /// time.
    /// </summary>
    protected override void OnEnabled() => _explode = false;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_explode || contact.Other.Object.GetAbove<ICombat>() is not { } victim) return;
        // Set before the damage, so that no second contact gets through.
        _explode = true;
        victim.TakeDamage(new DamageInfo(_blueprint.GetContactDamage(_id), 0, WMGunType.Neutral));
        PoolServices.SpawnEffect(_explodeEffect, Transform.Position, GameServices.RotIdentity, _scaleFactor);
        World.Shakes.Short3D(0.15f, 15, 4);
        AudioManager.Play2DSfx("mine_explode");
        PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);
    }
}
