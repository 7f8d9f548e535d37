/*
 * Runs on one clock with two limits: the collider goes off after `Hurting`, and the blast returns
 * to the pool after `_autoReleaseTime`. A hit does not end it.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A blast on the ground: it hurts for a moment, and is seen a little longer.</summary>
public sealed class MiniDroneBulletPhase2 : DrellixBullet
{
    /// <summary>Seconds.</summary>
    const float Hurting = 0.2f;

    [Setting] Collider _collider;

    float _time;

    protected override void OnEnabled()
    {
        // A blast from the pool comes back with its old time and its collider off, so both are set
        // anew.
        _time = 0;
        _collider.Enabled = true;
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity, _scaleFactor);
    }

    protected override void OnStep()
    {
        _time += GameTime.StepLength;
        if (_time > Hurting) _collider.Enabled = false;
        if (_time > _autoReleaseTime) PoolServices.DeSpawnBullet(this);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.TryGetComponent<PlayerCombat>() is { } squad) squad.TakeDamage(_bulletDamage);
    }
}
