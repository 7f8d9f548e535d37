/*
 * Sets off sound, effect and damage at the object's place on the ground, then gives the object
 * back to the pool. It has no trigger of its own: other code calls Explode, as JeepBouncingMine
 * does after its last hop.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Ends its object in a blast.</summary>
[Partner]
public sealed class ExplodePassive : Component
{
    const string Sound = "grenade_explode";

    [Setting("Damage as a share of what the vehicle does in a second.")] float _multiplyDps = 1;
    [Setting("World units.")] float _explodeRadius = 2;
    [Setting("Layers that it hurts, as a mask.")] int _explodeLayer = LevelServices.RAYCAST_TARGET_LAYER;
    [Setting(PlaysOnce = true)] SceneObject _explosionEffectPrefab;
    [Setting("Size of the effect.")] float _scaleFactor = 1;
    [Setting("Whose kit it belongs to.")] int _vehicleID;
    [Inject] readonly SquadStats _squad;
    [Inject] readonly IndexDriver _driver;

    readonly AreaHit _area = new();

    public void Explode() => Explode(_multiplyDps);

    /// <param name="multiplyDps">In place of its own.</param>
    public void Explode(float multiplyDps)
    {
        // Height is dropped, so an object still in the air bursts on the plane where z is 0.
        var place = Transform.Position.WithZ(0);
        AudioManager.Play3DSfxAtPosition(Sound, place);
        PoolServices.SpawnEffect(_explosionEffectPrefab, place, GameServices.RotIdentity, _scaleFactor);
        // The hit is asked for at the blast, not at the launch, so it goes by the squad's stats of
        // this moment.
        _area.Strike(place.Flat(), _explodeRadius, _explodeLayer, _squad.GetKitHit(_driver, _vehicleID, multiplyDps));
        PoolServices.DeSpawnObject(Object);
    }
}
