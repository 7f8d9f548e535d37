/*
 * Waits for a touch by anything with an ICombat found above the collider, deals contact damage
 * from the blueprint's row and hands over to GoUp, which plays the explosion and removes the
 * object. Contacts without an ICombat leave it armed.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Blows up under the first that touches it, friend or foe.</summary>
public sealed class Mine : Component, IDanger
{
    [Setting("Row in the table of static enemies.")] int _id = 10;
    [Setting("The explosion.")] SceneObject _explodeEffect;
    [Setting("Size of the explosion.")] float _scaleFactor = 1;
    [Inject] readonly StaticEnemyBlueprint _blueprint;

    bool _explode;

    public DangerArea? Danger => DangerArea.Of(Object.Get<Collider>());

    /// <summary>What all mines do when they go up.</summary>
    /// <param name="scale">Of the explosion.</param>
    public static void GoUp(SceneObject mine, SceneObject explosion, float scale)
    {
        // The effect takes its place from the mine, so it comes before the mine is despawned.
        PoolServices.SpawnEffect(explosion, mine.Transform.Position, GameServices.RotIdentity, scale);
        mine.World.Shakes.Short3D(0.15f, 15, 4);
        AudioManager.Play2DSfx("mine_explode");
        PoolServices.DeSpawnObject(mine, destroyIfNotPooled: true);
    }

    /// <summary>
    /// An object from the pool may be enabled again after it blew up, so it has to be armed anew.
    /// </summary>
    protected override void OnEnabled() => _explode = false;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_explode || contact.Other.Object.GetAbove<ICombat>() is not { } victim) return;
        _explode = true;
        victim.TakeDamage(new DamageInfo(_blueprint.GetContactDamage(_id), 0, WMGunType.Neutral));
        GoUp(Object, _explodeEffect, _scaleFactor);
    }
}
