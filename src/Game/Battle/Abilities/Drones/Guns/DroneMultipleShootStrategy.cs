/*
 * Treats a set of guns as one. Target and stop go to each gun at once, while Shot runs a routine
 * that fires them in the order of their slots. OnCreated has to fit the slots with the default
 * bullet and barrel before the first shot.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Several guns that fire all at once, or one after the other.</summary>
public sealed class DroneMultipleShootStrategy : ADroneShootStrategy
{
    [Setting] Transform? defaultBarrel;
    [Setting] SceneObject? defaultBullet;
    [Setting("Seconds between two guns; 0 for all at once.")] float delayBetweenShooter;
    [Setting] GunSlot<DroneShoot>[] gunslots = [];

    Routine? _sequence;

    public override bool IsShooting => Array.Exists(gunslots, static slot => slot.Shooter.IsShooting);

    public override void SetTarget(Transform? target)
    {
        foreach (var slot in gunslots) slot.Shooter.TargetTransform = target;
    }

    public override void Shot()
    {
        // Built at the first shot and then kept, so later shots start the same routine.
        _sequence ??= PrepareRoutine(OneAfterTheOther());
        _sequence.Start();
    }

    public override void StopShoot()
    {
        foreach (var slot in gunslots) slot.Shooter.StopShot();
    }

    protected override void OnCreated()
    {
        foreach (var slot in gunslots) slot.Fit(defaultBullet, defaultBarrel);
    }

    IEnumerable<Wait> OneAfterTheOther()
    {
        for (int i = 0; i < gunslots.Length; i++)
        {
            // The first gun does not wait: three guns with a delay of 0.1 fire at 0, 0.1 and 0.2
            // seconds.
            if (i > 0) yield return Wait.Seconds(delayBetweenShooter);
            gunslots[i].Shooter.Shot();
        }
    }
}
