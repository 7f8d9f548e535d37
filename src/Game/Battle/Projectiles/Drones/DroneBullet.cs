namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet of the squad's drones. It keeps the numbers of the drone that was there at the shot.</summary>
public class DroneBullet : VlyBullet
{
    [Setting("What is seen of it; its own object stays on.")] protected SceneObject? bullet;
    [Setting(PlaysOnce = true)] protected SceneObject? _hitEffect;
    [Inject] readonly SquadStats _squadStats;

    DroneStats? _stat;
    bool _isActive;

    public override bool IsActive => _isActive;

    public override void SetActive(bool isActive)
    {
        _isActive = isActive;
        bullet?.SetActive(isActive);
        if (isActive) _stat = _squadStats.CurrentDroneStats ?? _stat;
        if (!isActive || _stat is null) return;
        _speed = _stat.bulletSpeed.Value;
        AutoReleaseTime = _stat.lifeTime.Value;
        _useAutoRelease = true;
    }

    protected virtual void ShowExplodeEffect()
    {
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowExplodeEffect();
        if (TryHit(contact.Other, 1, Transform.Position)) PoolServices.DeSpawnBullet(this);
    }

    /// <summary>Drones fly high: their bullets go to where the target is seen at their own height.</summary>
    protected override Vector3 PlaceOf(Transform target) =>
        World.Scenery.Cameras.Main?.ThroughToPlane(target.Position, Transform.Position.Z) ?? target.Position;

    protected bool TryHit(Collider collider, float multiplier, Vector3 place)
    {
        if (_stat is null || collider.TryGetComponent<ICombat>() is not { } combat || combat.IsDestroyed()) return false;
        combat.TakeDamage(DamageServices.CreateDamageByPlayerShot(multiplier, _stat, place));
        return true;
    }
}

/// <summary>A rocket that leaves upwards and turns to its target.</summary>
public sealed class DroneHomingRocket : DroneBullet
{
    /// <summary>A blast is never shown below the ground, or far above it.</summary>
    const float HighestBlast = -2, UsualBlast = -0.5f;

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        var start = Transform.Rotation;
        base.Shot(parentBaseShot, flight with { homing = true });
        Transform.Rotation = start;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        var place = Transform.Position;
        if (!TryHit(contact.Other, 1, place)) return;
        if (place.Z is < HighestBlast or >= 0) place = World.Scenery.Cameras.Main?.ThroughToPlane(place, UsualBlast) ?? place.WithZ(UsualBlast);
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, place, GameServices.RotIdentity);
        PoolServices.DeSpawnBullet(this);
    }
}
