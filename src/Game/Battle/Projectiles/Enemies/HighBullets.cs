/*
 * Bullets for which height matters; up is negative z and the ground is z 0. One flies straight
 * through space at a target, one shows its hit at its collider, and the bomb moves only its body.
 * For the bomb, FallDown starts the fall, OnStep speeds it up, and Explode ends it at the ground
 * and returns the bullet to the pool.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies from above at its target, through the air.</summary>
public sealed class EnemyThreeDimensionalBulletBaseVly : EnemyBulletBaseVly
{
    [Setting("Layers that do not stop it, as a mask.")] int _ignoredMasks;

    Vector3 _way;

    /// <summary>Without a target it flies along its angle.</summary>
    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        base.Shot(parentBaseShot, flight);
        // Taken once, so a target that moves later is not followed.
        _way = flight.homingTarget is { } target ? (target.Position - Transform.Position).Normal() : Transform.Up;
        Transform.Rotation = Rotations.Look(_way, -Vector3.UnitZ);
    }

    public override void UpdateMove(float deltaTime)
    {
        if (!_shooting) return;
        // The base's move is not called, so time is counted here; once ResolveRelease says yes,
        // the bullet moves no further.
        _selfTimeCount += deltaTime;
        if (!ResolveRelease()) Transform.Position += _way * (_speed * deltaTime);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag == "Player") HitPlayer(contact.Other);
        // Decides only whether it goes, not whether it hurts: with mask 8, layer 3 gives 1 and it
        // flies on, layer 2 gives 0 and it despawns.
        if ((_ignoredMasks >> contact.Other.Object.Layer & 1) == 0) PoolServices.DeSpawnBullet(this);
    }
}

/// <summary>Is drawn high above the ground; its collider lies where it seems to be.</summary>
public sealed class ProjectEnemyBulletVly : EnemyBulletBaseVly
{
    [Setting("Carries the collider.")] Transform _colliderTrans;

    protected override void ShowHit()
    {
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, _colliderTrans.Position);
    }
}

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
        // Speed left from an earlier fall would carry over to a bomb that is used again.
        _fallSpeed = 0;
        _isFalling = true;
    }

    protected override void OnStep()
    {
        if (!_isFalling) return;
        _bomb.Rotation = Rotations.Toward(_bomb.Rotation, Quaternion.Identity, _rotateDownSpeed * GameTime.StepLength);
        // Speed grows before the move; from 20 units at 9.8 the fall takes about 2 seconds.
        _fallSpeed += _acceleration * GameTime.StepLength;
        _bomb.Position += Vector3.UnitZ * (_fallSpeed * GameTime.StepLength);
        if (_bomb.Position.Z > 0) Explode();
    }

    void Explode()
    {
        _isFalling = false;
        // The last step has carried the body past the ground, so the blast is set back to z 0.
        var place = _bomb.Position.WithZ(0);
        BulletServices.DealExplodeDamage(place, _explodeRange, _bulletDamage);
        _explodeAction.Run();
        AudioManager.Play3DSfxAtPosition(Sound, place);
        World.Shakes.Short3D(0.4f, 15, 5);
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, place, GameServices.RotIdentity, _scaleFactor);
        PoolServices.DeSpawnBullet(this);
    }
}
