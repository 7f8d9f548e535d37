/*
 * Fires one gun a shot, the one at _sequenceIndex, and then moves on. SetTarget reaches only the
 * gun whose turn it is, so it has to be called again after a shot for the next gun to aim afresh.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Several guns that fire in turn.</summary>
public sealed class DroneSequenceShootStrategy : ADroneShootStrategy
{
    [Setting] Transform? defaultBarrel;
    [Setting] SceneObject? defaultBullet;
    [Setting] GunSlot<DroneShoot>[] gunslots = [];

    int _sequenceIndex;

    public override bool IsShooting => Array.Exists(gunslots, static slot => slot.Shooter.IsShooting);

    public override void SetTarget(Transform? target) => gunslots[_sequenceIndex].Shooter.TargetTransform = target;

    public override void Shot()
    {
        gunslots[_sequenceIndex].Shooter.Shot();
        // Three guns give 0, 1, 2 and 0 again; at least one slot is needed.
        _sequenceIndex = (_sequenceIndex + 1) % gunslots.Length;
    }

    public override void StopShoot()
    {
        foreach (var slot in gunslots) slot.Shooter.StopShot();
    }

    protected override void OnCreated()
    {
        foreach (var slot in gunslots) slot.Fit(defaultBullet, defaultBarrel);
    }
}
