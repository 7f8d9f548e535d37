/*
 * FallDown lifts the body above the bullet's place and lets it go, and OnStep speeds it up until
 * it passes the ground. Explode then deals the damage, shows the blast and gives the bullet back
 * to the pool. Up is negative Z here, so falling adds to Z.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Falls from above where it is let go.</summary>
public sealed class BombardmentBomb : DrellixBullet
{
    const string Sound = "grenade_explode";

    [Setting("The falling body.")] Transform _bomb;
    [Setting("Degrees a second by which its nose sinks.")] float _rotateDownSpeed = 90;
    [Setting("World units.")] float _height = 20;
    [Setting("World units a second, squared.")] float _acceleration = 9.8f;
    [Setting("World units.")] float _explodeRange = 3;
    [Setting] Calls _explodeAction = new();

    float _fallSpeed;
    bool _isFalling;

    public void FallDown(Quaternion initialRotation)
    {
        _bomb.Place(Transform.Position.WithZ(-_height), initialRotation);
        // Cleared for each fall, since the bullet is reused.
        _fallSpeed = 0;
        _isFalling = true;
    }

    protected override void OnStep()
    {
        if (!_isFalling) return;
        _bomb.Rotation = Rotations.Toward(_bomb.Rotation, Quaternion.Identity, _rotateDownSpeed * GameTime.StepLength);
        // With the default values the fall takes about 2 seconds.
        _fallSpeed += _acceleration * GameTime.StepLength;
        _bomb.Position += Vector3.UnitZ * (_fallSpeed * GameTime.StepLength);
        if (_bomb.Position.Z > 0) Explode();
    }

    void Explode()
    {
        // Cleared first, so that no later step explodes it again.
        _isFalling = false;
        // The last step may carry the body below the ground; the blast is put back onto it.
        var place = _bomb.Position.WithZ(0);
        BulletServices.DealExplodeDamage(place, _explodeRange, _bulletDamage);
        _explodeAction.Run();
        AudioManager.Play3DSfxAtPosition(Sound, place);
        World.Shakes.Short3D(0.4f, 15, 5);
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, place, GameServices.RotIdentity, _scaleFactor);
        PoolServices.DeSpawnBullet(this);
    }
}
