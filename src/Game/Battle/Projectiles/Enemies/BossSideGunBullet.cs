/*
 * Moves by _speed toward its destination in each physics step, and rests there until its time is
 * over or it touches something. Either way it goes back to the pool.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies to a place and stays there for the rest of its time.</summary>
public sealed class BossSideGunBullet : DrellixBullet
{
    Vector3 _destination;
    float _time;

    public void Shot(Vector3 destination)
    {
        _destination = destination;
        // A bullet from the pool still has the time and the destination of its last flight, so
        // each flight needs its own call of Shot.
        _time = 0;
    }

    protected override void OnStep()
    {
        Transform.Position = Vectors.Toward(Transform.Position, _destination, _speed);
        _time += GameTime.StepLength;
        if (_time >= _autoReleaseTime) PoolServices.DeSpawnBullet(this);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity, _scaleFactor);
        if (contact.Other.IsSquad()) BulletServices.DealDamageSingle(contact.Other, _bulletDamage);
        PoolServices.DeSpawnBullet(this);
    }
}
